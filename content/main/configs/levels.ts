import { Gear } from '@/player/config/rowIds';
import type { BossRow, CopyLevelRow, DungeonRow, EnemyRow, LevelRow } from '@/player/tables/rows';
import { ageOf, bossName, slotOf, soldierId } from './assets';
import {
  boss,
  diamonds,
  dungeon,
  enemy,
  enemyAge,
  enemyAttack,
  enemyBaseHp,
  enemyHp,
  gold,
  isGun,
  levelGold,
  levelHardness,
  levelStrength,
  round,
} from './curves';
import { gearCfg } from './gears';
import { Goods } from './goods';

export const DAILY_LEVELS = 30;
export const BOSSES = 10;

/** Seconds after the wave before, then how many melee, ranged and heavy enemies come. */
export type Wave = [delay: number, melee: number, ranged?: number, heavy?: number];

/** The first levels teach: few enemies, late, and no surprise. */
const FIRST: Wave[][] = [
  [
    [0, 1],
    [5, 1],
    [5, 1],
    [5, 2],
    [6, 2],
    [6, 3],
    [6, 3],
    [6, 4],
  ],
  [
    [0, 1],
    [5, 1],
    [5, 2],
    [5, 2],
    [6, 2],
    [6, 3, 1],
    [6, 3, 1],
    [6, 4, 1],
  ],
  [
    [0, 1],
    [5, 1],
    [5, 2, 1],
    [6, 2],
    [6, 3, 1],
    [6, 3],
    [7, 4, 1],
  ],
];

/**
 * One age of levels, over and over: each has an own character, the seventh is a small boss fight. All have the same shape: a
 * few skirmishers, a push that hurts, a breath in which the front comes back, and a last stand.
 */
const CHARACTERS: Wave[][] = [
  // newcomers
  [
    [0, 1],
    [6, 1],
    [7, 1, 1],
    [7, 5, 2, 1],
    [20, 1, 1],
    [7, 2],
    [8, 4, 2, 1],
  ],
  // archers
  [
    [0, 0, 1],
    [5, 0, 1],
    [5, 0, 2],
    [6, 0, 7],
    [20, 0, 1],
    [6, 0, 2],
    [7, 0, 7],
  ],
  // a crowd
  [
    [0, 2],
    [7, 2],
    [7, 2],
    [6, 7],
    [5, 6],
    [20, 2],
    [7, 3],
    [8, 8],
    [5, 6],
  ],
  // the first heavy one
  [
    [0, 1, 0, 1],
    [7, 1],
    [7, 1, 1],
    [7, 3, 1, 2],
    [20, 2],
    [7, 1, 1],
    [8, 3, 2, 2],
  ],
  // all at once, then a pause
  [
    [0, 1],
    [7, 1, 1],
    [9, 6, 3],
    [24, 2],
    [10, 6, 3, 1],
  ],
  // a stream that never ends
  [
    [0, 1],
    [6, 1],
    [6, 1],
    [5, 1, 1],
    [5, 2],
    [4, 2, 1],
    [4, 3, 1],
    [4, 3, 1],
    [16, 1, 1],
    [8, 5, 2, 1],
  ],
  // the heavy ones come together
  [
    [0, 1, 0, 1],
    [8, 1],
    [8, 1, 0, 1],
    [7, 2, 0, 3],
    [22, 1, 0, 1],
    [8, 1],
    [8, 2, 0, 4],
  ],
];

/**
 * How strong the enemies of each level are beside the curve, a row for each of their ages. Some characters are worth more than
 * their numbers, and some soldiers strike faster: with these no level is a wall between easy ones. `npm run simulate` shows how
 * often each is won. All together make the game harder or easier; 3 % is felt.
 */
