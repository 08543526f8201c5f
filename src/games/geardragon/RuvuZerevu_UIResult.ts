/*
 * The shared result screen, bound to the gear dragon's application.
 */
import { GameResult } from '../shared/GameResult';
import { RuvuZerevu_App } from './RuvuZerevu_App';

export class RuvuZerevu_UIResult extends GameResult {
  protected readonly app = RuvuZerevu_App.instance;
}
