import type { Vec2 } from '@/engine';
import { Utils } from '@/framework';
import { type BattleKind, EvoluGameStage, type SideBase } from '@/lane';
import { EvoluCampType, EvoluGameModel, EvoluParameter, GameConfig } from '@/player';
import { LaneGame, pairsIn } from '../lanegame/rules/LaneGame';
import { drawSome } from '../shared/draw';
import { digGame, MINE_GIFTS } from './digGame';
import { enumDigEvolutionDiceParameterCfg as Parameter } from './names';
import type { MiningRow, OreRow } from './rows';
import { Mine, type MineOwner, type MiningLayer } from './rules/Mine';

const { Start, Suspend } = EvoluGameStage;
const TYPES = [1, 2, 3];
/** The lane is held until nobody comes any more; nobody has to storm the enemy's home. */
const HOLD: BattleKind = { mode: EvoluGameModel.Normal, hasEnemyBase: false, isLevel: false, sendsBosses: false };
/** Rounds of digging and fighting. */
export const ROUNDS = 12;
/** The enemy's home can't fall before the last round is won. */
const FORTRESS = 10_000;
/** Seconds between a won wave and the next digging. */
const REST = 1.5;
/** Who has left the lane is looked for every so many steps. */
const WATCH = 120;
const BEYOND = 100;
/** Gifts of a chest. */
const OFFER = 3;
/** Seconds between two choices. */
const NEXT = 1;

/** A soldier whom food buys. */
export interface Recruit {
  readonly id: number;
  readonly cost: number;
  /** Seconds until the next one can be bought, and how many of them have passed; null when one can be bought. */
  readonly needTime: number;
  waited: number | null;
}

/** Twelve times the mole digs for food, and food buys soldiers who hold the lane. Without a view it plays by itself. */
export class DigEvoluGameData extends LaneGame implements MineOwner {
  foodNum: number;
  miningList: MiningLayer[] = [];
  /** Layers that a row may have. */
  readonly maxDpeth = 14;
  /** Choices that are still due; each chest brings its own at once. */
  canChooseBuffTime = 0;
  /** The first fight has the level with which the game began. */
  isFirstWave = true;
  isCompleteCurWave = false;
  recruits: Recruit[] = [];
  readonly mine = new Mine(this);
  /** Where enemies enter the lane; by default at their gate. */
  enemyOut: Readonly<Vec2> | null = null;
  onWave: () => void = () => {};
  onWon: () => void = () => {};
  private restsFor = 0;
  private watch = 0;

  constructor(...bases: [] | [SideBase, SideBase]) {
    super(digGame, ...bases);
    this.foodNum = this.getParameter(Parameter.DefaultMeatNum);
    digGame.progress.setMuscle(this.foodNum);
  }

  /** The mole never rests. */
  protected override initMachine(): void {}

  getParameter<T = number>(id: number): T {
    return digGame.tables.getParamCfgValue<T>(id);
  }

  getOre(id: number): OreRow {
    return digGame.tables.getOreCfgById(id)!;
  }

  // ---------------------------------------------------------------------------------------------- rounds

  override initData(): void {
    this.canChooseBuffTime = 0;
    this.isFirstWave = true;
    this.isCompleteCurWave = false;
    super.initData();
    this.upDigData();
    this.initBtnView();
  }

  protected override begin(): void {
    super.begin(HOLD);
  }

  protected override get enemyStrength(): number {
    return FORTRESS;
  }

  /** Neither gifts nor ages change bosses here. */
  protected override get guestPower(): number {
    return 1;
  }

  /** The ground of the present level. */
  upDigData(): void {
    this.initMiningList(digGame.tables.getMiningCfgById(this.level));
  }

  private initMiningList(row: MiningRow | null): void {
    if (!row) this.tellWrongTable();
    this.miningList = [];
    for (let k = 1; row && k <= this.maxDpeth; k++) {
      const [depth, ores] = [row[`Depth${k}`], row[`DepthOre${k}`]];
      if (depth === undefined || !ores) continue;
      const [top = 0, bottom = 0] = depth.split(GameConfig.splitCount).map(Number);
      const depthOre = pairsIn(ores).map(({ id, num }) => ({ id, weight: num }));
      this.miningList.push({ depth: [top, bottom], depthOre, depthNum: row[`DepthNum${k}`] ?? 0 });
    }
  }

  /** The lane stands still while the mole digs. */
  startDigState(): void {
    this.gameStage = Suspend;
    this.mine.startDigState();
  }

  /** The lane is cleared for the next fight. Until now the ground was that of the last one. */
  startCurWave(): void {
    for (const troop of [...this.ourSideList]) this.remove(troop);
    if (this.isFirstWave) this.isFirstWave = false;
    else this.onNextLevel();
    this.isCompleteCurWave = false;
    this.onWave();
  }

  override onNextLevel(): void {
    super.onNextLevel();
    this.upDigData();
  }

  endDig(): void {
    this.gameStage = Start;
  }

  protected override tick(dt: number): void {
    super.tick(dt);
    this.coolDown(dt);
    this.lookBeyond();
    if (this.isCompleteCurWave) {
      this.restsFor -= dt;
      if (this.restsFor <= 0) this.startDigState();
    } else if (this.isLaneWon) this.completeCurWave();
  }

