import type { Vec2 } from '@/engine';
import { CacheUtils } from '@/framework';
import {
  type BattleRow,
  type CopyLevelRow,
  EvoluParamsType,
  EvoTaskType,
  enumVentrelGearParameterCfg,
  type LevelRow,
} from '@/player';
import type { LaneWorld } from '../LaneWorld';
import {
  AttributeDrugType,
  type BossStats,
  type DailyDungeonsID,
  EvoluCampType,
  EvoluGameModel,
  EvoluGameStage,
  type EvolutionTroopItem,
  GameSkillType,
  type TroopStats,
} from '../types';
import { LaneBattle, type QueuedWave } from './LaneBattle';
import type { GoldKind } from './LaneView';
import { type PayOut, payOut } from './payOut';
import type { SideBase } from './SideBase';
import type { Troop } from './Troop';
import { bossStats, enemyStats, ownStats } from './worldTroops';

const { Normal, Boss, Counterpart, DailyCounterpart } = EvoluGameModel;
const { FreeFallAcc, LeftSpeed1, FlySpeed, ReliveNum } = enumVentrelGearParameterCfg;

/** Seconds between the last enemy's end and the pay-out of a dungeon. */
const DUNGEON_END = 1;
/** Row of the seconds for which enemies freeze after a revive. */
const REVIVE_FREEZE = 7;
const REVIVE_FREEZE_SECONDS = 5;
/** Seconds of a battle whose earnings may be lost when the program ends in the middle of it. */
const UNKEPT = 1;
const HEAVY = 3;
/** Drops fly from the middle of a figure. */
const HEART = 40;

/** The battles of a world: levels, older dungeons, the daily dungeon and the bosses. */
export class WorldBattle extends LaneBattle {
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

  // ---------------------------------------------------------------------------------------------- the four modes

  /** The player's current level. All four answer false, and nothing begins, if there is no such battle. */
  initData(): boolean {
    const { tables, player } = this.world;
    const level = player.getUserData().getLevel();
    const row = tables.getLevelCfgById(level);
    const debug = player.getGMData?.().getGmLevel(level);
    if (!this.prepare(Normal, row, row?.basehp)) return false;
    if (debug) {
      this.setWaves(structuredClone(debug.gmTroopList) as QueuedWave[]);
      this.enemyBase.setHp(debug.gmBase);
    }
    return this.go();
  }

  initCounterpartData(copyId: number): boolean {
    this.counterpartId = copyId;
    const row = this.world.tables.getCopyLevelCfgId(copyId);
    return this.prepare(Counterpart, row, row?.basehp) && this.go();
  }

  initDailyCounterpartData(dungeonID: DailyDungeonsID, levelId: number): boolean {
    this.dungeonID = dungeonID;
    this.counterpartId = levelId;
    return this.prepare(DailyCounterpart, this.world.tables.getNewCopyLevelCfgById(dungeonID, levelId), 0) && this.go();
  }

  initBossData(dungeonID: DailyDungeonsID, levelId: number): boolean {
    this.dungeonID = dungeonID;
    this.counterpartId = levelId;
    return this.prepare(Boss, this.world.tables.getBossLevelCfgById(levelId), 0) && this.go();
  }

  private prepare(mode: EvoluGameModel, row: BattleRow | null | undefined, enemyHp = 0): boolean {
    if (!row) return false;
    const { level, player } = this.world;
    this.begin(mode);
    level.init();
    if (mode === Normal) level.loadData(player.getUserData().getLevel());
    else {
      level.setData(row);
      level.setGameMode(mode);
    }
    this.cleanData();
    this.initBaseData();
    this.enemyBase.setHp(enemyHp);
    this.initTroopList(row);
    return true;
  }

  private go(): boolean {
    this.gameStage = EvoluGameStage.Start;
    return true;
  }

