/** Rows of the tables. A column with `?` is missing in some rows: no price on a top level, for instance. */

/** A goods id and a count. */
export type Goods = readonly [id: number, count: number];

export interface Row {
  readonly id: number;
}

/** A level of something that gold raises; the top level has no price. */
export interface GrowthRow {
  readonly level: number;
  readonly spend?: number;
}
export interface FoodRow extends GrowthRow {
  readonly speed: number;
}
export interface BaseRow extends GrowthRow {
  readonly hp: number;
}
export interface CoinRow extends GrowthRow {
  readonly coinAdd: number;
}
export interface DiamondRow extends GrowthRow {
  readonly diamondLost: number;
}

export interface HomeRow {
  readonly line: number;
  readonly age: number;
  /** Name of the home base. */
  readonly sprDown: string;
  readonly sprTop: string;
}
export interface AgeRow extends HomeRow {
  readonly name: string;
  readonly spend: number;
  /** Name of the landscape. */
  readonly bg: string;
  readonly time: string;
  readonly info: string;
  /** Food at the start of a battle, where soldiers are bought with it. */
  readonly InitialFool?: number;
}
export interface TimeLineRow {
  readonly line: number;
  readonly MAXLevel: number;
  readonly ages: readonly AgeRow[];
}

export interface SoldierRow extends Row {
  readonly age: number;
  /** 2 shoots. */
  readonly ATKType: number;
  /** The soldier's slot in its age. */
  readonly SoldType: number;
  /** The name in each art cycle. */
  readonly [name: `name${number}`]: string;
  readonly spend: number;
  readonly atk: number;
  readonly hp: number;
  readonly evolve?: number;
  readonly hpAdd?: number;
  readonly needFood: number;
  readonly prefab?: string;
  readonly icon: string;
  readonly QualityBack: number;
  readonly void1: string;
  /** Seconds between two that come by themselves. */
  readonly cd?: number;
  /** The way it fights in each time line, over and over; 2 shoots. */
  readonly soldierType?: readonly number[];
}
export interface SoldierLevelRow {
  readonly Age: number;
  readonly Level: number;
  readonly ATK1: number;
  readonly ATK2: number;
  readonly ATK3: number;
  readonly HP1: number;
  readonly HP2: number;
  readonly HP3: number;
  readonly Price1?: number;
  readonly Price2?: number;
  readonly Price3?: number;
}
export interface SoldierUpgradeRow {
  readonly type: number;
  readonly level: number;
  readonly name: string;
  readonly addValue: number;
  readonly price: number;
}
export interface SoldierArtRow extends Row {
  readonly bundle: string;
  readonly path: string;
  readonly preform: string;
  readonly iconInfo: readonly [bundle: string, folder: string];
  readonly iconName: string;
  readonly gearIconInfo: readonly [bundle: string, folder: string];
  readonly gearIconName: string;
  readonly spineRes: readonly [bundle: string, path: string];
}
export interface EnemyRow extends Row {
  readonly Age: number;
  readonly SoldType: number;
  readonly hp: number;
  readonly atk: number;
  /** An amount, or an amount and its chance. */
  readonly gold: number | readonly [number, number];
  readonly exp: number;
  /** Meat. */
  readonly muscle: number;
  /** Points, as `gold`; some worlds have none. */
  readonly point?: number | readonly [number, number];
}
export interface BossRow extends Row {
  readonly name: string;
  readonly hp: number;
  readonly atk: number;
  readonly prefab: string;
  readonly icon: string;
}

/** What every battle row has; `getWaves` reads its waves. */
export interface BattleRow extends Row {
  readonly name: string;
  /** Gear and cell, the cells counted from 1. */
  readonly GearPos?: readonly (readonly [gear: number, cell: number])[];
  readonly ShopGears?: readonly (readonly number[])[];
  /** Gears that wait on the board for whoever watches a video. */
  readonly PayGears?: readonly (readonly [gear: number, cell: number])[];
  readonly AttributeMarkup?: readonly (readonly [first: number, last: number])[];
  /** Walls on the board: the cells on both sides of each, counted from 1. */
  readonly PartitionPos?: readonly (readonly [readonly number[], readonly number[]])[];
  readonly [time: `time${number}`]: number | undefined;
  readonly [units: `battle${number}`]: string | undefined;
}
export interface LevelRow extends BattleRow {
  readonly base: number;
  readonly basehp: number;
  readonly baseCoin: number;
  readonly CoinUp?: number;
  readonly Reward?: readonly Goods[];
}
export interface DungeonRow extends BattleRow {
  /** Diamonds for a win. */
  readonly luck: number;
  readonly FirstMeat?: number;
  /** Points to begin with, where a battle knows points. */
  readonly FirstScore?: number;
}
export interface CopyLevelRow extends DungeonRow {
  readonly base: number;
  readonly basehp: number;
  readonly baseCoin: number;
}
export interface Wave {
  /** The number in the row's columns. */
  readonly wave: number;
  readonly time: number;
  readonly units: readonly (readonly [id: number, count: number])[];
}

