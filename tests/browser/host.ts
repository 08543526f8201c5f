/*
 * Starts a host in the page, notes its errors, losses and touches as lines of text, and hands host
 * and notes to the tests through a global. The handlers for the save are set before it is taken,
 * and the global comes last, so whoever waits for it finds the start finished.
 */
import { engine } from '@/engine';
import { BrowserHost } from '@/host/BrowserHost';

/** A host without a game. It notes what happens to it. */
const events: string[] = [];
const host = new BrowserHost(document.getElementById('stage')!, '/content', {});
host.storage.onError = (error) => events.push(`save: ${(error as Error).message}`);
host.onSaveLost = (why) => events.push(`save lost: ${why}`);
const owned = await host.save.take();
if (owned) await host.openStorage();
engine.touch = (phase, id, x, y) => events.push([phase, id > 0, Math.round(x), Math.round(y)].join(' '));
host.frames(() => {});

/** The file of a sound in which nothing happens. */
function silence(seconds: number): ArrayBuffer {
  const rate = 44_100;
  // Two bytes a sample: 0.1 seconds make 4410 samples and 8820 bytes. A new buffer is all zeros,
  // so only the 44 bytes in front need writing.
  const bytes = 2 * Math.round(rate * seconds);
  const words = [
    0x46464952,
    36 + bytes,
    0x45564157,
    0x20746d66,
    16,
    0x10001,
    rate,
    2 * rate,
    0x100002,
    0x61746164,
    bytes,
  ];
  const file = new ArrayBuffer(44 + bytes);
  new Uint32Array(file, 0, words.length).set(words);
  return file;
}

const fixture = { host, events, owned, silence };
export type Fixture = typeof fixture;
Object.assign(window, { fixture });
