import { engine, type Vec2 } from '@/engine';
import { EvoluParameter } from '@/player';
import {
  type BossStats,
  DailyDungeonsID,
  EvoluCampType,
  type EvoluGameModel,
  EvoluGameStage,
  EvoluTroopBuffStateType,
  type EvolutionTroopItem,
  GameSkillType,
  opposite,
  type TroopStats,
  type VentrelGearTape,
} from '../types';
import { Bullet } from './Bullet';
import { Front } from './Front';
import { type BattleKind, LEVEL } from './kinds';
import { type GoldKind, LaneView } from './LaneView';
import { SideBase } from './SideBase';
import { castSkill, endSkill } from './skills';
import { Troop } from './Troop';
import { TroopBoss } from './TroopBoss';
import { TroopLong } from './TroopLong';
import { rideBelt, type Way } from './ways';

/** Units of a side that are freed in one go. */
const AT_ONCE = 25;
const { OurSide, Enemy } = EvoluCampType;

/** Enemies of a wave come this many seconds apart. */
const SPAWN_PAUSE = 0.2;
const BIRTHS_PER_FRAME = 2;
/** So many in the last wave are a last stand. */
const STAND = 4;
/** A chosen opponent is kept for so many frames. */
const CHOICE_FRAMES = 8;
/** Soldiers leave a gear's cell by its lower edge. */
const BELOW_CELL = 35;
const BOSS_BEFORE_GATE = 100;

export interface QueuedWave {
  /** Seconds until it comes; only the first in the queue counts down. */
  time: number;
  readonly list: readonly { readonly id: number; readonly num: number }[];
}

/** A running skill has a time, a charge for the next soldiers has a number. */
export interface SkillEntry {
  readonly id: GameSkillType;
  time?: number;
  num?: number;
  readonly value?: number;
}

/** Speeds of the way from the board to the lane, in pixels and seconds. */
export interface Ride {
  readonly gravity: number;
  readonly beltSpeed: number;
  readonly flySpeed: number;
}

/**
 * A battle on the lane, without a picture: units, waves, shots, skills, and the fall of a base. Its clock is `step`, its
 * chance `random`. Whoever shows it gives it a `view`. Worlds and games say where strength comes from and what a battle
 * pays.
 */
export abstract class LaneBattle {
  kind: BattleKind = LEVEL;
  counterpartId = 0;
  dungeonID = DailyDungeonsID.None;
  /** Gold in the counter, and what was earned but still flies there. */
  goldNum = 0;
  flyingGold = 0;
  diamondNum = 0;
  /** Waves that are still to come. */
  troopList: QueuedWave[] = [];
  troopMax = 0;
  killNum = 0;
  buffList: { id: number; num: number }[] = [];
  gameSkill: SkillEntry[] = [];
  readonly ourSideList: Troop[] = [];
  readonly enemyList: Troop[] = [];
  /** Own soldiers on the conveyor belt. */
  readonly transmitList: Troop[] = [];
  /** Enemies whose wave has begun, waiting for their turn. */
  outList: EvolutionTroopItem[] = [];
  /** Own soldiers waiting for theirs. */
  troopBornQueue: { id: number; at: Vec2 | null }[] = [];
  readonly bulltList: Bullet[] = [];
  way: Way = rideBelt;
  ride: Ride = { gravity: 320, beltSpeed: 200, flySpeed: 50 };
  tape: VentrelGearTape = { left: -179, top: -3 };
  view: LaneView = new LaneView(() => this);
  random: () => number = () => engine.random();
  /** The number of the battle: what comes late asks whether it is still the same one. */
  round = 0;

  private stage = EvoluGameStage.Preparation;
  /** From `begin` to `endGame`. */
  isOpen = false;
  /** Stopped for good; only the pay-out is still to come. */
  private isOver = false;
  private isDecided = false;
  private readonly fronts = [new Front(), new Front()];
  private soldierIndex = 0;
  private showTime = 0;
  private indexTag = 0;

