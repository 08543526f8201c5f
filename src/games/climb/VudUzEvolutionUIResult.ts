import { GameResult } from '../shared/GameResult';
import { VudUzEvolutionApp } from './VudUzEvolutionApp';
import { emVudUzEvolutionEvent } from './VudUzEvolutionConfig';

export class VudUzEvolutionUIResult extends GameResult {
  protected readonly app = VudUzEvolutionApp.instance;

  protected override leave(): void {
    super.leave();
    this.sendEvent(emVudUzEvolutionEvent.VudUzEndGame);
  }
}
