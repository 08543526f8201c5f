import { GameResult } from '../shared/GameResult';
import { BALL_App } from './BALL_App';

export class BALL_UIResult extends GameResult {
  protected readonly app = BALL_App.instance;
}
