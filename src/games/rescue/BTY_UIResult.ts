/*
 * Gives the shooters' shared result screen this game's app instance.
 */
import { PartyResult } from '../shooter/view/PartyResult';
import { BTY_App } from './BTY_App';

export class BTY_UIResult extends PartyResult {
  protected readonly app = BTY_App.instance;
}
