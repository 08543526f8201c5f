import { line } from './Line';

const ATTEMPTS = 3;
const PAUSE = 400;
/** Bytes that come in one go; to watch how a file comes takes time. */
const SMALL = 50_000;

/**
 * Brings a file whose name changes with its content. Phones lose their connection for moments: what fails on the way is
 * asked for again, a refusal is not.
 */
export async function download(url: string, options: RequestInit = {}): Promise<Blob> {
  for (let attempt = 1; ; attempt++) {
    const stop = new AbortController();
    try {
      return await line.carry(receive(url, { ...options, signal: stop.signal }), url);
    } catch (error) {
      stop.abort();
      if (error instanceof Refusal || attempt === ATTEMPTS) throw error;
      await new Promise((resolve) => setTimeout(resolve, PAUSE * attempt));
    }
  }
}

/** What has come anew since the page began. */
const renewed = new Set<string>();

/**
 * Browsers keep a file that came damaged for ever, and take the server's "unchanged" for it: it has to come anew, but only
 * once, since a device may fail to unpack a whole one.
 */
export async function downloadWhole<T>(url: string, unpack: (file: Blob) => Promise<T>): Promise<T> {
  const file = await download(url);
  return unpack(file).catch(async (error) => {
    if (renewed.has(url)) throw error;
    const whole = await download(url, { cache: 'reload' });
    renewed.add(url);
    return unpack(whole);
  });
}

/** The server has answered that there is no such file. */
export class Refusal extends Error {}

async function receive(url: string, options: RequestInit): Promise<Blob> {
  // What is in the browser's store is right, also when the server has a newer game by now.
  let answer = await fetch(url, { cache: 'force-cache', ...options });
  // But it keeps refusals as well, for ever: this asks the server, and puts its answer in their place.
  if (!isFile(answer)) answer = await fetch(url, { ...options, cache: 'reload' });
  if (!isFile(answer)) {
    const fault = `${url}: ${answer.ok ? 'not there' : answer.status}`;
    throw answer.status < 500 ? new Refusal(fault) : new Error(fault);
  }
  // Servers that compress as they send don't say how long it is.
  if (Number(answer.headers.get('Content-Length') ?? SMALL) < SMALL) return answer.blob();
  const pieces: BlobPart[] = [];
  const body = answer.body!.getReader();
  for (let next = await body.read(); next.value; next = await body.read()) {
    line.hear();
    pieces.push(next.value);
  }
  return new Blob(pieces, { type: answer.headers.get('Content-Type') ?? '' });
}

/** Hotel networks, and servers of single-page programs, answer anything with a page of theirs. */
function isFile(answer: Response): boolean {
  return answer.ok && !answer.headers.get('Content-Type')?.startsWith('text/html');
}
