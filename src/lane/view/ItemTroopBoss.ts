import { type Node, tween, type Vec2 } from '@/engine';
import { LANE } from '../layout';
import { ItemTroop } from './ItemTroop';

const DROP = { height: 620, seconds: 0.38 };
const SQUASH = { x: 1.2, y: 0.8 };
/** Where his numbers begin, as a share of his height: over his head stand the bars of the battle. */
const CHEST = 0.5;

export class ItemTroopBoss extends ItemTroop {
  protected override get size(): number {
    return LANE.boss;
  }

  override headPoint(): Vec2 {
    const { x, y } = this.node;
    return { x, y: y + CHEST * (super.headPoint().y - y) };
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
