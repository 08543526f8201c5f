/*
 * Draws a sprite from rectangles that are worked out only when the painter is stale. The frame's
 * box is stretched, sliced or tiled to the node's size, cut for a straight filling, moved by the
 * anchor and mapped to the texture page, in this order. A radial filling becomes a fan of
 * triangles instead. Painting then only adds tint and alpha and hands the result to the batch.
 */
import type { Sprite } from '../ui/Sprite';
import type { Batch, Matrix } from './Batch';
import { packColor } from './color';
import { boxOf, pageMap } from './frames';
import { Painter } from './Painter';
import { cut, fillEnds, type Quads, sector, stretched, tiled } from './spriteQuads';

export class SpritePainter extends Painter<Sprite> {
  /** Rectangles in the node's space, each followed by its texture coordinates. */
  private quads: Quads = [];
  private fan: Fan | null = null;

  /**
   * Stays null without a usable frame; the lookup then gives no page and nothing is drawn.
   */
  private texture: unknown = null;
  /** The frame has no grey variant of its own. */
  private fade = false;

  override paint(batch: Batch, place: Matrix): void {
    if (this.stale) this.prepare();
    const page = this.studio.pictures.page(this.texture);
    if (!page) return;
    const { quads, fan } = this;
    const color = packColor(this.node.tint, this.alpha);
    batch.grey = this.fade;
    if (fan) batch.triangles(place, page, fan.positions, fan.uvs, fan.indices, color);
    for (let i = 0; i < quads.length; i += 8) {
      batch.quad(
        place,
        page,
        quads[i]!,
        quads[i + 1]!,
        quads[i + 2]!,
        quads[i + 3]!,
        quads[i + 4]!,
        quads[i + 5]!,
        quads[i + 6]!,
        quads[i + 7]!,
        color,
      );
    }
    // The batch is shared: left on, this would turn the painters that follow grey too.
    batch.grey = false;
  }

  private prepare(): void {
    const { frame, type, fillDir, fillStart, fillRange, fillCenter, grey } = this.part;
    const { width, height, anchorX, anchorY } = this.node;
    this.stale = false;
    this.fan = null;
    this.quads = [];
    this.texture = null;
    if (!frame?.place) return;
    // A grey texture of the frame's own is preferred; without one the normal texture is drawn and
    // the batch makes it grey.
    this.texture = (grey && frame.greyTexture) || frame.texture;
    this.fade = grey && !frame.greyTexture;
    const box = boxOf(frame);
    let quads = type === 'tiled' ? tiled(box, width, height) : stretched(box, width, height, type === 'sliced');
    if (type === 'filled' && fillDir !== 'radial') {
      // The ends are fractions of the node: 0.25 and 0.75 of a width of 200 keep 50 to 150. The
      // cut comes before the anchor is taken off, while positions still count from the node's
      // corner.
      const [from, to] = fillEnds(fillStart, fillRange);
      quads =
        fillDir === 'horizontal'
          ? cut(quads, from * width, 0, to * width, height)
          : cut(quads, 0, from * height, width, to * height);
    }
    const toPage = pageMap(frame, grey);
    for (let i = 0; i < quads.length; i += 8) {
      // Goes over the two corners of a quad; the texture coordinates of each stand four numbers
      // further on. With anchor 0.5 and width 100, x runs from -50 to 50.
      for (let side = i; side < i + 4; side += 2) {
        quads[side]! -= anchorX * width;
        quads[side + 1]! -= anchorY * height;
        [quads[side + 4], quads[side + 5]] = toPage(quads[side + 4]!, quads[side + 5]!);
      }
    }
    this.quads = quads;
    if (type === 'filled' && fillDir === 'radial') {
      // The quads have already been moved by the anchor, so the centre has to be moved as well.
      const center = [(fillCenter.x - anchorX) * width, (fillCenter.y - anchorY) * height] as const;
      this.fan = fanOf(quads, sector(quads, ...center, fillStart, fillRange));
      // Otherwise the full rectangle would be drawn over the fan.
      this.quads = [];
    }
  }
}

interface Fan {
  positions: number[];
  uvs: number[];
  indices: number[];
}

/** Triangles around the outline's first point, with the texture coordinates that the quad has there. */
function fanOf([x0, y0, x1, y1, u0, v0, u1, v1]: Quads, positions: number[]): Fan {
  const uvs: number[] = [];
  const indices: number[] = [];
  for (let i = 0; i < positions.length; i += 2) {
    // In proportion to the position: a quarter of the way across, with u from 0.2 to 0.6, gives
    // 0.3.
    uvs.push(u0! + ((positions[i]! - x0!) / (x1! - x0!)) * (u1! - u0!));
    uvs.push(v0! + ((positions[i + 1]! - y0!) / (y1! - y0!)) * (v1! - v0!));
    // Five points give the triangles 0 1 2, 0 2 3 and 0 3 4; fewer than three give none.
    if (i >= 4) indices.push(0, i / 2 - 1, i / 2);
  }
  return { positions, uvs, indices };
}
