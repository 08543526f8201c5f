/*
 * Runs the engine without a browser: time is a number that moves only in `advance`, which also
 * fires the timers. Content comes from bundles that a test wrote down or from the built files, and
 * every index, JSON or module load is counted while it runs. `runHeadless` alternates one engine
 * step with `settled`, which waits for that count to reach zero. It finds the count through
 * `engine.host`, so the engine must have been started with a `HeadlessHost`.
 */
import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { BuiltFrame, BuiltSkeleton, Clip } from '@tools/build/types';
import {
  type AudioOut,
  type BundleIndex,
  type ContentSource,
  engine,
  type Host,
  type HttpAnswer,
  type HttpRequest,
  type PrefabDesc,
  type Storage,
  seededRandom,
  type Voice,
} from '@/engine';

const ROOT = fileURLToPath(new URL('../..', import.meta.url));
const FRAME = 1 / 60;
/** Milliseconds after which content that could not be had is asked for again. */
const AGAIN = 2000;

/** A bundle that a test writes down itself. */
export interface MemoryBundle {
  tables?: Record<string, unknown>;
  /**
   * What a frame leaves out is taken from `PLAIN_FRAME`.
   */
  frames?: Record<string, Partial<BuiltFrame>>;
  prefabs?: Record<string, PrefabDesc>;
  skeletons?: Record<string, BuiltSkeleton>;
  clips?: Record<string, Clip>;
  /** Durations in seconds. */
  sounds?: Record<string, number>;
}

export interface HeadlessOptions {
  seed?: number;
  /** Kept by reference: a second host with the same map finds what the first one saved. */
  storage?: Map<string, string>;
  height?: number;
  /** Wall clock at the start, in milliseconds. */
  now?: number;
  /** Bundles in memory; all others come from the built content. */
  content?: Record<string, MemoryBundle>;
  query?: Record<string, string>;
  language?: string;
  /**
   * Without it, or when it returns nothing, a request is answered with the error 'no network'.
   */
  http?: (request: HttpRequest) => HttpAnswer;
}

interface Timer {
  id: number;
  fn: () => void;
  /**
   * In milliseconds of the host's own clock, like `time`.
   */
  due: number;
  /**
   * Null for a timer that fires once.
   */
  interval: number | null;
}

/**
 * A host for tests and simulations: no window, no sound, and a clock that moves with the engine's frames. Give it to
 * `engine.start`, then play with `runHeadless`.
 */
export class HeadlessHost implements Host {
  readonly storage: Storage;
  readonly content: ContentSource;
  readonly audio: AudioOut;
  readonly random: () => number;
  /** Content that was asked for and isn't there yet. */
  pending = 0;
  private time: number;
  private timers: Timer[] = [];
  private lastId = 0;

  constructor(private readonly options: HeadlessOptions = {}) {
    // Noon UTC on 1 January 2024 (months count from 0): a fixed start, so a run doesn't depend on
    // the real clock.
    this.time = options.now ?? Date.UTC(2024, 0, 1, 12);
    this.random = seededRandom(options.seed ?? 1);
    this.storage = memoryStorage(options.storage ?? new Map());
    this.content = this.counted(options.content ?? {});
    this.audio = { unlocked: true, play: (_sound, options, onEnded) => this.voice(options, onEnded) };
  }

  now(): number {
    return this.time;
  }

  /** The engine calls this at the start of each frame. */
  advance(seconds: number): void {
    // Timers fire one by one, each with the clock at its due time. From 0, `advance(0.1)` calls an
    // interval of 40 ms at 40 and 80, then sets the clock to 100; the next call is due at 120.
    const end = this.time + seconds * 1000;
    for (;;) {
      let next: Timer | null = null;
      // Searched anew after each call, since a callback may add or clear timers. With equal due
      // times the one added first wins, because only an earlier one replaces it.
      for (const timer of this.timers) if (timer.due <= end && (!next || timer.due < next.due)) next = timer;
      if (!next) break;
      this.time = Math.max(this.time, next.due);
      // Removed or moved on before the callback runs, so the callback may clear its own interval.
      // The next due time counts from the last one, which keeps intervals from drifting.
      if (next.interval === null) this.clearTimeout(next.id);
      else next.due += next.interval;
      next.fn();
    }
    this.time = end;
  }

  setTimeout(fn: () => void, ms: number): number {
    return this.addTimer(fn, ms, null);
  }

  setInterval(fn: () => void, ms: number): number {
    // At least 1 ms: an interval of 0 would stay due for ever, and the loop in `advance` would not
    // end.
    return this.addTimer(fn, ms, Math.max(ms, 1));
  }

  clearTimeout(id: number): void {
    this.timers = this.timers.filter((timer) => timer.id !== id);
  }

  clearInterval(id: number): void {
    this.clearTimeout(id);
  }

  http(request: HttpRequest, done: (answer: HttpAnswer) => void): void {
    // Answers through a timer, so `done` is never called before `http` has returned. The test's
    // handler, too, runs only when that timer fires.
    this.setTimeout(() => done(this.options.http?.(request) ?? { error: 'no network' }), 0);
  }

  view(): { width: number; height: number } {
    return { width: 750, height: this.options.height ?? 1334 };
  }

  query(name: string): string | null {
    return this.options.query?.[name] ?? null;
  }

  language(): string {
    return this.options.language ?? 'en';
  }

  private addTimer(fn: () => void, ms: number, interval: number | null): number {
    // Ids begin at 1, which leaves 0 free to mean no timer. A delay of 0 set inside a callback
    // still fires within the same `advance`.
    this.timers.push({ id: ++this.lastId, fn, due: this.time + Math.max(ms, 0), interval });
    return this.lastId;
  }

