/*
 * Checks how bundles load, share and free their assets, against a host that serves content from
 * memory. Before each test the engine is reset and started with `CONTENT`, so no bundle is open at
 * first. A test opens a bundle, asks for assets and then lets the engine run for a moment, since
 * callbacks are called only from within a frame. After that it looks at the order of answers, the
 * identity of objects and their `isValid` flags.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { HeadlessHost, type MemoryBundle, runHeadless } from '@/host/HeadlessHost';
import {
  type Asset,
  AudioClip,
  assets,
  type Bundle,
  Component,
  engine,
  instantiate,
  JsonAsset,
  node,
  Prefab,
  part,
  pic,
  prefab,
  prefabRef,
  SpriteFrame,
} from '.';

class Icon extends Component {
  frame: SpriteFrame | null = null;
  next: Prefab | null = null;
}

/**
 * Gives `a` and `b` a picture from another bundle and a reference to each other, so loading either
 * one has to open `icons` and get through a circle.
 */
const icon = (frame: string, next: string) =>
  prefab(() => node(frame, {}, part(Icon, { frame: pic('icons', frame), next: prefabRef('ui', next) })));

const CONTENT: Record<string, MemoryBundle> = {
  icons: { frames: { 'age/stone': { width: 40, height: 30 }, gold: {} } },
  ui: {
    prefabs: {
      a: icon('gold', 'b'),
      b: icon('age/stone', 'a'),
      broken: prefab(() => node('x', {}, part(Icon, { frame: pic('icons', 'none') }))),
    },
    tables: { 'cfg/levels': [{ id: 1 }], 'cfg/ages': {} },
    sounds: { click: 0.2 },
  },
};

/**
 * `bundle` is set by the callback, which needs a frame to run; without `runHeadless` it would
 * still be null on return.
 */
async function open(name: string): Promise<Bundle> {
  let bundle: Bundle | null = null;
  assets.loadBundle(name, (_, loaded) => {
    bundle = loaded;
  });
  await runHeadless(2 / 60);
  return bundle!;
}

beforeEach(() => {
  engine.reset();
  engine.start(new HeadlessHost({ content: CONTENT }));
});

describe('a load', () => {
  test('always answers, and never in the same frame, also from memory', async () => {
    const ui = await open('ui');
    const answers: unknown[] = [];
    const ask = (path: string): void => {
      const asked = engine.frameCount;
      ui.load(path, JsonAsset, (error, asset) =>
        answers.push([engine.frameCount > asked, error?.message ?? asset?.json]),
      );
    };
    ask('/cfg/levels');
    ask('cfg/none');
    expect(answers).toEqual([]);
    await runHeadless(2 / 60);
    // By now the table is in memory. Asked for by a touch handler within the first step, its
    // answer must still wait for the second, so the count stays at 2 in between.
    engine.canvas.on('touchstart', () => ask('cfg/levels'));
    engine.touch('start', 1, 9, 9);
    engine.step(1 / 60);
    expect(answers).toHaveLength(2);
    engine.step(1 / 60);
    const missing = "bundle 'ui' has no JsonAsset 'cfg/none'";
    // The missing path comes first although it was asked for second: its load fails before
    // anything is read.
    expect(answers).toEqual([
      [true, missing],
      [true, [{ id: 1 }]],
      [true, [{ id: 1 }]],
    ]);
    assets.loadBundle('nowhere', (error) => answers.push(error?.message));
    await runHeadless(2 / 60);
    expect(answers[3]).toContain('nowhere');
  });

  test('gives the same object to everybody, and a callback that fails harms nobody', async () => {
    engine.log.level = 'off';
    const ui = await open('ui');
    const got: unknown[] = [];
    ui.load('click', AudioClip, () => {
      throw new Error('careless');
    });
    // These two are asked for while the first load is still running, so all three share one job.
    for (let i = 0; i < 2; i++) ui.load('click', AudioClip, (_, clip) => got.push(clip));
    await runHeadless(2 / 60);
    engine.log.level = 'info';
    expect(got).toHaveLength(2);
    expect(got[0]).toBe(got[1]);
    expect(ui.get('click', AudioClip)).toBe(got[0]);
  });

  test('a prefab brings what it names, even prefabs that name each other', async () => {
    const ui = await open('ui');
    ui.load('a', Prefab, () => {});
    await runHeadless(2 / 60);
    const first = instantiate(ui.get('a', Prefab)!).getComponent(Icon)!;
    const second = instantiate(first.next!).getComponent(Icon)!;
    expect([first.frame!.name, second.frame!.name, second.frame!.width]).toEqual(['gold', 'stone', 40]);
    let answer = '';
    // `broken` itself exists; the picture it names does not, and that error fails the whole
    // prefab.
    ui.load('broken', Prefab, (error) => {
      answer = error!.message;
    });
    await runHeadless(2 / 60);
    expect(answer).toContain('none');
  });

  test('preloads paths of any type, folders, or everything', async () => {
    const ui = await open('ui');
    const progress: number[] = [];
    let dir: JsonAsset[] = [];
    let failed = '';
    ui.preload(['click', 'cfg/ages'], undefined, (done, total) => progress.push(done / total));
    ui.preload(['nothing'], (error) => {
      failed = error!.message;
    });
    ui.loadDir('cfg', JsonAsset, (_, found) => {
      dir = found!;
    });
    await runHeadless(2 / 60);
    expect(progress.at(-1)).toBe(1);
    expect(ui.get('click', AudioClip)).not.toBeNull();
    expect(dir.map(({ path }) => path)).toEqual(['cfg/levels', 'cfg/ages']);
    expect(failed).toContain('nothing');
    expect(ui.list(JsonAsset)).toEqual(['cfg/levels', 'cfg/ages']);
  });
});

