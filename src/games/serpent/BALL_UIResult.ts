/*
 * Shows the shooter's party result for the serpent tower's app.
 */
import { PartyResult } from '../shooter/view/PartyResult';
import { BALL_App } from './BALL_App';

export class BALL_UIResult extends PartyResult {
  protected readonly app = BALL_App.instance;
}
