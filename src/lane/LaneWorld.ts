import type {
  BattleRow,
  CampaignUserData,
  EvoluGameModel,
  EvoTaskType,
  GameGMData,
  Goods,
  SoldierLevelRow,
  SoldierRow,
  WorldPlayerMgr,
  WorldTables,
  WorldUserData,
} from '@/player';
import type { Tool } from './rules/tools';

/** The player of a world. Tasks, older dungeons and debug values are not everywhere. */
export type LanePlayer = Pick<
  WorldPlayerMgr,
  | 'addSpeed'
  | 'addTime'
  | 'updateSpeedTime'
  | 'hasSpeedForGood'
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

/** What a battle gathers besides gold: meat, experience, points; and how strong its waves are. */
export interface LaneLevel {
  /** The battle's row. */
  readonly data: (BattleRow & { readonly Reward?: readonly Goods[] }) | null;
  init(): void;
  loadData(level: number): void;
  setData(row: BattleRow): void;
  setGameMode(mode: EvoluGameModel): void;
  setMaxWaveNum(waves: number): void;
  getHard(wave: number): number;
  getWave(): number;
  addWave(): void;
  /** Multiplies the gold of each enemy. */
  getCoinUp(): number;
  addGearMuscle(amount: number): void;
  addGearExp(amount: number): void;
  isCanUpgrade(): boolean;
  upgradeExp(): void;
  /** Experience that came by itself. */
  updateAutoExpTime(dt: number): number;
  updateDeltaTime(dt: number): void;
  /** Turns the gears faster for some seconds. */
  setAngleSpeedMul?(seconds: number, multiplier: number): void;
  addScore?(amount: number): void;
}

/** The soldiers that can be sent into this battle. */
export interface LaneSoldiers {
  initSoldiers(): void;
  getSoldierData(
    type: number,
  ): { readonly roleCfg?: SoldierRow; readonly soldierLevelCfg: SoldierLevelRow | null } | undefined;
  /** Units whose art the battle will need. */
  getSoldierList(): readonly number[];
  addSoldierToList(id: number): void;
  addNum(type: number): void;
  subNum(type: number): void;
}

/** Where the battles of a world find tables, player and board, and what is different in them. */
export interface LaneWorld {
  readonly tables: WorldTables;
  readonly player: LanePlayer;
  readonly level: LaneLevel;
  readonly soldiers: LaneSoldiers;
  /** The first win of a level pays the rewards of its row. */
  readonly paysLevels: boolean;
  /** Soldiers are bought with food that grows during the battle. */
  readonly sellsSoldiers: boolean;
  /** What the board's tools do here, by their ids. */
  readonly tools: Readonly<Record<number, Tool>>;
  /** Seconds from the start of an attack to its blow, by soldier id. */
  readonly windUps: readonly number[];
  /** Where the soldiers' table doesn't say who shoots. */
  shoots?(id: number): boolean;
}