export interface GearRow {
  readonly ID: number;
  readonly Type: number;
  readonly Name: string;
  readonly Info: string;
  /** Meat. */
  readonly Price: number;
  readonly SellPrice: number;
  /** The shop offers it once this level was reached in the first time line. */
  readonly OpenLevel: number;
  readonly offsetAngle: number;
  readonly GearLevel: number;
  /** What two of them merge into. */
  readonly CRB?: number;
  readonly Img?: string;
  readonly EnergyPerStep?: number;
  readonly SoldierMaxNum?: number;
  readonly EffectValue?: number;
  readonly Duration?: number;
}
export interface GearLevelRow {
  readonly Level: number;
  /** Experience to the next level; none on the last. */
  readonly REXP?: number;
  readonly AutoEXP: number;
  readonly PayMeat: number;
  readonly Gears: readonly (readonly [gear: number, weight: number])[];
  readonly VideoOdds: number;
}
export interface ValueRow<T = number> extends Row {
  readonly value: T;
}
export interface ParamRow extends Row {
  readonly name: string;
  readonly value: string;
}
export interface GuideRow extends Row {
  readonly ShopGears?: readonly number[];
  readonly Pos?: number;
  readonly Mask: number;
  readonly ReplaceFinger?: number;
}

/** `level1`, `level2` … hold the values of each level, in the order of `influence`. */
export interface CardRow extends Row {
  /** 1 legendary to 4 common. */
  readonly quality: number;
  readonly name: string;
  readonly info: string;
  readonly icon: string;
  readonly influence: string;
  readonly [values: `level${number}`]: string;
}
export interface CardLevelRow extends Row {
  readonly level: number;
  readonly common?: number;
  readonly rare?: number;
  readonly epic?: number;
  readonly legendary?: number;
}
/** Draw chances in percent. */
export interface SummonRow extends Row {
  readonly level: number;
  readonly experience?: number;
  readonly common: number;
  readonly rare: number;
  readonly epic: number;
  readonly legendary: number;
}
export interface RaffleRow extends Row {
  readonly Num: number;
  /** 1 videos, 2 diamonds. */
  readonly Type: number;
  readonly Consume: readonly [videos: number, diamonds: number];
}
export interface SlotRow {
  readonly ID: number;
  readonly SlotNum: number;
  /** 1 open, 2 for videos, 3 for diamonds. */
  readonly Type: number;
  readonly VideoNum: number;
  readonly Consume: readonly [number, diamonds: number];
  readonly Text: string;
}
export interface SkillRow extends Row {
  readonly name: string;
  readonly info: string;
  readonly icon: string;
  readonly [value: `level${number}`]: number;
}
export interface CostRow extends Row {
  readonly level: number;
  readonly cons?: number;
}

export interface MedicineRow {
  readonly ID: number;
  readonly Type: string;
  /** Seconds. */
  readonly Duration?: number;
  readonly AttributeCfg: readonly { readonly Value: number }[];
}
export interface TaskRow extends Row {
  readonly types: number;
  readonly param: number;
  /** Diamonds. */
  readonly luck: number;
  readonly text: string;
}
export interface ShopRow extends Row {
  readonly name: string;
  readonly IsAD: number;
  readonly reward: readonly number[];
}
export interface AppShopRow {
  readonly Page: number;
  readonly ID: string;
  readonly ImgName?: string;
  readonly Price: number;
  readonly GoodID: number;
  readonly GoodNum?: Goods;
}
export interface AdLimitRow extends Row {
  readonly LimitTimes: number;
}
export interface SignRow extends Row {
  readonly adward: Goods;
}
export interface SpinRow extends Row {
  readonly Type: number;
  readonly Num: number;
  readonly Weight: number;
  readonly Var_UP: number;
}
export interface GiftRow extends Row {
  readonly gift_num: string;
  readonly gift_name: string;
  readonly begin_time: string;
  readonly end_time: string;
  readonly exchange_time?: number;
  readonly rewards: readonly Goods[];
}
export interface IdleRow extends Row {
  readonly MaxTime: number;
  readonly LevelNum: number;
  readonly Coin_Show: number;
  readonly CoinReward: number;
  readonly CoinRewardtime: number;
  readonly IntervalTime?: number;
  readonly ExtraRewards: readonly (readonly [id: number, count: number, third: number])[];
}
export interface WalkerRow extends Row {
  readonly MyAge: number;
  readonly Soldier: number;
  readonly XPos: number;
  readonly YPos: number;
  readonly MoveFace: number;
  readonly MoveSpeed: number;
  readonly StartTime: number;
  readonly ResetTime: number;
  readonly Text: string;
  readonly TrxtPos: readonly [number, number];
  readonly TrxtTime: number;
  readonly TrxtSuTime: number;
}
export interface MissionRow extends Row {
  readonly typeNum: readonly [line: number, age: number];
  /** Days. */
  readonly taskTime: number;
  /** Diamonds. */
  readonly nextTask: number;
  readonly StoryTitle: string;
  readonly Story: string;
  readonly ComicImg: string;
}
export interface StoryRow extends Row {
  readonly Chapter: number;
  readonly Position: number;
  /** 1 left, 2 right. */
  readonly Side: number;
  readonly Speaker: number;
  readonly Name: string;
  readonly Text: string;
}
export interface WorldRow extends Row {
  readonly WorldName: string;
  readonly value: number;
  readonly LockText: string;
}
export interface SubGameRow extends Row {
  readonly name: string;
  readonly iconName: string;
  readonly unlockLevel: number;
  readonly constTime: number;
  readonly sort: number;
  readonly iconType: number;
}
