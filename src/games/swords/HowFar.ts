import { Component, type Label, type ProgressBar } from '@/engine';
import type { SwordsGame } from './rules/SwordsGame';

/** Says of a lost run which evening it was, and how many of the dragon's pillows have burst. */
export class HowFar extends Component {
  evening!: Label;
  pillows!: Label;
  bar!: ProgressBar;

  show({ gameLevel, dragon }: SwordsGame): void {
    this.node.active = dragon !== null;
    if (!dragon) return;
    const burst = dragon.length - dragon.units.length;
    this.evening.text = String(gameLevel);
    this.pillows.text = `${burst} / ${dragon.length}`;
    this.bar.progress = burst / dragon.length;
  }
}
