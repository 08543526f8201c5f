import { assets, type Skeleton, SkeletonData, Sprite, SpriteFrame } from '@/engine';
import { BaseCtrl } from '@/framework';
import type { Landscapes } from './HubWorld';

/** The light of a time line, by its art cycle: noon, a pink evening, winter, a golden autumn. */
const LIGHT = [0xffffff, 0xffc8dc, 0xc9dcff, 0xfff0b0];

/** The picture of an age, and what moves in it. */
export class HubLandscape extends BaseCtrl {
  /** Shown while nobody fights. */
  life: Skeleton | null = null;
  private name = '';

  show(name: string, { bundle, still, moving }: Landscapes, cycle = 1): void {
    const pictures = this.node.getComponentsInChildren(Sprite);
    const { life } = this;
    for (const { node } of life ? [...pictures, life] : pictures) node.tint = LIGHT[cycle - 1] ?? LIGHT[0]!;
    if (name === this.name) return;
    this.name = name;
    const draw = (frame: SpriteFrame): void => {
      for (const picture of pictures) picture.frame = frame;
    };
    // What is in memory already is seen at once.
    const ready = assets.getBundle(bundle)?.get(still + name, SpriteFrame);
    if (ready) draw(ready);
    const isWanted = () => name === this.name;
    this.loadLasting(bundle, still + name, SpriteFrame, isWanted, draw);
    if (!life || moving === undefined) return;
    this.loadLasting(bundle, moving + name, SkeletonData, isWanted, (data) => {
      life.data = data;
      life.setAnimation(0, 'default', true);
    });
  }
}
