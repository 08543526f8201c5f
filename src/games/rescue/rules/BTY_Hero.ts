import { type BoostKind, Hero } from '../../shooter/rules/Hero';
import { Basic } from '../../shooter/rules/rows';

/** Who defends the cake gets faster without an end, and each bullet flies by itself. */
export class BTY_Hero extends Hero {
  override noInFactSpeed = Number.POSITIVE_INFINITY;

  override get skillDamage(): number {
    return this.attackPower * this.skillMultiplier;
  }

  override addAttackSpeed(_kind: BoostKind, amount: number): void {
    this.battle.view.boosted(this);
    this.attackSpeedMultiplier += amount / this.battle.tables.getParam(Basic.speedPlusTimes, 1);
  }

  /** For testers: bullets go through less. */
  addskillInterval(kind: BoostKind, amount: number): void {
    this.battle.view.boosted(this);
    if (kind === 1) this.penetrate -= amount;
    else this.penetrate /= amount;
  }
}