const FORCE = [
  [0.85, 0.85, 0.85, 1.96, 3.33, 1.82, 1.57],
  [1.58, 3.45, 4.2, 2.35, 5.4, 4.5, 2.69],
  [2.21, 2.5, 5.49, 2.55, 6.4, 5.61, 2.83],
  [2.63, 3.6, 4.44, 3.31, 6.99, 4.71, 4.87],
  [2.85, 3.88, 5.6, 4.86, 5.87, 4.69, 3.68],
  [3.75, 5.55, 6.36, 6.38, 6.57, 4.12, 4.5],
  [1.83, 3.69, 4.54, 2.41, 5.81, 4.53, 1.93],
  [2.49, 3.67, 4.79, 2.8, 5.11, 4.03, 2.53],
  [2.73, 3.58, 4.86, 2.3, 4.98, 4.96, 2.37],
  [2.51, 5.04, 5.58, 2.43, 6.3, 5.16, 3.08],
  [3.59, 5.38, 6.95, 4.27, 8.38, 5.93, 3.25],
  [3.16, 5.15, 7.43, 3.85, 7.33, 6.4, 3.48],
  [3.3, 5.08, 6.24, 3.26, 7.56, 5.72, 2.98],
  [3.16, 5.19, 6.36, 3.38, 5.74, 4.53, 2.87],
  [2.87, 4.26, 6.28],
].flat();
export const LEVELS = FORCE.length;

/** What stands on the board when a level starts: gear and cell, the cells counted 1 to 18 in three rows of six. */
const BOARDS: [gear: number, cell: number][][] = [
  [[Gear.Pointer, 9]],
  [
    [Gear.Pointer, 10],
    [Gear.Melee, 11],
  ],
  [
    [Gear.Pointer, 9],
    [Gear.Melee, 10],
    [Gear.Rate1, 4],
  ],
  [
    [Gear.Pointer, 8],
    [Gear.Melee, 2],
  ],
  [
    [Gear.Pointer, 11],
    [Gear.Melee, 10],
    [Gear.Rate1, 4],
  ],
  [
    [Gear.Pointer, 3],
    [Gear.Melee, 9],
  ],
  [
    [Gear.Pointer, 8],
    [Gear.Pointer, 11],
    [Gear.Melee, 9],
  ],
];

/** Every battle opens with something that the first meat can buy; the third is any unlocked soldier. */
const FIRST_OFFER = [[Gear.Melee, Gear.Rate1, -1]];
/** The gears that open one after the other. */
const TOYS = gearCfg.filter(({ OpenLevel }) => OpenLevel > 1).sort((one, other) => one.OpenLevel - other.OpenLevel);

/** The second visit to the shop brings the gear that is new in this level, later on each of them in turn. */
function offersOf(level: number): number[][] {
  const toy = TOYS.find(({ OpenLevel }) => OpenLevel === level) ?? TOYS[level % TOYS.length]!;
  return level < TOYS[0]!.OpenLevel ? FIRST_OFFER : [...FIRST_OFFER, [toy.ID, -1, Gear.Rate1]];
}

/** A tool waits on the board for whoever watches a video, every third level from the fourth on. */
const BUBBLES = [Gear.Meteor, Gear.Freeze, Gear.Speed, Gear.Rage, Gear.Push];

function wavesOf(level: number): Wave[] {
  const waves = FIRST[level - 1] ?? CHARACTERS[(level - 1) % CHARACTERS.length]!;
  const lessGuns = isGun(enemyAge(level), 3) ? 0.5 : 1;
  return waves.map(([delay, melee, ranged = 0, heavy = 0]) => [delay, melee, ranged, Math.ceil(heavy * lessGuns)]);
}

/** The columns `time1`, `battle1`, `time2` … of a battle row. */
export function waveColumns(waves: Wave[], age: number): Record<string, number | string> {
  const columns: Record<string, number | string> = {};
  waves.forEach(([delay, ...counts], i) => {
    columns[`time${i + 1}`] = delay;
    columns[`battle${i + 1}`] = counts.flatMap((n, slot) => (n ? `${soldierId(age, slot + 1)},${n}` : [])).join(';');
  });
  return columns;
}

/** Gold of all kills of a level before its multiplier. */
export const killGold = (waves: Wave[]) =>
  waves.reduce((sum, [, ...counts]) => sum + counts.reduce<number>((s, n, i) => s + (n ?? 0) * gold.perKill[i]!, 0), 0);

const attribute = (start: number): [first: number, last: number][] => [
  [start, Number((start * enemy.lastWave).toFixed(3))],
];

function rewardDiamonds(level: number): number {
  if (level % 10 === 0) return diamonds.tenthLevel;
  return level % 5 === 0 ? diamonds.fifthLevel : diamonds.level;
}

/** What the first win of a level pays besides kills and base. */
export const levelReward = (level: number, { fromKills, fromBase } = gold): [id: number, count: number][] => [
  [Goods.Coin, round(levelGold(level) * (1 - fromKills - fromBase))],
  [Goods.Diamond, rewardDiamonds(level)],
];

