/*
 * Steers WebKit over HTTP through WebKitWebDriver. Opening finds a free port, starts the driver on
 * it and posts for a session, whose id then becomes part of each later address. Commands are
 * posted as JSON, and the `value` of the answer is either the result or holds the error's message.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { type AddressInfo, createServer } from 'node:net';
import { COMMANDS, type Command, SteeredPage } from './SteeredPage';

/** WebKit's own small browser, behind its driver. */
export class WebKit extends SteeredPage {
  private session = '';

  private constructor(
    private readonly driver: ChildProcess,
    private readonly address: string,
  ) {
    super();
  }

  static async open(env: NodeJS.ProcessEnv): Promise<WebKit> {
    const port = await freePort();
    const page = new WebKit(
      spawn('WebKitWebDriver', [`--port=${port}`], { stdio: 'ignore', env }),
      `http://127.0.0.1:${port}/session`,
    );
    const { sessionId } = (await page.ask('', { capabilities: {} })) as { sessionId: string };
    // From here on, paths lie below the session, as in `/session/<id>/url`.
    page.session = `/${sessionId}`;
    return page;
  }

  protected send(command: Command, parameters: object): Promise<unknown> {
    return this.ask(`/${COMMANDS[command][1]}`, parameters);
  }

  private async ask(path: string, parameters: object): Promise<unknown> {
    const answer = await this.request(path, { method: 'POST', body: JSON.stringify(parameters) });
    const { value } = (await answer.json()) as { value: { message?: string } };
    if (!answer.ok) throw new Error(value.message);
    return value;
  }

  private async request(path: string, options: RequestInit): Promise<Response> {
    for (let tries = 100; ; tries--) {
      try {
        return await fetch(this.address + this.session + path, options);
      } catch (error) {
        // The driver takes a moment until it listens.
        if (this.session || !tries) throw error;
        await new Promise((resolve) => setTimeout(resolve, 100));
      }
    }
  }

  /**
   * The session is deleted while the driver still listens, since it is the driver that ends it.
   */
  async close(): Promise<void> {
    await this.request('', { method: 'DELETE' });
    this.driver.kill();
  }
}

/**
 * The system picks the port for a short-lived server, which gives it up again so that the driver
 * can take it.
 */
async function freePort(): Promise<number> {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  server.close();
  return port;
}
