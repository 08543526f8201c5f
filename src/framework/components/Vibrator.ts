import { Component, engine } from '@/engine';
import { CacheUtils } from '../utils/CacheUtils';

/** On a button: the device shakes briefly at each click, if the player wants that. */
export class Vibrator extends Component {
  static override readonly props: readonly string[] = ['milliseconds'];
  milliseconds = 15;

  override onLoad(): void {
    this.listen('click', this.vibrate);
  }

  vibrate(): void {
    if (CacheUtils.canPlayShock()) engine.host.vibrate?.(this.milliseconds);
  }
}
