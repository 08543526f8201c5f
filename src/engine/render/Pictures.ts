import { Texture, TextureSource, type WebGLRenderer } from 'pixi.js';
import { log } from '../log';
import { Page } from './Batch';

/** What `ContentSource.texture` has to give this renderer. */
export interface TextureFile {
  readonly width: number;
  readonly height: number;
  /** Decoded (with premultiplied alpha) for the first drawing; the renderer closes it after use. */
  bitmap: ImageBitmap | null;
  /** For later ones. */
  decode(): Promise<ImageBitmap>;
}

interface Entry {
  file: TextureFile;
  /** Null until all of it is there. */
  page: Page | null;
  bytes: number;
  lastDrawn: number;
  ready: Promise<void>;
  tell(): void;
}

/** Textures beyond this many bytes give way, those first that were not drawn for longest. */
const BUDGET = 192 * 2 ** 20;
/** Small pictures are drawn from a copy of half the size; in smaller copies neighbours would run together. */
const SIZES = 2;
/**
 * Pixels that go to the drawing memory in one go. For pieces of twice the size Chromium takes ten times as long; Firefox
 * and WebKit prepare the whole picture for each piece.
 */
const PIECE = globalThis.navigator?.userAgent.includes('Chrome') ? 2 ** 17 : Number.POSITIVE_INFINITY;
/** Milliseconds after which others get their turn. */
const MOMENT = 2;
/** Milliseconds after which a texture that could not be brought is brought again, if it is drawn. */
const AGAIN = 1000;
/** Frames for which a texture is safe after it was drawn. */
const SAFE = 600;

/**
 * The textures in the drawing memory. They come there in small pieces between the frames: ahead of time by `prepare`, or
 * when they are first drawn.
 */
export class Pictures {
  readonly white = new Page(Texture.WHITE.source);
  private readonly entries = new Map<TextureFile, Entry>();
  private bytes = 0;
  /** What is on its way to the drawing memory, the next one last. */
  private readonly waiting: Entry[] = [];
  private isBringing = false;
  private missing = 0;
  /** Nothing was missing in the last picture. */
  isWhole = true;
  private frame = 0;

  constructor(private readonly renderer: WebGLRenderer) {}

  /** Null while there is nothing to draw. */
  page(texture: unknown): Page | null {
    const file = texture as TextureFile | null;
    if (!file) return null;
    const entry = this.entries.get(file) ?? this.add(file);
    entry.lastDrawn = this.frame;
    if (!entry.page) {
      this.missing++;
      this.hurry(entry);
    }
    return entry.page;
  }

  nextFrame(): void {
    this.frame++;
    this.isWhole = this.missing === 0;
    this.missing = 0;
    if (this.bytes > BUDGET && this.frame % 60 === 0) this.makeRoom();
  }

  /** The drawing memory is gone: everything comes back from its file. */
  forget(): void {
    for (const file of this.entries.keys()) this.drop(file);
  }

  /** Ends when the texture can be drawn. */
  prepare(file: TextureFile): Promise<void> {
    return (this.entries.get(file) ?? this.add(file)).ready;
  }

  private add(file: TextureFile): Entry {
    let tell = (): void => {};
    const ready = new Promise<void>((resolve) => (tell = resolve));
    const entry: Entry = { file, page: null, bytes: file.width * file.height * 4, lastDrawn: this.frame, ready, tell };
    this.entries.set(file, entry);
    this.bytes += entry.bytes;
    this.waiting.unshift(entry);
    void this.bringAll();
    return entry;
  }

  /** Somebody looks at the place where it should be. */
  private hurry(entry: Entry): void {
    const place = this.waiting.indexOf(entry);
    if (place >= 0) this.waiting.push(...this.waiting.splice(place, 1));
  }

  /** One after the other: two at a time would take twice as much of a frame. */
  private async bringAll(): Promise<void> {
    if (this.isBringing) return;
    this.isBringing = true;
    for (let entry = this.waiting.pop(); entry; entry = this.waiting.pop()) {
      await this.bring(entry).catch((error) => {
        log.error('a texture could not be brought:', error);
        // A phone is short of memory for moments.
        setTimeout(() => this.entries.get(entry.file) === entry && this.drop(entry.file), AGAIN);
      });
      entry.tell();
    }
    this.isBringing = false;
  }

  private async bring(entry: Entry): Promise<void> {
    const { file } = entry;
    const bitmap = file.bitmap ?? (await file.decode());
    file.bitmap = null;
    const page = await this.upload(bitmap);
    bitmap.close();
    if (this.entries.get(file) === entry) entry.page = page;
    else page.source.destroy();
  }

  private async upload(bitmap: ImageBitmap): Promise<Page> {
    const { gl, texture } = this.renderer;
    const { width, height } = bitmap;
    const source = new TextureSource({
      width,
      height,
      mipLevelCount: SIZES,
      mipmapFilter: 'linear',
      alphaMode: 'premultiplied-alpha',
    });
    source.autoGarbageCollect = false;
    const rows = Math.max(1, Math.floor(PIECE / width));
    let began = performance.now();
    for (let y = 0; y < height; y += rows) {
      texture.bindSource(source, 0);
      gl.pixelStorei(gl.UNPACK_SKIP_ROWS, y);
      gl.texSubImage2D(gl.TEXTURE_2D, 0, 0, y, width, Math.min(rows, height - y), gl.RGBA, gl.UNSIGNED_BYTE, bitmap);
      gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
      if (performance.now() - began < MOMENT) continue;
      await nextTask();
      began = performance.now();
    }
    texture.bindSource(source, 0);
    gl.generateMipmap(gl.TEXTURE_2D);
    return new Page(source);
  }

  private makeRoom(): void {
    const idle = [...this.entries].filter(([, entry]) => entry.lastDrawn < this.frame - SAFE);
    for (const [file] of idle.sort(([, one], [, other]) => one.lastDrawn - other.lastDrawn)) {
      if (this.bytes > BUDGET) this.drop(file);
    }
  }

  private drop(file: TextureFile): void {
    const entry = this.entries.get(file)!;
    entry.page?.source.destroy();
    this.bytes -= entry.bytes;
    this.entries.delete(file);
  }
}

/** Lets the browser draw and answer touches; timers would crawl in a hidden page. */
function nextTask(): Promise<void> {
  return new Promise((resolve) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => {
      port1.close();
      resolve();
    };
    port2.postMessage(null);
  });
}
