import { EvoluGameStage, type SideBase } from '@/lane';
import { GameParameter } from '../lanegame/parameters';
import { LaneGame } from '../lanegame/rules/LaneGame';
import { type Faces, Throw } from '../lanegame/rules/Throw';
import { slotGame } from './slotGame';

export type Bet = 1 | 5 | 10;

/** Seconds after a spin, and after a choice, until the next gift that waits is offered. */
const SWALLOW = 1.5;
const NEXT = 1;
/** Blows that bring a home down which nobody can defend any more. */
const LAST_BLOWS = 6;

/** A battle of the slot machine: it eats meat, and gives soldiers. Without a view it plays by itself. */
export class SlotEvoluGameData extends LaneGame {
  foodNum: number;
  /** The reels turn. */
  isSpining = false;
  /** Choices of gifts that came due while they did. */
  canChooseBuffTime = 0;
  readonly reels = new Throw(this);
  private isFirstRoll = true;
  private choiceIn = 0;

  constructor(...bases: [] | [SideBase, SideBase]) {
    super(slotGame, ...bases);
    this.foodNum = slotGame.tables.getParamCfgValue(GameParameter.DefaultMeatNum);
    slotGame.progress.setMuscle(this.foodNum);
  }

  override addMeat(amount: number): void {
    this.profile.progress.addDiceMuscle(amount);
  }

  costOf(bet: Bet): number {
    return bet * this.profile.tables.getParamCfgValue(GameParameter.SlotConsume);
  }

  /** Takes the meat and draws the faces; null when the machine doesn't start. Who is owed a gift chooses it first. */
  spin(bet: Bet): Faces | null {
    const isReady = this.isOpen && this.gameStage !== EvoluGameStage.End && this.canadd;
    if (!isReady || this.isSpining || this.canChooseBuffTime > 0) return null;
    if (this.profile.progress.subDiceMuscle(this.costOf(bet)) < 0) return null;
    this.isSpining = true;
    this.diceTime = this.diceTimeMax;
    const faces = this.reels.draw(this.isFirstRoll);
    this.isFirstRoll = false;
    return faces;
  }

  /** The last reel has stopped. */
  showDice(faces: Faces, bet: Bet): void {
    this.isSpining = false;
    this.choiceIn = SWALLOW;
    this.reels.pay(faces, bet);
  }

  /** Nobody fights for us, nobody is on the way, and there is no meat for another meal. */
  private get isLost(): boolean {
    if (this.isSpining || this.canChooseBuffTime || this.profile.progress.getDiceMuscle() >= this.costOf(1))
      return false;
    const isHelpDue = [this.troopBornQueue, this.bossList, this.skillList].some((queue) => queue.length);
    return !isHelpDue && this.ourSideList.every((troop) => troop.isDie());
  }

  /** A battle that can't be won any more is soon over. */
  override damageTo(base: SideBase, damage: number): number {
    return base === this.ourSideBase && this.isLost ? Math.max(damage, base.hpMax / LAST_BLOWS) : damage;
  }

  override offerGifts(): void {
    if (this.isSpining) this.canChooseBuffTime++;
    else super.offerGifts();
  }

  override takeGifts(ids: readonly number[]): void {
    super.takeGifts(ids);
    this.delayCheckCanChooseBuffNum();
  }

  delayCheckCanChooseBuffNum(): void {
    this.choiceIn = NEXT;
  }

  protected override tick(dt: number): void {
    super.tick(dt);
    if (this.canChooseBuffTime <= 0 || this.isSpining) return;
    this.choiceIn -= dt;
    if (this.choiceIn <= 0) this.checkCanChooseBuffNum();
  }

  /** Offers one of the gifts that wait. */
  checkCanChooseBuffNum(): void {
    if (this.canChooseBuffTime <= 0 || this.isSpining || !this.canadd) return;
    this.canChooseBuffTime--;
    this.offerGifts();
  }
}
