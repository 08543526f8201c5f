import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { FAULTS, Services } from './Services';

interface Options {
  /** 0 for any free one. */
  port: number;
  /** The value of every switch: 1 deals out all test groups, 100 turns the review and debug modes on. */
  switchValue?: number;
}

/** Far more than any request of the game. */
const LONGEST_BODY = 1_000_000;

/** Where a page asks its own server for them. So it reaches them from anywhere, also through a tunnel. */
export const SERVICES = '/services';
export const passedOn = (target: string) => ({
  [SERVICES]: { target, rewrite: (path: string) => path.slice(SERVICES.length) },
});

/**
 * Serves the stand-ins for the maker's servers. `/fault?path=/saveData&how=silent` breaks one of them, and any other word
 * than a fault's mends it.
 */
export async function startServices({ port, switchValue }: Options): Promise<{
  address: string;
  services: Services;
  stop(): Promise<void>;
}> {
  const services = new Services(switchValue);
  const server = createServer((request, response) => {
    answer(request, response, services).catch(() => response.writeHead(400).end());
  });
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, '127.0.0.1', resolve));
  return {
    address: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    services,
    stop: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}

async function answer(request: IncomingMessage, response: ServerResponse, services: Services): Promise<void> {
  // The game's page comes from another server, and its requests carry headers that the browser asks about first.
  response.setHeader('Access-Control-Allow-Origin', '*');
  response.setHeader('Access-Control-Allow-Headers', request.headers['access-control-request-headers'] ?? '*');
  if (request.method === 'OPTIONS') {
    response.writeHead(204).end();
    return;
  }
  const url = request.url ?? '';
  if (url.startsWith('/fault?')) {
    setFault(services, new URLSearchParams(url.split('?')[1]));
    response.end(JSON.stringify([...services.faults]));
    return;
  }
  const headers = { Authorization: request.headers.authorization ?? '' };
  const found = services.http({ method: request.method ?? '', url, headers, body: await bodyOf(request) });
  if ('status' in found) response.writeHead(found.status, { 'Content-Type': 'application/json' }).end(found.text);
  else if (found.error === 'down') request.socket.destroy();
}

function setFault({ faults }: Services, query: URLSearchParams): void {
  const how = FAULTS.find((fault) => fault === query.get('how'));
  if (how) faults.set(query.get('path') ?? '', how);
  else faults.delete(query.get('path') ?? '');
}

async function bodyOf(request: IncomingMessage): Promise<string> {
  let body = '';
  for await (const chunk of request) {
    body += chunk;
    if (body.length > LONGEST_BODY) throw new Error('too long');
  }
  return body;
}
