import { GameResult } from '../shared/GameResult';
import { HUGE_App } from './HUGE_App';

export class HUGE_UIResult extends GameResult {
  protected readonly app = HUGE_App.instance;
}