  /** Nothing sounds, but it ends when it should. */
  private voice({ loop, duration }: { loop: boolean; duration: number }, onEnded: () => void): Voice {
    // What remains to be played, in milliseconds. A sound of 3 s paused after 1 s keeps 2000, and
    // `resume` sets a timer for just that. Calls of `pause` and `resume` have to alternate, as
    // each pause subtracts the time since the last resume.
    let left = duration * 1000;
    let since = this.time;
    let timer = 0;
    const resume = (): void => {
      since = this.time;
      if (!loop) timer = this.setTimeout(onEnded, left);
    };
    // For a loop the id is still 0, which matches no timer. A stopped voice doesn't call
    // `onEnded`.
    const stop = (): void => this.clearTimeout(timer);
    const pause = (): void => {
      left -= this.time - since;
      stop();
    };
    resume();
    return { volume: 1, pause, resume, stop };
  }

  private counted(bundles: Record<string, MemoryBundle>): ContentSource {
    // A bundle in memory replaces the built one of the same name as a whole; the two aren't mixed.
    const source = (bundle: string): ContentSource =>
      Object.hasOwn(bundles, bundle) ? memoryContent(bundles[bundle]) : builtContent;
    // Lowered in `finally`, so a failed load counts as finished as well; otherwise `settled` would
    // wait for ever.
    const count = async <T>(job: Promise<T>): Promise<T> => {
      this.pending++;
      try {
        return await job;
      } finally {
        this.pending--;
      }
    };
    // `back` waits on the host's clock: content is asked for again only after frames worth 2 s
    // have been played.
    return {
      line: { arrivals: 0, back: () => new Promise((resolve) => this.setTimeout(resolve, AGAIN)) },
      index: (bundle) => count(source(bundle).index(bundle)),
      json: (bundle, file) => count(source(bundle).json(bundle, file)),
      module: (bundle, path) => count(source(bundle).module(bundle, path)),
      texture: async () => null,
      audio: async () => null,
    };
  }
}

/** Plays the engine in frames of 1/60 s; what was loaded meanwhile answers in the next frame. */
export async function runHeadless(seconds: number): Promise<void> {
  // At least one frame, even for 0 seconds; 0.5 s makes 30.
  const frames = Math.max(Math.round(seconds / FRAME), 1);
  for (let i = 0; i < frames; i++) {
    engine.step(FRAME);
    await settled();
  }
}

/** Waits until all content that was asked for is there and nobody waits for a promise. */
export async function settled(): Promise<void> {
  // `setImmediate` lets promise callbacks that are ready run first, so a load they begin is
  // already counted when `pending` is read.
  do await new Promise((resolve) => setImmediate(resolve));
  while ((engine.host as HeadlessHost).pending > 0);
}

function memoryStorage(entries: Map<string, string>): Storage {
  return {
    // An empty text is returned as it is; only a missing key gives null.
    get: (key) => entries.get(key) ?? null,
    set: (key, text) => void entries.set(key, text),
    remove: (key) => void entries.delete(key),
    keys: () => [...entries.keys()],
    clear: () => entries.clear(),
    flush: async () => {},
  };
}

const fileDir = (bundle: string): string => join(ROOT, '.build', 'content', bundle);

async function readJson(bundle: string, file: string): Promise<unknown> {
  return JSON.parse(await readFile(join(fileDir(bundle), file), 'utf8'));
}

const builtContent: ContentSource = {
  async index(bundle) {
    // Checked first, so that a missing build is reported by the bundle's name and not as a file
    // that can't be read.
    if (!existsSync(fileDir(bundle))) throw new Error(`there is no built bundle '${bundle}'`);
    return (await readJson(bundle, 'index.json')) as BundleIndex;
  },
  json: readJson,
  // Imported only when a built prefab is asked for.
  module: async (bundle, path) => (await import('../../.build/content/prefabs')).prefabs[bundle]![path]!(),
  texture: async () => null,
  audio: async () => null,
};

function memoryContent(bundle: MemoryBundle): ContentSource {
  // The file name carries kind and path, for `json` below to take apart: table `shop` is listed as
  // `tables:shop`.
  const files = (kind: 'tables' | 'skeletons' | 'clips') =>
    Object.fromEntries(Object.keys(bundle[kind] ?? {}).map((path) => [path, { file: `${kind}:${path}`, bytes: 0 }]));
  return {
    index: async (name) => ({
      name,
      hash: '',
      textures: [{ file: '', width: 0, height: 0, bytes: 0 }],
      frames: Object.fromEntries(
        Object.entries(bundle.frames ?? {}).map(([path, frame]) => [path, { ...PLAIN_FRAME, ...frame }]),
      ),
      tables: files('tables'),
      skeletons: files('skeletons'),
      clips: files('clips'),
      sounds: Object.fromEntries(
        Object.entries(bundle.sounds ?? {}).map(([path, duration]) => [path, { file: '', bytes: 0, duration }]),
      ),
      prefabs: Object.keys(bundle.prefabs ?? {}),
    }),
    json: async (_, file) => {
      // Split at the first colon only, so a path may contain colons itself. The cast serves the
      // type checker; the kind can be any of the three.
      const split = file.indexOf(':');
      return bundle[file.slice(0, split) as 'tables']?.[file.slice(split + 1)];
    },
    module: async (_, path) => ({ default: bundle.prefabs![path] }),
    texture: async () => null,
    audio: async () => null,
  };
}

/**
 * A whole frame of 100 by 100 on texture 0, the one texture that the index lists.
 */
const PLAIN_FRAME: BuiltFrame = {
  texture: 0,
  x: 0,
  y: 0,
  w: 100,
  h: 100,
  scale: 1,
  width: 100,
  height: 100,
  left: 0,
  top: 0,
};
