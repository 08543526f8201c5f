/** Events of battles and of progress. */
export enum EvoluEventName {
  UpLevelView = 'UpLevelView',
  GameStart = 'GameStart',
  DungeonsStart = 'DungeonsStart',
  DailyDungeonsStart = 'DailyDungeonsStart',
  BossStart = 'BossStart',
  GameEnd = 'GameEnd',
  DungeonsEnd = 'DungeonsEnd',
  DailyDungeonsEnd = 'DailyDungeonsEnd',
  BossEnd = 'BossEnd',
  TaskFinish = 'TaskFinish',
  UpAge = 'UpAge',
  LockRole = 'LockRole',
  changeSpeed = 'changeSpeed',
  SpeedUp = 'SpeedUp',
  pausedGame = 'pausedGame',
  Guide = 'Guide',
  upCardView = 'upCardView',
  CleanData = 'CleanData',
  UpRedPoint = 'UpRedPoint',
  UpdateDungeonView = 'UpdateDungeonView',
  UpOtherView = 'UpOtherView',
  upSkillView = 'upSkillView',
  UpBuff = 'UpBuff',
}

/** Battle modes. */
export enum EvoluGameModel {
  Normal,
  Boss,
  Counterpart,
  DailyCounterpart,
}

export enum EvoluGameStage {
  Preparation,
  Start,
  Suspend,
  End,
}

export enum EvoluCampType {
  OurSide,
  Enemy,
}

export enum EvoluTroopStateType {
  Move,
  AttackIng,
  AttackAfter,
  Die,
}

export enum EvoluTroopBuffStateType {
  Back,
  Sentiment,
  Freeze,
  Trick,
  Powerful,
}

/** Battle skills; the values are the ids of the skill table. */
export enum GameSkillType {
  Freeze = 1,
  Powerful,
  Star,
  Sentiment,
  Back,
  Trick,
  ImpactWave,
}

export enum EvoluTroopAttributeType {
  Attack = 1,
  HP,
  Critical,
  Dodge,
}

/** Battle bonuses of potions. */
export enum AttributeDrugType {
  /** Attack. */
  buffType01 = 1,
  /** Hit points. */
  buffType02,
  /** Gold of the result. */
  buffType03,
  /** Hit points of the base. */
  buffType04,
  /** Critical rate. */
  buffType05,
  /** Critical damage. */
  buffType06,
}

/** Bonuses of cards; the values stand in the cards' column `influence`. */
export enum CardBuffType {
  /** Attack. */
  buffType01 = 1,
  /** Hit points. */
  buffType02,
  /** Hit points of the base. */
  buffType03,
  /** Food speed. */
  buffType04,
  /** Gold. */
  buffType05,
  /** Critical rate. */
  buffType06,
  /** Critical damage. */
  buffType07,
  /** Gold of the result. */
  buffType08,
}

export enum DailyDungeonsID {
  None = 0,
  Dungeon = 1,
  Boss = 4,
}

/** Kinds of main tasks. */
export enum EvoTaskType {
  /** Soldiers sent. */
  Task01 = 1,
  /** Gold collected. */
  Task02,
  /** Enemies beaten. */
  Task03,
  /** Food spent. */
  Task04,
  /** Videos watched. */
  Task05,
  /** Dungeons won. */
  Task06,
  /** Ages evolved. */
  Task07,
  /** Soldiers unlocked. */
  Task08,
  /** Speed-ups started. */
  Task09,
  /** Purchases with gold. */
  Task10,
  /** Base upgrades. */
  Task11,
  /** Food upgrades. */
  Task12,
  /** Enemy bases destroyed. */
  Task13,
}

/** Keys under which a button or a tile carries a value: a price, an id. */
export enum BtnInfo {
  Info1 = 'info1',
  Info2 = 'info2',
  Info3 = 'info3',
  Info4 = 'info4',
}

