/*
 * Steers Firefox over a plain socket, speaking its Marionette protocol. Opening starts the browser
 * with a fresh profile, reads the port from a file there, connects and asks for a session before
 * the page is handed out. Each request carries a number under which its resolver waits, and the
 * data handler cuts the incoming bytes into messages and wakes the resolver with the same number.
 * Closing ends the process and removes the profile.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { connect, type Socket } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileOf } from './fileOf';
import { COMMANDS, type Command, SteeredPage } from './SteeredPage';

/** In its profile, Firefox writes down on which port it listens. */
const PORT = 'MarionetteActivePort';

type Answer = [type: 1, id: number, error: { message: string } | null, result: { value?: unknown }];

/** Firefox needs no driver: it listens itself. */
export class Firefox extends SteeredPage {
  private readonly waiting = new Map<number, (answer: Answer) => void>();
  private asked = 0;
  private unread = Buffer.alloc(0);

  private constructor(
    private readonly program: ChildProcess,
    private readonly profile: string,
    private readonly socket: Socket,
  ) {
    super();
    socket.on('data', (data) => this.hear(data));
  }

  static async open(env: NodeJS.ProcessEnv): Promise<Firefox> {
    const profile = mkdtempSync(join(tmpdir(), 'gear-ages-'));
    // Port 0 lets the system choose a free one, so several browsers can run side by side; the real
    // number is read from the profile below.
    writeFileSync(join(profile, 'user.js'), 'user_pref("marionette.port", 0);');
    const args = ['--marionette', '--no-remote', '--profile', profile];
    const browser = spawn('firefox-esr', args, { stdio: 'ignore', env });
    await fileOf(browser, join(profile, PORT));
    const socket = connect(Number(readFileSync(join(profile, PORT), 'utf8')), '127.0.0.1');
    const page = new Firefox(browser, profile, socket);
    await page.ask('WebDriver:NewSession', {});
    return page;
  }

  protected send(command: Command, parameters: object): Promise<unknown> {
    return this.ask(COMMANDS[command][0], parameters);
  }

  private async ask(name: string, parameters: object): Promise<unknown> {
    const id = ++this.asked;
    const answer = new Promise<Answer>((resolve) => this.waiting.set(id, resolve));
    const text = JSON.stringify([0, id, name, parameters]);
    // The length is in bytes, not characters: an é counts as two.
    this.socket.write(`${Buffer.byteLength(text)}:${text}`);
    const [, , error, { value } = {}] = await answer;
    if (error) throw new Error(error.message);
    return value;
  }

  /** Each message comes behind its length. */
  private hear(data: Buffer): void {
    this.unread = Buffer.concat([this.unread, data]);
    // One chunk may hold half a message or several. After `7:[1,2` the colon puts start at 2 and
    // end at 9, so the six bytes stay in `unread` until more arrive. Without a colon start is 0,
    // and it waits as well.
    for (;;) {
      const start = this.unread.indexOf(':') + 1;
      const end = start + Number(this.unread.toString('utf8', 0, start - 1));
      if (!start || this.unread.length < end) return;
      const message: unknown = JSON.parse(this.unread.toString('utf8', start, end));
      this.unread = this.unread.subarray(end);
      // The first one is a greeting.
      if (Array.isArray(message)) this.waiting.get(message[1])?.(message as Answer);
    }
  }

  async close(): Promise<void> {
    // Listens before the kill, so that the event can't be missed; the profile goes only after the
    // process that writes to it has ended.
    const closed = new Promise((resolve) => this.program.once('close', resolve));
    this.program.kill();
    await closed;
    rmSync(this.profile, { recursive: true, force: true });
  }
}
