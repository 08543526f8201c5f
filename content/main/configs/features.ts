import { Feature, LimitedVideo, PayPoint } from '@/player/config/rowIds';
import type { AdLimitRow, SubGameRow, ValueRow, WorldRow } from '@/player/tables/rows';

/** The level after which a feature opens; 0 is open from the start. */
const OPEN: Record<keyof typeof Feature, number> = {
  Dungeons: 4,
  Cards: 3,
  /** The tutorial leads there after the first battle. */
  Soldiers: 0,
  Wheel: 2,
  Potions: 3,
  SignIn: 1,
  /** Rewards for a day's videos. */
  Milestones: 5,
  Story: 2,
  BossDungeon: 6,
  Game1: 4,
  Game2: 4,
  Game3: 4,
  Game4: 4,
  Worlds: 10,
  Game5: 4,
  Game6: 4,
};
export const systemOpenCfg: readonly ValueRow[] = Object.entries(OPEN).map(([name, value]) => ({
  id: Feature[name as keyof typeof Feature],
  value,
}));

export const worldOpenCfg = [
  { id: 1, WorldName: '主世界', value: 0, LockText: '' },
  { id: 2, WorldName: '方块世界', value: 10, LockText: '通过{0}关解锁' },
  { id: 3, WorldName: '卡牌世界', value: 15, LockText: '通过{0}关解锁' },
  { id: 4, WorldName: '大鹅世界', value: 20, LockText: '通过{0}关解锁' },
] satisfies readonly WorldRow[];

export const payPointCfg = [
  { id: PayPoint.Gold, value: 400 }, // about what the first level pays
  { id: PayPoint.Diamonds, value: 100 },
  { id: PayPoint.SpeedUpSeconds, value: 300 },
  { id: PayPoint.SideBar, value: 100 },
  { id: PayPoint.Shortcut, value: 100 },
  { id: PayPoint.ReviveFreeze, value: 5 },
] satisfies readonly ValueRow[];

const NO_LIMIT = 9999;
const LIMITS: Partial<Record<number, number>> = {
  [LimitedVideo.Dungeon]: 5,
  [LimitedVideo.Cards]: 10,
  [LimitedVideo.Gold]: 10,
  [LimitedVideo.Diamonds]: 10,
  [LimitedVideo.SpeedUp]: 3,
};
/** Videos a day. Row 13 must never exist. */
export const adsLimitCfg: readonly AdLimitRow[] = Array.from({ length: 12 }, (_, i) => ({
  id: i + 1,
  LimitTimes: LIMITS[i + 1] ?? NO_LIMIT,
}));

const game = (id: number, name: string, iconName: string, iconType: number): SubGameRow => ({
  id,
  name,
  iconName,
  unlockLevel: 4,
  constTime: 600,
  sort: 10 - id,
  iconType,
});
export const subGameCfg = [
  game(0, '击退巨蟒', 'qx_zy_dl', 0),
  game(1, '解救小美', 'qx_zy_zjmn', 0),
  game(2, '转刀打龙', 'qx_zy_lxdl', 0),
  game(3, '骰子世界', 'qx_zy_tzsj', 2),
  game(4, '齿轮时代机', 'qx_zy_clsgj', 0),
  game(5, '齿轮打龙', 'qx_zy_cldl', 0),
  game(6, '挖矿寻宝', 'qx_gdyx_hjkg', 1),
  game(7, '抓娃娃', 'qx_zy_zww', 1),
  game(8, '挥锤登山', 'qx_gdyx_jdqs', 1),
  game(9, '决战BOSS', 'qx_zy_jzboss', 1),
];
