import { Component } from '../Component';
import { fields } from './fields';
import type { Sprite } from './Sprite';

/** Shows a part of its bar, 0 to 1: a filled sprite by its fill range, any other by its width. */
export class ProgressBar extends Component {
  declare bar: Sprite | null;
  declare progress: number;
  /** Width of the full bar; 0 takes the one that it has now. */
  declare fullWidth: number;

  changed(): void {
    const { bar } = this;
    if (!bar) return;
    const progress = Math.min(1, Math.max(0, this.progress || 0));
    if (bar.type === 'filled') {
      bar.fillRange = progress;
      return;
    }
    if (!this.fullWidth) this.fullWidth = bar.node.width;
    bar.node.width = this.fullWidth * progress;
  }
}

fields(ProgressBar, { fullWidth: 0, progress: 1, bar: null });
