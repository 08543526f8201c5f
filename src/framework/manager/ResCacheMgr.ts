import { type Asset, type AssetClass, SpriteFrame } from '@/engine';
import { BaseMgr } from '../base/BaseMgr';
import { TimeUtils } from '../utils/TimeUtils';
import { UIUtils } from '../utils/UIUtils';
import type { ResCache } from './ResCache';
import { ResCacheKey } from './ResCacheKey';

/** An asset in use is never due. */
export const IN_USE = 86_400;

/** What a screen or controller gives back. */
export interface HandedBack {
  key: ResCacheKey;
  count: number;
}

/**
 * Counts the references that loads took. Records of the temporary list go a while after their users handed them back,
 * those of the permanent list when their save key is released.
 */
export class ResCacheMgr extends BaseMgr {
  readonly temporaryCache: ResCache[] = [];
  readonly permanentCache: ResCache[] = [];
  readonly assetsLifeTime = 5;
  private readonly permanentCacheKeyMap = new Map<string, ResCacheKey[]>();
  private isStartDecRef = false;

  init(): void {
    this.startDecRef();
  }

  startDecRef(): void {
    if (this.isStartDecRef) return;
    this.isStartDecRef = true;
    UIUtils.schedule(this.autoRelease, this, 1);
  }

  /** A record of the same asset is replaced; what it held goes over to the new one. */
  addAssets(record: ResCache, isTemporary: boolean): void {
    if (!record.asset) return;
    const list = isTemporary ? this.temporaryCache : this.permanentCache;
    const index = this.isExistKey(record, list);
    if (index < 0) {
      list.push(record);
      return;
    }
    const { asset, held, defCount } = list[index];
    if (asset === record.asset) {
      record.held += held;
      record.defCount += defCount;
    }
    list[index] = record;
  }

  addAssetKeyToMap(saveKey: string, bundle: string, path: string, type: AssetClass): void {
    const keys = this.permanentCacheKeyMap.get(saveKey) ?? [];
    keys.push(new ResCacheKey(bundle, path, type));
    this.permanentCacheKeyMap.set(saveKey, keys);
  }

  releaseAssetsFromMap(saveKey: string): void {
    const keys = this.permanentCacheKeyMap.get(saveKey) ?? [];
    this.permanentCacheKeyMap.delete(saveKey);
    for (const key of keys) {
      const index = this.isExistKey(key, this.permanentCache);
      if (this.permanentCache[index]?.drop(1)) this.permanentCache.splice(index, 1);
    }
  }

  /** The cache time of what is handed back begins now. */
  refreshTime(handedBack: readonly HandedBack[]): void {
    for (const { key, count } of handedBack) {
      const record = this.temporaryCache[this.isExistKey(key, this.temporaryCache)];
      if (!record) continue;
      record.releaseTime = TimeUtils.GetTimeBySecond();
      record.defCount = Math.min(record.defCount + count, record.held);
    }
  }

  /** The clock's step. */
  autoRelease(): void {
    const now = TimeUtils.GetTimeBySecond();
    for (const record of [...this.temporaryCache]) {
      const isDue = record.defCount > 0 && now - record.releaseTime >= record.cacheTime;
      if (record.drop(isDue ? record.defCount : 0)) this.temporaryCache.splice(this.temporaryCache.indexOf(record), 1);
      else if (isDue) record.releaseTime = now + IN_USE;
    }
  }

  /** The record of an asset that is still in memory. */
  getAssets(bundle: string, path: string, type: AssetClass): ResCache | null {
    const key = new ResCacheKey(bundle, path, type);
    const isHere = (record: ResCache): boolean => record.equals(key) && record.asset?.isValid === true;
    return this.temporaryCache.find(isHere) ?? this.permanentCache.find(isHere) ?? null;
  }

  /** The identities of all assets that the cache holds: what is left when a world has been left. */
  get depsdeps(): unknown[] {
    const identities: unknown[] = [];
    for (const { asset } of [...this.temporaryCache, ...this.permanentCache]) {
      if (asset?.isValid) this.visitAsset(asset, identities);
    }
    return identities;
  }

  /** A picture that came from no bundle is known by its texture. */
  visitAsset(asset: Asset, identities: unknown[]): void {
    const isNameless = asset instanceof SpriteFrame && !asset.path;
    identities.push(isNameless ? asset.texture : `${asset.bundle}/${asset.path}`);
  }

  isExistKey(key: ResCacheKey, list: readonly ResCache[]): number {
    return list.findIndex((record) => record.equals(key));
  }
}
