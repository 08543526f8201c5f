/*
 * Copies the battle's age and progress onto the beam, writing width and texts only when they
 * differ, so `sync` can be called often.
 */
import type { Label, Node } from '@/engine';
import { BaseCtrl } from '@/framework';
import type { DragonBattle } from './rules/DragonBattle';

const FULL = 444;
const LEAST = 3;

/** On the machine's beam: the age, and how far the next one is. */
export class AgeBeam extends BaseCtrl {
  levelLabel!: Label;
  labName!: Label;
  levelBar!: Node;

  sync({ ages, tables }: DragonBattle): void {
    // A share of 0.5 gives 222; 0 still leaves 3.
    const width = Math.max(LEAST, Math.ceil(ages.share * FULL));
    if (this.levelBar.width !== width) this.levelBar.width = width;
    if (this.levelLabel.text === String(ages.level) && this.labName.text) return;
    this.levelLabel.text = String(ages.level);
    this.labName.text = this.T(tables.getAgeCfgById(ages.level)!.name);
  }
}
