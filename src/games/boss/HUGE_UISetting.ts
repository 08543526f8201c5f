/*
 * Ties the shared pause screen to this game's app and its playing screen.
 */
import { ShooterPause } from '../shooter/view/ShooterPause';
import { HUGE_App } from './HUGE_App';
import { HUGE_UIID } from './huge_configs';

export class HUGE_UISetting extends ShooterPause {
  protected readonly app = HUGE_App.instance;
  protected readonly game = HUGE_UIID.UIGame;
}