function levelRow(level: number) {
  const video: [gear: number, cell: number] = [BUBBLES[level % BUBBLES.length]!, 18];
  const age = enemyAge(level);
  const waves = wavesOf(level);
  const basehp = enemyBaseHp(level);
  const pay = levelGold(level);
  return {
    id: level,
    name: levelTitle(level),
    base: age,
    basehp,
    baseCoin: Number(((pay * gold.fromBase) / basehp).toPrecision(4)),
    CoinUp: Number(((pay * gold.fromKills) / killGold(waves)).toPrecision(4)),
    AttributeMarkup: attribute(levelHardness(level) * FORCE[level - 1]!),
    GearPos: BOARDS[(level - 1) % BOARDS.length],
    ShopGears: offersOf(level),
    PayGears: level > 3 && level % 3 === 1 ? [video] : [],
    Reward: levelReward(level),
    ...waveColumns(waves, age),
  } satisfies LevelRow;
}

export const levelTitle = (level: number) => `第${level}关`;
export const levelCfg = Array.from({ length: LEVELS }, (_, i) => levelRow(i + 1));

/** Enemies share ids and art with the soldiers; a level multiplies their values. */
export const enemyCfg = Array.from({ length: soldierId(12, 3) }, (_, i) => {
  const id = i + 1;
  const slot = slotOf(id);
  return {
    id,
    Age: ageOf(id),
    SoldType: slot,
    hp: enemyHp(ageOf(id), slot),
    atk: enemyAttack(ageOf(id), slot),
    gold: gold.perKill[slot - 1]!,
    exp: enemy.exp[slot - 1]!,
    muscle: enemy.meat[slot - 1]!,
  } satisfies EnemyRow;
});

/** What a dungeon's board begins with. */
const DUNGEON_BOARD: [gear: number, cell: number][] = [
  [Gear.Pointer, 9],
  [Gear.Melee, 10],
];
/** A dungeon has no kills that pay, no base to break and one visit to the shop: its meat must last. */
function dungeonRow(id: number, campaignLevel: number, luck: number): DungeonRow {
  const age = enemyAge(campaignLevel);
  return {
    id,
    name: `${Math.ceil(id / 10)}-${((id - 1) % 10) + 1}`,
    luck,
    FirstMeat: 90,
    AttributeMarkup: attribute(levelHardness(campaignLevel)),
    GearPos: DUNGEON_BOARD,
    ShopGears: FIRST_OFFER,
    PayGears: [],
    ...waveColumns(wavesOf(Math.max(4, campaignLevel)), age),
  };
}
export const newCopyLevelCfg1 = Array.from({ length: DAILY_LEVELS }, (_, i) =>
  dungeonRow(i + 1, dungeon.level(i + 1), diamonds.dungeon + diamonds.dungeonStep * i),
);

/** The older list of dungeons, which have an enemy base. */
export const copyLevelCfg = Array.from({ length: 10 }, (_, i): CopyLevelRow => {
  const level = dungeon.level(3 * i + 1);
  return {
    ...dungeonRow(i + 1, level, diamonds.dungeon + 4 * diamonds.dungeonStep * i),
    name: levelTitle(i + 1),
    base: enemyAge(level),
    basehp: enemyBaseHp(level),
    baseCoin: 0,
  };
});

const BOSS_NAMES = [
  '紫毛大王咕噜',
  '狮身大猫',
  '黑甲蛤蟆',
  '海象船长',
  '斗牛犬将军',
  '缸中大脑',
  '章鱼大厨',
  '雷霆大鹅',
  '老爷钟',
  '水晶巨龙',
];

export const bossCfg = Array.from({ length: BOSSES }, (_, i): BossRow => {
  const power = levelStrength(boss.level(i + 1));
  return {
    id: i + 1,
    name: BOSS_NAMES[i]!,
    hp: round(power * boss.hp),
    atk: round(power * boss.attack),
    prefab: bossName(i + 1),
    icon: bossName(i + 1),
  };
});

export const bossLevelCfg: readonly DungeonRow[] = Array.from({ length: BOSSES }, (_, i) => ({
  id: i + 1,
  name: `1-${i + 1}`,
  luck: 50 + 30 * i,
  FirstMeat: 100,
  GearPos: DUNGEON_BOARD,
  ShopGears: FIRST_OFFER,
  PayGears: [],
  time1: 0,
  battle1: `${i + 1},1`,
}));
