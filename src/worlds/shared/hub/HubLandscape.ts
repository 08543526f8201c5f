import { assets, type Skeleton, SkeletonData, Sprite, SpriteFrame } from '@/engine';
import { BaseCtrl } from '@/framework';
import type { Landscapes } from './HubWorld';

/** The picture of an age, and what moves in it. */
export class HubLandscape extends BaseCtrl {
  /** Shown while nobody fights. */
  life: Skeleton | null = null;
  /** Landscapes of two bundles may have the same name. */
  private shown = '';

  show(name: string, { bundle, still, moving }: Landscapes): void {
    const place = `${bundle}/${still}${name}`;
    if (place === this.shown) return;
    this.shown = place;
    const sprite = this.getComponent(Sprite)!;
    // What is in memory already is seen at once.
    sprite.frame = assets.getBundle(bundle)?.get(still + name, SpriteFrame) ?? sprite.frame;
    this.loadSpriteFrame(bundle, still + name, (frame) => {
      if (place === this.shown) sprite.frame = frame;
    });
    const { life } = this;
    if (!life || moving === undefined) return;
    this.loadResFromBundle(bundle, moving + name, SkeletonData, (data) => {
      if (place !== this.shown) return;
      life.data = data;
      life.setAnimation(0, 'default', true);
    });
  }
}
