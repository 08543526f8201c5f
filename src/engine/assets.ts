/*
 * Loads built content bundle by bundle and hands out one shared object per asset until its last
 * reference is given back. A request opens the bundle by reading its index; the bundle then looks
 * in its cache, next among the loads under way, and only then reads from the `ContentSource`.
 * Results pass through `answer` into a queue, which `deliver` empties, so no callback runs inside
 * the call that asked. Prefabs come in two stages, first the description as a draft and then all
 * that it names, because they may refer to each other. `use` has to supply the content before a
 * bundle can be read.
 */
import type { BuiltFrame, BuiltSkeleton, Clip } from '@tools/build/types';
import { Asset, AudioClip, ClipAsset, JsonAsset, Prefab, SkeletonClip, SkeletonData, SpriteFrame } from './assetTypes';
import type { BundleIndex, ContentSource } from './Host';
import { log } from './log';
import type { AssetKind } from './prefab';

export * from './assetTypes';

export type AssetClass<T extends Asset = Asset> = new (name: string, path: string, bundle: string) => T;
export type Done<T> = (error: Error | null, result: T | null) => void;

/**
 * The values are the names of the lists in a `BundleIndex`, so an entry here decides where `has`
 * and `list` look. `Asset` itself is no key: for it `has` says false and `list` gives nothing.
 */
const KINDS = new Map<AssetClass, AssetKind>([
  [SpriteFrame, 'frames'],
  [JsonAsset, 'tables'],
  [AudioClip, 'sounds'],
  [SkeletonData, 'skeletons'],
  [ClipAsset, 'clips'],
  [Prefab, 'prefabs'],
]);
const TYPES = [...KINDS.keys()];
const typeOf = (kind: AssetKind): AssetClass => TYPES.find((type) => KINDS.get(type) === kind)!;

const clean = (path: string): string => path.replace(/^\/+|\/+$/g, '');
const nameOf = (path: string): string => path.slice(path.lastIndexOf('/') + 1);
/**
 * The kind is part of the key because one path may name assets of several types.
 */
const keyOf = (type: AssetClass, path: string): string => `${KINDS.get(type)}:${clean(path)}`;
const asError = (reason: unknown): Error => (reason instanceof Error ? reason : new Error(String(reason)));

/** One of a bundle's textures, in memory as long as a frame or skeleton uses it. */
class Texture {
  private users = 0;

  constructor(
    readonly data: Promise<unknown>,
    private readonly drop: () => void,
  ) {}

  addRef(): this {
    this.users++;
    return this;
  }

  decRef(): void {
    if (--this.users === 0) this.drop();
  }
}

/** A set of built content. Loading the bundle brings its list only; each asset comes when it is first asked for. */
export class Bundle {
  private cache = new Map<string, Asset>();
  private loading = new Map<string, Promise<Asset>>();
  /** Prefabs whose own assets may still be on their way. */
  private drafts = new Map<string, Promise<Prefab>>();
  private textures = new Map<number, Texture>();

  constructor(
    readonly name: string,
    private readonly index: BundleIndex,
    private readonly content: ContentSource,
  ) {}

  load<T extends Asset>(path: string, type: AssetClass<T>, done: Done<T>): void {
    const known = this.get(path, type);
    if (known) assets.later(() => done(null, known));
    else assets.answer(this.fetch(path, type), done);
  }

  /** An asset that is in memory. */
  get<T extends Asset>(path: string, type: AssetClass<T>): T | null {
    return (this.cache.get(keyOf(type, path)) as T | undefined) ?? null;
  }

  /** Loads the assets at these paths, of whatever type, or all of the bundle. */
  preload(
    paths: readonly string[] | null,
    done?: (error: Error | null) => void,
    onProgress?: (done: number, total: number) => void,
  ): void {
    const jobs: Promise<Asset>[] = [];
    for (const path of paths?.map(clean) ?? this.list()) {
      const types = TYPES.filter((type) => this.has(path, type));
      if (types.length === 0) jobs.push(Promise.reject(new Error(`bundle '${this.name}' has nothing at '${path}'`)));
      for (const type of types) jobs.push(this.fetch(path, type));
    }
    let count = 0;
    const counted = jobs.map(async (job) => {
      await job;
      count++;
      // `count` is read at delivery, not here: if two of two jobs end before the same frame, both
      // calls report 2 of 2.
      if (onProgress) assets.later(() => onProgress(count, jobs.length));
    });
    assets.answer(Promise.all(counted), (error) => done?.(error));
  }

