import { Component, Graphics } from '@/engine';

/** For trying out cuts: paints the shape of one. */
export class BlockSquareDemo extends Component {
  override start(): void {
    this.getComponent(Graphics)?.rect(-30, -10, 60, 20).fill(0xffffff);
  }
}
