import type { Vec2 } from '@/engine';
import { CacheUtils } from '@/framework';
import { EvoluParamsType, EvoTaskType, edition, type Goods, PayPoint } from '@/player';
import type { LaneWorld } from '../LaneWorld';
import {
  AttributeDrugType,
  type BossStats,
  type DailyDungeonsID,
  EvoluCampType,
  EvoluGameStage,
  type EvolutionTroopItem,
  GameSkillType,
  type TroopStats,
} from '../types';
import { mergeCrowd } from './crowd';
import { type BattleChoice, BOSS, COPY, DAILY, LEVEL, NO_DUNGEON, type WorldKind, type WorldRow } from './kinds';
import { LaneBattle, type QueuedWave } from './LaneBattle';
import type { GoldKind } from './LaneView';
import { type PayOut, payOut } from './payOut';
import type { SideBase } from './SideBase';
import type { Troop } from './Troop';
import type { ToolRow } from './tools';
import { bossStats, enemyStats, ownStats } from './worldTroops';

/** Seconds between the last enemy's end and the pay-out of a dungeon. */
const DUNGEON_END = 1;
/** Enemies freeze after a revive, where no table says for how long. */
const REVIVE_FREEZE_SECONDS = 5;
/** Seconds of a battle whose earnings may be lost when the program ends in the middle of it. */
const UNKEPT = 1;
const HEAVY = 3;
/** Drops fly from the middle of a figure. */
const HEART = 40;
/** Many small hits on a base add up to its whole gold, whatever their fractions lose on the way. */
const ROUNDING = 1e-6;

/** The battles of a world: levels, older dungeons, the daily dungeon and the bosses. */
export class WorldBattle extends LaneBattle {
  override kind: WorldKind = LEVEL;
  /** The table's row of this battle. */
  row: WorldRow | null = null;
  foodNum = 0;
  addFoodNum = 5;
  /** Food videos left in this battle; -1 for any number. */
  addFoodMax = -1;
  addFoodTime = -1;
  addFoodTimeMax = -1;
  /** Progress towards the next food, 0 to 1. */
  time = 0;
  /** Food per second. */
  speed = 1;
  /** Chance in percent that a beaten heavy enemy leaves a diamond. */
  diamondPro = 0;
  reliveNum = 0;
  /** Gold for damage to the enemy base that doesn't make a whole piece yet. */
  enemyBaseDropGold = 0;
  /** How often a loss cuts the gold of a level's reward. */
  protected readonly cuts: number = 2;
  private unkept = 0;

  constructor(
    readonly world: LaneWorld,
    ...bases: [] | [SideBase, SideBase]
  ) {
    super(...bases);
  }

  // ---------------------------------------------------------------------------------------------- food

  getAddFoodNum(): number {
    return this.addFoodNum;
  }

  takeFoodVideo(): void {
    this.foodNum += this.addFoodNum;
    if (this.addFoodMax === -1) return;
    this.addFoodMax--;
    this.addFoodTime = this.addFoodTimeMax;
  }

  /** At most one piece a frame. */
  private growFood(dt: number): void {
    const hadToWait = this.addFoodTime > 0;
    if (this.addFoodTimeMax !== -1) this.addFoodTime -= dt;
    this.time += dt * this.speed;
    const isFull = this.time > 1;
    if (isFull) {
      this.time--;
      this.foodNum++;
    }
    if (isFull || (hadToWait && this.addFoodTime <= 0)) this.view.foodChanged();
  }

  // ---------------------------------------------------------------------------------------------- the four kinds

  /** The player's current level. All four answer false, and nothing begins, if there is no such battle. */
  initData(): boolean {
    return this.start(LEVEL);
  }

  initCounterpartData(copyId: number): boolean {
    return this.start(COPY, { ...NO_DUNGEON, id: copyId });
  }

  initDailyCounterpartData(dungeon: DailyDungeonsID, id: number): boolean {
    return this.start(DAILY, { dungeon, id });
  }

  initBossData(dungeon: DailyDungeonsID, id: number): boolean {
    return this.start(BOSS, { dungeon, id });
  }

