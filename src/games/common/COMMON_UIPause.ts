import { GamePause } from '../shared/GamePause';
import { subGameCtrl } from './subGameCtrl';

/** Answers with true to play on, and with false to leave. */
export class COMMON_UIPause extends GamePause {
  protected readonly app = subGameCtrl.instance;

  protected override leave(): void {
    this._callFunc?.(false);
    this.closeUI();
  }
}
