import { Label } from '../ui/Label';
import type { TextDrawable } from '../ui/TextDrawable';
import type { TextRun } from '../ui/text/TextLayout';
import { TextMetrics } from '../ui/text/TextMetrics';
import type { Batch, Matrix } from './Batch';
import { packColor } from './color';
import { boxOf, pageMap } from './frames';
import { Painter } from './Painter';
import { stretched } from './spriteQuads';
import type { TextPicture } from './TextPictures';

interface Piece {
  picture: TextPicture;
  x: number;
  y: number;
}

/** Text that is shown larger than this, compared with what was drawn, is drawn anew. */
const BLUR = 1.3;
const LARGEST = 4;

/** Labels and rich text: each run is one picture; numbers that change all the time are put together from their digits. */
export class TextPainter extends Painter<TextDrawable> {
  private pieces: Piece[] = [];
  private icons: TextRun[] = [];
  /** Size at which the text was drawn, compared with an unscaled node. */
  private zoom = 1;
  private readonly snapped: Matrix = new Float64Array(6);

  override paint(batch: Batch, place: Matrix): void {
    const size = Math.hypot(place[0]!, place[1]!);
    if (this.stale || (size > this.zoom * BLUR && this.zoom < LARGEST)) this.prepare(size);
    const color = packColor(this.part.node.tint, this.alpha);
    for (const piece of this.pieces) {
      const { page, uv, left, bottom, right, top } = piece.picture;
      const { x, y } = piece;
      const at = this.snap(place, x + left, y + top);
      batch.quad(at, page, x + left, y + bottom, x + right, y + top, uv[0], uv[3], uv[2], uv[1], color);
    }
    for (const icon of this.icons) this.paintIcon(batch, place, icon, color);
  }

  override rest(): void {
    super.rest();
    for (const { picture } of this.pieces) this.studio.texts.release(picture);
    this.pieces = [];
  }

  private prepare(size: number): void {
    this.rest();
    this.stale = false;
    this.zoom = size > BLUR ? Math.min(Math.ceil(size * 2) / 2, LARGEST) : 1;
    const runs = this.part.layoutRuns();
    const { digits = false, shadow = false } = this.part instanceof Label ? this.part : {};
    this.icons = runs.filter((run) => run.frame);
    for (const run of runs) {
      if (!run.text) continue;
      if (digits) this.addDigits(run, shadow);
      else this.add(run, shadow, run.x);
    }
  }

  private add(run: TextRun, shadow: boolean, x: number): void {
    const picture = this.studio.texts.take(run, shadow, this.studio.scale * this.zoom);
    this.pieces.push({ picture, x, y: run.y });
  }

  /** All outlines come first: each would cover a part of the digit before it. */
  private addDigits(run: TextRun, shadow: boolean): void {
    const { outline, size, letterSpacing } = run;
    const layers =
      outline === null
        ? [run]
        : [
            { ...run, color: outline },
            { ...run, outline: null },
          ];
    layers.forEach((layer, i) => {
      let { x } = run;
      for (const text of run.text) {
        if (text !== ' ') this.add({ ...layer, text }, shadow && i === 0, x);
        x += TextMetrics.width(text, size, letterSpacing);
      }
    });
  }

  private paintIcon(batch: Batch, place: Matrix, { frame, x, y, width, height }: TextRun, color: number): void {
    const page = frame?.place && this.studio.pictures.page(frame.texture);
    if (!page) return;
    const [x0, y0, x1, y1, s0, t0, s1, t1] = stretched(boxOf(frame), width, height, false) as Required<number[]>;
    const toPage = pageMap(frame);
    batch.quad(place, page, x + x0!, y + y0!, x + x1!, y + y1!, ...toPage(s0!, t0!), ...toPage(s1!, t1!), color);
  }

  /** Upright text in its own size is sharp only when its pixels meet those of the screen. */
  private snap(place: Matrix, left: number, top: number): Matrix {
    const { scale } = this.studio;
    if (place[1] !== 0 || place[2] !== 0 || place[0] !== this.zoom || place[3] !== this.zoom) return place;
    const { snapped } = this;
    snapped.set(place);
    snapped[4]! += nudge((place[0]! * left + place[4]!) * scale) / scale;
    snapped[5]! += nudge((place[3]! * top + place[5]!) * scale) / scale;
    return snapped;
  }
}

const nudge = (pixel: number): number => Math.round(pixel) - pixel;
