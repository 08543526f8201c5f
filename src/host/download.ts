/** Milliseconds in which an answer has to begin. */
const SILENCE = 8000;
/** Bytes in a millisecond that every line carries; the rest of an answer has so much time. */
const SLOWEST = 8;
/** Of an answer that doesn't say how long it is. */
const USUAL = 2 ** 19;
const ATTEMPTS = 3;
const PAUSE = 400;

/**
 * Brings a file whose name changes with its content. Phones lose their connection for moments: what fails on the way is
 * asked for again, a refusal is not.
 */
export async function download(url: string, options: RequestInit = {}): Promise<Blob> {
  for (let attempt = 1; ; attempt++) {
    try {
      return await receive(url, options);
    } catch (error) {
      if (error instanceof Refusal || attempt === ATTEMPTS) throw error;
      await new Promise((resolve) => setTimeout(resolve, PAUSE * attempt));
    }
  }
}

/** The server has answered that there is no such file. */
class Refusal extends Error {}

async function receive(url: string, options: RequestInit): Promise<Blob> {
  const stop = new AbortController();
  const giveUp = (): void => stop.abort(new Error(`${url}: no answer`));
  let timer = setTimeout(giveUp, SILENCE);
  try {
    // What is in the browser's store is right, also when the server has a newer game by now.
    let answer = await fetch(url, { cache: 'force-cache', ...options, signal: stop.signal });
    // But it keeps refusals as well, for ever: this asks the server, and puts its answer in their place.
    if (!isFile(answer)) answer = await fetch(url, { ...options, cache: 'reload', signal: stop.signal });
    if (!isFile(answer)) {
      const fault = `${url}: ${answer.ok ? 'not there' : answer.status}`;
      throw answer.status < 500 ? new Refusal(fault) : new Error(fault);
    }
    clearTimeout(timer);
    timer = setTimeout(giveUp, SILENCE + (Number(answer.headers.get('Content-Length')) || USUAL) / SLOWEST);
    return await answer.blob();
  } finally {
    clearTimeout(timer);
  }
}

/** Hotel networks, and servers of single-page programs, answer anything with a page of theirs. */
function isFile(answer: Response): boolean {
  return answer.ok && !answer.headers.get('Content-Type')?.startsWith('text/html');
}
