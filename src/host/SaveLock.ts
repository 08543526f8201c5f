const ASK = 'hand over';
const DONE = 'handed over';
const ANSWER_WITHIN = 1500;
/** A page that has just been closed lets go a moment later. */
const CLOSING = 700;

/** Lets one page at a time own the save: two pages that write in turns would undo each other's progress. */
export class SaveLock {
  /** Called when another page has asked for the save: write the rest; the lock is passed on afterwards. */
  onAsked: () => Promise<void> = () => Promise.resolve();
  /** Called when the save belongs to another page from now on. */
  onLost: () => void = () => {};
  private readonly channel: BroadcastChannel | null;
  private letGo: (() => void) | null = null;

  constructor(private readonly name: string) {
    this.channel = openChannel(name);
    this.channel?.addEventListener('message', (event) => {
      if (event.data === ASK && this.letGo) void this.handOver();
    });
  }

  /** Whether the save is ours now. Without locks (old browsers, pages without https, blocked site data) it always is. */
  async take(): Promise<boolean> {
    // A busy phone hears late of a lock that is free, so only one that is held is waited for with a limit.
    return (await this.request({ ifAvailable: true })) || this.request({ signal: AbortSignal.timeout(CLOSING) });
  }

  /** Takes the save from the page that has it, and gives that page a moment to write the rest. */
  async takeOver(): Promise<void> {
    await this.ask();
    await this.request({ steal: true });
  }

  private request(options: LockOptions): Promise<boolean> {
    if (!navigator.locks) return Promise.resolve(true);
    return new Promise((resolve) => {
      const hold = (lock: Lock | null): Promise<void> | null => {
        resolve(lock !== null);
        return lock && new Promise((end) => (this.letGo = end));
      };
      // Waited for too long, or stolen later; any other failure means that this page may not use locks.
      navigator.locks.request(this.name, options, hold).catch((error: Error) => {
        resolve(error.name !== 'AbortError' && error.name !== 'TimeoutError');
        this.lose();
      });
    });
  }

  private ask(): Promise<void> {
    return new Promise((resolve) => {
      const timer = setTimeout(resolve, ANSWER_WITHIN);
      this.channel?.addEventListener('message', function answer(event) {
        if (event.data !== DONE) return;
        this.removeEventListener('message', answer as EventListener);
        clearTimeout(timer);
        resolve();
      });
      this.channel?.postMessage(ASK);
    });
  }

  private async handOver(): Promise<void> {
    await this.onAsked();
    this.lose();
    this.channel?.postMessage(DONE);
  }

  private lose(): void {
    if (!this.letGo) return;
    this.letGo();
    this.letGo = null;
    this.onLost();
  }
}

/** Firefox refuses it where site data is blocked. */
function openChannel(name: string): BroadcastChannel | null {
  try {
    return new BroadcastChannel(name);
  } catch {
    return null;
  }
}
