import type { Sprite } from '@/engine';
import { BaseCtrl } from '@/framework';
import { EvoluCampType } from '../types';

/** Full bars per second by which the pale rest follows a loss. */
const DRAIN = 2;

/** The bar over a wounded unit. A loss shows at once and leaves a pale rest that drains. */
export class ItemHp extends BaseCtrl {
  /** Fill of an own unit. */
  sprPro1!: Sprite;
  /** Fill of an enemy. */
  sprPro2!: Sprite;
  /** The pale rest behind them. */
  sprPro3!: Sprite;
  private sprIndex: Sprite | null = null;
  private tagProNum = 1;
  private proNum = 1;

  /** Without a side, the one that the bar has stays. */
  setHp(hp: number, hpMax: number, camp?: EvoluCampType): void {
    if (camp !== undefined) {
      const isOwn = camp === EvoluCampType.OurSide;
      this.sprIndex = isOwn ? this.sprPro1 : this.sprPro2;
      this.sprPro1.node.active = isOwn;
      this.sprPro2.node.active = !isOwn;
    }
    if (this.tagProNum > this.proNum) this.showRest(this.tagProNum);
    this.tagProNum = Math.min(Math.max(hp / hpMax || 0, 0), 1);
    if (this.sprIndex) this.sprIndex.fillRange = this.tagProNum;
    this.node.active = hp !== hpMax;
  }

  override update(dt: number): void {
    if (this.tagProNum !== this.proNum) this.showRest(Math.max(this.proNum - dt * DRAIN, this.tagProNum));
  }

  private showRest(share: number): void {
    this.proNum = share;
    this.sprPro3.fillRange = share;
  }
}
