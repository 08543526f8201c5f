import { Component } from '../Component';
import type { Vec2 } from '../math';
import type { Node } from '../Node';
import type { TouchEvent } from '../TouchEvent';
import { fields } from './fields';
import { ScrollAxis } from './ScrollAxis';

/** How far a finger moves before a tap becomes a scroll. */
const SLOP = 12;

/**
 * Moves its content behind a view, which is the content's parent and carries the `Mask`. Offsets count from the upper
 * left corner of the content. A scroll takes the touch from whatever began it, so items never mistake it for a tap.
 * Raises `'scrolling'(view)` and `'scroll-ended'(view)` on its node.
 */
export class ScrollView extends Component {
  declare content: Node;
  declare horizontal: boolean;
  declare vertical: boolean;
  /** Runs on after the finger has left. */
  declare inertia: boolean;
  /** Can be pulled beyond its ends and springs back. */
  declare elastic: boolean;

  private readonly axisX = new ScrollAxis();
  private readonly axisY = new ScrollAxis();
  private touch: TouchEvent | null = null;
  private shown: Vec2 = { x: 0, y: 0 };
  private scrolling = false;

  override onLoad(): void {
    this.listen('touchstart', this.onTouchBegan);
    this.listen('touchmove', this.onTouchMoved);
    this.listen('touchend', this.onTouchEnded);
    // Also when the finger has left the view before it was lifted.
    this.listen('touchcancel', this.onTouchCancelled);
    if (!this.content) return;
    this.listen('size', this.changed, this.content);
    this.listen('size', this.changed, this.view);
    this.changed();
  }

  override update(dt: number): void {
    const { axisX, axisY } = this;
    if (!this.touch && !axisX.moving && !axisY.moving) return;
    axisX.step(dt);
    axisY.step(dt);
    this.place();
    if (!this.touch && !axisX.moving && !axisY.moving) this.endScroll();
  }

  override onDisable(): void {
    this.release();
  }

  /** Takes over the sizes of content and view. */
  changed(): void {
    if (!this.content) return;
    const { view, content, axisX, axisY } = this;
    axisX.elastic = axisY.elastic = this.elastic;
    axisX.setRange(content.width * content.scaleX - view.width, view.width);
    axisY.setRange(content.height * content.scaleY - view.height, view.height);
    this.place();
  }

  get offset(): Vec2 {
    return { x: this.axisX.offset, y: this.axisY.offset };
  }

  get maxOffset(): Vec2 {
    return { x: this.axisX.max, y: this.axisY.max };
  }

  /** `attenuated`: slows down towards the end. */
  scrollToOffset(offset: Partial<Vec2>, seconds = 0, attenuated = true): void {
    this.changed();
    if (offset.x !== undefined && this.horizontal) this.axisX.moveTo(offset.x, seconds, attenuated);
    if (offset.y !== undefined && this.vertical) this.axisY.moveTo(offset.y, seconds, attenuated);
    this.place();
  }

  /** The node whose rectangle shows the content. */
  protected get view(): Node {
    return this.content.parent ?? this.node;
  }

  /** The content has moved. */
  protected onScrolled(): void {}

  protected onTouchBegan(event: TouchEvent): void {
    if (this.touch || event.captor || !this.enabledInHierarchy || !this.content) return;
    const wasRunning = this.axisX.moving || this.axisY.moving;
    this.touch = event;
    this.axisX.hold();
    this.axisY.hold();
    if (wasRunning) event.capture(this.node);
  }

  protected onTouchMoved(event: TouchEvent): void {
    if (event !== this.touch) return;
    if (!event.captor) {
      const x = this.horizontal && this.axisX.max > 0 ? Math.abs(event.x - event.startX) : 0;
      const y = this.vertical && this.axisY.max > 0 ? Math.abs(event.y - event.startY) : 0;
      if (Math.max(x, y) < SLOP) return;
      event.capture(this.node);
    }
    if (event.captor !== this.node) {
      this.release();
      return;
    }
    const before = this.node.toLocal({ x: event.prevX, y: event.prevY });
    const now = this.node.toLocal(event);
    if (this.horizontal) this.axisX.drag(before.x - now.x);
    if (this.vertical) this.axisY.drag(now.y - before.y);
    this.place();
  }

  protected onTouchEnded(event: TouchEvent): void {
    if (event === this.touch) this.release();
  }

  protected onTouchCancelled(event: TouchEvent): void {
    if (event === this.touch) this.release();
  }

  private release(): void {
    if (!this.touch) return;
    this.touch = null;
    this.axisX.release(this.inertia);
    this.axisY.release(this.inertia);
    if (!this.axisX.moving && !this.axisY.moving) this.endScroll();
  }

  private place(): void {
    const { content, view, offset, shown } = this;
    const left = -view.anchorX * view.width + content.anchorX * content.width * content.scaleX;
    const top = (1 - view.anchorY) * view.height - (1 - content.anchorY) * content.height * content.scaleY;
    content.setPosition(this.horizontal ? left - offset.x : content.x, this.vertical ? top + offset.y : content.y);
    if (offset.x === shown.x && offset.y === shown.y) return;
    this.shown = offset;
    this.scrolling = true;
    this.onScrolled();
    this.node.emit('scrolling', this);
  }

  private endScroll(): void {
    if (!this.scrolling) return;
    this.scrolling = false;
    this.node.emit('scroll-ended', this);
  }
}

fields(ScrollView, { horizontal: false, vertical: true, inertia: true, elastic: true, content: undefined });