  /** `Asset` stands for all types. */
  loadDir<T extends Asset>(dir: string, type: AssetClass<T>, done: Done<T[]>): void {
    const types = (type as AssetClass) === Asset ? (TYPES as AssetClass<T>[]) : [type];
    // A folder with nothing in it gives an empty list, not an error.
    const jobs = types.flatMap((each) => this.list(each, dir).map((path) => this.fetch(path, each)));
    assets.answer(Promise.all(jobs), done);
  }

  /** The paths of all assets, or of those of one type or below one folder. */
  list(type?: AssetClass, dir = ''): string[] {
    const folder = clean(dir);
    const paths = (type ? [type] : TYPES).flatMap((each) => {
      const kind = KINDS.get(each);
      if (!kind) return [];
      return kind === 'prefabs' ? this.index.prefabs : Object.keys(this.index[kind]);
    });
    // With the folder `cfg` a path must begin with `cfg/`, so `cfgs/a` stays out. The set drops
    // repeats of a path that several types share.
    return [...new Set(folder ? paths.filter((path) => path.startsWith(`${folder}/`)) : paths)];
  }

  has(path: string, type: AssetClass): boolean {
    const kind = KINDS.get(type);
    if (!kind) return false;
    // Asks the index, not memory. `hasOwn` keeps a path such as `constructor` from being found on
    // the prototype.
    return kind === 'prefabs' ? this.index.prefabs.includes(clean(path)) : Object.hasOwn(this.index[kind], clean(path));
  }

  /** Lets an asset go that nobody holds a reference to. */
  release(path: string, type: AssetClass): void {
    const asset = this.get(path, type);
    if (asset && asset.refCount <= 0) this.free(asset);
  }

  releaseUnused(): void {
    // Goes through a copy, as freeing changes the cache. A prefab that goes may take its pictures
    // with it; if the loop meets one of them later, `free` returns at once.
    for (const asset of [...this.cache.values()]) if (asset.refCount <= 0) this.free(asset);
  }

  /** @internal */
  free(asset: Asset): void {
    if (!asset.isValid) return;
    // Marked before the dependencies are given back: prefabs can refer to each other, and a way
    // that leads back here must end at the check above.
    asset.isValid = false;
    const key = keyOf(asset.constructor as AssetClass, asset.path);
    this.cache.delete(key);
    // Otherwise the next load would get this freed prefab again from its old draft.
    if (asset instanceof Prefab) this.drafts.delete(asset.path);
    for (const needed of asset.depends) needed.decRef();
  }

  /** @internal The asset, once everything it needs is there. */
  fetch<T extends Asset>(path: string, type: AssetClass<T>): Promise<T> {
    const key = keyOf(type, path);
    const known = this.cache.get(key);
    if (known) return Promise.resolve(known as T);
    let job = this.loading.get(key);
    if (!job) {
      job = this.make(clean(path), type)
        .then((asset) => {
          // Cached before the job leaves `loading`, so a second request in between cannot start a
          // second load. After a failure only the job is removed, and the next request tries
          // again.
          this.cache.set(key, asset);
          return asset;
        })
        .finally(() => this.loading.delete(key));
      this.loading.set(key, job);
    }
    return job as Promise<T>;
  }

  /** @internal A prefab whose own assets need not be there yet. */
  draft(path: string): Promise<Prefab> {
    // If `a` names `b` and `b` names `a`, waiting for finished prefabs would never end; a draft
    // waits only for its own description. `path` must already be without outer slashes, as it is
    // used as the key unchanged.
    let job = this.drafts.get(path);
    if (!job) {
      job = this.content.module(this.name, path).then(({ default: desc }) => {
        const prefab = new Prefab(nameOf(path), path, this.name);
        prefab.home = this;
        prefab.desc = desc;
        return prefab;
      });
      job.catch(() => this.drafts.delete(path));
      this.drafts.set(path, job);
    }
    return job;
  }

