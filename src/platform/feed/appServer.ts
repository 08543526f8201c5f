import type { MiniGameHost } from '../adapters/MiniGameHost';
import type { Reply } from '../cloud/OvTrackHttp';

/** Asks the makers' app server through the host's own requests. Null when nothing useful comes back. */
export function askAppServer(host: MiniGameHost, url: string, data: object, cb: (reply: Reply | null) => void): void {
  const success = (answer: { data?: unknown }): void => cb(read(answer.data));
  if (host.request) host.request({ url, method: 'POST', data, success, fail: () => cb(null) });
  else cb(null);
}

/** Hosts hand over a text, or what it holds. */
function read(data: unknown): Reply | null {
  try {
    const reply: unknown = typeof data === 'string' ? JSON.parse(data) : data;
    return typeof reply === 'object' ? reply : null;
  } catch {
    return null;
  }
}
