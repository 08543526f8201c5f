import { type Node, tween } from '@/engine';
import { LANE } from '../layout';
import { ItemTroop } from './ItemTroop';

const DROP = { height: 620, seconds: 0.38 };
const SQUASH = { x: 1.2, y: 0.8 };

export class ItemTroopBoss extends ItemTroop {
  protected override get size(): number {
    return LANE.boss;
  }

  /** Too heavy for that. */
  override drop(): void {}

  /** Comes down from the sky; the rules have it stand there already. */
  arrive(landed: () => void): void {
    const { spAni, size } = this;
    if (!spAni) return;
    tween<Node>(spAni.node)
      .set({ y: DROP.height })
      .to(DROP.seconds, { y: 0 }, { easing: 'quadIn' })
      .call(landed)
      .to(0.06, { scaleX: size * SQUASH.x, scaleY: size * SQUASH.y })
      .to(0.22, { scaleX: size, scaleY: size }, { easing: 'backOut' })
      .start();
  }
}