  private cleanData(): void {
    const { tables, player, soldiers } = this.world;
    this.time = 0;
    this.reliveNum = tables.getParamCfgValue(ReliveNum, 1);
    this.ride = {
      gravity: tables.getParamCfgValue(FreeFallAcc, 320),
      beltSpeed: tables.getParamCfgValue(LeftSpeed1, 200),
      flySpeed: tables.getParamCfgValue(FlySpeed, 50),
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

  private initTroopList(row: BattleRow): void {
    const { tables, level, soldiers, isHidden } = this.world;
    const waves = tables.getWaves(row);
    const queue = waves.map(({ time, units }) => ({
      time,
      list: units.filter(([id]) => !isHidden?.(id)).map(([id, num]) => ({ id, num })),
    }));
    this.setWaves(queue.filter(({ list }) => list.length));
    if (this.gameModle !== Boss)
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

  /** Dungeons have no enemy base to go for. */
  override getBase(troop: Troop): SideBase | null {
    const isOwn = troop.campType === EvoluCampType.OurSide;
    return isOwn && (this.gameModle === DailyCounterpart || this.gameModle === Boss) ? null : super.getBase(troop);
  }

  // ---------------------------------------------------------------------------------------------- gains

  protected override dieTroopDrop(troop: Troop): void {
    if (troop.campType !== EvoluCampType.Enemy || this.gameModle !== Normal) return;
    const from = { x: troop.x, y: troop.y + HEART };
    this.view.meat(from, troop.getDieMuscle());
    this.dropGold(from, troop.getDieGold(), 3);
    if (troop.cfg.kind === HEAVY && this.random() * 100 < this.diamondPro) this.view.diamond(from, 1);
    this.dropGearExp(troop.getDieExp());
  }

  /** Gold that the player earns on the lane. */
  dropGold(from: Vec2, amount: number, kind: GoldKind): void {
    this.world.player.addTask?.(EvoTaskType.Task02, amount);
    this.view.gold(from, amount, kind);
  }

  override addMeat(amount: number): void {
    this.world.level.addGearMuscle(amount);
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
    if (base.campType !== EvoluCampType.Enemy) return;
    const coin = this.baseRow()?.baseCoin;
    if (coin === undefined) return;
    this.enemyBaseDropGold += coin * damage;
    const whole = Math.floor(this.enemyBaseDropGold);
    this.enemyBaseDropGold -= whole;
    const isLeft = this.random() <= 0.5;
    const from = { x: base.gate.x + (isLeft ? -60 : 20), y: base.gate.y + 130 };
    this.dropGold(from, whole, isLeft ? 2 : 3);
  }

  private baseRow(): LevelRow | CopyLevelRow | null | undefined {
    const { tables, player } = this.world;
    if (this.gameModle === Normal) return tables.getLevelCfgById(player.getUserData().getLevel());
    return this.gameModle === Counterpart ? tables.getCopyLevelCfgId(this.counterpartId) : null;
  }

  // ---------------------------------------------------------------------------------------------- the end

  protected override enemyGone(): void {
    this.world.player.addTask?.(EvoTaskType.Task03);
    this.view.killed();
    const isWon =
      this.gameModle === Boss ? !this.enemyList.length : this.gameModle === DailyCounterpart && this.isLaneWon;
    if (!isWon || !this.isRunning) return;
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
    this.view.offerRevive((revived) => {
      if (round !== this.round) return;
      this.reliveNum--;
      answer(revived);
      if (this.ourSideBase.isDie()) return;
      this.gameStage = EvoluGameStage.Start;
      this.useSkill(GameSkillType.Freeze, this.world.tables.getPayPointCfg(REVIVE_FREEZE) || REVIVE_FREEZE_SECONDS);
    });
  }

  /** Works out what the battle pays and enters the win into the player's records. To be called once. */
  settle(win: boolean): PayOut {
    const { player, tables } = this.world;
    const user = player.getUserData();
    const coinMax = tables.getCoinByAgeMax(user.getAgeNum());
    if (user.getCoinLevel() > coinMax) user.setCoinLevel(coinMax);
    const pay = this.earnings(win);
    if (win) pay.diamonds += this.enterWin();
    user.setOwed(pay.gold, pay.diamonds + (win ? this.dungeonPrize() : 0));
    CacheUtils.flush();
    return pay;
  }

  private earnings(win: boolean): PayOut {
    const { player, level, paysLevels } = this.world;
    const user = player.getUserData();
    const isNewest = paysLevels && user.getLevel() === user.getLevelMax();
    return payOut({
      gold: this.goldNum,
      diamonds: this.diamondNum,
      reward: (isNewest && level.data?.Reward) || [],
      bonus: this.getBuffValue(AttributeDrugType.buffType03) + player.getCardGoldResultAddtion(),
      win,
      kills: this.killNum,
      enemies: this.troopMax,
    });
  }

  /** Diamonds that the daily dungeons pay on a screen of their own. */
  private dungeonPrize(): number {
    const { tables } = this.world;
    const { gameModle, dungeonID, counterpartId } = this;
    if (gameModle === Boss) return tables.getBossLevelCfgById(counterpartId)?.luck ?? 0;
    return gameModle === DailyCounterpart ? (tables.getNewCopyLevelCfgById(dungeonID, counterpartId)?.luck ?? 0) : 0;
  }

  /** Returns the diamonds that an older dungeon pays at once. */
  private enterWin(): number {
    const { player } = this.world;
    const user = player.getUserData();
    if (this.gameModle === Normal) {
      user.passLevel();
      return 0;
    }
    if (this.gameModle !== Boss) player.addTask?.(EvoTaskType.Task06);
    if (this.gameModle === Counterpart) return user.passDungeon?.() ?? 0;
    player.getDailyData().passDailyMaterials(this.dungeonID, this.counterpartId);
    return 0;
  }
}
