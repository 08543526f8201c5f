import type { Collider, Particles } from '@/engine';
import { AudioMgr, BaseCtrl } from '@/framework';
import { CommonData } from './VudUzCommonData';
import { VudUz_AudioId } from './VudUzEvolutionConfig';

/** Slippery cliffs, and the air of gates. */
const NO_HOLD = ['wall', 'checkPoint'];

/** On the hammer: tells whether it has hold. */
export class VudUzHopControl extends BaseCtrl {
  isContact = false;
  isColliding = false;
  /** Between two sounds. */
  isInterVal = false;
  interValTime = 0.5;
  /** Flies up where it strikes. */
  dust!: Particles;

  override onLoad(): void {
    this.listen('contactbegin', (_: Collider, { node }: Collider) => this.onBeginContact(node.group));
    this.listen('contactend', (_: Collider, { node }: Collider) => this.onEndContact(node.group));
  }

  onBeginContact(group: string): void {
    if (NO_HOLD.includes(group)) return;
    if (group === 'land' && !this.isInterVal) {
      if (!this.isColliding) {
        AudioMgr.getInstance().playEffect1(VudUz_AudioId.hop);
        this.dust.restart();
      }
      this.isColliding = this.isInterVal = true;
      this.scheduleOnce(() => {
        this.isInterVal = false;
      }, this.interValTime);
    }
    if (!this.isContact) this.setSupport(true);
  }

  /** One flag for all contacts: the end of any of them counts. */
  onEndContact(group: string): void {
    if (NO_HOLD.includes(group)) return;
    if (group === 'land') this.isColliding = false;
    this.setSupport(false);
  }

  private setSupport(hasSupport: boolean): void {
    CommonData.getInstance().hopSupport = this.isContact = hasSupport;
  }
}
