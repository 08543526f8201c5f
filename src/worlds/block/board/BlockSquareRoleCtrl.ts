import { type Node, type Sprite, stopTweens, tween, type Vec2 } from '@/engine';
import { BaseCtrl } from '@/framework';
import type { BlockProducer } from './rules/BlockProducer';

/** The window of a producer: who comes next, and when. */
export class BlockSquareRoleCtrl extends BaseCtrl {
  sprRole!: Sprite;
  /** A dark copy over him: it covers what is left of the cycle, from above. */
  sprMask!: Sprite;
  ndBack!: Node;
  lock!: Node;
  producer!: BlockProducer;

  show(producer: BlockProducer): void {
    this.producer = producer;
    const { isUnlocked } = producer;
    this.lock.active = !isUnlocked;
    for (const { node } of [this.sprRole, this.sprMask]) node.active = isUnlocked;
    this.ndBack.active = isUnlocked;
    this.updateRoleSkin();
    this.updateDeltaTime();
  }

  private updateRoleSkin(): void {
    const art = this.producer.getSoldierData()?.resCfg;
    if (!art) return;
    const [bundle, folder] = art.gearIconInfo;
    this.loadSpriteFrame(bundle, folder + art.gearIconName, (frame) => {
      if (this.producer.getSoldierData()?.resCfg === art) this.sprRole.frame = this.sprMask.frame = frame;
    });
  }

  updateDeltaTime(): void {
    this.sprMask.fillRange = -this.producer.rest;
  }

  /** Where its soldiers appear. */
  getBornWoldPos(): Vec2 {
    return this.node.worldPosition;
  }

  /** A soldier leaves. */
  nod(): void {
    const { node } = this.sprRole;
    stopTweens(node);
    tween(node).set({ angle: 0 }).to(0.05, { angle: 10 }).to(0.08, { angle: 0 }).start();
  }

  /** A chain has arrived. */
  hop(delay: number): void {
    stopTweens(this.node);
    tween(this.node)
      .set({ scale: 1 })
      .delay(delay)
      .to(0.08, { scale: 1.18 }, { easing: 'quadOut' })
      .to(0.2, { scale: 1 }, { easing: 'bounceOut' })
      .start();
  }
}
