/*
 * Wraps `fetch` so that failures become answers too: `answerOf` catches them, and `http` passes on
 * what it returns.
 */
import type { HttpAnswer, HttpRequest } from '@/engine';

/** Sends a request and calls `done` exactly once, whatever becomes of it. */
export function http(request: HttpRequest, done: (answer: HttpAnswer) => void): void {
  const { method, url, headers, body, timeout } = request;
  // A timeout of 0 means no limit.
  const signal = timeout ? AbortSignal.timeout(timeout) : null;
  void answerOf(url, { method, headers, body, signal }).then(done);
}

async function answerOf(url: string, init: RequestInit): Promise<HttpAnswer> {
  try {
    const response = await fetch(url, init);
    // Reading the text stays inside the `try`, since the line can fail or the time run out after
    // the status has come.
    return { status: response.status, text: await response.text() };
  } catch (error) {
    return { error: (error as Error).name === 'TimeoutError' ? 'timeout' : String(error) };
  }
}
