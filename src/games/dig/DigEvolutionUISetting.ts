/*
 * Ties the shared pause window to this app; its debug hook flips the top bar's test buttons, if a
 * game exists.
 */
import { GamePause } from '../shared/GamePause';
import { DigEvoluGameCtrl } from './DigEvoluGameCtrl';
import { DigEvolutionApp } from './DigEvolutionApp';

export class DigEvolutionUISetting extends GamePause {
  protected readonly app = DigEvolutionApp.instance;

  protected override showDebug(): void {
    DigEvoluGameCtrl.instance1?.GameTopInfoCtrl.setDebug();
  }
}