  start(kind: WorldKind, choice: BattleChoice = NO_DUNGEON): boolean {
    const { level, player } = this.world;
    const row = kind.row(this.world, choice);
    this.dungeonID = choice.dungeon;
    this.counterpartId = choice.id;
    if (!row) return false;
    this.begin(kind);
    this.row = row;
    level.init();
    if (kind.isLevel) level.loadData(player.getUserData().getLevel());
    else {
      level.setData(row);
      level.setGameMode(kind.mode);
    }
    this.cleanData();
    this.initBaseData();
    this.enemyBase.setHp(kind.hasEnemyBase ? (row.basehp ?? 0) : 0);
    this.initTroopList(row);
    if (kind.isLevel) this.useDebugLevel();
    this.gameStage = EvoluGameStage.Start;
    return true;
  }

  private useDebugLevel(): void {
    const { player } = this.world;
    const debug = player.getGMData?.().getGmLevel(player.getUserData().getLevel());
    if (!debug) return;
    this.setWaves(structuredClone(debug.gmTroopList) as QueuedWave[]);
    this.enemyBase.setHp(debug.gmBase);
  }

  private cleanData(): void {
    const { tables, player, soldiers } = this.world;
    this.time = 0;
    this.reliveNum = tables.getParam('ReliveNum', 1);
    this.ride = {
      gravity: tables.getParam('FreeFallAcc', 320),
      beltSpeed: tables.getParam('LeftSpeed1', 200),
      flySpeed: tables.getParam('FlySpeed', 50),
    };
    soldiers.initSoldiers();
    const { buffType01, buffType02, buffType03, buffType04, buffType05, buffType06 } = AttributeDrugType;
    this.buffList = [
      { id: buffType01, num: player.getMedicineBuffValue(1) },
      { id: buffType02, num: player.getMedicineBuffValue(2) },
      { id: buffType03, num: player.getMedicineBuffValue(3) },
      { id: buffType04, num: player.getBuffValue(buffType04) },
      { id: buffType05, num: player.getBuffValue(buffType05) + player.getCtiRates() },
      { id: buffType06, num: player.getBuffValue(buffType06) + player.getCtiDamages() },
    ];
  }

  private initBaseData(): void {
    const { tables, player } = this.world;
    const user = player.getUserData();
    const age = user.getAgeNum();
    this.enemyBaseDropGold = 0;
    this.initFood(age);
    const lastAge = user.getTimeLineMaxAgeCfg()?.age;
    const baseMax = tables.getBaseByAgeMax(age, lastAge);
    if (user.getBaseLevel() > baseMax) user.setBaseLevel(baseMax);
    const hp = tables.getBaseByAge(age, user.getBaseLevel(), lastAge)?.hp ?? this.ourSideBase.hpMax;
    const more = this.getBuffValue(AttributeDrugType.buffType04);
    this.ourSideBase.setHp((hp + more) * (1 + player.getAddBaseHp()));
    const diamondMax = tables.getDiamondByAgeMax(age);
    if (user.getDiamondLevel() > diamondMax) user.setDiamondLevel(diamondMax);
    this.diamondPro = tables.getDiamondByAge(age, user.getDiamondLevel())?.diamondLost ?? 0;
  }

  protected initFood(age: number): void {
    const { tables, player } = this.world;
    const user = player.getUserData();
    const foodMax = tables.getFoodByAgeMax(age);
    if (user.getFoodLevel() > foodMax) user.setFoodLevel(foodMax);
    const speed = tables.getFoodByAge(age, user.getFoodLevel())?.speed ?? 0;
    this.foodNum = 0;
    this.speed = speed * (1 + player.getAddSpeedFood());
    this.addFoodNum = Math.floor(speed * Number(tables.getParamsCfgById(EvoluParamsType.AddFoodNum)));
    const [videos = -1, pause = -1] = tables.getParamsNumbers(EvoluParamsType.GameFood);
    this.addFoodMax = videos;
    this.addFoodTimeMax = pause;
    this.addFoodTime = 0;
  }

