import { type Node, tween, type Vec2 } from '@/engine';
import { AudioMgr } from '@/framework';
import { AudioId } from '@/player';

export interface Hop {
  readonly seconds: number;
  readonly high: number;
}

/** Whoever has to go to the gate gets there in an arc, smaller and smaller, and is gone. */
export function hop(node: Node, { x: toX, y: toY }: Vec2, { seconds, high }: Hop): void {
  const { x, y } = node;
  const way = { t: 0 };
  const onUpdate = (): void => {
    const { t } = way;
    node.setPosition(x + (toX - x) * t, y + (toY - y) * t + 4 * high * t * (1 - t));
    node.scale = 1 - 0.4 * t;
  };
  tween(way)
    .to(seconds, { t: 1 }, { onUpdate })
    .call(() => {
      AudioMgr.getInstance().playEffectFree(AudioId.Place);
      node.destroy();
    })
    .start();
}
