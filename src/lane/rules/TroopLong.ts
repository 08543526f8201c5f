/*
 * Each blow goes to one victim at most: the exposed troop by hand or by shot, otherwise the base
 * by shot.
 */
import { Troop } from './Troop';

/** Shoots at what is out of its arm's reach. */
export class TroopLong extends Troop {
  override doAttack(): void {
    if (!this.beginBlow()) return;
    const { lane } = this;
    const crit = this.rollCritical();
    const damage = this.damageOf(crit);
    const base = lane.getBase(this);
    const target = this.exposed(lane.getNextTroop(this), base);
    // Tested before reach, so that a touching target is struck directly; one beyond reach still
    // leaves the base to be shot at.
    if (target && this.touches(target)) target.attacked(damage, crit);
    else if (target && this.reaches(target)) lane.shootBullt(this, damage, target, crit);
    else if (base && this.isNear(base, this.reach)) lane.shootBullt(this, damage, base, crit);
  }
}
