import type { CostRow, GiftRow, MedicineRow, SignRow, SpinRow, TaskRow } from '@/player/tables/rows';
import type { Tables } from '@/player/tables/Tables';
import { levelGold, round } from './curves';
import { Goods } from './goods';

// A rewarded video is the measure of gifts: it brings 100 diamonds, the gold of a battle, or 20 meat, at any time. A day of
// the sign-in is worth one at least, a spin one and a little. Gold has no place here: what it would bring is fixed, and after
// half an hour it would buy nothing. `npx tsx tools/economy/main.ts` shows what each is worth at which level.

/** Seven days of sign-in. The first pays the first card. */
const SIGN_IN: [id: number, count: number][] = [
  [Goods.Diamond, 100],
  [Goods.Meat, 30],
  [Goods.Diamond, 100],
  [Goods.Meat, 40],
  [Goods.Diamond, 120],
  [Goods.Meat, 50],
  [Goods.Diamond, 250],
];
export const signCfg = SIGN_IN.map((adward, i): SignRow => ({ id: i + 1, adward }));

/** The eight sectors of the wheel; the weights are per cent. Each spin of a time line raises all amounts by the factor. */
export const luckySpinCfg = [
  { Type: Goods.Diamond, Num: 60, Weight: 18 },
  { Type: Goods.Meat, Num: 20, Weight: 18 },
  { Type: Goods.Diamond, Num: 100, Weight: 14 },
  { Type: Goods.Diamond, Num: 80, Weight: 14 },
  { Type: Goods.Meat, Num: 30, Weight: 14 },
  { Type: Goods.Meat, Num: 25, Weight: 13 },
  { Type: Goods.Diamond, Num: 150, Weight: 7 },
  { Type: Goods.Diamond, Num: 400, Weight: 2 },
].map((sector, i): SpinRow => ({ id: i + 1, ...sector, Var_UP: 1.01 }));

/** For a world in which nothing costs meat. */
export const inDiamonds = ([kind, count]: SignRow['adward']): SignRow['adward'] =>
  kind === Goods.Meat ? [Goods.Diamond, 3 * count] : [kind, count];

/** Potions 1 to 3: attack, hit points, gold of the result. */
const POTION_LEVELS = 10;
const potion = (ID: number, Type: string, first: number, step: number): MedicineRow => ({
  ID,
  Type,
  Duration: 300,
  AttributeCfg: Array.from({ length: POTION_LEVELS }, (_, i) => ({ Value: Number((first + step * i).toFixed(2)) })),
});
export const medicineCfg = [
  potion(1, '士兵攻击+{0}', 0.2, 0.05),
  potion(2, '士兵生命+{0}', 0.2, 0.05),
  potion(3, '战斗金币+{0}', 0.3, 0.1),
];
/** Videos to the next potion level; the top level asks for none. */
export const medLevelCfg: readonly CostRow[] = Array.from({ length: POTION_LEVELS }, (_, i) => ({
  id: i + 1,
  level: i + 1,
  ...(i + 1 < POTION_LEVELS && { cons: 2 + i }),
}));

/** Idle levels, one for every third battle level. */
export const afkRewardsCfg: Tables['AFKRewardsCfg'] = Array.from({ length: 12 }, (_, i) => ({
  id: i + 1,
  MaxTime: 14400,
  LevelNum: 1 + 3 * i,
  Coin_Show: round(levelGold(1 + 3 * i) * 0.2),
  CoinReward: round(levelGold(1 + 3 * i) * 0.01),
  CoinRewardtime: 180,
  ...(i >= 3 && { IntervalTime: 60 }),
  ExtraRewards: i >= 3 ? [[Goods.Diamond, 1 + Math.floor(i / 3), 10]] : [],
}));

/**
 * The chain of main tasks. Only kinds that move in the main battle: soldiers sent, gold dropped, enemies beaten, ages
 * reached, enemy bases broken.
 */
const Task = { Soldiers: 1, Gold: 2, Kills: 3, Ages: 7, Bases: 13 } as const;
const TASK_TEXT: Record<number, string> = {
  [Task.Soldiers]: '派出{0}名士兵',
  [Task.Gold]: '战斗中捡到{0}金币',
  [Task.Kills]: '打倒{0}个敌人',
  [Task.Ages]: '进化{0}次时代',
  [Task.Bases]: '攻破{0}座敌方基地',
};
const task = (types: number, param: number, luck: number) => {
  const text = TASK_TEXT[types]!;
  // One of something has words of its own in English.
  return { types, param, luck, text: param === 1 ? text.replace('{0}', '1') : text };
};

/**
 * After the first steps the same round returns, longer and better paid; each round ends with a new age. All time lines
 * together take about 25 of them; the others are for those who stay.
 */
const ROUNDS = 60;
const rounds = Array.from({ length: ROUNDS }, (_, i) => i + 2).flatMap((n) => {
  return [
    task(Task.Soldiers, 40 * n, 10 + 2 * n),
    task(Task.Kills, 50 * n, 10 + 2 * n),
    task(Task.Bases, 2 + Math.ceil(n / 2), 20 + 2 * n),
    task(Task.Ages, n, 40 + 5 * n),
  ];
});
export const taskCfg = [
  task(Task.Soldiers, 10, 10),
  task(Task.Bases, 1, 20),
  task(Task.Kills, 40, 10),
  task(Task.Gold, 1000, 10),
  task(Task.Bases, 3, 20),
  task(Task.Ages, 1, 50),
  ...rounds,
].map((row, i): TaskRow => ({ id: i + 1, ...row }));

/** The tasks of every day, in worlds that have them. */
export const dayTaskCfg = [task(Task.Kills, 60, 10), task(Task.Soldiers, 80, 15), task(Task.Bases, 3, 25)].map(
  (row, i): TaskRow => ({ id: i + 1, ...row }),
);

/** Codes for the gift box; each player may use a code `exchange_time` times. Row 1 greets players from a feed card. */
const gift = (gift_num: string, gift_name: string, rewards: [number, number][], exchange_time = 1) => ({
  gift_num,
  gift_name,
  begin_time: '',
  end_time: '',
  exchange_time,
  rewards,
});
export const giftCfg = [
  gift('HELLO', '欢迎来到齿轮时代！', [[Goods.Diamond, 100]]),
  gift('GEAR666', '齿轮转起来，好运滚滚来！', [
    [Goods.Coin, 6666],
    [Goods.Diamond, 66],
  ]),
  gift('WHOATEMYLUNCH', '不是我吃的！给你赔礼', [[Goods.Diamond, 150]]),
].map((row, i): GiftRow => ({ id: i + 1, ...row }));
