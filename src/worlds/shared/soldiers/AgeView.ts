import { assets, type Label, type Sprite, SpriteFrame } from '@/engine';
import { BaseCtrl } from '@/framework';
import type { AgeRow } from '@/player';
import type { WorldArt } from '../PlayedWorld';

/** An age as one sees it from its gate: the base in its landscape, and the name. */
export class AgeView extends BaseCtrl {
  sprIcon!: Sprite;
  /** The landscape. */
  view: Sprite | null = null;
  labName: Label | null = null;
  private row: AgeRow | null = null;

  show(row: AgeRow, { homes, postcards }: WorldArt): void {
    if (this.labName) this.labName.text = this.T(row.name);
    if (row === this.row) return;
    this.row = row;
    this.load(this.sprIcon, homes, row.sprDown, row);
    this.load(this.view, postcards.bundle, postcards.folder + row.bg, row);
  }

  private load(sprite: Sprite | null, bundle: string, path: string, row: AgeRow): void {
    if (!sprite) return;
    // What is in memory already is seen at once.
    sprite.frame = assets.getBundle(bundle)?.get(path, SpriteFrame) ?? null;
    const isWanted = () => row === this.row;
    this.loadLasting(bundle, path, SpriteFrame, isWanted, (frame) => {
      sprite.frame = frame;
    });
  }
}
