import { EPSILON } from './values';

export interface Timed {
  readonly duration: number;
  /** Sorted by time. */
  readonly events?: readonly { readonly t: number }[];
}

type EventOf<T extends Timed> = NonNullable<T['events']>[number];

/**
 * Runs through clips and tells what it passes: each event once, and the end once per play or once per round of a loop.
 * Running backwards it tells nothing.
 */
export class PlayHead<T extends Timed> {
  clip: T | null = null;
  time = 0;
  loop = false;
  /** A clip that isn't looped has come to its end. */
  over = false;
  /** Counts the plays, so that a listener that starts another one is noticed. */
  private play = 0;
  private next = 0;
  /** The part of the clip that is played; seconds. */
  private from = 0;
  private to = 0;

  constructor(
    private readonly onEvent: (event: EventOf<T>, clip: T) => void,
    private readonly onEnd: (clip: T) => void,
  ) {}

  start(clip: T | null, loop: boolean): void {
    this.clip = clip;
    this.loop = loop;
    this.time = this.next = this.from = 0;
    this.to = clip?.duration ?? 0;
    this.over = false;
    this.play++;
  }

  /** Goes to `from` and plays no further than `to`, until the next start. */
  limit(from: number, to: number): void {
    const end = this.clip?.duration ?? 0;
    this.from = Math.min(Math.max(from, 0), end);
    this.to = Math.min(Math.max(to, this.from), end);
    this.over = false;
    this.restart();
  }

  /** Returns the time that was left when the clip ended, or when a listener started another one. */
  advance(seconds: number): number {
    const { clip, play } = this;
    if (!clip || this.over) return 0;
    if (seconds < 0) {
      this.rewind(clip, -seconds);
      return 0;
    }
    let left = seconds;
    for (;;) {
      const end = Math.min(this.time + left, this.to);
      left -= end - this.time;
      this.time = end;
      const events = clip.events as readonly EventOf<T>[] | undefined;
      while (events && this.next < events.length && events[this.next].t <= end + EPSILON) {
        this.onEvent(events[this.next++], clip);
        if (play !== this.play) return left;
      }
      if (end < this.to - EPSILON) return 0;
      this.over = !this.loop;
      if (this.loop) this.restart();
      this.onEnd(clip);
      if (play !== this.play || this.over || left <= 0 || this.to <= this.from) return left;
    }
  }

  private restart(): void {
    this.time = this.from;
    this.next = 0;
    const events = this.clip?.events;
    while (events && this.next < events.length && events[this.next]!.t < this.from) this.next++;
  }

  private rewind(clip: T, seconds: number): void {
    const time = this.time - seconds;
    const { from, to } = this;
    if (time >= from) this.time = time;
    else if (this.loop && to > from) this.time = to - ((from - time) % (to - from));
    else this.time = from;
    const upcoming = clip.events?.findIndex((event) => event.t > this.time) ?? -1;
    this.next = upcoming < 0 ? (clip.events?.length ?? 0) : upcoming;
  }
}
