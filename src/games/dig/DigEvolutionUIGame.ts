/*
 * Sets up the shared game screen for digging and tells how far the player got.
 */
import { LaneGameScreen } from '../lanegame/view/LaneGameScreen';
import type { Reached } from '../shared/ReachedBar';
import { ROUNDS } from './DigEvoluGameData';
import { DigEvolutionApp } from './DigEvolutionApp';
import { digGame } from './digGame';

export class DigEvolutionUIGame extends LaneGameScreen {
  protected readonly profile = digGame;
  protected readonly app = DigEvolutionApp.instance;

  protected override reached(): Reached {
    const { level } = this.ndMain.gameData;
    // Only finished waves count: wave 1 gives a share of 0, wave 4 gives 3 / ROUNDS.
    return { words: `${this.T('波数:')}${level}/${ROUNDS}`, share: (level - 1) / ROUNDS };
  }
}
