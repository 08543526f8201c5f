import { ImageSource, Texture, type WebGLRenderer } from 'pixi.js';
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
  /** Null while the picture is being decoded again. */
  page: Page | null;
  bytes: number;
  lastDrawn: number;
}

/** Textures beyond this many bytes give way, those first that were not drawn for longest. */
const BUDGET = 192 * 2 ** 20;
/** Small pictures are drawn from a copy of half the size; in smaller copies neighbours would run together. */
const SMALLEST = 1;
/** Frames for which a texture is safe after it was drawn. */
const SAFE = 600;

/** The textures in the drawing memory. They come there when they are first drawn. */
export class Pictures {
  readonly white = new Page(Texture.WHITE.source);
  private readonly entries = new Map<TextureFile, Entry>();
  private bytes = 0;
  private frame = 0;

  constructor(private readonly renderer: WebGLRenderer) {}

  /** Null while there is nothing to draw. */
  page(texture: unknown): Page | null {
    const file = texture as TextureFile | null;
    if (!file) return null;
    const entry = this.entries.get(file) ?? this.add(file);
    entry.lastDrawn = this.frame;
    return entry.page;
  }

  nextFrame(): void {
    this.frame++;
    if (this.bytes > BUDGET && this.frame % 60 === 0) this.makeRoom();
  }

  /** The drawing memory is gone: everything comes back from its file. */
  forget(): void {
    for (const file of this.entries.keys()) this.drop(file);
  }

  private add(file: TextureFile): Entry {
    const entry: Entry = { page: null, bytes: file.width * file.height * 4, lastDrawn: this.frame };
    this.entries.set(file, entry);
    this.bytes += entry.bytes;
    if (file.bitmap) {
      entry.page = this.upload(file.bitmap);
      file.bitmap = null;
    } else void this.decode(file, entry);
    return entry;
  }

  private async decode(file: TextureFile, entry: Entry): Promise<void> {
    try {
      const bitmap = await file.decode();
      if (this.entries.get(file) === entry) entry.page = this.upload(bitmap);
      else bitmap.close();
    } catch (error) {
      log.error('a texture could not be decoded:', error);
    }
  }

  private upload(bitmap: ImageBitmap): Page {
    const { gl, texture } = this.renderer;
    const mips = { autoGenerateMipmaps: true, mipmapFilter: 'linear' } as const;
    const source = new ImageSource({ resource: bitmap, alphaMode: 'premultiplied-alpha', ...mips });
    source.autoGarbageCollect = false;
    texture.bind(source);
    gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_MAX_LEVEL, SMALLEST);
    bitmap.close();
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
