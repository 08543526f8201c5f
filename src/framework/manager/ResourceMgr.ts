import { Asset, type AssetClass, assets, type Bundle, JsonAsset, SpriteFrame } from '@/engine';
import { type Answer, answerDone, answerFail, answerVia } from '../Answer';
import { OVCMSingleBase } from '../ovcm/OVCMSingleBase';
import { TimeUtils } from '../utils/TimeUtils';
import { UIUtils } from '../utils/UIUtils';
import { LogMgr } from './LogMgr';
import { ResCache } from './ResCache';
import { IN_USE, ResCacheMgr } from './ResCacheMgr';

/** Loads assets by bundle and path. Each load takes one reference, of which the cache keeps account. */
export class ResourceMgr extends OVCMSingleBase {
  /** With `autoRelease` the asset goes some time after its users handed it back, else with its save key or never. */
  loadRes<T extends Asset>(
    bundle: string,
    path: string,
    type: AssetClass<T>,
    answer?: Answer<T> | null,
    autoRelease = false,
    cacheTime = ResCacheMgr.getInstance().assetsLifeTime,
    saveKey?: string,
  ): void {
    const fail = (error: string): void => {
      LogMgr.getInstance().error(`loadres error path:${path}  error:${error}`);
      answerFail(answer, error);
    };
    if ((type as AssetClass) === Asset) {
      LogMgr.getInstance().error(`请传入具体资源类型，不能是基类asset,路径:${bundle}/${path}`);
      UIUtils.scheduleOnce(() => answerFail(answer, 'no asset type'), this, 0);
      return;
    }
    const use = (loaded: Bundle): void =>
      loaded.load(path, type, (error, asset) => {
        if (!asset) {
          fail(String(error));
          return;
        }
        const record = new ResCache(bundle, path, TimeUtils.GetTimeBySecond() + IN_USE, cacheTime, type);
        asset.addRef();
        record.asset = asset;
        record.held = 1;
        ResCacheMgr.getInstance().addAssets(record, autoRelease);
        if (saveKey) ResCacheMgr.getInstance().addAssetKeyToMap(saveKey, bundle, path, type);
        answerDone(answer, asset);
      });
    // One frame of waiting is enough for a bundle that is there.
    const known = this.getBundle(bundle);
    if (known) use(known);
    else this.loadBundle(bundle, { fail, done: use });
  }

  loadSpriteframe(
    bundle: string,
    path: string,
    answer?: Answer<SpriteFrame> | null,
    autoRelease?: boolean,
    cacheTime?: number,
    saveKey?: string,
  ): void {
    this.loadRes(bundle, path, SpriteFrame, answer, autoRelease, cacheTime, saveKey);
  }

  /** Reads a table; its content outlives the asset. */
  loadJson<T>(bundle: string, path: string, answer?: Answer<T> | null): void {
    this.loadRes(
      bundle,
      path,
      JsonAsset,
      answerVia(answer, (asset) => {
        const content = asset.json as T;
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

  preloadFromBundle(bundle: Bundle, paths: string[] | null, callback: (error: unknown) => void): void {
    bundle.preload(paths, callback);
  }

  releaseBundle(name: string): void {
    if (assets.getBundle(name)) assets.removeBundle(name);
  }
}
