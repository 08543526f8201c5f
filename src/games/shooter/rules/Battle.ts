import { Agenda } from '../../shared/Agenda';

/**
 * A small game's battle without a picture: its clock, its pauses and its one end. x and y are seen from the field's middle,
 * y up; times are seconds.
 */
export abstract class Battle {
  /** Whoever plays it hears of a pause, and of the end. */
  onPause: (isPaused: boolean) => void = () => {};
  onEnd: (win: boolean) => void = () => {};
  isPaused = false;
  /** How it ended; null while it goes on. */
  win: boolean | null = null;
  /** Seconds that were played. */
  time = 0;
  /** So long everybody stands still before the result is told. */
  stillTime = 0.9;
  private readonly agenda = new Agenda();
  private readonly halts = new Set<string>();

  /** Everything that stands still in a pause. */
  protected abstract step(dt: number): void;

  /** A whole frame. */
  update(dt: number): void {
    this.agenda.pass(dt);
    if (this.win !== null || this.isPaused) return;
    this.time += dt;
    this.step(dt);
  }

  /** `fn` runs after so much time, whether or not the game stands still. */
  later(seconds: number, fn: () => void): void {
    this.agenda.in(seconds, fn);
  }

  /** Whoever halts it lets it go again; it goes on when nobody holds it any more. */
  setPaused(isPaused: boolean, by = 'player'): void {
    if (this.win !== null) return;
    if (isPaused) this.halts.add(by);
    else this.halts.delete(by);
    this.isPaused = this.halts.size > 0;
    this.onPause(this.isPaused);
  }

  /** The first end counts. */
  finish(win: boolean): void {
    if (this.win !== null) return;
    this.setPaused(true);
    this.win = win;
    this.onEnd(win);
  }
}
