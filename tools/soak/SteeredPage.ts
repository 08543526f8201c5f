import type { Page } from 'playwright-core';

/** What a command is called in Firefox's own protocol, and in the addresses of a driver. */
export const COMMANDS = {
  setPatience: ['WebDriver:SetTimeouts', 'timeouts'],
  setSize: ['WebDriver:SetWindowRect', 'window/rect'],
  goTo: ['WebDriver:Navigate', 'url'],
  run: ['WebDriver:ExecuteAsyncScript', 'execute/async'],
  touch: ['WebDriver:PerformActions', 'actions'],
} as const;
export type Command = keyof typeof COMMANDS;

/** Milliseconds for a whole battle. */
const PATIENCE = 240_000;
/** Small, so that a slow machine has time for the game. */
const SIZE = { width: 300, height: 560 };

/** A page of a browser that only knows WebDriver. It has the methods of a `Page` by which the game is played. */
export abstract class SteeredPage {
  protected abstract send(command: Command, parameters: object): Promise<unknown>;

  abstract close(): Promise<void>;

  /** For players who can't tell them apart. */
  get asPage(): Page {
    return this as unknown as Page;
  }

  async goto(url: string): Promise<void> {
    await this.send('setPatience', { script: PATIENCE, pageLoad: PATIENCE });
    await this.send('setSize', SIZE);
    await this.send('goTo', { url });
  }

  async reload(): Promise<void> {
    await this.send('goTo', { url: await this.evaluate(() => location.href) });
  }

  /** Runs in the page, so nothing but the argument can be used. */
  async evaluate<T, A>(fn: (arg: A) => T | Promise<T>, arg?: A): Promise<T> {
    const script = `
      const __name = (named) => named; // left behind by the compiler
      const [arg, answer] = arguments;
      const fail = (error) => answer({ fault: String(error) });
      Promise.resolve(arg).then(${fn}).then((value) => answer({ value }), fail);`;
    const { value, fault } = (await this.send('run', { script, args: [arg ?? null] })) as { value: T; fault?: string };
    if (fault) throw new Error(fault);
    return value;
  }

  async waitForFunction<T, A>(fn: (arg: A) => T, arg?: A): Promise<{ jsonValue(): Promise<T> }> {
    for (const end = Date.now() + PATIENCE; Date.now() < end; ) {
      const value = await this.evaluate(fn, arg);
      if (value) return { jsonValue: async () => value };
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
    throw new Error(`it never came true: ${fn}`);
  }

  /** As real as a finger: browsers play no sound before it. */
  async tap(x: number, y: number): Promise<void> {
    const steps = [
      { type: 'pointerMove', x, y },
      { type: 'pointerDown', button: 0 },
      { type: 'pointerUp', button: 0 },
    ];
    await this.send('touch', { actions: [{ type: 'pointer', id: 'finger', actions: steps }] });
  }
}
