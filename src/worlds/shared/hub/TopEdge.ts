import { Component, engine } from '@/engine';
import { belowTop } from '@/framework';

/** Its node hangs this far below the window's upper edge. */
export class TopEdge extends Component {
  static override readonly props = ['distance'];
  distance = 0;

  override onLoad(): void {
    engine.on('resize', this.place, this);
  }

  override onEnable(): void {
    this.place();
  }

  place(): void {
    this.node.y = belowTop(this.distance);
  }
}
