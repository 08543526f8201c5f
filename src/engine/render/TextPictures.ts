import { Texture, TextureSource, type WebGLRenderer } from 'pixi.js';
import type { TextRun } from '../ui/text/TextLayout';
import { Page } from './Batch';
import { Shelves, type Slot } from './Shelves';

/** A drawn text: where it stands on its page, and its rectangle around the text's baseline start, in units. */
export interface TextPicture {
  page: Page;
  uv: [number, number, number, number];
  left: number;
  bottom: number;
  right: number;
  top: number;
}

interface Entry extends TextPicture {
  key: string;
  home: TextPage;
  slot: Slot;
  uses: number;
}

interface TextPage {
  page: Page;
  shelves: Shelves;
}

const WIDTH = 2048;
const HEIGHT = 1024;
/** Free pixels around each text, which are not shown: what was written there before, and neighbours, don't shine in. */
const GAP = 1;
const SHADOW = 0.06;

/**
 * Draws texts into shared pages, each text of a style once. A text that nobody shows any more stays until its place is
 * needed.
 */
export class TextPictures {
  /** CSS names of the fonts in use, best first. */
  families = 'sans-serif';
  private readonly entries = new Map<string, Entry>();
  private readonly pages: TextPage[] = [];
  private readonly canvas = document.createElement('canvas');
  private readonly pen = this.canvas.getContext('2d', { willReadFrequently: true })!;

  constructor(private readonly renderer: WebGLRenderer) {}

  /** `scale`: pixels per unit. Every call needs a `release`. */
  take(run: TextRun, shadow: boolean, scale: number): TextPicture {
    const { text, size, color, outline, outlineWidth, letterSpacing } = run;
    const key = [size, color, outline, outlineWidth, letterSpacing, shadow, scale, this.families, text].join('|');
    const entry = this.entries.get(key) ?? this.draw(key, run, shadow, scale);
    entry.uses++;
    // The youngest stand last, and the oldest go first.
    this.entries.delete(key);
    this.entries.set(key, entry);
    return entry;
  }

  release(picture: TextPicture): void {
    (picture as Entry).uses--;
  }

  /** The drawing memory was lost: everything has to be taken anew. */
  forget(): void {
    for (const { page } of this.pages) page.source.destroy();
    this.pages.length = 0;
    this.entries.clear();
  }

  private draw(key: string, run: TextRun, shadow: boolean, scale: number): Entry {
    const { size, color, outline, outlineWidth } = run;
    const { canvas, pen } = this;
    this.setFont(run, scale);
    const box = pen.measureText(run.text);
    const edge = (outline === null ? 0 : outlineWidth * scale) + GAP;
    const drop = shadow ? size * SHADOW * scale : 0;
    const left = Math.ceil(box.actualBoundingBoxLeft + edge);
    const up = Math.ceil(box.actualBoundingBoxAscent + edge);
    const width = Math.min(left + Math.ceil(box.actualBoundingBoxRight + edge), WIDTH);
    const height = Math.min(up + Math.ceil(box.actualBoundingBoxDescent + edge + drop), HEIGHT);
    canvas.width = Math.max(1, width);
    canvas.height = Math.max(1, height);
    this.setFont(run, scale);
    pen.lineJoin = 'round';
    pen.lineWidth = outlineWidth * 2 * scale;
    if (shadow) this.write(run, left, up + drop, outline ?? 0, outline);
    this.write(run, left, up, color, outline);
    const { home, slot } = this.place(canvas.width, canvas.height);
    this.upload(home.page, slot);
    const entry: Entry = {
      ...{ key, home, slot, uses: 0, page: home.page },
      uv: [
        ...[(slot.x + GAP) / WIDTH, (slot.y + GAP) / HEIGHT],
        ...[(slot.x + slot.width - GAP) / WIDTH, (slot.y + slot.height - GAP) / HEIGHT],
      ] as TextPicture['uv'],
      left: (GAP - left) / scale,
      right: (slot.width - GAP - left) / scale,
      top: (up - GAP) / scale,
      bottom: (up + GAP - slot.height) / scale,
    };
    this.entries.set(key, entry);
    return entry;
  }

  /** A canvas forgets its settings when its size changes. */
  private setFont({ size, letterSpacing }: TextRun, scale: number): void {
    this.pen.font = `${size * scale}px ${this.families}`;
    this.pen.letterSpacing = `${letterSpacing * scale}px`;
  }

  private write({ text }: TextRun, x: number, y: number, color: number, outline: number | null): void {
    if (outline !== null) {
      this.pen.strokeStyle = css(outline);
      this.pen.strokeText(text, x, y);
    }
    this.pen.fillStyle = css(color);
    this.pen.fillText(text, x, y);
  }

  private place(width: number, height: number): { home: TextPage; slot: Slot } {
    const found = this.find(width, height);
    if (found) return found;
    for (const entry of this.entries.values()) {
      if (entry.uses > 0) continue;
      this.entries.delete(entry.key);
      entry.home.shelves.giveBack(entry.slot);
      const slot = entry.home.shelves.take(width, height);
      if (slot) return { home: entry.home, slot };
    }
    const source = new TextureSource({ width: WIDTH, height: HEIGHT, alphaMode: 'premultiplied-alpha' });
    source.autoGarbageCollect = false;
    const home = { page: new Page(source), shelves: new Shelves(WIDTH, HEIGHT) };
    this.pages.push(home);
    return { home, slot: home.shelves.take(width, height)! };
  }

  private find(width: number, height: number): { home: TextPage; slot: Slot } | null {
    for (const home of this.pages) {
      const slot = home.shelves.take(width, height);
      if (slot) return { home, slot };
    }
    return null;
  }

  private upload({ source }: Page, { x, y }: Slot): void {
    const { gl, texture } = this.renderer;
    // A page that is bound already would leave another unit active, and the text would land in that one's picture.
    texture.bind(Texture.EMPTY);
    texture.bind(source);
    const before = gl.getParameter(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL);
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, true);
    gl.texSubImage2D(gl.TEXTURE_2D, 0, x, y, gl.RGBA, gl.UNSIGNED_BYTE, this.canvas);
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, before);
  }
}

const css = (color: number): string => `#${color.toString(16).padStart(6, '0')}`;
