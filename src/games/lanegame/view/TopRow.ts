import { engine } from '@/engine';
import { BaseCtrl, belowTop } from '@/framework';

const HEIGHT = 70;

/** What hangs from the window's upper edge. */
export class TopRow extends BaseCtrl {
  override onLoad(): void {
    this.place();
    engine.on('resize', this.place, this);
  }

  private place(): void {
    this.node.y = belowTop(HEIGHT);
  }
}
