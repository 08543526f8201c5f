import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { answerService } from '../../src/standins/answerService';

interface Options {
  /** 0 for any free one. */
  port: number;
  /** The value of every switch: 1 deals out all test groups, 100 turns the review and debug modes on. */
  switchValue?: number;
}

/** Far more than any request of the game. */
const LONGEST_BODY = 100_000;

/** Where a page asks its own server for them. So it reaches them from anywhere, also through a tunnel. */
export const SERVICES = '/services';
export const passedOn = (target: string) => ({
  [SERVICES]: { target, rewrite: (path: string) => path.slice(SERVICES.length) },
});

/** Stand-ins for the maker's switch server and purchase check. */
export async function startServices({ port, switchValue }: Options): Promise<{
  address: string;
  stop(): Promise<void>;
}> {
  const server = createServer((request, response) => {
    answer(request, response, switchValue).catch(() => response.writeHead(400).end());
  });
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, '127.0.0.1', resolve));
  return {
    address: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    stop: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}

async function answer(request: IncomingMessage, response: ServerResponse, switchValue?: number): Promise<void> {
  // The game's page comes from another server, and its requests carry headers that the browser asks about first.
  response.setHeader('Access-Control-Allow-Origin', '*');
  response.setHeader('Access-Control-Allow-Headers', request.headers['access-control-request-headers'] ?? '*');
  if (request.method === 'OPTIONS') {
    response.writeHead(204).end();
    return;
  }
  const reply = request.method === 'POST' ? answerService(request.url ?? '', await bodyOf(request), switchValue) : null;
  response.writeHead(reply ? 200 : 404, { 'Content-Type': 'application/json' }).end(JSON.stringify(reply ?? {}));
}

async function bodyOf(request: IncomingMessage): Promise<string> {
  let body = '';
  for await (const chunk of request) {
    body += chunk;
    if (body.length > LONGEST_BODY) throw new Error('too long');
  }
  return body;
}
