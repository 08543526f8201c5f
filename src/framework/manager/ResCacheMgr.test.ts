/*
 * Runs the reference counting of ResCacheMgr and the loads of ResourceMgr together on a headless
 * engine with made-up content. Loads answer later, so the tests move time with runHeadless before
 * they look at refCount and the cache's lists. Loads add to a record, refreshTime marks what was
 * handed back, and autoRelease, ticking once a second, drops it when its cache time has passed.
 */
import { beforeEach, expect, it } from 'vitest';
import { Asset, engine, JsonAsset, SpriteFrame } from '@/engine';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { resetInstances } from '../ovcm/OVCMSingleBase';
import { ResCacheKey } from './ResCacheKey';
import { ResCacheMgr } from './ResCacheMgr';
import { ResourceMgr } from './ResourceMgr';

const content = {
  test: { frames: { icon: {} }, tables: { cfg: { rows: [1] } } },
  resources: { frames: { 'faces/a': {}, other: {} }, tables: { 'faces/names': [] } },
};
const icon = new ResCacheKey('test', 'icon', SpriteFrame);
let cache: ResCacheMgr;
let loader: ResourceMgr;

beforeEach(() => {
  engine.reset();
  resetInstances();
  engine.log.level = 'off';
  engine.start(new HeadlessHost({ content }));
  cache = ResCacheMgr.getInstance();
  loader = ResourceMgr.getInstance();
  cache.init();
  // The second call must change nothing: startDecRef returns early, so autoRelease is scheduled
  // once.
  cache.init();
});

async function loadIcon(): Promise<SpriteFrame> {
  const found: SpriteFrame[] = [];
  loader.loadSpriteframe('test', 'icon', (frame) => found.push(frame), true, 5);
  // The answer must not come inside the call, not even for a picture that the cache already knows.
  expect(found).toEqual([]);
  await runHeadless(0.1);
  return found[0];
}

it('drops what was handed back when its time has passed, and never more than it holds', async () => {
  const frame = await loadIcon();
  await loadIcon();
  frame.addRef();
  expect([frame.refCount, cache.temporaryCache.length]).toEqual([3, 1]);
  // Two loads hold 2 of the 3 references, so the 9 is cut to min(0 + 9, 2) = 2 and the one taken
  // by addRef survives.
  cache.refreshTime([{ key: icon, count: 9 }]);
  await runHeadless(4);
  expect(frame.refCount).toBe(3);
  await runHeadless(3);
  // Seven seconds are past the cache time of 5, so drop(2) leaves 1. The record stays until
  // refCount is 0, which the next tick notices although nothing is due.
  expect([frame.refCount, cache.temporaryCache.length]).toEqual([1, 1]);
  frame.decRef();
  await runHeadless(1.1);
  expect(cache.temporaryCache).toEqual([]);
});

it('releases a picture that was loaded again after it had been handed back', async () => {
  const frame = await loadIcon();
  cache.refreshTime([{ key: icon, count: 1 }]);
  // The new record takes over the old counts, held 2 and defCount 1, but its releaseTime lies a
  // day ahead. What was handed back therefore waits until refreshTime sets the time again.
  await loadIcon();
  await runHeadless(8);
  expect(frame.refCount).toBe(2);
  cache.refreshTime([{ key: icon, count: 1 }]);
  await runHeadless(8);
  expect([frame.refCount, cache.temporaryCache.length]).toEqual([0, 0]);
});

it('releases the assets of a save key once', async () => {
  let table!: JsonAsset;
  // Both loads start before either has answered, and each takes a reference. The permanent record
  // holds 2, of which one is listed under 'mine'.
  for (const key of ['mine', undefined]) {
    loader.loadRes('test', 'cfg', JsonAsset, (asset) => (table = asset), false, undefined, key);
  }
  await runHeadless(0.1);
  expect([table.refCount, table.json]).toEqual([2, { rows: [1] }]);
  for (const key of ['mine', 'mine', 'unknown']) cache.releaseAssetsFromMap(key);
  expect(table.refCount).toBe(1);
});

it.each([
  ['a missing asset', 'test', 'nothing', JsonAsset],
  ['a missing bundle', 'nowhere', 'cfg', JsonAsset],
  ['the base type', 'test', 'cfg', Asset],
])('answers a load of %s with a failure, later', async (_, bundle, path, type) => {
  const answers: string[] = [];
  loader.loadRes(bundle, path, type, { done: () => answers.push('done'), fail: () => answers.push('fail') });
  expect(answers).toEqual([]);
  await runHeadless(0.1);
  expect(answers).toEqual(['fail']);
  expect(engine.errors).not.toEqual([]);
});

it('takes what is in memory from the cache, later, also while the engine is paused', async () => {
  const frame = await loadIcon();
  const answers: unknown[] = [];
  loader.releaseBundle('test');
  loader.loadSpriteframe('test', 'icon', (again) => answers.push(again), true);
  engine.pause();
  expect([answers, frame.refCount]).toEqual([[], 2]);
  engine.step(0.02);
  expect(answers).toEqual([frame]);
  // A cached frame needs no bundle, so the load does not bring 'test' back. Two references still
  // make one identity.
  expect([loader.getBundle('test'), cache.depsdeps]).toEqual([null, ['test/icon']]);
});

it('keeps a released bundle until what is on its way has come', async () => {
  await loadIcon();
  const answers: unknown[] = [];
  loader.loadRes('test', 'cfg', JsonAsset, (table) => answers.push(table.json));
  loader.releaseBundle('test');
  expect(loader.getBundle('test')).not.toBeNull();
  await runHeadless(0.1);
  expect([answers, loader.getBundle('test')]).toEqual([[{ rows: [1] }], null]);
});

it('loads a folder with everything in it', async () => {
  const found: string[] = [];
  loader.loadDirFrom('faces', (all) => found.push(...all.map(({ path }) => path)));
  await runHeadless(0.1);
  expect(found.sort()).toEqual(['faces/a', 'faces/names']);
});

it('knows a picture without a path by its texture', () => {
  const identities: unknown[] = [];
  cache.visitAsset(Object.assign(new SpriteFrame(), { texture: 'face' }), identities);
  expect(identities).toEqual(['face']);
});
