/*
 * The shared pause screen, bound to the gear dragon's application.
 */
import { GamePause } from '../shared/GamePause';
import { RuvuZerevu_App } from './RuvuZerevu_App';

export class RuvuZerevu_UISetting extends GamePause {
  protected readonly app = RuvuZerevu_App.instance;
}
