import { engine } from '@/engine';
import { BaseData, services } from '@/framework';
import { ownSave, PLAYED, playedIn } from './saves';

/** Seconds by which the server's copy lags behind at most. */
const LAG = 30;
/** Milliseconds without a touch that still are play: battles go on by themselves for a while. */
const ATTENTION = 5 * 60_000;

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

  /** Counts on while somebody plays here. */
  start(): void {
    this.getData();
    this.saveNow();
    engine.on('hide', this.onHide, this);
    engine.on('show', () => (this.isHidden = false), this);
    let passed = 0;
    engine.host.setInterval(() => {
      if (this.isHidden) return;
      this.count();
      // Now and then all that waits goes with it: a record that changes no more has no other chance.
      if (++passed % LAG === 0) this.saveNow();
    }, 1000);
  }

  /** A game that was left open must not gain on another phone. */
  private count(): void {
    if (!services.cloud.needSave() || engine.now() - engine.touchedAt > ATTENTION) return;
    this.data.seconds++;
    this.saveData();
  }

  private onHide(): void {
    this.isHidden = true;
    this.saveNow();
  }
}
