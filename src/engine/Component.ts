import type { Listener } from './Emitter';
import { doom, Life, refresh } from './lifecycle';
import type { Node } from './Node';
import { scheduler, type TimerCallback } from './Scheduler';

export type ComponentClass<T extends Component = Component> = new () => T;
/** Look-ups also take abstract classes. */
export type AnyClass<T extends Component = Component> = abstract new () => T;

/**
 * Behaviour of a node. Order of hooks: `onLoad` once and `onEnable` at every showing, both inside the call that makes
 * the node active; `start` once before the first `update`; `onDestroy` at the end of the frame, if `onLoad` ever ran.
 *
 * Clones copy the fields that a prefab bound and those that a class names in `static props`.
 */
export class Component {
  static readonly props: readonly string[] = [];

  /** Set after the constructor: not for field initialisers. */
  readonly node!: Node;

  /** @internal */
  readonly _life: Life = new Life(
    this,
    this.update !== Component.prototype.update,
    this.lateUpdate !== Component.prototype.lateUpdate,
  );

  onLoad(): void {}
  onEnable(): void {}
  start(): void {}
  update(_dt: number): void {}
  lateUpdate(_dt: number): void {}
  onDisable(): void {}
  onDestroy(): void {}

  /** False from `destroy()` on, also when the whole node was destroyed. */
  get isValid(): boolean {
    return !this._life.destroyed && !this._life.freed && this.node.isValid;
  }

  /** From the end of the frame of its `destroy()` on. Until then it hears events. */
  get isFreed(): boolean {
    return this._life.freed;
  }

  get enabled(): boolean {
    return this._life.enabled;
  }
  set enabled(value: boolean) {
    if (this._life.enabled === value) return;
    this._life.enabled = value;
    if (this.node) refresh(this);
  }

  get enabledInHierarchy(): boolean {
    return this._life.enabled && this.node.activeInHierarchy;
  }

  getComponent<T extends Component>(type: AnyClass<T>): T | null {
    return this.node.getComponent(type);
  }

  addComponent<T extends Component>(type: ComponentClass<T>): T {
    return this.node.addComponent(type);
  }

  destroy(): void {
    if (this._life.destroyed) return;
    this._life.destroyed = true;
    this.node.dropComponent(this);
    refresh(this);
    doom(this);
  }

  /** Timers run on engine time, also while the node is inactive, and end with the component. */
  schedule(fn: TimerCallback, interval = 0, repeat = Number.POSITIVE_INFINITY, delay?: number): void {
    scheduler.schedule(fn, this, interval, repeat, delay);
  }

  scheduleOnce(fn: TimerCallback, delay = 0): void {
    scheduler.scheduleOnce(fn, this, delay);
  }

  unschedule(fn: TimerCallback): void {
    scheduler.unschedule(fn, this);
  }

  unscheduleAll(): void {
    scheduler.unscheduleAll(this);
  }

  /** Listens to its node for its own needs: `node.off(type)`, with which game code clears listeners, leaves it alone. */
  protected listen(type: string, fn: Listener, node: Node = this.node): void {
    node.onOwn(type, fn, this);
  }
}
