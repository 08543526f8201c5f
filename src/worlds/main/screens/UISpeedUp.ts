import type { Node } from '@/engine';
import { BaseUI, labelOf, services } from '@/framework';
import { EvoluEventName, PlayerMgr, VentrelDataMgr } from '@/player';
import { buy, priceText } from '../buy';

/** Seconds until the screen makes room for what was chosen. */
const FAREWELL = 0.5;

/** Faster battles: some minutes for a video, or for good. */
export class UISpeedUp extends BaseUI {
  btnVideo!: Node;
  /** Holds the label "price". */
  btnPay!: Node;
  btnClose!: Node;
  private isChosen = false;
  private closed = (): void => {};

  override init(closed = (): void => {}): void {
    super.init();
    this.closed = closed;
  }

  override onClose(): void {
    this.closed();
  }

  override onLoad(): void {
    const [goods] = VentrelDataMgr.getInstance().getAccelerateFightCfg();
    if (goods) labelOf(this.btnPay, 'price').text = priceText(goods);
    this.btnClose.on('click', this.closeUI, this);
    this.btnVideo.on('click', this.watch, this);
    this.btnPay.on('click', () => {
      if (PlayerMgr.getInstance().getUserData().getIsPaySpeedUp()) this.refuse();
      else if (goods && !this.isChosen)
        buy(
          goods,
          () => this.choose(true, true),
          () => this.choose(true, false),
        );
    });
  }

  private watch(): void {
    if (PlayerMgr.getInstance().addTime > 0) this.refuse();
    else if (!this.isChosen) this.choose();
  }

  private refuse(): void {
    services.tip('已经获取了加速效果');
    this.closeUI();
  }

  /** The hub starts the speed-up. What was bought is the player's, with or without it. */
  private choose(...purchase: [isPaid: boolean, succeeded: boolean] | []): void {
    this.isChosen = true;
    this.sendEvent(EvoluEventName.SpeedUp, ...purchase);
    if (this.isValid) this.scheduleOnce(this.closeUI, FAREWELL);
  }
}
