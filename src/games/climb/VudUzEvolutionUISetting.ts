import { GamePause } from '../shared/GamePause';
import { VudUzEvolutionApp } from './VudUzEvolutionApp';
import { emVudUzEvolutionEvent } from './VudUzEvolutionConfig';

export class VudUzEvolutionUISetting extends GamePause {
  protected readonly app = VudUzEvolutionApp.instance;

  protected override showDebug(): void {
    this.sendEvent(emVudUzEvolutionEvent.VudUzDebug);
  }

  protected override leave(): void {
    super.leave();
    this.sendEvent(emVudUzEvolutionEvent.VudUzEndGame);
  }
}