  constructor(
    readonly ourSideBase = new SideBase(OurSide),
    readonly enemyBase = new SideBase(Enemy),
  ) {
    ourSideBase.lane = enemyBase.lane = this;
  }

  // ---------------------------------------------------------------------------------------------- by world and game

  protected abstract troopStats(id: number, camp: EvoluCampType, item: EvolutionTroopItem | null): TroopStats | null;
  protected abstract bossStats(id: number, camp: EvoluCampType): BossStats | null;
  /** Counts a wave that begins; the first is 0. */
  protected abstract beginWave(): number;
  /** What a beaten enemy leaves behind. */
  protected dieTroopDrop(_troop: Troop): void {}
  protected troopAdded(_troop: Troop): void {}
  protected troopFell(_troop: Troop): void {}
  /** A beaten enemy has left the lane. */
  protected enemyGone(): void {}
  /** What a blow does to a base. */
  damageTo(_base: SideBase, damage: number): number {
    return damage;
  }
  /** `damage` is what the base really lost. */
  attBase(_base: SideBase, _damage: number): void {}
  addMeat(_amount: number): void {}
  /** Multiplies the gold of each enemy. */
  getCoinUp(): number {
    return 1;
  }
  /** What a charge is worth to the soldier that takes it. */
  protected chargeValue(_type: GameSkillType): number {
    return 1;
  }
  /** Clocks of a world, in seconds of the battle's time. */
  protected tick(_dt: number): void {}
  /** The own base fell: `answer` with true when it stands again. */
  gameOver(answer: (revived: boolean) => void): void {
    this.gameStage = EvoluGameStage.End;
    answer(false);
  }

  get gameModle(): EvoluGameModel {
    return this.kind.mode;
  }

  // ---------------------------------------------------------------------------------------------- stages

  get gameStage(): EvoluGameStage {
    return this.stage;
  }
  /** Without a battle nothing can run, and nobody wakes one up that is over or waits for a revive. */
  set gameStage(stage: EvoluGameStage) {
    const { Start, Suspend, Preparation } = EvoluGameStage;
    const isDown = this.isOver || (this.isOpen && this.ourSideBase.isDie());
    if (isDown && (stage === Start || stage === Suspend)) return;
    this.stage = stage === Start && !this.isOpen ? Preparation : stage;
    this.view.stageChanged(this.stage);
  }

  get isRunning(): boolean {
    return this.stage === EvoluGameStage.Start;
  }

  /** A new battle on an empty lane; the caller sets the stage when everything is ready. */
  protected begin(kind: BattleKind = LEVEL): void {
    this.clear();
    this.round++;
    this.isOpen = true;
    this.isOver = this.isDecided = false;
    this.kind = kind;
    this.goldNum = this.flyingGold = this.diamondNum = this.killNum = 0;
    this.soldierIndex = this.showTime = this.indexTag = 0;
    this.troopBornQueue = [];
    this.outList = [];
    this.gameSkill = [];
  }

  /** One frame of the battle, in seconds of its own time. */
  step(dt: number): void {
    if (!this.isRunning) return;
    this.updateBornSoldier();
    this.indexTag = (this.indexTag + 1) % 3;
    this.fronts[OurSide].sort();
    this.fronts[Enemy].sort();
    this.moveRiders(dt);
    this.moveAll(this.ourSideList, dt);
    this.moveAll(this.enemyList, dt);
    if (!this.isRunning) return;
    if (!EvoluParameter.isTest) this.updateWaves(dt);
    this.doMoveBullt(dt);
    this.updateSkills(dt);
    if (this.isRunning) this.tick(dt);
  }

  private moveRiders(dt: number): void {
    const { transmitList } = this;
    for (let i = 0; i < transmitList.length; i++) {
      const rider = transmitList[i];
      rider.doTransform(dt);
      if (transmitList[i] !== rider) i--;
    }
  }

  /** Units leave the list while it is walked, but only in a step of their own. */
  private moveAll(list: readonly Troop[], dt: number): void {
    for (let i = 0; i < list.length && this.isRunning; i++) {
      const troop = list[i];
      troop.doMove(dt, i === this.indexTag);
      if (list[i] !== troop) i--;
    }
  }

