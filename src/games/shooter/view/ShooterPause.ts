import { type UIID, UIMgr } from '@/framework';
import { GamePause } from '../../shared/GamePause';
import type { ShooterGame } from './ShooterGame';

/** Testers reach the game's panel from its pause. */
export abstract class ShooterPause extends GamePause {
  protected abstract readonly game: UIID;

  protected override showDebug(): void {
    UIMgr.getInstance().getUIById<ShooterGame>(this.game)?.setGmNode();
  }
}
