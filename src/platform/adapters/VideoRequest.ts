import { engine } from '@/engine';

/** One rewarded video. Hosts repeat themselves: its reward counts once, its failure once and never after the reward. */
export class VideoRequest {
  private isRewarded = false;
  private hasFailed = false;

  constructor(
    private readonly ok: () => void,
    private readonly fail: (message?: string) => void,
  ) {}

  /** Told a moment later, when the host has closed its window. */
  reward(delay = 0): void {
    if (this.isRewarded) return;
    this.isRewarded = true;
    later(() => this.ok(), delay);
  }

  end(delay = 0, message?: string): void {
    if (this.isRewarded || this.hasFailed) return;
    this.hasFailed = true;
    later(() => this.fail(message), delay);
  }
}

function later(fn: () => void, delay: number): void {
  if (delay) engine.host.setTimeout(fn, delay);
  else fn();
}
