/*
 * Holds the result page back, transparent and without its home button, for 1.6 seconds, then fades
 * it in. Leaving also sends VudUzEndGame, on which the game window shows the main camera again.
 */
import { tween } from '@/engine';
import { GameResult } from '../shared/GameResult';
import { VudUzEvolutionApp } from './VudUzEvolutionApp';
import { emVudUzEvolutionEvent } from './VudUzEvolutionConfig';

/** Seconds for which she is seen under her flag. */
const SIGHT = 1.6;

export class VudUzEvolutionUIResult extends GameResult {
  protected readonly app = VudUzEvolutionApp.instance;

  override start(): void {
    super.start();
    this.btnBackHome.active = false;
    const show = (): void => {
      this.btnBackHome.active = true;
    };
    tween(this.node).set({ opacity: 0 }).delay(SIGHT).call(show).to(0.3, { opacity: 255 }).start();
  }

  protected override leave(): void {
    super.leave();
    this.sendEvent(emVudUzEvolutionEvent.VudUzEndGame);
  }
}
