import { Component, type Node } from '@/engine';
import { labelOf } from '@/framework';
import type { DungeonRow } from '@/player';

/**
 * Some of a dungeon's levels, side by side around the chosen one. Each of its steps has three looks, "won", "open" and
 * "closed", and says its name and what it pays.
 */
export class DungeonLadder extends Component {
  steps: Node[] = [];
  /** Stands around the chosen step. */
  mark!: Node;

  /** `won`: how many levels are won. */
  show(levels: readonly DungeonRow[], chosen: number, won: number): void {
    const { steps, mark } = this;
    const first = Math.max(0, Math.min(chosen - Math.floor(steps.length / 2), levels.length - steps.length));
    steps.forEach((step, i) => {
      const level = first + i;
      const row = levels[level];
      step.active = row !== undefined;
      if (!row) return;
      const looks = { won: level < won, open: level === won, closed: level > won };
      for (const [name, isShown] of Object.entries(looks)) step.getChildByName(name)!.active = isShown;
      labelOf(step, 'labName').text = row.name;
      labelOf(step, 'reward/labReward').text = String(row.luck);
      if (level === chosen) mark.setPosition(step.x, step.y);
    });
  }
}