/** Keys of saved counters. Records shorten their field names to one or two letters, so these are longer. */
export enum UseInfoKey {
  UIExclusive = 'UIExclusive',
  LockTime = 'LockTime',
  /** Which reminders of idle rewards the player has agreed to. */
  SunOffLine = 'SunOffLine',
}

export const EvoluParameter = {
  /** Soldier slots of an age. */
  SoldierType: 3,
  SoldierAttributeType: 4,
  AgeNumMax: 12,
  /** Art sets that the time lines take turns with. */
  TimeLineCycle: 4,
  WaveMax: 20,
  SkillMaxNum: 4,
  /** Walking speed in pixels per second. */
  SpeedX: 115,
  SpeedY: 115,
  /** A critical blow counts this many times. */
  CriticalNum: 2,
  /** How much farther than a unit a base can be hit, in pixels. */
  BaseHitDistance: 64,
  /** Units this close to their own gate can't be hit; less than the way from the belt's end to the gate. */
  RoleOutDistance: 40,
  BossAttackMax: 5,
  EffectVolume: 1,
  /** The music channel of battles. */
  BGMusic: 'BGMusic',
  /** Shows debug controls and holds back the enemies. */
  isTest: false,
};

/** Ids of `paramsCfg`. */
export enum EvoluParamsType {
  AddFoodNum = 1,
  GameFood,
  OffLineOpen,
  UnlockTimeline,
  UnlockTimelineCondition,
  UnlockSkillTimelineCondition,
  UnlockDungeonTimeline,
  CardLottery,
  CardLotteryVideo,
  SkillLottery,
  ShopList,
  SettlementMultiple,
  OffLineMax,
  OfflineNewTime,
  OfflineNewBaoReward,
  AddDrugTime,
  VideoReward,
  FourBaoReward,
  FreeKey,
  FreeKey2,
  AddValue,
  AddValueAfter4Drug,
}

export enum EvoluBundelName {
  EvoluTroop = 'Troop',
  EvoluTroopBoss = 'TroopBoss',
  EvoluMap = 'map',
  EvoluIcon = 'icon',
  EvoluEffect = 'effect',
  EvoluTroopAni = 'TroopAni',
  EvoluTroopAni1 = 'TroopAni1',
  EvoluCardIcon = 'cardIcon',
}

export enum EvoluPrefabName {
  HpItemName = 'HpItem',
}

export enum EvoluPoolName {
  HpName = 'EvoluHpItem',
}

/** Where a soldier's figure is, and its place in a picture frame, for each art cycle. */
export interface HeroInfo {
  name: string;
  [column: `bundle${number}`]: string;
  [column: `pos${number}`]: { x: number; y: number };
}

const FIGURES = 36;
/** The figures from here on exist in the first art cycle only, and in a bundle of their own. */
const LATE_FIGURES = 19;
const IN_FRAME = { x: 0, y: -50 };

const heroInfo = (id: number): HeroInfo => {
  const bundle = id < LATE_FIGURES ? EvoluBundelName.EvoluTroopAni : EvoluBundelName.EvoluTroopAni1;
  const info: HeroInfo = { name: `role${id}` };
  for (let cycle = 1; cycle <= EvoluParameter.TimeLineCycle; cycle++) {
    info[`bundle${cycle}`] = bundle;
    info[`pos${cycle}`] = IN_FRAME;
  }
  return info;
};

/** By soldier id - 1. */
export const EvoluIconPos = { HeroInfo: Array.from({ length: FIGURES }, (_, i) => heroInfo(i + 1)) };

/** The small games that are played on the battle lane. */
export enum SubGameType {
  Dice = 'Dice',
  Slot = 'Slot',
  Claw = 'Claw',
  Dig = 'Dig',
}

/** Flags of this run. */
export const global = {
  /** The counters of ad tickets and the offer of the speed-up for good are shown. */
  isPay: false,
  isPayStore: false,
  /** The current video was paid with a ticket; it isn't reported. */
  isUesAdPost: false,
  instantiate: 10,
  Score: 1,
};