  private async make(path: string, type: AssetClass): Promise<Asset> {
    if (!this.has(path, type)) throw new Error(`bundle '${this.name}' has no ${type.name} '${path}'`);
    if (type === (Prefab as AssetClass)) {
      const prefab = await this.draft(path);
      await complete(prefab);
      return prefab;
    }
    const asset = new type(nameOf(path), path, this.name);
    asset.home = this;
    if (asset instanceof SpriteFrame) await this.fillFrame(asset, this.index.frames[path]);
    else if (asset instanceof SkeletonData) await this.fillSkeleton(asset, this.index.skeletons[path].file);
    else if (asset instanceof JsonAsset) asset.json = await this.content.json(this.name, this.index.tables[path].file);
    else if (asset instanceof ClipAsset) {
      asset.clip = (await this.content.json(this.name, this.index.clips[path].file)) as Clip;
    } else if (asset instanceof AudioClip) {
      const { file, duration } = this.index.sounds[path];
      asset.duration = duration;
      asset.sound = await this.content.audio(this.name, file);
    }
    return asset;
  }

  private async fillFrame(frame: SpriteFrame, place: BuiltFrame): Promise<void> {
    frame.place = place;
    frame.width = place.width;
    frame.height = place.height;
    frame.slice = place.slice ?? null;
    frame.texture = await this.texture(place.texture, frame);
    if (place.grey) frame.greyTexture = await this.texture(place.grey[0], frame);
  }

  private async fillSkeleton(skeleton: SkeletonData, file: string): Promise<void> {
    const built = (await this.content.json(this.name, file)) as BuiltSkeleton;
    skeleton.slots = built.slots;
    skeleton.skins = built.skins;
    skeleton.foot = built.foot;
    skeleton.height = built.height;
    for (const name in built.clips) skeleton.clips[name] = new SkeletonClip(name, built.clips[name]);
    // These frames are in no cache and have no `home`. The skeleton holds their textures, by the
    // references that `fill` hands over to it.
    skeleton.pictures = built.pictures.map(() => new SpriteFrame(skeleton.name, skeleton.path, this.name));
    const first = texturesAtOnce(built);
    const fill = async (frame: SpriteFrame, place: BuiltFrame): Promise<void> => {
      frame.depends = [];
      await this.fillFrame(frame, place);
      // A late picture may arrive after the skeleton was freed. Its list of dependencies has been
      // worked through by then, so the new references are given back here.
      if (skeleton.isValid) skeleton.depends.push(...frame.depends);
      else for (const needed of frame.depends) needed.decRef();
    };
    const jobs = skeleton.pictures.map((frame, picture) => {
      const place = built.pictures[picture];
      if (first.has(place.texture)) return fill(frame, place);
      const come = async (): Promise<void> => {
        await fill(frame, place);
        // Reached only on success: a picture that failed stays in `late`, and the next `fetchSkin`
        // tries it again.
        skeleton.late.delete(frame);
      };
      skeleton.late.set(frame, once(come));
      return null;
    });
    await Promise.all(jobs);
  }

  private texture(index: number, user: Asset): Promise<unknown> {
    let texture = this.textures.get(index);
    if (!texture) {
      const drop = () => this.textures.delete(index);
      texture = new Texture(this.content.texture(this.name, this.index.textures[index].file), drop);
      texture.data.catch(drop);
      this.textures.set(index, texture);
    }
    // Counted before the data is there, so that another user who leaves meanwhile does not drop a
    // texture this one waits for.
    user.depends.push(texture.addRef());
    return texture.data;
  }
}

/** The textures that a puppet needs whatever skin it wears. */
function texturesAtOnce({ pictures, slots, skins, clips }: BuiltSkeleton): Set<number> {
  const shown = new Set(slots.map(({ picture }) => picture));
  for (const { swaps } of Object.values(clips)) for (const { picture } of swaps) shown.add(picture);
  const worn = new Set(Object.values(skins).flatMap((skin) => Object.values(skin)));
  // The choice is made per texture, not per picture. Say pictures 0, 1, 2 lie in textures 5, 6, 5,
  // a slot shows 0, and skins wear 1 and 2: the result is {5}, so picture 2 comes along with 0 and
  // only picture 1 waits for its skin.
  return new Set(pictures.filter((_, i) => shown.has(i) || !worn.has(i)).map(({ texture }) => texture));
}

/** The same promise for everybody who asks, until it fails. */
function once(job: () => Promise<void>): () => Promise<void> {
  let running: Promise<void> | null = null;
  return () => {
    running ??= job().catch((error) => {
      running = null;
      throw error;
    });
    return running;
  };
}

