/*
 * Draws gifts as the shared lane game does, then lets the game data alter the outcome.
 */
import { LaneGameGifts } from '../lanegame/view/LaneGameGifts';
import { ClawMachineGameCtrl } from './ClawMachineGameCtrl';
import type { ClawMachineGameData } from './ClawMachineGameData';
import { clawGame } from './clawGame';

export class ClawMachineUIBuff extends LaneGameGifts<ClawMachineGameData> {
  protected readonly profile = clawGame;
  protected readonly Ctrl = ClawMachineGameCtrl;

  protected override draw(candidates: readonly number[]): number[] {
    // The inherited draw comes first, so withLuck gets what was drawn, not the candidates.
    return this.gameData.withLuck(super.draw(candidates));
  }
}
