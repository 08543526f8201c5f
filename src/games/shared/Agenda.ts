/**
 * Keeps callbacks with the seconds each has left, and runs them once their owner has passed enough
 * time.
 */
interface Entry {
  left: number;
  readonly fn: () => void;
}

/** What is due after some seconds of its owner's own clock. */
export class Agenda {
  private entries: Entry[] = [];

  in(seconds: number, fn: () => void): void {
    this.entries.push({ left: seconds, fn });
  }

  pass(dt: number): void {
    for (const entry of this.entries) entry.left -= dt;
    const due = this.entries.filter(({ left }) => left <= 0);
    if (!due.length) return;
    // Cut before the calls, so that what a callback adds stays for a later pass.
    this.entries = this.entries.filter(({ left }) => left > 0);
    // Longest overdue first: -0.7 runs before -0.2.
    for (const { fn } of due.sort((a, b) => a.left - b.left)) fn();
  }

  clear(): void {
    this.entries = [];
  }
}
