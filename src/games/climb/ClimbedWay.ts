import { type Label, type Node, type Particles, stopTweens, tween, type Vec2, v2 } from '@/engine';
import { physics } from '@/engine/physics';
import { AudioMgr, BaseCtrl, TimeUtils, Utils } from '@/framework';
import type { Reached } from '../shared/ReachedBar';
import { VudUz_AudioId } from './VudUzEvolutionConfig';

const PRAISE = { rise: 110, seconds: 1.6 };

/** On the climber: how far she has got, and praise for each terrace that she reaches for the first time. */
export class ClimbedWay extends BaseCtrl {
  /** Where the first terrace begins, from one to the next, and how many lie above it. */
  foot: Vec2 = v2();
  step: Vec2 = v2();
  terraces = 0;
  stars!: Particles;
  words!: Label;
  private terrace = 0;
  private seconds = 0;

  override update(dt: number): void {
    // Not under the pause.
    if (physics.enabled) this.seconds += dt;
    const { x, y } = this.climber;
    const next = this.terrace + 1;
    const isUp = x > this.foot.x + this.step.x * next && y > this.foot.y + this.step.y * next;
    if (next <= this.terraces && isUp) this.praise(next);
  }

  private get climber(): Node {
    return this.node.parent!;
  }

  private praise(terrace: number): void {
    this.terrace = terrace;
    AudioMgr.getInstance().playEffectFree(VudUz_AudioId.terrace);
    this.stars.restart();
    this.words.text = `${terrace} / ${this.terraces}`;
    const { node } = this.words;
    stopTweens(node);
    tween(node)
      .set({ active: true, y: 0, scale: 0.4, opacity: 255 })
      .to(0.3, { y: PRAISE.rise, scale: 1 }, { easing: 'backOut' })
      .delay(PRAISE.seconds)
      .to(0.3, { opacity: 0 })
      .set({ active: false })
      .start();
  }

  /** Who leaves reads how high she stands; who is on top, how long that took. */
  reached(isWin: boolean): Reached {
    if (isWin) return { words: Utils.StringFormat(this.T('用时 {0}'), TimeUtils.SecondToMin(this.seconds)), share: 1 };
    const height = (this.climber.y - this.foot.y) / (this.step.y * this.terraces);
    return {
      words: Utils.StringFormat(this.T('平台 {0}/{1}'), this.terrace, this.terraces),
      share: Math.min(Math.max(height, 0), 1),
    };
  }
}
