import { baseName } from '@content/main/configs/assets';
import { soldierCfg, soldierResTime } from '@content/main/configs/soldiers';
import type { GiftRow, LaneGameRows } from '@/games/lanegame/rows';

// The tables of the small games on the lane. What a game brings is its numbers.

const AGES = 6;
/** Strength of whoever comes out of a home of age 1 to 6, on both sides. */
const STRENGTH = [1, 1.6, 2.5, 3.9, 6, 9];
const FIGURES = soldierCfg.slice(0, 3 * AGES);

/** Melee, ranged, heavy; ages differ by strength alone. */
const SOLDIERS = [
  { hp: 9, atk: 1.5, exp: 2, muscle: 1 },
  { hp: 4, atk: 2.2, exp: 3, muscle: 2 },
  { hp: 40, atk: 4, exp: 6, muscle: 4 },
] as const;
const GUESTS = [
  [2, 150, 7],
  [3, 80, 4],
  [4, 200, 6],
  [5, 120, 9],
] as const;

/** Seconds after the wave before, then melee, ranged, heavy. */
export type Wave = readonly [time: number, melee: number, ranged?: number, heavy?: number];

export interface Gift {
  readonly quality: 1 | 2 | 3 | 4;
  readonly value: number;
  /** A number, not a share. */
  readonly isCount?: boolean;
  /** Is neither used up nor adds up. */
  readonly lasts?: boolean;
  readonly text: string;
  /** Picture for each age. */
  readonly picture: string | ((age: number) => string);
}

export interface GameNumbers {
  /** Hit points of a home of each age. */
  readonly homes: readonly number[];
  /** Enemies of their own, behind the soldiers: their share of hit points and attack. */
  readonly enemies?: readonly [hp: number, attack: number];
  /** How many times as strong, and as rich, as elsewhere every soldier is: a few strong ones show who is winning. */
  readonly each?: number;
  /** How strong each age's home makes whoever comes out of it. */
  readonly strength?: readonly number[];
  /** How many times as strong as the age before soldiers of an age are themselves. */
  readonly progress?: number;
  /** Waves of each level. */
  readonly levels: readonly (readonly Wave[])[];
  /** Age of the enemy in a level; by default one more with each. */
  readonly ageOf?: (level: number) => number;
  /** Seconds for which each level lasts; the last one stays. Without it they end otherwise. */
  readonly lasts?: number;
  /** Id, face, how many show it, what it is worth. */
  readonly results: readonly (readonly [id: number, face: number, shown: number, value: number])[];
  /** Weights of the faces. */
  readonly faces: readonly number[];
  /** Experience of each level of the bar. */
  readonly exp: (level: number) => number;
  readonly gifts: Readonly<Record<number, Gift>>;
  /** The gifts in the chests, the best chest last. */
  readonly pools: readonly (readonly number[])[];
  /** Parameters by their numbers. */
  readonly parameters: Readonly<Record<string, unknown>>;
}

const EXP_LEVELS = 40;

