import type { BundleIndex } from '@tools/build/types';
import type { PrefabDesc } from './prefab';

export type { BundleIndex } from '@tools/build/types';

export interface HttpRequest {
  method: string;
  url: string;
  headers?: Record<string, string>;
  body?: string;
  /** Milliseconds; none by default. */
  timeout?: number;
}

export type HttpAnswer = { status: number; text: string } | { error: string };

/** Text by key, served from memory and therefore synchronous. */
export interface Storage {
  get(key: string): string | null;
  set(key: string, text: string): void;
  remove(key: string): void;
  keys(): string[];
  clear(): void;
  /** Resolves when everything is safely written. */
  flush(): Promise<void>;
  onError?: (error: unknown) => void;
}

/** Where built content comes from. Each promise may be rejected; the engine reports that to whoever asked. */
export interface ContentSource {
  index(bundle: string): Promise<BundleIndex>;
  json(bundle: string, file: string): Promise<unknown>;
  module(bundle: string, path: string): Promise<{ default: PrefabDesc }>;
  /** One of the index's textures; opaque to the engine, the renderer knows what it is. */
  texture(bundle: string, file: string): Promise<unknown>;
  /** A picture from anywhere, such as a player's portrait; a texture like the others, with its size in pixels. */
  remote?(url: string): Promise<{ width: number; height: number }>;
  /** Decoded sound for `AudioOut.play`. */
  audio(bundle: string, file: string): Promise<unknown>;
  /** `arrivals` grows while anything comes; `back` ends when what a lost line has kept back is worth another try. */
  readonly line?: { readonly arrivals: number; back(): Promise<void> };
}

export interface Voice {
  volume: number;
  pause(): void;
  resume(): void;
  stop(): void;
}

/**
 * Until the browser allows sound, voices run silently: a short sound is then simply over, a looped one becomes audible
 * with the first touch. `onEnded` is called at the natural end only, and never in the same call as `play`.
 */
export interface AudioOut {
  readonly unlocked: boolean;
  play(sound: unknown, options: SoundOptions, onEnded: () => void): Voice;
}

export interface SoundOptions {
  loop: boolean;
  /** 0 to 1 */
  volume: number;
  /** Seconds. */
  duration: number;
  /** How fast a short sound plays, and so how high: 2 is an octave up; 1 without it. */
  rate?: number;
}

export interface TextFieldOptions {
  text: string;
  /** Characters; 0 for any number. */
  maxLength: number;
  inputMode: 'text' | 'numeric' | 'decimal' | 'email' | 'url';
  multiline?: boolean;
  onChange(text: string): void;
  /** Called exactly once, also after `close`; `confirmed` when the player pressed return. */
  onDone(text: string, confirmed: boolean): void;
}

/** A text field that is open. */
export interface TextField {
  /** Replaces what it holds; `onChange` isn't called. */
  setText(text: string): void;
  close(): void;
}

/** What a drawing by hand needs of a canvas. */
export type Pen = Pick<
  OffscreenCanvasRenderingContext2D,
  | ('font' | 'fillStyle' | 'strokeStyle' | 'lineWidth' | 'lineJoin')
  | ('measureText' | 'fillText' | 'strokeText' | 'beginPath' | 'moveTo' | 'lineTo' | 'stroke')
>;

/** A sheet that somebody draws on; it can be shown like any texture. */
export interface Sheet {
  readonly pen: Pen;
  readonly texture: unknown;
}

/** What stands outside the program. Its timers follow the wall clock and run on while the engine is paused. */
export interface Host {
  now(): number;
  /** How much faster than real time the clock runs, for play tests. */
  readonly speed?: number;
  setTimeout(fn: () => void, ms: number): number;
  clearTimeout(id: number): void;
  setInterval(fn: () => void, ms: number): number;
  clearInterval(id: number): void;
  storage: Storage;
  /** Exactly one answer. */
  http(request: HttpRequest, done: (answer: HttpAnswer) => void): void;
  content: ContentSource;
  audio: AudioOut;
  view(): { width: number; height: number };
  /** A parameter of the page's address. */
  query(name: string): string | null;
  language(): string;
  openUrl?(url: string): void;
  /** In pixels. */
  sheet?(width: number, height: number): Sheet;
  vibrate?(ms: number): void;
  /** From now on the engine raises 'devicemotion' with { acceleration: { x, y, z } }. A second call changes nothing. */
  watchMotion?(): void;
  /** The system's own text field, with keyboard and candidates; the edit box shows what it holds. */
  editText?(options: TextFieldOptions): TextField;
  /** For hosts whose clock moves only with the engine's frames. */
  advance?(seconds: number): void;
  /** The source of `engine.random()`, if not `Math.random`. */
  random?(): number;
  /** Calls `tick` with a time stamp in milliseconds at every refresh of the display. Tests call `engine.step` instead. */
  frames?(tick: (timestamp: number) => void): void;
}

/** Draws what `engine.changes` names; the engine calls it at the end of each frame. */
export interface Renderer {
  draw(): void;
  /** False while textures were missing in the last picture. */
  readonly isWhole?: boolean;
  resize(width: number, height: number): void;
  destroy(): void;
}
