/*
 * Adds the climb's progress to the shared pause page and turns its debug and leave actions into
 * events.
 */
import { GamePause } from '../shared/GamePause';
import { ReachedBar } from '../shared/ReachedBar';
import { VudUzEvolutionApp } from './VudUzEvolutionApp';
import { emVudUzEvolutionEvent } from './VudUzEvolutionConfig';
import { VudUzQiuShengMountainMain } from './VudUzQiuShengMountainMain';

export class VudUzEvolutionUISetting extends GamePause {
  protected readonly app = VudUzEvolutionApp.instance;

  /** Whoever thinks of leaving sees how far she has got. */
  override start(): void {
    super.start();
    // Without a running climb there is nothing to read, and the bar is left as it was.
    const reached = VudUzQiuShengMountainMain.instance?.reached();
    if (reached) this.node.getComponentInChildren(ReachedBar)!.show(reached);
  }

  protected override showDebug(): void {
    this.sendEvent(emVudUzEvolutionEvent.VudUzDebug);
  }

  protected override leave(): void {
    super.leave();
    // The game window listens for this and switches the main camera on.
    this.sendEvent(emVudUzEvolutionEvent.VudUzEndGame);
  }
}