/** Loads everything that a prefab, and the prefabs it names, refer to. They may name each other. */
async function complete(root: Prefab): Promise<void> {
  const seen = new Set<Prefab>();
  const visit = async (prefab: Prefab): Promise<void> => {
    if (prefab.complete || seen.has(prefab)) return;
    seen.add(prefab);
    const refs = prefab.desc.refs();
    await Promise.all(
      refs.map(async (ref) => {
        const bundle = await assets.open(ref.bundle);
        const isPrefab = ref.kind === 'prefabs';
        const asset = isPrefab ? await bundle.draft(clean(ref.path)) : await bundle.fetch(ref.path, typeOf(ref.kind));
        if (asset instanceof Prefab) await visit(asset);
        // Two loads may visit the same prefab, and this keeps the second from counting the
        // reference twice. `ref.asset` alone does not tell: it belongs to the description, while
        // each `Prefab` object needs references of its own in `depends`.
        if (ref.asset === asset && prefab.depends.includes(asset)) return;
        ref.asset = asset;
        prefab.depends.push(asset.addRef());
      }),
    );
  };
  await visit(root);
  // Not set within `visit`: in a circle, `b` can be through while `a`, which it names, still waits
  // for a picture. Only when the root is done has everything arrived for all of them.
  for (const prefab of seen) prefab.complete = true;
}

class Assets {
  private content: ContentSource | null = null;
  private bundles = new Map<string, Bundle>();
  private opening = new Map<string, Promise<Bundle>>();
  private answers: (() => void)[] = [];

  loadBundle(name: string, done: Done<Bundle>): void {
    const known = this.bundles.get(name);
    if (known) this.later(() => done(null, known));
    else this.answer(this.open(name), done);
  }

  getBundle(name: string): Bundle | null {
    return this.bundles.get(name) ?? null;
  }

  /** Forgets a bundle and all its assets that nobody holds a reference to. */
  removeBundle(name: string): void {
    // Assets that are still held live on. Their `home` remains this bundle object, which frees
    // them at the last `decRef`.
    this.bundles.get(name)?.releaseUnused();
    this.bundles.delete(name);
  }

  /** @internal */
  open(name: string): Promise<Bundle> {
    const known = this.bundles.get(name);
    if (known) return Promise.resolve(known);
    let job = this.opening.get(name);
    if (!job) {
      job = this.read(name).finally(() => this.opening.delete(name));
      this.opening.set(name, job);
    }
    return job;
  }

  /** Tries again what could not be had, when a lost line may be back. */
  whenBack(retry: () => void): void {
    // Without a `line`, `retry` is not called at all; with one, it is called whether `back`
    // succeeds or fails.
    if (this.content?.line) this.answer(this.content.line.back(), retry);
  }

  /** Every answer waits for the start of the next frame, also when the asset is in memory. */
  later(answer: () => void): void {
    this.answers.push(answer);
  }

  /** @internal */
  answer<T>(job: Promise<T>, done: Done<T>): void {
    const { content } = this;
    const answer = (error: Error | null, result: T | null): void => {
      // A load that ends after `use` has put other content in place is dropped, and its callback
      // is not called.
      if (this.content === content) this.later(() => done(error, result));
    };
    job.then(
      (result) => answer(null, result),
      (reason) => answer(asError(reason), null),
    );
  }

  /** @internal */
  deliver(): void {
    if (this.answers.length === 0) return;
    const due = this.answers;
    // The list is swapped before any answer runs. A callback that asks for something in memory
    // adds to the new list and is answered at the next delivery, not in this loop.
    this.answers = [];
    for (const answer of due) {
      try {
        answer();
      } catch (error) {
        log.error('answer to a load failed:', error);
      }
    }
  }

  /** @internal */
  use(content: ContentSource | null): void {
    this.content = content;
    this.bundles.clear();
    this.opening.clear();
    this.answers = [];
  }

  private async read(name: string): Promise<Bundle> {
    const { content } = this;
    if (!content) throw new Error('the engine has no host yet');
    const bundle = new Bundle(name, await content.index(name), content);
    // If the content was changed during the wait, the bundle still goes to whoever awaits it but
    // is not registered among the new ones.
    if (this.content === content) this.bundles.set(name, bundle);
    return bundle;
  }
}

export const assets = new Assets();
