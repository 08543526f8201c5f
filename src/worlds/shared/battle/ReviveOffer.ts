/*
 * Offers a revival for some seconds and reports the outcome once. A video watched to its end
 * reports true; the close button, the end of the countdown or closing from elsewhere reports
 * false. `_exitCall` is both the callback and the sign that no answer has gone out yet.
 */
import type { Label, Node } from '@/engine';
import { AudioMgr, BaseUI } from '@/framework';
import { AdType, SdkMgr } from '@/platform';
import { AudioId, EvoluParameter } from '@/player';
import type { PlayedWorld } from '../PlayedWorld';

/** The own base has fallen: a video rebuilds it, or the player lets the seconds run out. */
export abstract class ReviveOffer extends BaseUI {
  lblTime!: Label;
  btnClose!: Node;
  btnRelive!: Node;
  private _exitCall: ((revived: boolean) => void) | null = null;
  private _time = 0;
  private isWatching = false;

  protected abstract readonly world: PlayedWorld;

  override init(exitCall: (revived: boolean) => void): void {
    super.init();
    this._exitCall = exitCall;
  }

  override onLoad(): void {
    this._time = this.world.tables.getParam('ReliveTime', 10);
    this.btnClose.on('touchend', () => this.closeView(false), this);
    this.btnRelive.on('touchend', this.onRelive, this);
    this.showTime();
    this.schedule(this.tick, 1);
  }

  private onRelive(): void {
    if (this.isWatching || this.isclose) return;
    // Stops the countdown while the video plays; a failed video lets it go on from the same
    // second.
    this.isWatching = true;
    const failed = (): void => {
      this.isWatching = false;
    };
    SdkMgr.getInstance().playVideo(AdType.AdFreeTime, () => this.closeView(true), failed);
  }

  private tick(): void {
    if (this.isWatching || this.isclose) return;
    this._time--;
    this.showTime();
    if (this._time <= 0) this.closeView(false);
  }

  private showTime(): void {
    this.lblTime.text = String(this._time);
    if (this._time > 0) AudioMgr.getInstance().playEffectFree(AudioId.heartbeat, EvoluParameter.EffectVolume);
  }

  closeView(revived: boolean): void {
    const exitCall = this._exitCall;
    // While a video plays, a tap on the close button is ignored; only its success gets through.
    if (!exitCall || (this.isWatching && !revived)) return;
    // Cleared before closing, or `onClose` would report false ahead of the real answer.
    this._exitCall = null;
    this.closeUI();
    exitCall(revived);
  }

  /** Whoever closes it, the battle hears of it. */
  override onClose(): void {
    const exitCall = this._exitCall;
    this._exitCall = null;
    exitCall?.(false);
  }
}
