/*
 * Lies over the whole screen without holding back touches, and counts taps that change from one
 * edge to the other. Enough of them show a label, which a timer hides again.
 */
import { Component, engine, Label, Node, type TouchEvent } from '@/engine';
import { services } from '../services';

const EDGE = 100;
const TAPS = 30;
/** Seconds. */
const PAUSE = 1;
const SHOWN = 2;

/** Names the rights holder to whoever taps the two edges of the screen in turn, quickly and often enough. */
export class RightsLine extends Component {
  private label!: Node;
  private side: 'left' | 'right' | null = null;
  private readonly counts = { left: 0, right: 0 };
  private last = Number.NEGATIVE_INFINITY;

  override onLoad(): void {
    const { width, height } = engine.view;
    this.node.setSize(width, height);
    // Touches must still reach the nodes that this one covers.
    this.node.swallowTouches = false;
    this.label = this.node.addChild(new Node('label'));
    this.label.active = false;
    this.label.y = 20 - height / 2;
    Object.assign(this.label.addComponent(Label), { size: 20, text: services.rightsLine });
    this.listen('touchstart', this.onTouch);
  }

  private onTouch({ x }: TouchEvent): void {
    const side = x <= EDGE ? 'left' : x >= engine.view.width - EDGE ? 'right' : null;
    // Taps between the edges or again on the same side are ignored and do not renew `last`.
    if (!side || side === this.side) return;
    this.side = side;
    // `last` starts at minus infinity, so the first tap counts 0 and the sum reaches 30 with the
    // 31st quick tap.
    this.counts[side] = engine.time - this.last < PAUSE ? this.counts[side] + 1 : 0;
    this.last = engine.time;
    if (this.counts.left + this.counts.right < TAPS) return;
    this.label.active = true;
    this.scheduleOnce(this.hide, SHOWN);
  }

  private hide(): void {
    this.label.active = false;
  }
}
