import { type Label, type Node, tween } from '@/engine';
import { AudioMgr, BaseUI, CacheUtils, Utils } from '@/framework';
import { SdkMgr } from '@/platform';
import { AudioId, UseInfoKey } from '@/player';
import type { PlayedWorld } from '../PlayedWorld';

/** A present for who came here from a card in the host's feed. */
export abstract class FeedGift extends BaseUI {
  /** The closed present, with `btnGet`. */
  ndGet!: Node;
  btnGet!: Node;
  /** The open one; a tap on it closes the screen. */
  ndReward!: Node;
  ndLight!: Node;
  labNum!: Label;
  btnClose!: Node;
  num = 100;
  private call: (() => void) | undefined;
  private isOpened = false;

  protected abstract readonly world: PlayedWorld;

  override init(closed?: () => void): void {
    super.init();
    this.call = closed;
  }

  override onClose(): void {
    this.call?.();
  }

  override start(): void {
    this.ndGet.active = true;
    this.ndReward.active = false;
    this.labNum.text = `x${Utils.numberFomat(this.num)}`;
    tween(this.ndLight).by(8, { angle: -360 }).repeatForever().start();
    const gift = this.ndGet.getChildByName('wrapped');
    if (gift) {
      const shake = tween(gift).to(0.06, { angle: 5 }).to(0.1, { angle: -5 }).to(0.06, { angle: 0 });
      tween(gift).repeatForever(tween(gift).delay(1.2).repeat(2, shake)).start();
    }
    this.btnGet.on('click', this.open, this);
    this.ndReward.on('touchend', this.closeUI, this);
  }

  /** It is paid before anything moves: whoever closes the screen early has it. */
  private open(): void {
    if (this.isOpened) return;
    this.isOpened = true;
    const { player } = this.world;
    player.getTrackData().addTimeByKey(UseInfoKey.UIExclusive);
    player.getUserData().addDiamondNum(this.num, this.ndReward.worldPosition);
    CacheUtils.flush();
    this.ndGet.active = false;
    this.ndReward.active = true;
    AudioMgr.getInstance().playEffectFree(AudioId.burp);
    SdkMgr.getInstance().shark();
    this.openAni(() => {});
  }
}
