import type { SpriteFrame } from '../assets';
import { Drawable } from './Drawable';
import { fields } from './fields';

/**
 * `raw`: the whole picture's size. `trimmed`: that of the part which isn't transparent, and only that part is drawn.
 * `custom`: the node's own. `auto`: `raw`, until the node is given a size.
 */
export type SizeMode = 'auto' | 'custom' | 'trimmed' | 'raw';

/** A picture: as it is, stretched between fixed edges, repeated, or shown in part. */
export class Sprite extends Drawable {
  static override readonly props: readonly string[] = ['fitWidth', 'fitHeight'];
  declare frame: SpriteFrame | null;
  declare type: 'simple' | 'sliced' | 'tiled' | 'filled';
  declare fillDir: 'horizontal' | 'vertical' | 'radial';
  /** Where the shown part begins, 0 to 1: from the left, from below, or counter-clockwise from the right. */
  declare fillStart: number;
  /** How much is shown, 0 to 1; a negative part lies before `fillStart`. */
  declare fillRange: number;
  /** Of a radial fill, 0 to 1 across the picture. */
  declare fillCenter: { x: number; y: number };
  declare sizeMode: SizeMode;
  declare grey: boolean;
  /** The size taken from a frame, by which `auto` knows whether the node was given another one. */
  private fitWidth = 0;
  private fitHeight = 0;

  override changed(): void {
    this.fit();
    super.changed();
  }

  private fit(): void {
    const { frame, node, sizeMode } = this;
    if (!frame || sizeMode === 'custom') return;
    if (sizeMode === 'auto' && (node.width !== this.fitWidth || node.height !== this.fitHeight)) return;
    const cut = sizeMode === 'trimmed' ? frame.place : null;
    this.fitWidth = cut ? cut.w / cut.scale : frame.width;
    this.fitHeight = cut ? cut.h / cut.scale : frame.height;
    node.setSize(this.fitWidth, this.fitHeight);
  }
}

fields(Sprite, {
  sizeMode: 'auto',
  frame: null,
  type: 'simple',
  fillDir: 'horizontal',
  fillStart: 0,
  fillRange: 1,
  fillCenter: { x: 0.5, y: 0.5 },
  grey: false,
});
