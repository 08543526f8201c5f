/** Rows of the shooters' tables, as far as the games share them. */
export interface CharacterRow {
  characterID: number;
  characterName: string;
  /** Picture "js_b/…" on doors and cards. */
  image: string;
  /** Name of the figure. */
  itemIcon: string;
  skillIcon: string;
  bannerName: string;
  /** Seconds of firing between two skills. */
  skillCDtime: number;
  /** Damage of the skill, in attacks. */
  skillATK: number;
  skillSound: string;
}

export interface MateRow {
  mateID: number;
  /** Ids of the heroes, with commas between them. */
  mateRole: string;
  mateName: string;
  mateIconRes: string;
  mateCDtime: number;
  mateSkillATK: number;
  /** A number, or two with a comma between them. */
  matePara: number | string;
  mateSound?: string;
}

export interface BuffRow {
  buffType: string;
  /** 1: add; else multiply. */
  plusOrMul: number;
  buffWord: string;
}

/** What a beaten target drops: 0 nothing, 1 two boosts, 2 a boost and a hero, else two heroes. */
export interface DoorRow {
  round: number;
  buffType: number;
  /** For the heroes in their places: "key,value|key,value"; an empty one is the first. */
  buff1: string;
  buff2?: string;
  buff3?: string;
}

export interface ShooterTableSet {
  basicParaCfg: Readonly<Record<number, { para: number | string }>>;
  characterCfg: readonly CharacterRow[];
  mateCfg: readonly MateRow[];
  levelCfg: readonly { round: number }[];
}

/** Ids in "basicParaCfg" that all shooters share. */
export enum Basic {
  basicASPD = 1,
  basicATK,
  basicBullet,
  basicPenetrate,
  moveSpeed,
  bulletFlySpeed,
  basicCrit,
  critDamage,
  buffMove,
  secondCharATK,
  thirdCharATK,
  quake,
  dragonMoveAmni,
  speedPlusTimes,
  girlMoveSpeed,
  wordsTime,
  wordShow,
  dieWordDistance,
  girlPosition,
  dragonMoveAmniTime,
  tipsStayTime,
  ballFlySpeed,
}
