import { type Skeleton, stopTweens, tween } from '@/engine';
import { playOnce } from '../shared/playOnce';
import { HeroLook } from '../shooter/view/HeroLook';

const RED = 0xff7a6b;
const WHITE = 0xffffff;

/** A hero on his biscuit. */
export class GuestLook extends HeroLook {
  /** Hearts that rise when the party heals. */
  hpAdd!: Skeleton;

  /** Many small heals are one. */
  heal(): void {
    if (!this.hpAdd.node.active) playOnce(this.hpAdd, 'hit');
  }

  hurt(): void {
    const { node } = this.itemRole;
    stopTweens(node);
    tween(node).to(0.1, { tint: RED }).delay(0.2).to(0.1, { tint: WHITE }).start();
  }
}
