import { Component, engine } from '@/engine';

/** Height over width of phones with a rounded top, and how much lower things hang there. */
const TALL = 2.1;
const LOWER = 100;

/** Its node hangs this far below the window's upper edge, clear of rounded corners and cameras. */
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
    const { width, height } = engine.view;
    this.node.y = height / 2 - this.distance - (height / width >= TALL ? LOWER : 0);
  }
}
