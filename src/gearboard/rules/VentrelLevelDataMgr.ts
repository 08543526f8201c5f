import type { Vec2 } from '@/engine';
import { EventMgr } from '@/framework';
import {
  type BattleRow,
  type DungeonRow,
  EvoluGameModel,
  EvoluGameStage,
  type GearLevelRow,
  type LevelRow,
  type Prize,
} from '@/player';
import type { GearEvents, GearPlayer, GearTables, PrizeStore } from '../GearWorld';
import { emGearState } from '../VentrelGameStu';

/** Experience that no battle gathers. */
const NEVER = 16777215;
const RANDOM_SOLDIER = -1;
/** A soldier gear's id is its soldier's type and this. */
export const SOLDIER_GEARS = 5;

/** Any battle row: levels, dungeons and bosses have columns of their own beside the common ones. */
export type BoardRow = BattleRow &
  Partial<Pick<LevelRow, 'CoinUp' | 'Reward'>> &
  Partial<Pick<DungeonRow, 'FirstMeat' | 'FirstScore'>>;

/** What a battle's state needs of its board: the gear board, or any other that meat is spent on. */
export interface LevelBoard {
  readonly world: {
    readonly tables: Pick<GearTables, 'getExpLevelCfg' | 'getBossExpLevelCfg' | 'getParam' | 'getLevelCfgById'>;
    readonly player: Pick<GearPlayer, 'isInGuideGameShop'>;
    readonly prizes?: PrizeStore;
    readonly events: Pick<GearEvents, 'UpdateGearMuscle' | 'UpdateExp'>;
  };
  readonly soldiers: { randomUsefulSoldier(): number };
}

/**
 * The board's state in one battle: meat, experience, the row that describes the battle. Nothing of it is saved but what
 * comes between two battles: that is a prize, which stays in the player's record until it is spent.
 */
export class VentrelLevelDataMgr {
  /** The meat of this battle; prizes come on top. */
  muscle = 0;
  gearExp = 0;
  gearExpCfg: GearLevelRow | undefined;
  autoAddExpValue = 0;
  autoExpTime = 0;
  angleSpeedMul = 1;
  angleSpeedMulTime = 0;
  shopIndex = 0;
  /** A dungeon: no board experience. */
  isDungeonLevel = false;
  videoMuscleNum = 0;
  waveNum = 0;
  maxWaveNum = 0;
  waveHardStart = 0;
  waveHardStep = 0;
  zIndexFrameTag = 0;
  readonly zIndexFrameTagMax = 5;
  data: BoardRow | null = null;
  /** The battle's, as the board last heard of it. */
  stage = EvoluGameStage.Preparation;
  private _state = emGearState.Playing;
  private _gameMode = EvoluGameModel.Normal;
  private readonly _level = 0;
  private payGearsGiven = false;
  private isBattle = false;

  constructor(private readonly board: LevelBoard) {}

  private get world(): LevelBoard['world'] {
    return this.board.world;
  }

  /** A battle begins. Its meat is added to what is held. */
  init(): void {
    const { tables, player } = this.world;
    this.isBattle = true;
    this._gameMode = EvoluGameModel.Normal;
    this._state = emGearState.Playing;
    this.waveNum = this.maxWaveNum = this.waveHardStep = 0;
    this.videoMuscleNum = this.shopIndex = this.gearExp = 0;
    this.isDungeonLevel = this.payGearsGiven = false;
    this.setAngleSpeedMul(0, 1);
    this.enterLevel(tables.getExpLevelCfg(1));
    this.muscle += player.isInGuideGameShop()
      ? tables.getParam('GuideDefaultMeatNum', 30)
      : tables.getParam('DefaultMeatNum', 25);
  }

  loadData(level: number): void {
    this.shopIndex = 0;
    this.data = this.world.tables.getLevelCfgById(level);
  }

  setData(row: BoardRow): void {
    this.data = row;
    this.isDungeonLevel = false;
    if (row.FirstMeat) this.muscle = row.FirstMeat;
  }

  setGameMode(mode: EvoluGameModel): void {
    this._gameMode = mode;
    this.isDungeonLevel = mode !== EvoluGameModel.Normal && mode !== EvoluGameModel.Boss;
  }

  getGameMode(): EvoluGameModel {
    return this._gameMode;
  }

  setState(state: emGearState): void {
    this._state = state;
  }

  getState(): emGearState {
    return this._state;
  }

  getLevel(): number {
    return this._level;
  }

  endClear(): void {
    this.muscle = 0;
    this.isBattle = false;
  }

  // ---------------------------------------------------------------------------------------------- prizes

  protected prizeOf(prize: Prize): number {
    return this.world.prizes?.getPrize(prize) ?? 0;
  }

  /** Between two battles: keeps what comes then. */
  protected isKept(prize: Prize, amount: number): boolean {
    const { prizes } = this.world;
    if (this.isBattle || !prizes) return false;
    prizes.addPrize(prize, amount);
    return true;
  }

  /** Pays with what the battle has brought, and prizes pay the rest. What is left of the former; nothing if both are too little. */
  protected pay(price: number, own: number, prize: Prize): number | undefined {
    const rest = Math.max(0, price - own);
    if (!(price >= 0)) return undefined;
    if (rest > 0 && !this.world.prizes?.subPrize(prize, rest)) return undefined;
    return own + rest - price;
  }

  // ---------------------------------------------------------------------------------------------- waves

