/*
 * Brings assets out of bundles and books single loads with ResCacheMgr. The loaders for one asset
 * turn their arguments into a request for the private load, which answers from the cache when the
 * asset is still in memory and otherwise gets the bundle first, then the asset through its
 * BundleCache. A reference is taken and recorded before the caller is answered. Folder loads and
 * preloads go straight to the bundle and leave no record.
 */
import { Asset, type AssetClass, assets, type Bundle, JsonAsset, SpriteFrame } from '@/engine';
import { type Answer, answerDone, answerFail, answerVia } from '../Answer';
import { OVCMSingleBase } from '../ovcm/OVCMSingleBase';
import { ArgsParseUtils, type LoadRequest, type LoadResArgs, type LoadSpriteFrameArgs } from '../utils/ArgsParseUtils';
import { TimeUtils } from '../utils/TimeUtils';
import { BundleCache } from './BundleCache';
import { LogMgr } from './LogMgr';
import { ResCache } from './ResCache';
import { IN_USE, ResCacheMgr } from './ResCacheMgr';

/** The bundle that belongs to no world. */
const COMMON = 'resources';

/** Loads assets by bundle and path. Each load takes one reference, of which the cache keeps account. */
export class ResourceMgr extends OVCMSingleBase {
  /**
   * Weak keys let an entry go together with its bundle object. A bundle that comes back as another
   * object starts with a fresh BundleCache.
   */
  private readonly bundleCaches = new WeakMap<Bundle, BundleCache>();

  /** With `autoRelease` the asset goes some time after its users handed it back, else with its save key or never. */
  loadRes<T extends Asset>(...args: LoadResArgs<T>): void {
    this.load(ArgsParseUtils._makeLoadResArgs(args));
  }

  loadSpriteframe(...args: LoadSpriteFrameArgs): void {
    // The type comes after the spread, so it wins over whatever the parsed arguments carry.
    this.load({ ...ArgsParseUtils._makeloadSpriteFrameResrgs(args), type: SpriteFrame });
  }

  /** Reads a table; its content outlives the asset. */
  loadJson<T>(bundle: string, path: string, answer?: Answer<T> | null): void {
    this.loadRes(
      bundle,
      path,
      JsonAsset,
      answerVia(answer, (asset) => {
        const content = asset.json as T;
        // Gives back the reference that keep took for this load. The content is read first because
        // the asset may be released here.
        asset.decRef();
        answerDone(answer, content);
      }),
    );
  }

  loadBundle(name: string, answer?: Answer<Bundle> | null): void {
    assets.loadBundle(name, (error, bundle) => {
      if (bundle) answerDone(answer, bundle);
      else answerFail(answer, String(error));
    });
  }

  getBundle(name: string): Bundle | null {
    return assets.getBundle(name);
  }

  /** Fetches assets without handing them out; the whole bundle without a list of paths. */
  preload(name: string, paths?: string[] | null, answer?: Answer<void> | null): void {
    this.loadBundle(
      name,
      answerVia(answer, (bundle) =>
        this.preloadFromBundle(bundle, paths ?? null, (error) => {
          if (error) answerFail(answer, String(error));
          else answerDone(answer, undefined);
        }),
      ),
    );
  }

  preloadFromBundle(bundle: Bundle, paths: string[] | null, callback: (error: unknown, items: string[]) => void): void {
    // With null the callback gets the bundle's own list. The names are passed on also when there
    // is an error.
    bundle.preload(paths, (error) => callback(error, paths ?? bundle.list()));
  }

  releaseBundle(name: string): void {
    const bundle = this.getBundle(name);
    // Goes through the BundleCache and not straight to the engine, so that the release can wait
    // for loads still on their way.
    if (bundle) this.cacheOf(bundle).release();
  }

  /** Lets one asset go, if nobody uses it. */
  releaseByBundle(name: string, path: string, type: AssetClass): void {
    this.getBundle(name)?.release(path, type);
  }

  loadFromRes<T extends Asset>(path: string, type: AssetClass<T>, answer?: Answer<T> | null): void {
    this.loadRes(COMMON, path, type, answer);
  }

  /** A whole folder. */
  loadDirFrom(path: string, answer: Answer<Asset[]>): void {
    // The base type, which load refuses, fits here because a folder may mix types. ResCacheMgr
    // keeps no account of what is found.
    const open = (bundle: Bundle): void =>
      bundle.loadDir(path, Asset, (error, found) => {
        if (found) answerDone(answer, found);
        else answerFail(answer, String(error));
      });
    this.loadBundle(COMMON, answerVia(answer, open));
  }

  private load<T extends Asset>(request: LoadRequest<T>): void {
    const { bundle, path, type, callback } = request;
    if ((type as AssetClass) === Asset) {
      LogMgr.getInstance().error(`请传入具体资源类型，不能是基类asset,路径:${bundle}/${path}`);
      // Put off like a real load, so that the callback does not run inside the caller's own call.
      assets.later(() => answerFail(callback, 'no asset type'));
      return;
    }
    const known = ResCacheMgr.getInstance().getAssets(bundle, path, type)?.asset as T | null | undefined;
    if (known) {
      // Done before the wait and not with the answer: the added reference keeps the asset in
      // memory until the callback runs.
      this.keep(request, known);
      assets.later(() => answerDone(callback, known));
      return;
    }
    const fail = (error: string): void => {
      LogMgr.getInstance().error(`loadres error path:${path}  error:${error}`);
      answerFail(callback, error);
    };
    const use = (loaded: Bundle): void =>
      this.cacheOf(loaded).load(path, type, (error, asset) => {
        if (!asset) {
          fail(String(error));
          return;
        }
        this.keep(request, asset);
        answerDone(callback, asset);
      });
    // One frame of waiting is enough for a bundle that is there.
    const loaded = this.getBundle(bundle);
    if (loaded) use(loaded);
    else this.loadBundle(bundle, { fail, done: use });
  }

  /** Takes the load's reference. */
  private keep<T extends Asset>({ bundle, path, type, ...request }: LoadRequest<T>, asset: T): void {
    const cache = ResCacheMgr.getInstance();
    // The default replaces undefined only. A cache time of 0 stays 0 and is due at the first tick
    // after the asset was handed back.
    const { autoRelese, saveKey, cacheTme = cache.assetsLifeTime } = request;
    // A day ahead means not due. Loaded at 100 s, releaseTime is 86,500, and at 200 s the
    // difference is -86,300, below a cache time of 5. refreshTime later sets it to the moment of
    // handing back.
    const record = new ResCache(bundle, path, TimeUtils.GetTimeBySecond() + IN_USE, cacheTme, type);
    record.asset = asset.addRef();
    record.held = 1;
    // Needs asset and held set before: a record without an asset is ignored, and the count of an
    // earlier record in the same list is added. A third load gives 1 + 2 = 3.
    cache.addAssets(record, autoRelese);
    // One entry for each load, so that releasing the key drops as many references as were taken
    // under it. That release looks in the permanent list only.
    if (saveKey) cache.addAssetKeyToMap(saveKey, bundle, path, type);
  }

  private cacheOf(bundle: Bundle): BundleCache {
    const cache = this.bundleCaches.get(bundle) ?? new BundleCache(bundle);
    this.bundleCaches.set(bundle, cache);
    return cache;
  }
}