  private completeCurWave(): void {
    this.isCompleteCurWave = true;
    this.restsFor = REST;
    this.onWon();
    // The last fight takes the enemy's home with it.
    if (this.level >= ROUNDS) this.baseFell(this.enemyBase);
  }

  /** Soldiers who have gone past the enemy's gate are gone. */
  private lookBeyond(): void {
    if (++this.watch < WATCH) return;
    this.watch = 0;
    const end = this.entryOf(EvoluCampType.Enemy).x + BEYOND;
    for (const troop of this.ourSideList.filter(({ x }) => x >= end)) this.remove(troop);
  }

  protected override entryOf(camp: EvoluCampType): Readonly<Vec2> {
    return (camp === EvoluCampType.Enemy && this.enemyOut) || super.entryOf(camp);
  }

  /** Only chests bring gifts. */
  override dropDiceExp(): void {}

  // ---------------------------------------------------------------------------------------------- soldiers

  /** The three soldiers of our age. */
  initBtnView(): void {
    this.recruits = TYPES.flatMap((type) => {
      const row = digGame.tables.getEnemySoldierCfgById(3 * (this.ourSideBaseID - 1) + type);
      return row ? { id: row.id, cost: row.ConsumeGold, needTime: row.needTime, waited: null } : [];
    });
  }

  protected override ageUp(): void {
    super.ageUp();
    this.initBtnView();
    this.view.foodChanged();
  }

  /** Food buys a soldier; false when there is too little of it. */
  buy(button: number): boolean {
    const recruit = this.recruits[button];
    if (!recruit || !this.isRunning || !this.canPay(recruit)) return false;
    this.foodNum -= recruit.cost;
    recruit.waited ??= 0;
    this.onSendSoldierOut(recruit.id, 1);
    this.view.foodChanged();
    return true;
  }

  canPay({ cost }: Recruit): boolean {
    return this.foodNum >= cost || EvoluParameter.isTest;
  }

  /** How much of a button is covered: what is left of its rest, or all of it while there is too little food. */
  coverOf(recruit: Recruit): number {
    const { waited, needTime } = recruit;
    if (waited !== null) return Math.max(1 - waited / needTime, 0);
    return this.canPay(recruit) ? 0 : 1;
  }

  private coolDown(dt: number): void {
    for (const recruit of this.recruits) {
      if (recruit.waited === null) continue;
      recruit.waited += dt;
      if (recruit.waited >= recruit.needTime) recruit.waited = null;
    }
  }

  /** Here the id is the soldier's own. */
  override onSendSoldierOut(id: number, count: number): void {
    super.onSendSoldierOut(((id - 1) % TYPES.length) + 1, count, Math.ceil(id / TYPES.length));
  }

  protected override spend(id: number): void {
    for (let held = this.getBuffValue(id); held > 0; held--) this.useBuff(id);
  }

  getDigReward(food: number): void {
    this.foodNum += food;
    this.view.foodChanged();
  }

  // ---------------------------------------------------------------------------------------------- gifts

  openUIBuff(): void {
    this.offerGifts();
  }

  /** After a choice: another one may be due. */
  delayCheckCanChooseBuffNum(): void {
    this.later(NEXT, () => {
      if (this.canChooseBuffTime <= 0) return;
      this.canChooseBuffTime--;
      this.openUIBuff();
    });
  }

  /** The lane stands still already; it's the drill that has to wait. */
  protected override halt(isHalted: boolean): void {
    this.mine.setPause(isHalted);
  }

  /** A gift that lasts is worth nothing a second time, and no rope is longer than the longest one. */
  override useless(): readonly number[] {
    const { reach, wholeRope } = MINE_GIFTS;
    const lasting = this.buffList.filter(({ time }) => time === -1).map(({ id }) => id);
    return [...super.useless(), ...lasting, ...(this.getBuffValue(wholeRope) ? reach : [])];
  }

  /** Luck with ages makes a new one likelier to be among them, and is used up by that. */
  drawGifts(candidates: readonly number[]): number[] {
    const { home, homeLuck } = digGame.gifts;
    const luck = this.bag.sumOf(homeLuck);
    if (candidates.includes(home)) for (const id of homeLuck) this.useBuff(id);
    const left = candidates.map((id) => ({ id, weight: id === home ? 1 + luck : 1 }));
    const drawn: number[] = [];
    while (drawn.length < OFFER && left.length) {
      const gift = Utils.weight_rand(left);
      left.splice(left.indexOf(gift), 1);
      drawn.push(gift.id);
    }
    return drawSome(drawn, OFFER);
  }

  takeExtraDigs(): number {
    return this.take(MINE_GIFTS.digs);
  }

  takeReach(): number {
    const { reach, wholeRope } = MINE_GIFTS;
    if (!this.getBuffValue(wholeRope)) return this.bag.sumOf(reach);
    this.useBuff(wholeRope);
    return Number.POSITIVE_INFINITY;
  }

  takeFactor(): number {
    return MINE_GIFTS.factor.reduce((sum, id) => sum + this.take(id), 0);
  }

  /** What a gift is worth, which uses it up. */
  private take(id: number): number {
    const worth = this.bag.worthOf(id);
    this.spend(id);
    return worth;
  }
}
