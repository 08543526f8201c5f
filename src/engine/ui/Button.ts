import { Component } from '../Component';
import { engine } from '../Engine';
import type { TouchEvent } from '../TouchEvent';
import { fields } from './fields';
import { Label } from './Label';
import { Nudge } from './Nudge';
import { Sprite } from './Sprite';

const BACK = 0.12;
const SHAKE = 0.18;
const DEPTH = 6;
/** Seconds from one breath to the next. */
const BREATH = 1.2;

/**
 * Raises `'click'(button)` on its node when a touch begins and ends on it. A button that isn't `interactable` raises
 * none, but what game code listens to on the node (`'touchend'`) goes on.
 */
export class Button extends Component {
  declare interactable: boolean;
  /** `press`: goes down like a key. `scale`: gives way. */
  declare transition: 'scale' | 'none' | 'press';
  /** Shows its pictures and labels in grey while it isn't interactable. */
  declare disabledGrey: boolean;
  /** By which part it swells and shrinks while it waits for a finger. */
  declare breath: number;

  private nudge: Nudge | null = null;
  private motion: 'none' | 'pressed' | 'back' | 'shake' = 'none';
  private passed = 0;

  override onLoad(): void {
    this.listen('touchstart', this.onTouchBegan);
    this.listen('touchmove', this.onTouchMoved);
    this.listen('touchend', this.onTouchEnded);
    this.listen('touchcancel', this.onTouchCancelled);
  }

  override update(dt: number): void {
    if (this.motion === 'none' && !this.breath) return;
    this.passed += dt;
    if (this.motion === 'back' && this.passed >= BACK) this.motion = 'none';
    if (this.motion === 'shake' && this.passed >= SHAKE) this.motion = 'none';
    this.showMotion();
  }

  override onDisable(): void {
    this.resetState();
  }

  /** Back to the look of a button that nobody touches. */
  resetState(): void {
    this.move('none');
  }

  changed(): void {
    if (!this.disabledGrey) return;
    const grey = !this.interactable;
    for (const sprite of this.node.getComponentsInChildren(Sprite)) sprite.grey = grey;
    for (const label of this.node.getComponentsInChildren(Label)) label.grey = grey;
  }

  protected onTouchBegan(_event: TouchEvent): void {
    if (this.answers) this.move('pressed');
  }

  protected onTouchMoved(event: TouchEvent): void {
    if (!this.answers) return;
    const over = this.node.hits(event.x, event.y);
    if (over !== (this.motion === 'pressed')) this.move(over ? 'pressed' : 'none');
  }

  protected onTouchEnded(_event: TouchEvent): void {
    if (!this.enabledInHierarchy) return;
    this.move(this.interactable ? 'back' : 'shake');
    if (this.interactable) this.node.emit('click', this);
  }

  protected onTouchCancelled(_event: TouchEvent): void {
    this.resetState();
  }

  private get answers(): boolean {
    return this.interactable && this.enabledInHierarchy;
  }

  private move(motion: Button['motion']): void {
    // Nothing would end a movement while the engine stands still.
    this.motion = engine.paused && motion !== 'pressed' ? 'none' : motion;
    this.passed = 0;
    this.showMotion();
  }

  private get breathed(): number {
    return 1 + (this.breath / 2) * (1 - Math.cos((this.passed / BREATH) * 2 * Math.PI));
  }

  private showMotion(): void {
    if (this.transition === 'none') return;
    this.nudge ??= new Nudge(this.node);
    const { motion, passed } = this;
    if (motion === 'pressed')
      this.nudge.set(0, this.transition === 'press' ? -DEPTH : 0, this.transition === 'press' ? 1 : 0.94);
    else if (motion === 'back') this.nudge.set(0, 0, 1 + 0.04 * Math.sin((passed / BACK) * Math.PI));
    else if (motion === 'shake') this.nudge.set(DEPTH * Math.sin((passed / SHAKE) * Math.PI * 6), 0, 1);
    else this.nudge.set(0, 0, this.interactable ? this.breathed : 1);
  }
}

fields(Button, { interactable: true, transition: 'scale', disabledGrey: false, breath: 0 });
