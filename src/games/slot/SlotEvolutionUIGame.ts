import { LaneGameScreen } from '../lanegame/view/LaneGameScreen';
import { slotGame } from './slotGame';

export class SlotEvolutionUIGame extends LaneGameScreen {
  protected readonly profile = slotGame;
}
