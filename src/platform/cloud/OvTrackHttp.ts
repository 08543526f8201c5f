/*
 * Sends requests through the engine's host and turns what comes back into a parsed object or null.
 * GET carries its parameters in the query, POST as JSON in the body, and both add the token once
 * there is one. No status, a status from 400 up and text that isn't JSON all end in null; the
 * reply's own code is left to the caller.
 */
import { engine, type HttpAnswer } from '@/engine';

export interface Reply {
  code?: number;
  data?: unknown;
  token?: string;
  msg?: string;
}

type Params = Readonly<Record<string, string | number | undefined>>;
type Hear = (reply: Reply | null) => void;

const TIMEOUT = 7000;

/** Requests that are answered with an object, or with null. Each has exactly one answer. */
export class OvTrackHttp {
  /** Of the login; sent with everything that follows, and kept nowhere. */
  static TOKEN = '';

  static httpGet(url: string, params: Params, cb: Hear): void {
    // Without this an undefined value would be sent as the text "undefined".
    const given = Object.entries(params).filter(([, value]) => value !== undefined);
    const query = new URLSearchParams(given.map(([key, value]) => [key, String(value)]));
    send('GET', `${url}?${query}`, undefined, cb);
  }

  static httpPost(url: string, params: Params, cb: Hear): void {
    send('POST', url, JSON.stringify(params), cb);
  }
}

function send(method: string, url: string, body: string | undefined, cb: Hear): void {
  const headers: Record<string, string> = { 'Content-Type': 'application/json' };
  if (OvTrackHttp.TOKEN) headers.Authorization = `Bearer ${OvTrackHttp.TOKEN}`;
  engine.host.http({ method, url, headers, body, timeout: TIMEOUT }, (answer) => cb(replyIn(answer)));
}

function replyIn(answer: HttpAnswer): Reply | null {
  if (!('status' in answer) || answer.status >= 400) return null;
  try {
    const reply: unknown = JSON.parse(answer.text);
    return typeof reply === 'object' ? reply : null;
  } catch {
    return null;
  }
}
