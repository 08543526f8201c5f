import { GameResult } from '../shared/GameResult';
import { BTY_App } from './BTY_App';

export class BTY_UIResult extends GameResult {
  protected readonly app = BTY_App.instance;
}
