import { engine } from '@/engine';
import { BaseData } from '@/framework';
import { ownSave, PLAYED, playedIn } from './saves';

/** Seconds by which the server's copy lags behind at most. */
const LAG = 30;

/** How much play is in this save, on whatever device: by that the further one of two is known without a clock. */
export class PlayedTime extends BaseData<{ seconds: number }> {
  gameKey = PLAYED;
  override invertTime = LAG;
  isHidden = false;

  createData(): { seconds: number } {
    return { seconds: Math.max(0, playedIn(ownSave())) };
  }

  /** An older release has kept the server's text here, with a whole save in it. */
  override initData(): void {
    this.data = { seconds: this.data.seconds };
  }

  /** Counts on while the game is in front. */
  start(): void {
    this.getData();
    this.saveNow();
    engine.on('hide', this.onHide, this);
    engine.on('show', () => (this.isHidden = false), this);
    engine.host.setInterval(() => {
      if (this.isHidden) return;
      this.data.seconds++;
      // Now and then all that waits goes with it: a record that changes no more has no other chance.
      if (this.data.seconds % LAG) this.saveData();
      else this.saveNow();
    }, 1000);
  }

  private onHide(): void {
    this.isHidden = true;
    this.saveNow();
  }
}
