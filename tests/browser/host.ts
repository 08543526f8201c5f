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

const fixture = { host, events, owned };
export type Fixture = typeof fixture;
Object.assign(window, { fixture });