export function laneGameTables(game: GameNumbers) {
  const { enemies, lasts, ageOf = (level) => level, strength = STRENGTH, progress = 1, each = 1 } = game;
  const units = (hp = 1, attack = 1, from = 0) =>
    FIGURES.map(({ id, SoldType }) => {
      const soldier = SOLDIERS[SoldType - 1]!;
      const own = each * progress ** (Math.ceil(id / 3) - 1);
      const drops = { exp: soldier.exp * each, muscle: soldier.muscle * each };
      return { id: from + id, hp: soldier.hp * hp * own, atk: soldier.atk * attack * own, ...drops };
    });
  const figures = FIGURES.map(({ id, SoldType, ATKType, void1 }) => ({ id, SoldType, ATKType, void1 }));
  const firstEnemy = enemies ? FIGURES.length : 0;
  return {
    AgeLockSpendCfg: [
      {
        line: 1,
        ages: strength.map((AttributeMarkup, i) => ({
          ...{ line: 1, age: i + 1, sprDown: baseName(i + 1), sprTop: '' },
          ...{ Hp: game.homes[i] ?? game.homes[0]!, AttributeMarkup },
        })),
      },
    ],
    SoldierCfg: enemies ? [...figures, ...figures] : figures,
    BossCfg: GUESTS.map(([id, hp, atk]) => ({ id, hp, atk, prefab: `boss${id}`, icon: `boss${id}` })),
    buffTypeCfg: Object.fromEntries(Object.entries(game.gifts).map(([id, gift]) => [id, giftRow(Number(id), gift)])),
    buffPoolCfg: Object.fromEntries(game.pools.map((buffPool, i) => [i + 1, { buffPool }])),
    EnemyCfg: enemies ? [...units(), ...units(...enemies, firstEnemy)] : units(),
    DiceCfg: game.results.map(([ID, Type, NumSHowTime, EffectValue]) => ({ ID, Type, NumSHowTime, EffectValue })),
    DiceLevelCfg: Array.from({ length: EXP_LEVELS }, (_, i) => ({
      Level: i + 1,
      ...(i < EXP_LEVELS - 1 && { REXP: game.exp(i + 1) }),
    })),
    DiceParameters: game.faces.map((DiceWeight, i) => ({ ID: i + 1, DiceWeight })),
    LevelCfg: game.levels.map((waves, i) => ({
      ...{ id: i + 1, base: ageOf(i + 1) },
      ...(lasts && i < game.levels.length - 1 && { EvolveTime: lasts }),
      ...waveColumns(waves, firstEnemy + 3 * (ageOf(i + 1) - 1)),
    })),
    DiceParameterCfg: Object.fromEntries(Object.entries(game.parameters).map(([id, value]) => [id, { value }])),
    SoldierResTime: { 1: { id: 1, SoldierResCfg: soldierResTime[1]!.SoldierResCfg.slice(0, FIGURES.length) } },
  } satisfies LaneGameRows;
}

function waveColumns(waves: readonly Wave[], before: number): Record<string, number | string> {
  return Object.fromEntries(
    waves.flatMap(([time, ...counts], i) => [
      [`time${i + 1}`, time],
      [`battle${i + 1}`, counts.flatMap((count, type) => (count ? `${before + type + 1},${count}` : [])).join(';')],
    ]),
  );
}

/** Only gifts with a time add up. */
const giftRow = (id: number, { quality, value, isCount, lasts, text, picture }: Gift): GiftRow => ({
  ...{ id, buffQuality: quality, buffType: isCount ? 1 : 2, buffParametric: value },
  ...(!lasts && { time: 1 }),
  ...Object.fromEntries(
    STRENGTH.flatMap((_, i) => [
      [`icon${i + 1}`, `buff/${typeof picture === 'string' ? picture : picture(i + 1)}`],
      [`buffCopy${i + 1}`, text],
    ]),
  ),
});

// ------------------------------------------------------------------------------------------ what dice and slots share

type Four = readonly [number, number, number, number];
/** Four ids in a row, each quality twice as good as the one before: only so it pays to wait for a better chest. */
export const four = (id: number, values: Four, gift: Omit<Gift, 'quality' | 'value'>): Record<number, Gift> =>
  Object.fromEntries(values.map((value, i) => [id + i, { ...gift, value, quality: (i + 1) as Gift['quality'] }]));

const soldier = (type: number) => (age: number) => `soldier${3 * (age - 1) + type}`;
const kind = { text: '这种士兵 +{0}' };

const times = (army: number, [a, b, c, d]: Four): Four => [army * a, army * b, army * c, army * d];

