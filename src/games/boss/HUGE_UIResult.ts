import { PartyResult } from '../shooter/view/PartyResult';
import { HUGE_App } from './HUGE_App';

/** The party has won, or lies on the king's plate. */
export class HUGE_UIResult extends PartyResult {
  protected readonly app = HUGE_App.instance;
}
