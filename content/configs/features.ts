/** The level after which a feature opens; 0 is open from the start. */
const OPEN: Record<number, number> = {
  1: 4, // dungeons
  2: 3, // cards
  3: 0, // soldiers: the tutorial leads there after the first battle
  4: 2, // lucky wheel
  5: 3, // potions
  6: 1, // sign-in
  8: 2, // story
  9: 6, // boss dungeon
  10: 4, // small games of the older launcher
  11: 4,
  12: 4,
  13: 4,
  14: 10, // worlds
  16: 4,
  17: 4,
};
export const systemOpenCfg = Object.entries(OPEN).map(([id, value]) => ({ id: Number(id), value }));

export const worldOpenCfg = [
  { id: 1, WorldName: '主世界', value: 0, LockText: '' },
  { id: 2, WorldName: '方块世界', value: 10, LockText: '通过{0}关解锁' },
  { id: 3, WorldName: '卡牌世界', value: 15, LockText: '通过{0}关解锁' },
  { id: 4, WorldName: '大鹅世界', value: 20, LockText: '通过{0}关解锁' },
];

export const payPointCfg = [
  { id: 1, value: 400 }, // gold offer: about what the level pays
  { id: 2, value: 100 }, // diamond offer
  { id: 3, value: 300 }, // seconds of speed-up
  { id: 4, value: 100 }, // side bar, diamonds
  { id: 5, value: 100 }, // desktop shortcut, diamonds
  { id: 7, value: 5 }, // seconds of freeze after a revive
];

const NO_LIMIT = 9999;
/** Videos a day by kind: 4 dungeons, 5 cards, 6 gold, 7 diamonds, 9 speed-up. Row 13 must never exist. */
export const adsLimitCfg = [NO_LIMIT, NO_LIMIT, NO_LIMIT, 5, 10, 10, 10, NO_LIMIT, 3, NO_LIMIT, NO_LIMIT, NO_LIMIT].map(
  (LimitTimes, i) => ({ id: i + 1, LimitTimes }),
);

const game = (id: number, name: string, iconName: string, iconType: number) => ({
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
