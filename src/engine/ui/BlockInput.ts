import { Component } from '../Component';
import type { TouchEvent } from '../TouchEvent';

const TOUCHES = ['touchstart', 'touchmove', 'touchend', 'touchcancel'];

/** Keeps every touch on its node from what lies below, and from the node's ancestors. */
export class BlockInput extends Component {
  override onEnable(): void {
    for (const type of TOUCHES) this.listen(type, this.swallow);
  }

  override onDisable(): void {
    for (const type of TOUCHES) this.node.off(type, this.swallow, this);
  }

  private swallow(event: TouchEvent): void {
    event.stopPropagation();
  }
}
