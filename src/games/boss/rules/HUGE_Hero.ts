import { type BoostKind, Hero } from '../../shooter/rules/Hero';

/** A guest at the king's table. */
export class HUGE_Hero extends Hero {
  addCritMultiplier(kind: BoostKind, amount: number): void {
    this.battle.view.boosted(this);
    if (kind === 1) this.critMultiplier += amount;
  }
}