describe('references', () => {
  const load = async <T extends Asset>(bundle: Bundle, path: string, type: new () => T): Promise<T> => {
    bundle.load(path, type, () => {});
    await runHeadless(2 / 60);
    return bundle.get(path, type)!;
  };

  test('the last one frees the asset; data and instances outlive it, a new load makes a new one', async () => {
    const ui = await open('ui');
    const table = await load(ui, 'cfg/levels', JsonAsset);
    // The count goes 1, 2, 1, so the `release` below finds a holder and does nothing; the `decRef`
    // after it brings 0 and frees the table.
    table.addRef().addRef().decRef();
    ui.release('cfg/levels', JsonAsset);
    expect(table.isValid).toBe(true);
    table.decRef();
    expect([table.isValid, ui.get('cfg/levels', JsonAsset)]).toEqual([false, null]);
    expect(table.json).toEqual([{ id: 1 }]);
    expect(await load(ui, 'cfg/levels', JsonAsset)).not.toBe(table);
  });

  test('a prefab holds its pictures, and lets them go with it', async () => {
    const [ui, icons] = [await open('ui'), await open('icons')];
    const single = prefab(() => node('single', {}, part(Icon, { frame: pic('icons', 'gold') })));
    CONTENT.ui.prefabs!.single = single;
    ui.list(Prefab);
    // With the bundle gone, the next `open` reads the index again, this time with `single` in it.
    assets.removeBundle('ui');
    const fresh = await open('ui');
    const holder = (await load(fresh, 'single', Prefab)).addRef();
    const gold = icons.get('gold', SpriteFrame)!;
    const shown = instantiate(holder).getComponent(Icon)!;
    // The prefab still holds a reference to the picture, so this changes nothing. The picture goes
    // when `holder` falls to 0 and gives back what it depends on.
    icons.release('gold', SpriteFrame);
    expect(gold.isValid).toBe(true);
    holder.decRef();
    expect([gold.isValid, shown.frame]).toEqual([false, gold]);
    const again = await load(fresh, 'single', Prefab);
    expect(instantiate(again).getComponent(Icon)!.frame).toBe(icons.get('gold', SpriteFrame));
  });
});
