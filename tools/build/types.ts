/** What content sources export, and what the built bundles hold. Content and engine import these as types only. */

import type { Recipe } from './sounds/recipe';

// ---------------------------------------------------------------------------------------------- sources

/** `pictures/**.ts` export `Record<path, Picture>`; a plain `.svg` file is a picture with the size of its `<svg>`. */
export interface Picture {
  /** A whole `<svg>`, or its inside for the box 0, 0, w, h. */
  svg: string;
  /** Size in units (1 unit = 1 px of the 750 wide window). */
  w: number;
  h: number;
  /** Pixels per unit, 2 by default. */
  scale?: number;
  /** Fixed borders left, top, right, bottom in units. */
  slice?: [number, number, number, number];
  /** Also make the grey variant. */
  grey?: boolean;
  /** Cut off the empty border; true by default. */
  trim?: boolean;
  /** Atlas group; pictures of one group stand on pages of their own. */
  page?: string;
  /** A texture of its own: landscapes. */
  alone?: boolean;
  /** WebP quality, 100 is lossless; by default flat art stays clean. */
  quality?: number;
}

/** `puppets/**.ts` export `Record<path, Puppet>`. */
export interface Puppet {
  page?: string;
  /**
   * Each is drawn around its pivot, the centre of the box -r…r (or w × h); r is 170 and scale 1 by default. Those that
   * only some skins show may stand on a page of their own, which is loaded when such a skin is first worn.
   */
  pictures: Record<string, { svg: string; r?: number; w?: number; h?: number; scale?: number; page?: string }>;
  /** Rest pose: y up, degrees counter-clockwise, relative to the parent. Parents come first. */
  bones: { name: string; parent: string | null; x: number; y: number; angle: number }[];
  /** Back to front. */
  slots: { name: string; bone: string; picture: string | null }[];
  skins?: Record<string, Record<string, string>>;
  clips: Record<string, PuppetClip>;
  foot?: { x: number; y: number };
  height?: number;
}

export interface PuppetClip {
  /** Seconds. */
  duration: number;
  loop?: boolean;
  /** Added to the rest pose (scale and alpha multiply); t runs from 0 to 1. */
  bones: Record<string, (t: number) => BonePose>;
  /** `t` from 0 to 1. */
  swap?: { slot: string; t: number; picture: string | null }[];
  events?: { t: number; name: string }[];
}

export interface BonePose {
  angle?: number;
  x?: number;
  y?: number;
  sx?: number;
  sy?: number;
  alpha?: number;
}

/** `clips/**.ts` export `Record<path, Clip>`; the asset holds the same record. */
export interface Clip {
  duration: number;
  loop?: boolean;
  /** Node path from the player's node ('' is the node itself), field of the node, keys `[seconds, value, easing?]`. */
  tracks: Record<string, Record<string, [number, number, string?][]>>;
  /** Calls the method `name` on the components of the player's node. */
  events?: { t: number; name: string; args?: unknown[] }[];
}

/** `sounds/**.ts` export `Record<path, SoundRecipe>`. The recipe is the cache's key: the same text, the same sound. */
export type SoundRecipe = Recipe;

/**
 * `content/texts/**.ts` export texts by their Chinese source; traditional Chinese is derived when it is left out. `zh`
 * is what the Chinese read where that is more than the source.
 */
export type Texts = Record<string, { en: string; jp: string; zh_tw?: string; zh?: string }>;

/**
 * `tables/**.ts` export `Record<name, unknown | (() => unknown)>`, and may export `checks` beside it: called with all
 * that was built, it returns or yields one line for each fault.
 */
export type Checks = (content: ContentView) => Iterable<string>;

export interface ContentView {
  has(kind: 'frame' | 'skeleton' | 'table' | 'sound' | 'clip' | 'prefab', bundle: string, path: string): boolean;
  /** The built table, or null. */
  // biome-ignore lint/suspicious/noExplicitAny: tables are of many shapes
  table(bundle: string, name: string): any;
  skeleton(bundle: string, path: string): BuiltSkeleton | null;
  /** Whether the text has all its translations. */
  text(chinese: string): boolean;
}

// ---------------------------------------------------------------------------------------------- built bundles

/**
 * `.build/content/<bundle>/index.json`. Every `file` stands beside it and carries the hash of its content in its
 * name. Assets are found by kind and path; loading the index loads none of them.
 */
export interface BundleIndex {
  name: string;
  /** Changes with anything in the bundle. */
  hash: string;
  textures: { file: string; width: number; height: number; bytes: number }[];
  frames: Record<string, BuiltFrame>;
  skeletons: Record<string, BuiltFile>;
  tables: Record<string, BuiltFile>;
  sounds: Record<string, BuiltFile & { duration: number }>;
  clips: Record<string, BuiltFile>;
  /** Paths only: the code comes from `ContentSource.module`. */
  prefabs: string[];
}

export interface BuiltFile {
  file: string;
  bytes: number;
}

export interface BuiltFrame {
  /** Index into `textures`. */
  texture: number;
  /** The trimmed picture in the texture, in pixels from its upper left corner. */
  x: number;
  y: number;
  w: number;
  h: number;
  /** Pixels per unit. */
  scale: number;
  /** Size of the whole picture in units. */
  width: number;
  height: number;
  /** What was cut off at the left and at the top, in pixels. */
  left: number;
  top: number;
  /** Left, top, right, bottom in units. */
  slice?: [number, number, number, number];
  /** The grey variant has the same size and trim: texture, x, y. */
  grey?: [number, number, number];
}

/** The file of a skeleton. */
export interface BuiltSkeleton {
  fps: number;
  /** On the textures of the same bundle, each with its pivot in the middle; the numbers below point here. */
  pictures: BuiltFrame[];
  /** Back to front; `picture` is -1 for an empty slot. */
  slots: { name: string; picture: number }[];
  /** By skin: slot index → picture index. */
  skins: Record<string, Record<number, number>>;
  clips: Record<string, BuiltPuppetClip>;
  foot: { x: number; y: number };
  height: number;
}

export interface BuiltPuppetClip {
  duration: number;
  loop: boolean;
  /** Number of samples; the last stands at `duration`. */
  frames: number;
  /**
   * Per slot the seven channels a, b, c, d, x, y, alpha of its place in the puppet (y up, origin at the foot):
   * x' = a·x + c·y + tx, y' = b·x + d·y + ty. A channel holds whole numbers: the first value, then the differences
   * from sample to sample; one value alone stays the same all the time. Divide a…d by 4096, x and y by 16 and alpha
   * by 255.
   */
  poses: number[][][];
  /** Times in seconds; `picture` is an index or -1. */
  swaps: { slot: number; t: number; picture: number }[];
  events: { t: number; name: string }[];
}

export type Language = 'zh' | 'zh_tw' | 'en' | 'jp';

/** `.build/content/fonts/index.json`. Files are WOFF2. */
export interface FontIndex {
  files: Record<string /* family */, BuiltFile>;
  /** Families in their order for CSS, and advance widths in em for measuring without a canvas. */
  languages: Record<Language, { families: string[]; metrics: FontMetrics }>;
}

export interface FontMetrics {
  ascent: number;
  descent: number;
  /** Characters that are not listed are 1 em wide (Chinese, Japanese). */
  widths: Record<string, number>;
}

/** All that the built content has to offer: one file, which the game reads once. */
export interface Catalog {
  bundles: Record<string, BundleIndex>;
  fonts: FontIndex;
  /** The release's pieces of code, by the bundle whose prefabs need them. */
  code: Record<string, string[]>;
}
