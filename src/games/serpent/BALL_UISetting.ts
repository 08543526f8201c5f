/*
 * Gives the shooter's pause screen this app and the game screen it belongs to.
 */
import { ShooterPause } from '../shooter/view/ShooterPause';
import { BALL_App } from './BALL_App';
import { BALL_UIID } from './BALL_Configs';

export class BALL_UISetting extends ShooterPause {
  protected readonly app = BALL_App.instance;
  protected readonly game = BALL_UIID.UIGame;
}
