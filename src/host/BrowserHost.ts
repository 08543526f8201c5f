import { engine, type Host, type Sheet, type TextField, type TextFieldOptions } from '@/engine';
import { BrowserAudio } from './BrowserAudio';
import { BrowserContent, type PrefabModules } from './BrowserContent';
import { BrowserFonts } from './BrowserFonts';
import { http } from './http';
import { line } from './Line';
import { PageWindow } from './PageWindow';
import { SaveLock } from './SaveLock';
import { SaveStore } from './SaveStore';
import { TypingField } from './TypingField';
import { WallClock } from './WallClock';

const SAVE = 'gear-ages';
const FRAME = 1000 / 60;

/** A page in a browser. */
export class BrowserHost implements Host {
  readonly window: PageWindow;
  readonly storage: SaveStore;
  readonly save = new SaveLock(SAVE);
  readonly audio = new BrowserAudio();
  readonly content: BrowserContent;
  readonly fonts: BrowserFonts;
  readonly http = http;
  /** This page can't play on: another one has the save from now on, or a longer save has turned up. */
  onSaveLost: (why: 'elsewhere' | 'longerSave') => void = () => {};
  private readonly clock = new WallClock();
  private readonly parameters = new URLSearchParams(location.search);
  private tick: ((timestamp: number) => void) | null = null;
  /** Time of the last picture, and the time stamp that the engine got for it. */
  private picture = 0;
  private stamp = 0;
  private hidden = false;
  private hasLostSave = false;

  constructor(element: HTMLElement, content: string, prefabs: PrefabModules) {
    this.window = new PageWindow(element);
    this.storage = new SaveStore(
      SAVE,
      allowed(() => globalThis.indexedDB),
      allowed(() => globalThis.localStorage),
    );
    this.content = new BrowserContent(content, prefabs, this.audio);
    this.fonts = new BrowserFonts(`${content}/fonts`, async () => (await this.content.catalog()).fonts);
    addEventListener('online', () => line.wake());
    this.save.onAsked = () => {
      // The game's records have something to write, too.
      engine.emit('hide');
      return this.storage.release();
    };
    this.save.onLost = () => this.loseSave('elsewhere');
    this.storage.onOvertaken = () => this.loseSave('longerSave');
  }

  /** Reads the save. Only the page that has the save's lock may do it. */
  async openStorage(): Promise<void> {
    await this.storage.open();
    void navigator.storage?.persist?.().catch(() => {});
  }

  /** Whole frames for each picture, and the clock as much faster: for play tests. */
  get speed(): number {
    return this.clock.speed;
  }
  set speed(speed: number) {
    this.clock.speed = speed;
  }

  now(): number {
    return this.clock.now();
  }
  setTimeout(fn: () => void, ms: number): number {
    return this.clock.setTimeout(fn, ms);
  }
  setInterval(fn: () => void, ms: number): number {
    return this.clock.setInterval(fn, ms);
  }
  clearTimeout(id: number): void {
    this.clock.clear(id);
  }
  clearInterval(id: number): void {
    this.clock.clear(id);
  }

  view(): { width: number; height: number } {
    return { width: this.window.width, height: this.window.height };
  }

  query(name: string): string | null {
    return this.parameters.get(name);
  }

  language(): string {
    return navigator.language;
  }

  /** Loads the fonts of one of the game's languages. */
  useLanguage(language: string): Promise<void> {
    return this.fonts.use(language);
  }

  openUrl(url: string): void {
    window.open(url, '_blank', 'noopener');
  }

  sheet(width: number, height: number): Sheet {
    const canvas = new OffscreenCanvas(width, height);
    const decode = (): Promise<ImageBitmap> => createImageBitmap(canvas, { premultiplyAlpha: 'premultiply' });
    return { pen: canvas.getContext('2d')!, texture: { width, height, bitmap: null, decode } };
  }

  vibrate(ms: number): void {
    navigator.vibrate?.(ms);
  }

  watchMotion(): void {
    addEventListener('devicemotion', reportMotion);
  }

  editText(options: TextFieldOptions): TextField {
    return new TypingField(this.window.element, this.window.lastTouch, options);
  }

  /** Starts the frames, and reports what happens on the page. */
  frames(tick: (timestamp: number) => void): void {
    this.tick = tick;
    this.window.onTouch = (phase, id, x, y) => {
      if (phase === 'start') TypingField.open?.close();
      engine.touch(phase, id, x, y);
    };
    this.window.onResize = () => engine.resize();
    addEventListener('keydown', (event) => !event.repeat && engine.emit('keydown', event.code));
    addEventListener('offline', () => engine.emit('offline'));
    addEventListener('keyup', (event) => engine.emit('keyup', event.code));
    // Browsers differ in which of the two they report when a page closes.
    document.addEventListener('visibilitychange', () => this.setHidden(document.hidden));
    addEventListener('pagehide', () => {
      this.setHidden(true);
      this.storage.rest();
    });
    addEventListener('pageshow', () => {
      this.storage.wake();
      this.setHidden(document.hidden);
    });
    requestAnimationFrame(this.onPicture);
  }

  private readonly onPicture = (now: number): void => {
    requestAnimationFrame(this.onPicture);
    const passed = this.speed === 1 ? now - this.picture : FRAME;
    this.picture = now;
    for (let i = 0; i < this.speed; i++) {
      this.stamp += passed;
      this.tick!(this.stamp);
    }
  };

  private loseSave(why: 'elsewhere' | 'longerSave'): void {
    this.storage.stop();
    this.setHidden(true);
    this.hasLostSave = true;
    this.onSaveLost(why);
  }

  private setHidden(hidden: boolean): void {
    if (this.hasLostSave) return;
    if (hidden !== this.hidden) {
      this.hidden = hidden;
      if (hidden) {
        this.window.cancelTouches();
        this.audio.hide();
      } else this.audio.show();
      engine.emit(hidden ? 'hide' : 'show');
    }
    if (!hidden) return;
    this.storage.keepCopy();
    void this.storage.flush();
  }
}

/** Merely asking for them fails where the browser forbids site data. */
function allowed<T>(ask: () => T): T | null {
  try {
    return ask() ?? null;
  } catch {
    return null;
  }
}

function reportMotion({ acceleration }: DeviceMotionEvent): void {
  if (acceleration) engine.emit('devicemotion', { acceleration });
}