  private initTroopList(row: WorldRow): void {
    const { tables, level, soldiers } = this.world;
    const waves = tables.getWaves(row);
    const queue = waves.map(({ time, units }) => ({
      time,
      list: units.filter(([id]) => !edition.hidesEnemy(id)).map(([id, num]) => ({ id, num })),
    }));
    this.setWaves(queue.filter(({ list }) => list.length));
    if (!this.kind.sendsBosses)
      for (const { list } of this.troopList) for (const { id } of list) soldiers.addSoldierToList(id);
    level.setMaxWaveNum(waves.length);
  }

  private setWaves(waves: QueuedWave[]): void {
    this.troopList = waves;
    this.troopMax = waves.reduce((sum, { list }) => sum + list.reduce((units, { num }) => units + num, 0), 0);
  }

  // ---------------------------------------------------------------------------------------------- units

  protected troopStats(id: number, camp: EvoluCampType, item: EvolutionTroopItem | null): TroopStats | null {
    if (camp === EvoluCampType.Enemy) return enemyStats(this.world, id, item);
    return ownStats(this.world, id, (type) => this.getBuffValue(type));
  }

  /** Attack of the first kind of soldier, as it would come out now. */
  getBaseTroopAttack(): number {
    const { player } = this.world;
    return this.troopStats(player.getRealRoleId(1), EvoluCampType.OurSide, null)?.attack ?? 0;
  }

  protected bossStats(id: number): BossStats | null {
    return bossStats(this.world, id);
  }

  protected beginWave(): number {
    const { level } = this.world;
    const wave = level.getWave();
    level.addWave();
    return wave;
  }

  override getCoinUp(): number {
    return this.world.level.getCoinUp();
  }

  protected override chargeValue(type: GameSkillType): number {
    const { tables, player } = this.world;
    const level = player.getCardData().getSkill(type)?.level ?? 1;
    return tables.getSkillsCfg(type)?.[`level${level}`] ?? 1;
  }

  protected override troopAdded(troop: Troop): void {
    if (troop.campType !== EvoluCampType.OurSide) return;
    this.world.soldiers.addNum(troop.cfg.kind);
    this.world.player.addTask?.(EvoTaskType.Task01);
  }

  protected override troopFell(troop: Troop): void {
    if (troop.campType === EvoluCampType.OurSide) this.world.soldiers.subNum(troop.cfg.kind);
  }

  // ---------------------------------------------------------------------------------------------- gains

  /** Our soldiers where they stand closest become fewer and stronger. */
  updateSoldierNumbers(): void {
    mergeCrowd(this);
  }

  protected override dieTroopDrop(troop: Troop): void {
    if (troop.campType !== EvoluCampType.Enemy || !this.kind.isLevel) return;
    const from = { x: troop.x, y: troop.y + HEART };
    this.dropMeat(from, troop.getDieMuscle());
    this.dropGold(from, troop.getDieGold(), 3);
    this.dropScore(from, troop.getDieScore());
    if (troop.cfg.kind === HEAVY && this.random() * 100 < this.diamondPro) this.dropDiamond(from, 1);
    this.dropGearExp(troop.getDieExp());
  }

  override dropGold(from: Vec2, amount: number, kind: GoldKind): void {
    this.world.player.addTask?.(EvoTaskType.Task02, amount);
    super.dropGold(from, amount, kind);
  }

  private dropScore(from: Vec2, amount: number): void {
    if (amount <= 0) return;
    this.world.level.addScore?.(amount);
    this.view.score(from, amount);
  }

  override addMeat(amount: number): void {
    this.world.level.addGearMuscle(amount);
  }

  /** A full tool of the board fires its effect. */
  useTool(tool: ToolRow, at: Vec2): void {
    this.world.tools[tool.ID]?.(this, tool, at);
  }

  /** Experience of the board. A new level opens the shop, one at a time. */
  dropGearExp(exp: number): void {
    if (exp <= 0) return;
    const { level } = this.world;
    level.addGearExp(exp);
    if (!level.isCanUpgrade() || !this.isRunning) return;
    level.upgradeExp();
    this.view.levelUp();
  }

