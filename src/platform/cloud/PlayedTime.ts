import { engine } from '@/engine';
import { BaseData } from '@/framework';
import { MAIN_CACHE } from './keys';

const EVERY = 30;

/** How much play is in this save, on whatever device: by that the further one of two is known without a clock. */
export class PlayedTime extends BaseData<{ seconds: number }> {
  gameKey = `${MAIN_CACHE}played`;

  createData(): { seconds: number } {
    return { seconds: 0 };
  }

  /** Counts on while the game is in front. A new save is counted at once: without a count it passes for a long one. */
  start(isNew: boolean): void {
    this.getData();
    if (isNew) this.saveNow();
    let isHidden = false;
    engine.on('hide', () => (isHidden = true), this);
    engine.on('show', () => (isHidden = false), this);
    engine.host.setInterval(() => {
      if (isHidden) return;
      this.data.seconds += EVERY;
      this.saveData();
    }, EVERY * 1000);
  }
}

export function playedIn(text: string | null | undefined): number | null {
  try {
    const seconds = Number(JSON.parse(text ?? '').seconds);
    return Number.isFinite(seconds) ? seconds : null;
  } catch {
    return null;
  }
}
