import type { Asset, AssetClass } from '@/engine';
import { ResCacheKey } from './ResCacheKey';

/** A loaded asset with the references that the cache holds on it. Times in seconds. */
export class ResCache extends ResCacheKey {
  asset: Asset | null = null;
  /** References taken through the loader and not dropped yet. */
  held = 0;
  /** How many of them have been handed back and go when the time has come. */
  defCount = 0;

  constructor(
    bundle: string,
    path: string,
    public releaseTime: number,
    readonly cacheTime: number,
    type: AssetClass,
  ) {
    super(bundle, path, type);
  }

  /** False from the moment in which its users hand it back. */
  get canRelease(): boolean {
    return this.defCount === 0;
  }

  /** Drops up to `count` references; true when nobody refers to the asset any more. */
  drop(count: number): boolean {
    const { asset } = this;
    for (let i = 0; asset && i < count && this.held > 0 && asset.refCount > 0; i++) {
      asset.decRef();
      this.held--;
      this.defCount = Math.max(0, this.defCount - 1);
    }
    return !asset || asset.refCount <= 0;
  }
}
