/** The tables of "GameJsonCfg". */
export enum emRSDGameDataKeys {
  basicParaCfg = 'basicParaCfg',
  buffTypeCfg = 'buffTypeCfg',
  buffPoolCfg = 'buffPoolCfg',
  characterCfg = 'characterCfg',
  characterLevelCfg = 'characterLevelCfg',
  levelCfg = 'levelCfg',
}

export interface BasicPara {
  enumKey: string;
  /** A number, or a comma list with one entry for each level. */
  para: number | string;
}

export interface CharacterLevel {
  Level: number;
  /** From the level before to this one. */
  requiredExp: number;
  rewardNum: number;
}

/** One piece of a dragon. */
export interface DragonUnit {
  id: number;
  /** Its dragon, from 1 to 5. */
  point: number;
  dragonHp: number;
  dragonExp: number;
  /** Three pools or gifts, joined with commas. */
  treasureType?: string;
  round?: number;
}

export interface BuffType {
  /** 10000 + 100 × what it does + its number there. */
  id: number;
  buffName: string;
  buffCopy: string;
  buffParametric: number;
  icon: string;
  qualityBezel: string;
  buffType?: string;
}

export interface BuffPool {
  id: number;
  buffPool: number[];
}

export interface RSDTables {
  /** By the numbers of `enumBasicParaCfg`. */
  basicParaCfg: Readonly<Record<number, BasicPara>>;
  buffTypeCfg: readonly BuffType[];
  buffPoolCfg: readonly BuffPool[];
  characterCfg: readonly { characterID: number }[];
  characterLevelCfg: readonly CharacterLevel[];
  levelCfg: readonly DragonUnit[];
}
