import type { Tables } from '@/player/tables/Tables';

/** What reward lists name. */
export const Goods = { Meat: 1001, Coin: 1002, Diamond: 1003, Points: 1004, Ads: 1005, NoAds: 1007 } as const;

export const goodsCfg = [
  { id: Goods.Meat, name: '肉' },
  { id: Goods.Coin, name: '金币' },
  { id: Goods.Diamond, name: '钻石' },
  { id: Goods.Points, name: '积分' },
  { id: Goods.Ads, name: '免广告劵' },
] satisfies Tables['GoodsCfg'];
