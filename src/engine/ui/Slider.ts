import { Component } from '../Component';
import type { Node } from '../Node';
import type { TouchEvent } from '../TouchEvent';
import { fields } from './fields';
import type { Sprite } from './Sprite';

/** A handle on a track as long as the node. Raises `'slide'(slider)` with every movement of the finger. */
export class Slider extends Component {
  declare handle: Node | null;
  /** A filled sprite that follows the handle. */
  declare fill: Sprite | null;
  /** 0 to 1. */
  declare progress: number;
  declare direction: 'horizontal' | 'vertical';

  override onLoad(): void {
    this.listen('touchstart', this.follow);
    this.listen('touchmove', this.follow);
    // At either end half of it stands out.
    if (this.handle) this.listen('touchstart', this.follow, this.handle);
    this.listen('size', this.changed);
    this.changed();
  }

  changed(): void {
    const progress = Math.min(1, Math.max(0, this.progress || 0));
    const { node, handle, fill } = this;
    if (fill) fill.fillRange = progress;
    if (!handle) return;
    if (this.direction === 'horizontal') handle.x = (progress - node.anchorX) * node.width;
    else handle.y = (progress - node.anchorY) * node.height;
  }

  private follow(event: TouchEvent): void {
    if (!this.enabledInHierarchy) return;
    // A list around the slider stays where it is.
    event.stopPropagation();
    const { node } = this;
    const point = node.toLocal(event);
    const place =
      this.direction === 'horizontal' ? point.x / node.width + node.anchorX : point.y / node.height + node.anchorY;
    const progress = Math.min(1, Math.max(0, place || 0));
    if (progress === this.progress) return;
    this.progress = progress;
    node.emit('slide', this);
  }
}

fields(Slider, { direction: 'horizontal', progress: 0, fill: null, handle: null });