/** Stronger soldiers, and more of them; the same ids in every game. */
export const armyGifts = (army: number, more: Four): Record<number, Gift> => ({
  ...four(10001, times(army, [0.3, 0.6, 1.2, 2.4]), { ...kind, picture: soldier(1) }),
  ...four(10101, times(army, [0.3, 0.6, 1.2, 2.4]), { ...kind, picture: soldier(2) }),
  ...four(10201, times(army, [0.3, 0.6, 1.2, 2.4]), { ...kind, picture: soldier(3) }),
  ...four(10301, times(army, [0.15, 0.3, 0.6, 1.2]), { text: '所有士兵 +{0}', picture: 'army' }),
  ...four(10401, more, { isCount: true, text: '下次多 {0} 个兵', picture: 'more' }),
  180001: { quality: 4, value: 2, text: '士兵总是加倍', picture: 'double' },
});

/** `army`: how much more its gifts are worth. */
export const gifts = (army = 1): Record<number, Gift> => ({
  ...armyGifts(army, [2, 4, 7, 12]),
  ...four(10501, [30, 70, 150, 400], { text: '更易遇到首领', picture: 'bossLuck' }),
  10601: { quality: 2, value: 0.5, text: '时代落后时 +{0}', picture: 'behind' },
  10701: { quality: 4, value: 1, text: '立刻升级时代', picture: 'home' },
  10801: { quality: 3, value: 1, text: '一名首领加入', picture: 'guest' },
  ...four(11001, [30, 70, 150, 400], { text: '更易升级时代', picture: 'homeLuck' }),
  ...four(12001, times(army, [0.2, 0.4, 0.8, 1.6]), { text: '人少时 +{0}', picture: 'few' }),
  ...four(13001, [0.5, 1, 2, 4], { text: '首领 +{0}', picture: 'boss' }),
  14001: { quality: 2, value: 1, isCount: true, text: '提前 {0} 秒起床', picture: 'clock' },
  14002: { quality: 3, value: 2, isCount: true, text: '提前 {0} 秒起床', picture: 'clock' },
  15001: { quality: 1, value: 1, text: '下个技能 +{0}', picture: 'skill' },
  15002: { quality: 3, value: 3, text: '下个技能 +{0}', picture: 'skill' },
  16001: { quality: 2, value: 1, text: '下次三个一样', picture: 'triple' },
  17001: { quality: 3, value: 3, text: '最多连放三个技能', picture: 'skills' },
});

/** Ids of one kind of gift differ in their last two digits. */
const kindOf = (id: number): number => Math.floor(id / 100);

/** Each chest holds its own quality and the next one; of each kind only one of them, as the same gift twice is no choice. */
export const poolsOf = (all: Readonly<Record<number, Gift>>, without: readonly number[] = []): number[][] => {
  const ids = Object.keys(all)
    .map(Number)
    .filter((id) => !without.includes(id));
  const kinds = [...new Set(ids.map(kindOf))];
  return [1, 2, 3, 4].map((chest) =>
    kinds.flatMap((kind, i) => {
      const alike = ids.filter((id) => kindOf(id) === kind && [chest, chest + 1].includes(all[id]!.quality));
      return alike.at(i % 2 ? 0 : -1) ?? [];
    }),
  );
};

/** The same rhythm in every age: scouts, archers, a push that throws many armies back, and a pause to answer it. */
const round = (melee: number, ranged: number, heavy: number): Wave[] => [
  [8, 2],
  [7, 1, ranged],
  [6, melee, ranged, heavy],
  [14, 1, 1],
];
/** The first ones don't keep anybody waiting. */
export const soon = ([[, ...who], ...waves]: Wave[]): Wave[] => [[3, ...who] as unknown as Wave, ...waves];

export const WAVES: readonly (readonly Wave[])[] = [
  soon([...round(3, 1, 0), ...round(3, 1, 0)]),
  soon([...round(3, 1, 1), ...round(3, 1, 1)]),
  soon([...round(3, 2, 1), ...round(3, 2, 1)]),
  soon([...round(4, 2, 1), ...round(4, 2, 1)]),
  soon([...round(5, 2, 1), ...round(5, 2, 1)]),
  soon([...round(5, 2, 1), ...round(5, 3, 2), ...round(6, 3, 2), ...round(7, 4, 3)]),
];