  private updateSkills(dt: number): void {
    const { gameSkill } = this;
    for (let i = 0; i < gameSkill.length; i++) {
      const entry = gameSkill[i];
      if (entry.time === undefined) continue;
      entry.time -= dt;
      if (entry.time > 0) continue;
      gameSkill.splice(i--, 1);
      this.endSkill(entry);
    }
  }

  // ---------------------------------------------------------------------------------------------- units

  /** The first of the waiting soldiers leave the board. */
  private updateBornSoldier(): void {
    for (let i = 0; i < BIRTHS_PER_FRAME && this.troopBornQueue.length; i++) {
      const { id, at } = this.troopBornQueue.shift()!;
      this.addTroop(id, OurSide, at);
    }
  }

  /** `ridesFrom`: the soldier leaves the board there, and goes its way before it fights. */
  addTroop(
    id: number,
    camp: EvoluCampType,
    ridesFrom: Vec2 | null = null,
    item: EvolutionTroopItem | null = null,
  ): Troop | null {
    const stats = this.troopStats(id, camp, item);
    if (!stats) return null;
    const troop = new (stats.shoots ? TroopLong : Troop)(this, stats, camp, item);
    const gate = this.entryOf(camp);
    troop.x = gate.x;
    troop.y = gate.y;
    this.troopAdded(troop);
    if (ridesFrom) {
      troop.x = ridesFrom.x;
      troop.y = ridesFrom.y - BELOW_CELL;
      troop.setTransform(this.way);
      this.transmitList.push(troop);
    } else this.enlist(troop);
    this.view.entered(troop);
    if (camp === OurSide) this.giveCharge(troop);
    return troop;
  }

  addBoss(id: number, camp = Enemy, item: EvolutionTroopItem | null = null): TroopBoss | null {
    const stats = this.bossStats(id, camp);
    if (!stats) return null;
    const boss = new TroopBoss(this, stats, camp, item);
    if (stats.hits) boss.attMaxNum = stats.hits;
    const { gate } = this.baseOf(camp);
    boss.x = gate.x + boss.side * BOSS_BEFORE_GATE;
    boss.y = gate.y;
    this.enlist(boss);
    this.view.entered(boss);
    return boss;
  }

  private enlist(troop: Troop): void {
    this.listOf(troop.campType).push(troop);
    this.fronts[troop.campType].add(troop);
  }

  private listOf(camp: EvoluCampType): Troop[] {
    return camp === OurSide ? this.ourSideList : this.enemyList;
  }

  /** Where a side's soldiers enter the lane. */
  protected entryOf(camp: EvoluCampType): Readonly<Vec2> {
    return this.baseOf(camp).gate;
  }

  private baseOf(camp: EvoluCampType): SideBase {
    return camp === OurSide ? this.ourSideBase : this.enemyBase;
  }

  /** A rider has come down on the lane. */
  land(troop: Troop): void {
    this.transmitList.splice(this.transmitList.indexOf(troop), 1);
    this.enlist(troop);
    this.view.landed(troop);
  }

  /** A unit was beaten; its body stays in the list for a while. */
  fell(troop: Troop): void {
    this.fronts[troop.campType].remove(troop);
    this.troopFell(troop);
    this.view.died(troop);
    this.dieTroopDrop(troop);
  }

  /** Takes a unit off the lane that nobody has beaten. */
  remove(troop: Troop): void {
    for (const list of [this.listOf(troop.campType), this.transmitList]) {
      const index = list.indexOf(troop);
      if (index >= 0) this.release(list.splice(index, 1)[0]);
    }
  }

  /** A beaten unit leaves the lane. */
  delTroop(troop: Troop): void {
    const list = this.listOf(troop.campType);
    const index = list.indexOf(troop);
    if (index < 0) return;
    list.splice(index, 1);
    this.view.left(troop);
    if (troop.campType === OurSide) return;
    this.killNum++;
    this.enemyGone();
  }

