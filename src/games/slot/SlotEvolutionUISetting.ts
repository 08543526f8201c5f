/*
 * Ties the shared pause screen to the slot machine and lets it toggle the testers' buttons.
 */
import { GamePause } from '../shared/GamePause';
import { SlotEvoluGameCtrl } from './SlotEvoluGameCtrl';
import { SlotEvolutionApp } from './SlotEvolutionApp';

export class SlotEvolutionUISetting extends GamePause {
  protected readonly app = SlotEvolutionApp.instance;

  protected override showDebug(): void {
    // Without a battle view nothing happens.
    SlotEvoluGameCtrl.instance1?.ndGame.setDebug();
  }
}
