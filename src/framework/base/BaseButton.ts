import { Button, engine, type TouchEvent } from '@/engine';
import { AudioMgr } from '../manager/AudioMgr';

/** The button of all screens: it sounds, and after a click it is deaf for a moment, so that a double tap clicks once. */
export class BaseButton extends Button {
  static override readonly props: readonly string[] = ['invertTime'];
  /** Seconds. With 0 it hears every touch. */
  invertTime = 1;
  private touched = false;
  private touchmil = 0;

  override onEnable(): void {
    this.unlock();
  }

  override onDisable(): void {
    super.onDisable();
    this.unlock();
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.touched) return;
    this.touchmil += dt;
    if (this.touchmil > this.invertTime) this.unlock();
  }

  protected override onTouchBegan(event: TouchEvent): void {
    if (!this.refuses()) super.onTouchBegan(event);
  }

  protected override onTouchEnded(event: TouchEvent): void {
    if (this.refuses()) return;
    if (this.interactable && this.enabledInHierarchy) {
      AudioMgr.getInstance().playAudioButtonClicked();
      this.touched = this.invertTime > 0;
      this.touchmil = 0;
    }
    super.onTouchEnded(event);
  }

  /** A tap while the button is locked silences the whole node until the lock ends. No lock ends while all stands still. */
  private refuses(): boolean {
    if (!this.touched || engine.paused || !this.interactable || !this.enabledInHierarchy) return false;
    this.node.pauseTouches();
    this.resetState();
    return true;
  }

  private unlock(): void {
    this.touched = false;
    this.node.resumeTouches();
  }
}