  /** The base that a unit attacks, if there is one. */
  getBase(troop: Troop): SideBase | null {
    if (troop.campType === OurSide && !this.kind.hasEnemyBase) return null;
    return this.baseOf(opposite(troop.campType));
  }

  /** A side's fighting units from left to right. */
  lineOf(camp: EvoluCampType): readonly Troop[] {
    return this.fronts[camp].order;
  }

  opponentsOf(troop: Troop): readonly Troop[] {
    return this.listOf(opposite(troop.campType));
  }

  /** The nearest opponent that the unit hasn't passed yet. */
  getNextTroop(troop: Troop): Troop | null {
    const { foe } = troop;
    if (troop.foeFrames-- > 0 && !foe?.isDie()) return foe;
    const front = this.fronts[opposite(troop.campType)];
    const back = troop.x - troop.side * troop.reach;
    const [from, to] = troop.side > 0 ? [back, Number.POSITIVE_INFINITY] : [Number.NEGATIVE_INFINITY, back];
    troop.foe = front.size ? front.nearest(troop.x, troop.y, from, to) : null;
    troop.foeFrames = CHOICE_FRAMES;
    return troop.foe;
  }

  /** Whom a blow may fall on whose target died before it. */
  getHeir(troop: Troop): Troop | null {
    return this.getNextTroop(troop);
  }

  nearestTo(x: number, y: number, radius: number, camp: EvoluCampType): Troop | null {
    return this.fronts[camp].nearest(x, y, x - radius, x + radius);
  }

  getBuffValue(id: number): number {
    return this.buffList.find((buff) => buff.id === id)?.num ?? 0;
  }

  // ---------------------------------------------------------------------------------------------- waves

  private updateWaves(dt: number): void {
    const { troopList, outList } = this;
    if (troopList.length) {
      troopList[0].time -= dt;
      if (troopList[0].time <= 0) this.releaseWave(troopList.shift()!);
    }
    if (!outList.length) return;
    this.showTime += dt;
    if (this.showTime < SPAWN_PAUSE) return;
    this.showTime = 0;
    const item = outList.shift()!;
    if (this.kind.sendsBosses) this.addBoss(item.troopID, Enemy, item);
    else this.addTroop(item.troopID, Enemy, null, item);
  }

  private releaseWave({ list }: QueuedWave): void {
    const waveID = this.beginWave();
    let waveSoldierIndex = 0;
    for (const { id, num } of list) {
      for (let i = 0; i < num; i++) {
        waveSoldierIndex++;
        this.soldierIndex++;
        this.outList.push({ troopID: id, waveSoldierIndex, waveID, soldierIndex: this.soldierIndex });
      }
    }
    this.showTime = 0;
    if (!this.troopList.length && waveSoldierIndex >= STAND) this.view.lastWave();
  }

  /** Nobody is left, and nobody will come. */
  get isLaneWon(): boolean {
    return !this.enemyList.length && !this.troopList.length && !this.outList.length;
  }

  // ---------------------------------------------------------------------------------------------- gains

  /** Gold that the player earns on the lane: it's his from now on, whatever becomes of the coins that show it. */
  dropGold(from: Vec2, amount: number, kind: GoldKind): void {
    this.flyingGold += amount;
    this.view.gold(from, amount, kind);
  }

  /** Coins have reached the counter. */
  landGold(amount = this.flyingGold): void {
    const landed = Math.min(amount, this.flyingGold);
    this.flyingGold -= landed;
    this.goldNum += landed;
  }

  dropMeat(from: Vec2, amount: number): void {
    if (amount <= 0) return;
    this.addMeat(amount);
    this.view.meat(from, amount);
  }

  dropDiamond(from: Vec2, amount: number): void {
    this.diamondNum += amount;
    this.view.diamond(from, amount);
  }

  // ---------------------------------------------------------------------------------------------- shots and skills

