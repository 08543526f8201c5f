import type { VentrelLevelDataMgr, VentrelSoldierMgr } from '@/gearboard';
import type { CampaignUserData, EvoTaskType, GameGMData, WorldPlayerMgr, WorldTables, WorldUserData } from '@/player';

/** The player of a world. Tasks, older dungeons and debug values are not everywhere. */
export type LanePlayer = Pick<
  WorldPlayerMgr,
  | 'addSpeed'
  | 'addTime'
  | 'updateSpeedTime'
  | 'autoInfo'
  | 'onAutoAddTroop'
  | 'getRealRoleId'
  | 'getAddAttack'
  | 'getAddHp'
  | 'getAddBaseHp'
  | 'getAddSpeedFood'
  | 'getCtiRates'
  | 'getCtiDamages'
  | 'getCardGoldResultAddtion'
  | 'getMedicineBuffValue'
  | 'getBuffValue'
  | 'getCardData'
  | 'getDailyData'
> & {
  getUserData(): WorldUserData & Partial<Pick<CampaignUserData, 'passDungeon'>>;
  addTask?(type: EvoTaskType, amount?: number): void;
  getGMData?(): GameGMData;
};

/** The state of a battle's board or what stands in for it: meat, experience, the strength of the waves. */
export type LaneLevel = Pick<
  VentrelLevelDataMgr,
  | 'data'
  | 'init'
  | 'loadData'
  | 'setData'
  | 'setGameMode'
  | 'setMaxWaveNum'
  | 'getHard'
  | 'getWave'
  | 'addWave'
  | 'getCoinUp'
  | 'addGearMuscle'
  | 'addGearExp'
  | 'isCanUpgrade'
  | 'upgradeExp'
  | 'updateAutoExpTime'
  | 'updateDeltaTime'
  | 'setAngleSpeedMul'
>;

export type LaneSoldiers = Pick<
  VentrelSoldierMgr,
  'initSoldiers' | 'getSoldierData' | 'getSoldierList' | 'addSoldierToList' | 'addNum' | 'subNum'
>;

/** Where the battles of a world find tables, player and board. */
export interface LaneWorld {
  readonly tables: WorldTables;
  readonly player: LanePlayer;
  readonly level: LaneLevel;
  readonly soldiers: LaneSoldiers;
  /** The first win of a level pays the rewards of its row. */
  readonly paysLevels: boolean;
  /** Soldiers are bought with food that grows during the battle. */
  readonly sellsSoldiers: boolean;
  /** Enemies that may not be shown while a host reviews the game. */
  isHidden?(enemy: number): boolean;
}
