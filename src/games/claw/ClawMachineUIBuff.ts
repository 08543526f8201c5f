import { LaneGameGifts } from '../lanegame/view/LaneGameGifts';
import { ClawMachineGameCtrl } from './ClawMachineGameCtrl';
import { clawGame } from './clawGame';

export class ClawMachineUIBuff extends LaneGameGifts {
  protected readonly profile = clawGame;

  protected get gameData() {
    return ClawMachineGameCtrl.instance1!.gameData;
  }

  protected override draw(candidates: readonly number[]): number[] {
    return this.gameData.withLuck(super.draw(candidates));
  }
}
