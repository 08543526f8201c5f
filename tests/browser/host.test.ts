/*
 * Drives a host in a browser page through Playwright and checks its save, window, touches, text
 * entry, sounds and requests. Each test gets a context of its own, so the database and
 * localStorage begin empty, while pages opened within one test share both. Functions given to
 * `evaluate` run in the page, where the global `fixture` holds the host and the list of its
 * events. Most save tests end with a further page that reads the key `gold`, so they judge what
 * the next start would find.
 */
import type { BrowserContext, Page } from 'playwright-core';
import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { fixture as serve } from './fixture';
import type { Fixture } from './host';

/**
 * Exists in the page alone: outside a function that is sent there, using it throws a
 * ReferenceError.
 */
declare const fixture: Fixture;

const site = serve('host.html');
let context: BrowserContext;

async function open(size = { width: 450, height: 800 }): Promise<Page> {
  const page = await context.newPage();
  await page.setViewportSize(size);
  await page.goto(site.url);
  // The page sets this global last, after awaiting the save and its storage, so the end of the
  // navigation alone doesn't prove that the host is ready.
  await page.waitForFunction(() => 'fixture' in window);
  return page;
}

beforeEach(async () => {
  context = await site.browser.newContext();
});
afterEach(() => context.close());

describe('the save', () => {
  /** What the next start finds. */
  const reopened = async () => {
    // A new page of the same context shares the stored data but none of the earlier page's memory.
    const page = await open();
    return page.evaluate(() => fixture.host.storage.get('gold'));
  };

  test('stands in the database a moment later, and at once when asked', async () => {
    const page = await open();
    const stored = await page.evaluate(async () => {
      // Reads over a connection of its own, past the host's storage object, so it sees what the
      // database holds and not what the host remembers.
      const read = () =>
        new Promise((resolve) => {
          const request = indexedDB.open('gear-ages');
          request.onsuccess = () => {
            const get = request.result.transaction('texts').objectStore('texts').get('gold');
            get.onsuccess = () => resolve(get.result);
          };
        });
      const { storage } = fixture.host;
      storage.set('gold', '1');
      let later: unknown;
      // Waits at most 40 × 50 ms, two seconds, without calling `flush`: the write has to start by
      // itself.
      for (let i = 0; i < 40 && later !== '1'; i++) {
        await new Promise((resolve) => setTimeout(resolve, 50));
        later = await read();
      }
      storage.set('gold', '2');
      await storage.flush();
      return [later, await read()];
    });
    expect(stored).toEqual(['1', '2']);
  });

  test('survives a page that is closed in the same moment', async () => {
    const page = await open();
    // Nothing is flushed or awaited after `set`, so the value has to outlive the page without any
    // help from the test.
    await page.evaluate(() => fixture.host.storage.set('gold', 'last'));
    await page.close({ runBeforeUnload: false });
    expect(await reopened()).toBe('last');
  });

  // Handing back the promise of `flush` makes `evaluate` wait for the attempt to write. The tests
  // with a forbidden database rely on its resolving there too.
  const save = (page: Page, gold: string) =>
    page.evaluate((text) => {
      fixture.host.storage.set('gold', text);
      return fixture.host.storage.flush();
    }, gold);
  const events = (page: Page) => page.evaluate(() => fixture.events);

  // Each row destroys one of the two places and leaves the other, so either must be enough to
  // restore the save.
  test.each([
    ['the database', () => indexedDB.deleteDatabase('gear-ages')],
    ['the copy', () => localStorage.clear()],
  ])('survives the loss of %s', async (_, wipe) => {
    const page = await open();
    await save(page, 'last');
    await page.close({ runBeforeUnload: false });
    const other = await context.newPage();
    // Both stores belong to the origin, so the wipe needs a page of the same site. An empty body
    // keeps a host from starting there, which could hold the database open or write to it.
    await other.route('**/empty', (route) => route.fulfill({ body: '' }));
    await other.goto(new URL('empty', site.url).href);
    await other.evaluate(wipe);
    expect(await reopened()).toBe('last');
  });

  test('is written whole into a database that was wiped during play', async () => {
    const page = await open();
    await save(page, 'old');
    await page.evaluate(async () => {
      const { storage } = fixture.host;
      const lost = storage as unknown as { database: IDBDatabase };
      // Deleting a database waits until its connections are closed, so this comes before the
      // deletion.
      lost.database.close();
      await new Promise((resolve) => {
        indexedDB.deleteDatabase('gear-ages').onsuccess = resolve;
      });
      // Only `level` changes after the wipe. If just the changed key were written, `gold` would be
      // missing from the new database and the last line would find null.
      storage.set('level', '2');
      await storage.flush();
      await storage.flush();
      // With the copy gone and `keepCopy` disabled, closing the page can't bring it back; `old`
      // can then come from the database alone.
      localStorage.clear();
      storage.keepCopy = () => {};
    });
    await page.close();
    expect(await reopened()).toBe('old');
  });

  test('that could not be read is never hidden by a shorter one, and comes back during play', async () => {
    await save(await open(), 'rich');
    await context.pages()[0]!.close();
    const broken = await context.newPage();
    // Added to this page and not to the context, so the page opened by `reopened` has a working
    // database again. `allow` puts the real `open` back during play.
    await broken.addInitScript(() => {
      localStorage.clear();
      const { open } = IDBFactory.prototype;
      IDBFactory.prototype.open = () => {
        throw new Error('forbidden');
      };
      Object.assign(window, { allow: () => Object.assign(IDBFactory.prototype, { open }) });
    });
    await broken.goto(site.url);
    await broken.waitForFunction(() => 'fixture' in window);
    expect(await broken.evaluate(() => fixture.host.storage.get('gold'))).toBeNull();
    await save(broken, 'poor');
    expect(await events(broken)).toEqual(['save: forbidden', 'save: forbidden']);
    await broken.evaluate(() => (window as unknown as { allow(): void }).allow());
    await save(broken, 'poorer');
    // With the database readable again, the page finds `rich` there and gives up its own save. The
    // length of the text doesn't decide: `poorer` has six characters, `rich` four.
    expect((await events(broken)).at(-1)).toBe('save lost: longerSave');
    await broken.close();
    expect(await reopened()).toBe('rich');
  });

  test('goes on where it was played last when the database does not answer for once', async () => {
    const page = await open();
    await page.evaluate(async () => {
      const { storage } = fixture.host;
      for (let gold = 0; gold < 50; gold++) {
        storage.set('gold', String(gold));
        await storage.flush();
        // The copy is asked for at 0 only, while the database goes on to 49. Disabling `keepCopy`
        // afterwards stops the closing page from catching up.
        if (!gold) storage.keepCopy();
      }
      storage.keepCopy = () => {};
    });
    await page.close();
    const broken = await context.newPage();
    await broken.addInitScript(() => {
      IDBFactory.prototype.open = () => {
        throw new Error('forbidden');
      };
    });
    await broken.goto(site.url);
    await broken.waitForFunction(() => 'fixture' in window);
    // This page can start from nothing but the older copy, yet what it adds was played last and
    // has to win over the 49 in the database.
    await save(broken, 'played on');
    await broken.close({ runBeforeUnload: false });
    expect(await reopened()).toBe('played on');
  });

  test('begins no writing while the page goes, which could be frozen with it, and goes on when it is back', async () => {
    const page = await open();
    const written = await page.evaluate(async () => {
      let count = 0;
      const { transaction } = IDBDatabase.prototype;
      // A plain function, since an arrow would lose the database that `this` stands for.
      IDBDatabase.prototype.transaction = function (...args) {
        count++;
        return transaction.apply(this, args);
      };
      const { storage } = fixture.host;
      const counts: number[] = [];
      // The count runs on over both rounds. After `pagehide` the flush returns with 0 transactions
      // begun; after `pageshow` a single one follows, which gives [0, 1].
      for (const event of ['pagehide', 'pageshow']) {
        storage.set('gold', event);
        dispatchEvent(new Event(event));
        await storage.flush();
        counts.push(count);
      }
      return counts;
    });
    expect(written).toEqual([0, 1]);
  });

  test('belongs to one page; another one can take it over with everything in it', async () => {
    const first = await open();
    const second = await open();
    expect(await second.evaluate(() => fixture.owned)).toBe(false);
    // Not flushed on purpose: the page that takes over must also get what the first one has just
    // set.
    await first.evaluate(() => fixture.host.storage.set('gold', 'just now'));
    const found = await second.evaluate(async () => {
      await fixture.host.save.takeOver();
      // A page that doesn't own the save skips this at its start, so it has to be made up for
      // after taking over.
      await fixture.host.openStorage();
      return fixture.host.storage.get('gold');
    });
    expect(found).toBe('just now');
    expect(await events(first)).toEqual(['save lost: elsewhere']);
  });

  test('is safe from a page that slept while another one took over', async () => {
    const sleeper = await open();
    await sleeper.evaluate(() => {
      // A promise that never settles plays the sleeping page, which gives no answer when asked for
      // the save.
      fixture.host.save.onAsked = () => new Promise(() => {});
      fixture.host.storage.set('gold', 'old');
    });
    const awake = await open();
    await awake.evaluate(async () => {
      await fixture.host.save.takeOver();
      await fixture.host.openStorage();
    });
    await save(awake, 'new');
    // The first event tells that the sleeper has noticed its loss; its late save must then change
    // nothing.
    await sleeper.waitForFunction(() => fixture.events.length);
    await save(sleeper, 'older');
    // The sleeper closes last, so anything it wrote on closing would end up on top of `new` and
    // show.
    await awake.close();
    await sleeper.close();
    expect(await reopened()).toBe('new');
  });

  test('belongs to the later of two pages where the browser has no locks', async () => {
    // Set on the context, so it holds for both pages and for the one that reads the result.
    await context.addInitScript(() => Object.defineProperty(navigator, 'locks', { value: undefined }));
    const first = await open();
    await save(first, 'first');
    const second = await open();
    await save(second, 'second');
    await save(first, 'again');
    expect([await events(first), await events(second)]).toEqual([['save lost: longerSave'], []]);
    await second.close();
    await first.close();
    expect(await reopened()).toBe('second');
  });
});

