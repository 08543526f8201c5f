/*
 * Keeps the gift window at the middle of the mine, also after a resize, and passes draws and
 * answers on to the game data.
 */
import { engine } from '@/engine';
import { LaneGameGifts } from '../lanegame/view/LaneGameGifts';
import { DigEvoluGameCtrl } from './DigEvoluGameCtrl';
import type { DigEvoluGameData } from './DigEvoluGameData';
import { digGame } from './digGame';
import { mineMiddle } from './view/mineMiddle';

/** A chest from the mine: it opens where the window is then. */
export class DigEvolutionUIBuff extends LaneGameGifts<DigEvoluGameData> {
  protected readonly profile = digGame;
  protected readonly Ctrl = DigEvoluGameCtrl;

  override start(): void {
    super.start();
    this.place();
    engine.on('resize', this.place, this);
  }

  private place(): void {
    this.node.y = mineMiddle();
  }

  protected override onAnswered(): void {
    this.gameData.delayCheckCanChooseBuffNum();
  }

  /**
   * The game data draws, because a draw also uses up the luck that gifts have given.
   */
  protected override draw(candidates: readonly number[]): number[] {
    return this.gameData.drawGifts(candidates);
  }
}
