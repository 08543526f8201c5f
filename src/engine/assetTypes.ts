import type { BuiltFrame, BuiltSkeleton, Clip } from '@tools/build/types';
import type { NodeDesc, PrefabDesc } from './prefab';

/** Something loaded from a bundle. It is freed, with what it depends on, when its last reference is given back. */
export class Asset {
  refCount = 0;
  isValid = true;
  /** @internal What is given back when this asset goes. */ depends: { decRef(): unknown }[] = [];
  /** @internal */ home: { free(asset: Asset): void } | null = null;

  constructor(
    /** The last part of the path. */
    readonly name = '',
    readonly path = '',
    readonly bundle = '',
  ) {}

  addRef(): this {
    this.refCount++;
    return this;
  }

  decRef(): this {
    this.refCount--;
    if (this.refCount <= 0) this.home?.free(this);
    return this;
  }
}

/** A picture. Instances keep showing it after it was released. */
export class SpriteFrame extends Asset {
  /** Units. */
  width = 0;
  height = 0;
  /** Left, top, right, bottom in units. */
  slice: readonly [number, number, number, number] | null = null;
  /** Where the picture lies in its texture. */
  place: BuiltFrame | null = null;
  /** Opaque to the engine, see `ContentSource`. */
  texture: unknown = null;
  greyTexture: unknown = null;
}

export class JsonAsset extends Asset {
  json: unknown = null;
}

export class AudioClip extends Asset {
  /** Seconds. */
  duration = 0;
  sound: unknown = null;
}

export class ClipAsset extends Asset {
  clip: Clip = { duration: 0, tracks: {} };
}

export class Prefab extends Asset {
  /** @internal */ desc!: PrefabDesc;
  /** @internal Everything that it names is in memory. */ complete = false;

  get root(): NodeDesc {
    return this.desc.root;
  }
}

/** One animation of a skeleton. */
export class SkeletonClip {
  readonly duration: number;
  readonly loop: boolean;
  readonly frames: number;
  readonly events: readonly { t: number; name: string }[];
  readonly swaps: readonly { slot: number; t: number; picture: number }[];
  private channels: number[][][] | null;
  private sampled: Float32Array | null = null;

  constructor(
    readonly name: string,
    built: BuiltSkeleton['clips'][string],
  ) {
    this.duration = built.duration;
    this.loop = built.loop;
    this.frames = built.frames;
    this.events = built.events;
    this.swaps = built.swaps;
    this.channels = built.poses;
  }

  /** For each frame and slot the numbers a, b, c, d, x, y, alpha (0 to 1); unpacked when first needed. */
  get poses(): Float32Array {
    if (!this.sampled) {
      this.sampled = unpack(this.channels!, this.frames);
      this.channels = null;
    }
    return this.sampled;
  }
}

/** Numbers for one slot in one frame of `SkeletonClip.poses`. */
export const POSE_SIZE = 7;
const POSE_UNITS = [4096, 4096, 4096, 4096, 16, 16, 255];

function unpack(slots: number[][][], frames: number): Float32Array {
  const poses = new Float32Array(frames * slots.length * POSE_SIZE);
  slots.forEach((channels, slot) => {
    channels.forEach((steps, channel) => {
      let value = 0;
      for (let frame = 0; frame < frames; frame++) {
        value += steps[frame] ?? 0;
        poses[(frame * slots.length + slot) * POSE_SIZE + channel] = value / POSE_UNITS[channel];
      }
    });
  });
  return poses;
}

/** A cut-out puppet: pictures in slots, and animations that move the slots. */
export class SkeletonData extends Asset {
  clips: Record<string, SkeletonClip> = {};
  slots: BuiltSkeleton['slots'] = [];
  skins: BuiltSkeleton['skins'] = {};
  pictures: SpriteFrame[] = [];
  foot = { x: 0, y: 0 };
  height = 0;
  /** @internal Brings the pictures that nobody has needed yet. */ readonly late = new Map<
    SpriteFrame,
    () => Promise<void>
  >();

  /** Loads what only this skin shows; null when everything is there. */
  fetchSkin(name: string): Promise<unknown> | null {
    if (this.late.size === 0) return null;
    const jobs = Object.values(this.skins[name] ?? {}).map((picture) => this.late.get(this.pictures[picture])?.());
    return jobs.some(Boolean) ? Promise.all(jobs) : null;
  }
}