describe('the window', () => {
  // The stage is 750 units wide. On the phone the canvas fills the page and is 844 / 390 × 750 ≈
  // 1623 units high. On the wide page the height stays at 1334 units and the canvas narrows to 720
  // × 750 / 1334 ≈ 405 pixels.
  test.each([
    ['a phone', { width: 390, height: 844 }, [390, 844, 1623]],
    ['a wide page', { width: 1280, height: 720 }, [405, 720, 1334]],
  ])('on %s', async (_, size, expected) => {
    const page = await open(size);
    const box = await page.evaluate(() => {
      const { canvas, height } = fixture.host.window;
      return [canvas.clientWidth, canvas.clientHeight, height];
    });
    expect(box).toEqual(expected);
  });

  test('reports fingers in units, and takes them away when the page changes', async () => {
    const page = await open({ width: 750, height: 1334 });
    // At this size a pixel is a unit, but y counts from the bottom: 1334 − 100 = 1234, and 1334 −
    // 134 = 1200. Moving without a pressed button reports nothing.
    await page.mouse.move(100, 100);
    await page.mouse.down();
    await page.mouse.move(200, 134);
    await page.mouse.up();
    await page.mouse.down();
    // The finger is still down here. It ends with a cancel, and the release that follows must not
    // add a sixth event.
    await page.setViewportSize({ width: 1334, height: 750 });
    await page.waitForFunction(() => fixture.events.length > 4);
    await page.mouse.up();
    const events = await page.evaluate(() => fixture.events);
    expect(events).toEqual([
      'start true 100 1234',
      'move true 200 1200',
      'end true 200 1200',
      'start true 200 1200',
      'cancel true 200 1200',
    ]);
  });

  test('takes text from the keyboard', async () => {
    const page = await open();
    await page.evaluate(() => {
      const { events, host } = fixture;
      const onChange = (text: string) => events.push(text);
      const onDone = (text: string, confirmed: boolean) => events.push(`${text} ${confirmed}`);
      host.editText({ text: 'a', maxLength: 3, inputMode: 'text', onChange, onDone });
    });
    // Starting from `a` with room for three characters, `b` and `c` each report a change; `d`
    // doesn't fit and reports none.
    await page.keyboard.type('bcd');
    await page.keyboard.press('Enter');
    expect(await page.evaluate(() => fixture.events)).toEqual(['ab', 'abc', 'abc true']);
  });
});

