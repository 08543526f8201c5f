/*
 * Ties the shooters' shared pause screen to this game's app and its UIGame id.
 */
import { ShooterPause } from '../shooter/view/ShooterPause';
import { BTY_App } from './BTY_App';
import { BTY_UIID } from './BTY_Configs';

export class BTY_UISetting extends ShooterPause {
  protected readonly app = BTY_App.instance;
  protected readonly game = BTY_UIID.UIGame;
}
