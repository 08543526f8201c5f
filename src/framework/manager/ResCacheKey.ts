import type { Asset, AssetClass } from '@/engine';

/** Which asset: two are the same when both fields are equal. */
export class ResCacheKey {
  readonly cachekey: string;

  constructor(
    bundle: string,
    path: string,
    readonly type: AssetClass<Asset>,
  ) {
    this.cachekey = `${bundle}/${path}`;
  }

  equals(other: ResCacheKey): boolean {
    return this.cachekey === other.cachekey && this.type === other.type;
  }
}