  shootBullt(shooter: Troop, damage: number, target: Troop | SideBase, crit: boolean): void {
    const bullet = new Bullet(shooter, damage, target, crit);
    this.bulltList.push(bullet);
    this.view.shot(bullet);
  }

  private doMoveBullt(dt: number): void {
    const { bulltList } = this;
    for (let i = 0; i < bulltList.length && this.isRunning; i++) {
      const bullet = bulltList[i];
      if (!bullet.fly(dt)) continue;
      bulltList.splice(i--, 1);
      this.view.shotGone(bullet);
      bullet.strike(this);
    }
  }

  /** Tool gears and skills; `value` is the strength or, for a freeze, the seconds. */
  useSkill(type: GameSkillType, value = 0): void {
    castSkill(this, type, value);
  }

  protected endSkill(entry: SkillEntry): void {
    endSkill(this, entry);
  }

  /** Whether a charge of the skill waits for the next own soldier. */
  hasBuff(type: GameSkillType): boolean {
    return this.gameSkill.some(({ id, num = 0 }) => id === type && num > 0);
  }

  /** Uses one charge; true when it was the last. */
  subBuff(type: GameSkillType): boolean {
    const charge = this.gameSkill.find(({ id, num = 0 }) => id === type && num > 0);
    if (!charge) return false;
    charge.num!--;
    if (!charge.num) this.gameSkill.splice(this.gameSkill.indexOf(charge), 1);
    return !this.hasBuff(type);
  }

  private giveCharge(troop: Troop): void {
    const { Trick, Powerful } = GameSkillType;
    const type = [Trick, Powerful].find((one) => this.hasBuff(one));
    if (type === undefined) return;
    if (this.subBuff(type)) this.view.chargeSpent(type);
    const buff = type === Trick ? EvoluTroopBuffStateType.Trick : EvoluTroopBuffStateType.Powerful;
    troop.addBuff(buff, this.chargeValue(type));
  }

  // ---------------------------------------------------------------------------------------------- the end

  /** A base has no hit points left. The own one may be revived. */
  baseFell(base: SideBase): void {
    if (base.campType === Enemy) {
      this.collapse(base, true);
      return;
    }
    const { round } = this;
    this.gameOver((revived) => {
      if (round !== this.round || this.isOver) return;
      if (revived) base.setHp(base.hpMax);
      else this.collapse(base, false);
    });
  }

  private collapse(base: SideBase, win: boolean): void {
    const { round } = this;
    this.onEndGame();
    this.view.collapse(base, () => {
      if (round === this.round) this.onEndGame1(win);
    });
  }

  /** Stops the battle for good. */
  onEndGame(): void {
    this.isOver = true;
    this.gameStage = EvoluGameStage.End;
    this.clearBullets();
  }

  /** Decides the battle. It can be decided once: whatever comes later changes nothing. */
  onEndGame1(win = true): void {
    if (this.isDecided) return;
    this.isDecided = true;
    this.view.finished(win);
  }

  /** The player gives up. */
  giveUp(): void {
    if (!this.isOpen || this.isOver) return;
    this.onEndGame();
    this.onEndGame1(false);
  }

  /** Frees all units; no battle is on. */
  endGame(): void {
    this.clear();
    this.isOpen = this.isOver = false;
    this.kind = LEVEL;
    this.gameStage = EvoluGameStage.Preparation;
  }

  private clear(): void {
    while (this.removeEndGameData());
    this.clearBullets();
  }

  /** Frees a part of the units, for a view that wants no long frame after a crowded battle; false when none was left. */
  removeEndGameData(): boolean {
    const parts = [this.ourSideList, this.enemyList, this.transmitList].map((list) => list.splice(0, AT_ONCE));
    for (const troop of parts.flat()) this.release(troop);
    return parts.some((part) => part.length > 0);
  }

  private clearBullets(): void {
    for (const bullet of this.bulltList.splice(0)) this.view.shotGone(bullet);
  }

  private release(troop: Troop): void {
    this.fronts[troop.campType].remove(troop);
    troop.cleanStart();
    this.view.left(troop);
  }
}