  /** Spreads the row's first and last strength over the waves. */
  setMaxWaveNum(waves: number): void {
    const range = this.data?.AttributeMarkup?.[0];
    this.maxWaveNum = waves;
    const rises = !!range && range.length >= 2 && waves > 1;
    this.waveHardStart = rises ? range[0] : 1;
    this.waveHardStep = rises ? (range[1] - range[0]) / (waves - 1) : 0;
  }

  /** How much stronger the enemies of a wave are than their row. */
  getHard(wave: number): number {
    const { waveHardStart, waveHardStep } = this;
    if (wave > 0 && waveHardStep > 0) return waveHardStart + (wave - 1) * waveHardStep;
    return waveHardStart || 1;
  }

  getWave(): number {
    return this.waveNum;
  }

  addWave(): void {
    this.waveNum++;
  }

  // ---------------------------------------------------------------------------------------------- meat

  getGearMuscle(): number {
    return this.muscle + this.prizeOf('meat');
  }

  /** From `worldPos` on meat flies to the counter. */
  addGearMuscle(amount: number, worldPos?: Vec2 | null): void {
    if (!(amount >= 0 && Number.isFinite(amount))) return;
    if (!this.isKept('meat', amount)) this.muscle += amount;
    this.send(this.world.events.UpdateGearMuscle, worldPos ?? undefined);
  }

  /** What is left, or -1 when there isn't enough; nothing is taken then. */
  subGearMuscle(amount: number): number {
    const left = this.pay(amount, this.muscle, 'meat');
    if (left === undefined) return -1;
    this.muscle = left;
    this.send(this.world.events.UpdateGearMuscle);
    return this.getGearMuscle();
  }

  getBuyMuscleValue(): number {
    return this.gearExpCfg?.PayMeat ?? 5;
  }

  addVideoMuscleNum(): void {
    this.videoMuscleNum++;
  }

  getVideoMuscleNum(): number {
    return this.videoMuscleNum;
  }

  // ---------------------------------------------------------------------------------------------- experience

  addGearExp(amount: number): void {
    if (this.isDungeonLevel) return;
    this.gearExp += amount;
    this.send(this.world.events.UpdateExp);
  }

  getExpRate(): number {
    return Math.min(1, Math.max(0, this.gearExp / (this.gearExpCfg?.REXP ?? NEVER)));
  }

  isCanUpgrade(): boolean {
    return this.getExpRate() >= 1;
  }

  /** The next board level, without the experience beyond the old one's. The last level stays. */
  upgradeExp(): void {
    const { tables, events } = this.world;
    const next = this.getExpLevel() + 1;
    const row = this._gameMode === EvoluGameModel.Boss ? tables.getBossExpLevelCfg(next) : tables.getExpLevelCfg(next);
    this.gearExp = 0;
    this.enterLevel(row ?? (this.gearExpCfg && { ...this.gearExpCfg, REXP: undefined }));
    this.send(events.UpdateExp, 0);
  }

  getExpLevel(): number {
    return this.gearExpCfg?.Level ?? 0;
  }

  getCurExp(): number {
    return this.gearExp;
  }

  /** Experience that is due now: once per second, whatever is left of it. */
  updateAutoExpTime(dt: number): number {
    this.autoExpTime += dt;
    if (this.autoExpTime < 1) return 0;
    this.autoExpTime = 0;
    return this.autoAddExpValue;
  }

  private enterLevel(row: GearLevelRow | undefined): void {
    this.gearExpCfg = row;
    this.autoAddExpValue = row?.AutoEXP ?? 0;
  }

  // ---------------------------------------------------------------------------------------------- speed of the gears

  getAngleSpeedMul(): number {
    return this.angleSpeedMulTime > 0 ? this.angleSpeedMul : 1;
  }

  setAngleSpeedMul(seconds: number, multiplier: number): void {
    this.angleSpeedMulTime = seconds;
    this.angleSpeedMul = multiplier;
  }

  updateDeltaTime(dt: number): void {
    this.angleSpeedMulTime -= dt;
  }

  // ---------------------------------------------------------------------------------------------- gears of the level

  getGears(): NonNullable<BattleRow['GearPos']> {
    return this.data?.GearPos ?? [];
  }

  /** The level's next offer for the shop; none when it has no more. */
  getShopRandomGears(): number[] | undefined {
    const offer = this.data?.ShopGears?.[this.shopIndex];
    if (!offer) return undefined;
    this.shopIndex++;
    return offer.map((gear) => this.realGear(gear));
  }

  /** A gear id; -1 stands for the gear of any unlocked soldier. */
  realGear(gear: number): number {
    return gear === RANDOM_SOLDIER ? this.board.soldiers.randomUsefulSoldier() + SOLDIER_GEARS : gear;
  }

  /** The gears that wait for a video, at the first call in a battle only: the shop opens many times. */
  getPayGears(): NonNullable<BattleRow['PayGears']> {
    if (this.payGearsGiven) return [];
    this.payGearsGiven = true;
    return this.data?.PayGears ?? [];
  }

  getCoinUp(): number {
    return this.data?.CoinUp ?? 1;
  }

  // ---------------------------------------------------------------------------------------------- units

  /** Units take turns with expensive work: 0, 1, 2, 3, 4, 0 … */
  getZindexFrameTag(): number {
    const tag = this.zIndexFrameTag;
    this.zIndexFrameTag = (tag + 1) % this.zIndexFrameTagMax;
    return tag;
  }

  getZindexFrameTagMax(): number {
    return this.zIndexFrameTagMax;
  }

  addSoldierNum(): void {}

  private send(event: string, ...values: unknown[]): void {
    EventMgr.getInstance().emit(event, ...values);
  }
}
