import type { Watching } from '../binding';
import { Component } from '../Component';
import { Dirty } from '../changes';

/** What the renderer draws for a node. */
export abstract class Drawable extends Component implements Watching {
  /** Has the picture drawn anew; called by every field, and by code that changed an array in place. */
  changed(): void {
    this.node.mark(Dirty.Content);
  }
}
