import { Gear } from '@/player/config/rowIds';
import { enumVentrelGearParameterCfg, enumVentrelGearType as Kind } from '@/player/config/VentrelGameEnumData';
import type { GearLevelRow, GearRow, GuideRow, ValueRow } from '@/player/tables/rows';
import type { Tables } from '@/player/tables/Tables';
import { board, boardAutoExp, boardExp, decimals, diamonds, gold } from './curves';

export const gearType = [
  { id: 1, Type: Kind.Pointer, Name: '指针' },
  { id: 2, Type: Kind.Strong, Name: '倍率' },
  { id: 3, Type: Kind.Soldier, Name: '士兵' },
  { id: 4, Type: Kind.Tool, Name: '道具' },
] satisfies Tables['GearType'];

/** A gear's energy is full after 1 / `steps` turn steps. A pointer that strikes one gear makes 25 steps a minute, one that strikes four makes 65. */
const steps = (n: number) => ({ EnergyPerStep: decimals(1 / n, 4) });

const gear = (
  ID: number,
  Type: number,
  Name: string,
  Info: string,
  Price: number,
  OpenLevel: number,
  more: Partial<GearRow>,
): GearRow => ({
  ID,
  Type,
  Name,
  Info,
  Price,
  SellPrice: Math.floor(Price * board.sell),
  OpenLevel,
  offsetAngle: 0,
  GearLevel: 1,
  ...more,
});

const RANKS = '一二三四';
const strong = (ID: number, level: number, Price: number, EffectValue: number, CRB?: number) =>
  gear(ID, Kind.Strong, `${RANKS[level - 1]}级强化齿轮`, '相连齿轮加速', Price, 1, {
    GearLevel: level,
    EffectValue,
    CRB,
  });

/** Turn steps for a soldier, by gear level: a merged gear is faster than each of the two, so that one sees what it is worth. */
const SOLDIER_STEPS = [12, 10, 9];
const soldier = (ID: number, level: number, Name: string, Info: string, Price: number, CRB?: number) =>
  gear(ID, Kind.Soldier, Name, Info, Price, 1, { GearLevel: level, CRB, ...steps(SOLDIER_STEPS[level - 1]!) });

const tool = (
  ID: number,
  Img: string,
  Name: string,
  Info: string,
  Price: number,
  level: number,
  more: Partial<GearRow>,
) => gear(ID, Kind.Tool, Name, Info, Price, level, { Img, ...more });

export const gearCfg: GearRow[] = [
  gear(Gear.Pointer, Kind.Pointer, '指针齿轮', '带动周围齿轮', 40, 12, {}),
  // Whoever merges has it cheaper: a ready gear costs more than the two that it can be made of, and is worth more.
  strong(Gear.Rate1, 1, 10, 0.8, Gear.Rate2),
  strong(Gear.Rate2, 2, 24, 1.8, Gear.Rate3),
  strong(Gear.Rate3, 3, 56, 4, Gear.Rate4),
  strong(Gear.Rate4, 4, 130, 9),
  soldier(Gear.Melee, 1, '近战齿轮', '派出近战士兵', 10, Gear.Ranged),
  soldier(Gear.Ranged, 2, '远程齿轮', '射手专打重装兵', 24, Gear.Heavy),
  soldier(Gear.Heavy, 3, '重装齿轮', '重装兵不怕射手', 56),
  tool(Gear.Gold, 'gold', '金币齿轮', '产出金币', 15, 2, { ...steps(17), SoldierMaxNum: 5, EffectValue: 0.2 }),
  tool(Gear.Meat, 'meat', '肉肉齿轮', '产出肉', 20, 3, { ...steps(14), SoldierMaxNum: 10, EffectValue: 4 }),
  tool(Gear.Speed, 'speed', '加速齿轮', '所有齿轮狂转', 25, 6, { ...steps(22), EffectValue: 1.6, Duration: 6 }),
  tool(Gear.Freeze, 'freeze', '冰冻齿轮', '冻住所有敌人', 20, 4, { ...steps(20), EffectValue: 3 }),
  tool(Gear.Shock, 'shock', '震荡齿轮', '士兵放出冲击波', 25, 9, { ...steps(24), EffectValue: 0.6 }),
  tool(Gear.Rage, 'rage', '狂暴齿轮', '士兵攻击大增', 25, 8, { ...steps(24), EffectValue: 0.5 }),
  tool(Gear.Meteor, 'meteor', '陨石齿轮', '天上掉石头', 30, 5, { ...steps(28), EffectValue: 0.35 }),
  tool(Gear.Push, 'push', '击退齿轮', '推开所有敌人', 20, 7, { ...steps(20), EffectValue: 0.08 }),
];

