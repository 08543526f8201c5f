/*
 * Ties the shared pause screen to the dice app.
 */
import { GamePause } from '../shared/GamePause';
import { VivaRarazevezApp } from './VivaRarazevezApp';

export class VivaRarazevezUISetting extends GamePause {
  protected readonly app = VivaRarazevezApp.instance;
}
