import { Utils } from '@/framework';
import { EvoluGameStage, type SideBase } from '@/lane';
import { LaneGame } from '../lanegame/rules/LaneGame';
import { clawGame } from './clawGame';
import { ClawParameter } from './names';
import type { Prize } from './rules/Cabinet';

/** Seconds from the bucket to our gate. */
export const FLIGHT = 0.4;
const MIDDLE = 1;

/** A battle of the claw machine; without a view it plays by itself. */
export class ClawMachineGameData extends LaneGame {
  /** How likely the next choice offers an age in its middle. */
  nextGrabLevelUP = 0;
  /** Seconds by which gifts have shortened the claw's rest. */
  cdsubTime = 0;
  /** A grab takes longer than a shorter one. */
  override readonly shortestRest = 8.5;
  /** Boxes that came together with another one. */
  private waiting = 0;

  constructor(...bases: [] | [SideBase, SideBase]) {
    super(clawGame, ...bases);
  }

  /** Kills give no experience here. */
  override dropDiceExp(): void {}

  /** What our age finds in the cabinet. */
  toyAge(): number {
    const weights = clawGame.tables.getParamCfgValue(ClawParameter.Ages + this.ourSideBaseID, '1').split(',');
    return Utils.weight_rand(weights.map((weight, i) => ({ age: i + 1, weight: Number(weight) }))).age;
  }

  /** False when nobody takes it any more. */
  deliver({ kind, itemType, itemAge }: Prize): boolean {
    if (this.gameStage === EvoluGameStage.End) return false;
    if (kind === 'box') this.offerGifts();
    else if (kind === 'role') this.later(FLIGHT, () => this.onSendSoldierOut(itemType, 1, itemAge));
    return true;
  }

  override offerGifts(): void {
    if (this.canadd) super.offerGifts();
    else this.waiting++;
  }

  protected override tick(dt: number): void {
    super.tick(dt);
    if (!this.waiting || !this.canadd) return;
    this.waiting--;
    this.offerGifts();
  }

  override addBuff(id: number): void {
    const { homeLuck, coolDown = [] } = clawGame.gifts;
    const worth = clawGame.tables.getBuffCfg(id).buffParametric;
    if (homeLuck.includes(id)) this.nextGrabLevelUP = worth;
    if (coolDown.includes(id)) this.cdsubTime += worth;
    super.addBuff(id);
  }

  /** Luck that was chosen before puts an age in the middle, once. */
  withLuck(offer: number[]): number[] {
    const chance = this.nextGrabLevelUP;
    this.nextGrabLevelUP = 0;
    if (this.random() >= chance || this.isTopAge) return offer;
    const { home } = clawGame.gifts;
    // It may lie there already, on another card.
    return offer.map((id, i) => (i === MIDDLE ? home : id === home ? offer[MIDDLE]! : id));
  }
}
