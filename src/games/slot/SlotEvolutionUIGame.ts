/*
 * Fits the shared lane game screen to the slot machine's profile and app.
 */
import { LaneGameScreen } from '../lanegame/view/LaneGameScreen';
import { SlotEvolutionApp } from './SlotEvolutionApp';
import { slotGame } from './slotGame';

export class SlotEvolutionUIGame extends LaneGameScreen {
  protected readonly profile = slotGame;
  protected readonly app = SlotEvolutionApp.instance;
}