/** What the shop draws from on a board level: gear and weight; -1 is a soldier gear of a random unlocked type. */
const RANDOM_SOLDIER = -1;
function offers(level: number): [gear: number, weight: number][] {
  const tools = [Gear.Freeze, Gear.Shock, Gear.Rage, Gear.Meteor, Gear.Push, Gear.Speed, Gear.Gold, Gear.Meat];
  return [
    [RANDOM_SOLDIER, 50],
    [Gear.Rate1, 24],
    ...(level > 2 ? [[Gear.Rate2, 6] as [number, number]] : []),
    ...(level > 5 ? [[Gear.Pointer, 3] as [number, number]] : []),
    ...tools.map((id): [number, number] => [id, Math.min(4, 1 + level)]),
  ];
}

/** Board levels: experience to the next one, experience per second, meat of a video, offers, odds of a video offer. */
const boardLevels = (autoExp: (level: number) => number): readonly GearLevelRow[] =>
  Array.from({ length: board.levels }, (_, i) => ({
    Level: i + 1,
    ...(i + 1 < board.levels && { REXP: boardExp(i + 1) }),
    AutoEXP: autoExp(i + 1),
    PayMeat: 20 + 5 * i,
    Gears: offers(i + 1),
    VideoOdds: i ? 0.12 : 0,
  }));
export const gearLevelCfg = boardLevels(boardAutoExp);
/** Bosses bring no crowd to learn from, so time teaches more. */
export const bossGearLevelCfg = boardLevels((level) => Math.max(2, boardAutoExp(level)));

export const pointerCfg: readonly ValueRow[] = [
  board.pointerSpeed,
  board.afterHit,
  board.acceleration,
  board.gearStep,
  board.gearSpeed,
].map((value, i) => ({ id: i + 1, value }));

const parameters: Record<keyof typeof enumVentrelGearParameterCfg, unknown> = {
  ShopRefreshNum: board.refresh,
  /** The belt, px/s. */
  LeftSpeed1: 360,
  /** Off the belt, px/s. */
  FlySpeed: 84,
  DefaultMeatNum: board.meatAtStart,
  DefaultShopGear: [Gear.Melee, Gear.Rate1, -1],
  LevelUPMeatReward: board.meatPerLevel,
  /** px/s² */
  FreeFallAcc: 900,
  DefaultCoin: gold.atStart,
  DefaultDiamond: diamonds.atStart,
  /** Dungeon entries a day. */
  CopyFreeTime: 2,
  /** Seconds to think about a revive. */
  ReliveTime: 10,
  /** Revives per battle. */
  ReliveNum: 1,
  GuideDefaultMeatNum: board.meatInTutorial,
  SeGameDragonTime: 600,
  SeGameBelleTime: 600,
  GearTouchOffSet: [0, 50],
  SeGamezhuandaoTime: 600,
  SeGameSlotsTime: 600,
  SeGameRuvuZerevuTime: 600,
  MovePlaySpeed: 1.5,
  SeGameMinerTime: 600,
  SeGameClawTime: 600,
};
/** Rows by the ids that a world has for its parameters. */
export const parameterRows = <Name extends string>(
  ids: Readonly<Record<Name, number>>,
  values: Partial<Record<Name, unknown>>,
) =>
  Object.fromEntries(
    (Object.keys(values) as Name[]).map((name) => [ids[name], { id: ids[name], value: values[name] }]),
  );
export const gearParameterCfg = parameterRows(enumVentrelGearParameterCfg, parameters);

/**
 * The ten tutorial steps. 1 and 2 describe one offer of the shop; the middle slot is guided first, then the left one.
 * Steps without `ShopGears` are taps.
 */
export const guideCfg = [
  { id: 1, ShopGears: [Gear.Rate1, Gear.Melee, 0], Pos: 8, Mask: 0, ReplaceFinger: 1 },
  { id: 2, ShopGears: [Gear.Rate1, 0, 0], Pos: 2, Mask: 0, ReplaceFinger: 1 },
  { id: 3, Mask: 1 },
  { id: 4, ShopGears: [0, Gear.Melee, 0], Pos: 3, Mask: 0, ReplaceFinger: 1 },
  { id: 5, Mask: 1 },
  // Two soldier gears become one: somebody new comes out of it.
  { id: 6, ShopGears: [0, Gear.Melee, 0], Pos: 3, Mask: 0, ReplaceFinger: 1 },
  { id: 7, Mask: 1 },
  { id: 8, Mask: 1 },
  { id: 9, Mask: 1 },
  { id: 10, Mask: 1 },
] satisfies readonly GuideRow[];
