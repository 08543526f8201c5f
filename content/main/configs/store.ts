import type { AppShopRow, ShopRow } from '@/player/tables/rows';
import type { Tables } from '@/player/tables/Tables';
import { Goods } from './goods';

const NO_ADS = { Price: 19.99, GoodID: Goods.NoAds };

/** Ticket packs, then the permanent pass. The product ids are the store's. */
const goods = (first: number, pass: { ImgName?: string }): AppShopRow[] => [
  { Page: 1, ID: 'tickets_10', ImgName: 'ADS1', Price: 0.99, GoodID: first, GoodNum: [Goods.Ads, 10] },
  { Page: 1, ID: 'tickets_35', ImgName: 'ADS2', Price: 2.99, GoodID: first + 1, GoodNum: [Goods.Ads, 35] },
  { Page: 1, ID: 'tickets_150', ImgName: 'ADS3', Price: 9.99, GoodID: first + 2, GoodNum: [Goods.Ads, 150] },
  { Page: 1, ID: 'no_ads', ...pass, ...NO_ADS },
];
export const appShopCfg = goods(1001, { ImgName: 'ADS1' });
export const appShopCfgD = goods(1010, {});

export const accelerateFightCfg = [{ ID: 'battle_speed', Price: 9.99 }] satisfies Tables['AccelerateFightCfg'];

/** Goods of the older shop tab; `IsAD` asks for a video. Amounts: gold, diamonds, blue potions, cards of quality 3, 2. */
export const shopCfg: readonly ShopRow[] = [
  [500, 20, 0, 0, 0],
  [1000, 30, 1, 0, 0],
  [2000, 40, 0, 1, 0],
  [4000, 50, 1, 0, 0],
  [8000, 60, 0, 1, 0],
  [16000, 80, 2, 0, 0],
  [32000, 100, 0, 0, 1],
].map((reward, i) => ({ id: i + 1, name: '每日登录', IsAD: i > 1 ? 1 : 0, reward }));
