/*
 * Shows a short text that drifts up and fades, then gives its node back to the pool. resumeNode
 * undoes what the last flight left behind.
 */
import { type Label, type Node, tween } from '@/engine';
import { BaseCtrl, PoolMgr, Utils } from '@/framework';
import { poolName } from './DigEvolutionConfig';

const JITTER = 30;
const RISE = { seconds: 0.5, high: 100 };

/** A number that rises from where something happened, and fades. */
export class DigEvoluBloodCtrl extends BaseCtrl {
  /** For blows, which this game doesn't show. */
  isCritState!: Node;
  critLabel!: Label;
  commonLabel!: Label;

  resumeNode(): void {
    this.critLabel.node.active = this.commonLabel.node.active = false;
    this.node.setPosition(0, 0);
    // The tween ends at opacity 0, so a reused node would stay invisible without this.
    this.node.opacity = 255;
  }

  isCirt(text: string): void {
    this.isCritState.active = this.critLabel.node.active = false;
    this.commonLabel.node.active = true;
    this.commonLabel.text = text;
    const aside = (): number => Utils.randomRang(-JITTER, JITTER);
    const { node } = this;
    // Shifts from where the node already stands, so the caller has to place it before this call.
    node.setPosition(node.x + aside(), node.y + aside());
    tween(node)
      .set({ opacity: 255 })
      .by(RISE.seconds, { y: RISE.high, opacity: -255 })
      .call(() => PoolMgr.getInstance().freeNode(poolName.blood, node))
      .start();
  }
}
