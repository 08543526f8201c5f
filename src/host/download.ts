/** Milliseconds without a single byte after which a request is given up: it fits any size and any line. */
const SILENCE = 8000;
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
  let timer: ReturnType<typeof setTimeout> | undefined;
  const listen = (): void => {
    clearTimeout(timer);
    timer = setTimeout(() => stop.abort(new Error(`${url}: no answer`)), SILENCE);
  };
  listen();
  try {
    // What is in the browser's store is right, also when the server has a newer game by now.
    const answer = await fetch(url, { cache: 'force-cache', ...options, signal: stop.signal });
    if (!isFile(answer)) {
      const fault = `${url}: ${answer.ok ? 'not there' : answer.status}`;
      throw answer.status < 500 ? new Refusal(fault) : new Error(fault);
    }
    const pieces: BlobPart[] = [];
    const reader = answer.body!.getReader();
    for (let piece = await reader.read(); !piece.done; piece = await reader.read()) {
      pieces.push(piece.value);
      listen();
    }
    return new Blob(pieces, { type: answer.headers.get('Content-Type') ?? '' });
  } finally {
    clearTimeout(timer);
  }
}

/** Hotel networks, and servers of single-page programs, answer anything with a page of theirs. */
function isFile(answer: Response): boolean {
  return answer.ok && !answer.headers.get('Content-Type')?.startsWith('text/html');
}
