import { categoryOf } from '../../shared/categoryOf';

/** Of the four places one counts for all kinds, and each of the others for one. */
type ByKind = [all: number, melee: number, ranged: number, heavy: number];

const KINDS = 4;

/** Cards that bring the next age sooner. */
export const EXPERIENCE = 19;

/** What the cards have raised in this run. */
export class ball_chilunGame {
  soliderPower: ByKind = [1, 1, 1, 1];
  /** Chance that a second soldier follows. */
  soliderDouble: ByKind = [0, 0, 0, 0];
  soliderBaoji: ByKind = [0, 0, 0, 0];
  soliderEnergy: ByKind = [0, 0, 0, 0];
  freezeTimeBonus = 1;
  yunshiHurtBonus = 1;
  shiqiTimeBonus = 1;
  expBonus = 1;

  /** A card with this id was taken. */
  setbuff(id: number, amount: number): void {
    const category = categoryOf({ id });
    // The first twelve go through the kinds, four each; the next four are for everybody.
    const kind = category < 12 ? Math.floor(category / KINDS) + 1 : 0;
    const raised = [this.soliderPower, this.soliderDouble, this.soliderBaoji, this.soliderEnergy][category % KINDS];
    if (category < 16) raised![kind]! += amount;
    if (category === 16) this.freezeTimeBonus += amount;
    if (category === 17) this.yunshiHurtBonus += amount;
    if (category === 18) this.shiqiTimeBonus += amount;
    if (category === EXPERIENCE) this.expBonus += amount;
  }
}
