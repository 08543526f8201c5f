/*
 * Turns the positional arguments of load calls into objects with named fields. Both tuple types
 * end in the same options, and the sprite frame variant differs only in having no asset type.
 */
import type { Asset, AssetClass, SpriteFrame } from '@/engine';
import type { Answer } from '../Answer';

/**
 * The order is fixed: to pass a saveKey, the two before it must be given too, if only as
 * undefined.
 */
type Options = [autoRelease?: boolean, cacheTime?: number, saveKey?: string];
export type LoadResArgs<T extends Asset> = [
  bundle: string,
  path: string,
  type: AssetClass<T>,
  callback?: Answer<T> | null,
  ...options: Options,
];
export type LoadSpriteFrameArgs = [
  bundle: string,
  path: string,
  callback?: Answer<SpriteFrame> | null,
  ...options: Options,
];

export interface SpriteFrameRequest<T extends Asset = SpriteFrame> {
  bundle: string;
  path: string;
  callback?: Answer<T> | null;
  saveKey?: string;
  /** Seconds. */
  cacheTme?: number;
  autoRelese: boolean;
}

export interface LoadRequest<T extends Asset> extends SpriteFrameRequest<T> {
  type: AssetClass<T>;
}

/** The arguments of loads by their names. */
export class ArgsParseUtils {
  static _makeLoadResArgs<T extends Asset>(args: LoadResArgs<T>): LoadRequest<T> {
    // Only autoRelese gets a default; a cacheTme, saveKey or callback left out stays undefined,
    // and a null callback stays null.
    const [bundle, path, type, callback, autoRelese = false, cacheTme, saveKey] = args;
    return { bundle, path, type, callback, saveKey, cacheTme, autoRelese };
  }

  static _makeloadSpriteFrameResrgs(args: LoadSpriteFrameArgs): SpriteFrameRequest {
    const [bundle, path, callback, autoRelese = false, cacheTme, saveKey] = args;
    return { bundle, path, callback, saveKey, cacheTme, autoRelese };
  }
}
