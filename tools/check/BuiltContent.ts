/*
 * Gathers the index of each built bundle once, in the constructor, and answers `has` and `text`
 * from memory, while `table` and `skeleton` go through `readJson` on each call. The text table is
 * collected last, because its files are found through the bundles gathered before it.
 */
import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { readJson } from '../build/files';
import { collectTexts, type TextTable } from '../build/texts';
import type { BuiltFile, BuiltSkeleton, BundleIndex, ContentView } from '../build/types';

/** Everything that was built, for looking up whether it fits together. */
export class BuiltContent implements ContentView {
  readonly bundles = new Map<string, BundleIndex>();
  readonly texts: TextTable;

  constructor(private readonly dir: string) {
    // Entries whose index has no frames are left out, and later lookups in them give false or
    // null.
    for (const name of existsSync(dir) ? readdirSync(dir) : []) {
      const index = readJson<BundleIndex>(join(dir, name, 'index.json'));
      if (index?.frames) this.bundles.set(name, index);
    }
    this.texts = collectTexts([...this.bundles].flatMap(([name, { tables }]) => this.files(name, tables)));
  }

  has(kind: Parameters<ContentView['has']>[0], bundle: string, path: string): boolean {
    const index = this.bundles.get(bundle);
    if (!index) return false;
    // Kind `frame` looks in `index.frames`. `hasOwn` keeps a path like `constructor` from matching
    // an inherited property.
    return kind === 'prefab' ? index.prefabs.includes(path) : Object.hasOwn(index[`${kind}s`], path);
  }

  table(bundle: string, name: string) {
    return this.file(bundle, this.bundles.get(bundle)?.tables[name]);
  }

  skeleton(bundle: string, path: string): BuiltSkeleton | null {
    return this.file(bundle, this.bundles.get(bundle)?.skeletons[path]);
  }

  /**
   * An empty translation counts as none.
   */
  text(chinese: string): boolean {
    const row = Object.hasOwn(this.texts, chinese) ? this.texts[chinese] : undefined;
    return Boolean(row?.zh_tw && row.en && row.jp);
  }

  private files(bundle: string, record: Record<string, BuiltFile>): unknown[] {
    return Object.values(record).map((built) => this.file(bundle, built));
  }

  private file<T>(bundle: string, built: BuiltFile | undefined): T | null {
    return built ? readJson<T>(join(this.dir, bundle, built.file)) : null;
  }
}
