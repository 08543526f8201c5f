import { type Asset, type AssetClass, assets, type Bundle, type Done } from '@/engine';

/** A loaded bundle. When it is released, it stays until what is being loaded from it has arrived. */
export class BundleCache {
  private running = 0;
  private isReleased = false;

  constructor(readonly bundle: Bundle) {}

  load<T extends Asset>(path: string, type: AssetClass<T>, done: Done<T>): void {
    this.running++;
    this.bundle.load(path, type, (error, asset) => {
      this.running--;
      done(error, asset);
      this.removeIfIdle();
    });
  }

  release(): void {
    this.isReleased = true;
    this.removeIfIdle();
  }

  private removeIfIdle(): void {
    const { name } = this.bundle;
    if (this.isReleased && this.running === 0 && assets.getBundle(name) === this.bundle) assets.removeBundle(name);
  }
}