test('sounds are fetched and heard from the first touch on; a short one is over when it should be', async () => {
  const page = await open();
  const play = (count: number) =>
    page.evaluate(async (loops) => {
      const { audio } = fixture.host;
      const sound = await audio.provide((unpack) => {
        // Noted when the sound is really loaded, which must not happen before the first touch.
        fixture.events.push('fetched');
        return unpack(new Blob([fixture.silence(0.1)]));
      });
      for (let i = 0; i < loops; i++) audio.play(sound, { loop: true, volume: 1, duration: 0.1 }, () => {});
      const start = performance.now();
      await new Promise<void>((resolve) => audio.play(sound, { loop: false, volume: 1, duration: 0.1 }, resolve));
      // The short sound lasts 100 ms, and 90 leaves room for the timer. The voice left over is the
      // loop, which is why the second call, starting none, still counts one.
      return [audio.unlocked, performance.now() - start > 90, fixture.events.length, audio.voices.size];
    }, count);
  expect(await play(1)).toEqual([false, true, 0, 1]);
  await page.mouse.click(50, 50);
  await page.waitForFunction(() => fixture.host.audio.unlocked && fixture.events.includes('fetched'));
  expect(await play(0)).toEqual([true, true, expect.any(Number), 1]);
});

test('every request is answered once', async () => {
  const page = await open();
  // A handler that does nothing leaves the request hanging until its own limit of 100 ms. A 404,
  // in contrast, is an answer and not an error.
  await page.route('**/slow', () => {});
  await page.route('**/fast', (route) => route.fulfill({ status: 404, body: 'no' }));
  const answers = await page.evaluate(async () => {
    const ask = (url: string, timeout: number) =>
      new Promise((resolve) => fixture.host.http({ method: 'GET', url, timeout }, resolve));
    return Promise.all([ask('/fast', 5000), ask('/slow', 100), ask('http://127.0.0.1:1/', 5000)]);
  });
  expect(answers).toEqual([{ status: 404, text: 'no' }, { error: 'timeout' }, { error: expect.any(String) }]);
});