  protected override tick(dt: number): void {
    const { level, sellsSoldiers } = this.world;
    if (sellsSoldiers) this.growFood(dt);
    level.updateDeltaTime(dt);
    this.dropGearExp(level.updateAutoExpTime(dt));
    this.keepEarnings(dt);
  }

  /** A battle that the program doesn't live to see the end of pays like one that was given up. */
  private keepEarnings(dt: number): void {
    this.unkept += dt;
    if (this.unkept < UNKEPT) return;
    this.unkept = 0;
    const { gold, diamonds } = this.earnings(false);
    this.world.player.getUserData().setOwed(gold, diamonds);
  }

  /** Gold for damage to the enemy base; whole pieces fly, the rest waits for the next hit. */
  override attBase(base: SideBase, damage: number): void {
    if (base.campType !== EvoluCampType.Enemy || !this.kind.hasEnemyBase) return;
    this.enemyBaseDropGold += (this.row?.baseCoin ?? 0) * damage;
    const whole = Math.floor(this.enemyBaseDropGold + ROUNDING);
    this.enemyBaseDropGold -= whole;
    const isLeft = this.random() <= 0.5;
    this.dropGold(base.leaks[isLeft ? 0 : 1], whole, isLeft ? 2 : 3);
  }

  // ---------------------------------------------------------------------------------------------- the end

  protected override enemyGone(): void {
    this.world.player.addTask?.(EvoTaskType.Task03);
    this.view.killed();
    if (!this.isRunning || !this.kind.isCleared?.(this)) return;
    this.onEndGame();
    this.view.afterwards(DUNGEON_END, () => this.onEndGame1());
  }

  override baseFell(base: SideBase): void {
    if (base.campType === EvoluCampType.Enemy) this.world.player.addTask?.(EvoTaskType.Task13);
    super.baseFell(base);
  }

  override gameOver(answer: (revived: boolean) => void): void {
    this.gameStage = EvoluGameStage.End;
    if (this.reliveNum <= 0) {
      answer(false);
      return;
    }
    const { round } = this;
    let isAnswered = false;
    this.view.offerRevive((revived) => {
      if (isAnswered || round !== this.round) return;
      isAnswered = true;
      this.reliveNum--;
      answer(revived);
      if (this.ourSideBase.isDie()) return;
      this.gameStage = EvoluGameStage.Start;
      this.useSkill(
        GameSkillType.Freeze,
        this.world.tables.getPayPointCfg(PayPoint.ReviveFreeze) || REVIVE_FREEZE_SECONDS,
      );
    });
  }

  /** Works out what the battle pays and enters the win into the player's records. To be called once. */
  settle(win: boolean): PayOut {
    const { player, tables } = this.world;
    const user = player.getUserData();
    const coinMax = tables.getCoinByAgeMax(user.getAgeNum());
    if (user.getCoinLevel() > coinMax) user.setCoinLevel(coinMax);
    this.landGold();
    const pay = this.earnings(win);
    if (win) pay.diamonds += this.kind.enterWin(this);
    const prize = win && this.kind.hasPrize ? (this.row?.luck ?? 0) : 0;
    user.setOwed(pay.gold, pay.diamonds + prize);
    CacheUtils.flush();
    return pay;
  }

  private earnings(win: boolean): PayOut {
    return payOut({
      gold: this.goldNum + this.flyingGold,
      diamonds: this.diamondNum,
      reward: this.reward,
      bonus: this.bonus,
      win,
      kills: this.killNum,
      enemies: this.troopMax,
      cuts: this.cuts,
    });
  }

  /** What the first win of a level pays. */
  protected get reward(): readonly Goods[] {
    const { player, level, paysLevels } = this.world;
    const user = player.getUserData();
    return (paysLevels && user.getLevel() === user.getLevelMax() && level.data?.Reward) || [];
  }

  /** Multiplies the gold from the lane. */
  protected get bonus(): number {
    return this.getBuffValue(AttributeDrugType.buffType03) + this.world.player.getCardGoldResultAddtion();
  }
}
