import type { Label, Node } from '@/engine';
import { BaseUI, services } from '@/framework';
import { PlayerMgr, VentrelDataMgr } from '@/player';
import { buy, priceText } from '../buy';

const PASS = 1007;
const OWNED = '已经获得永久免广告特权';
/** Seconds in which the player sees what he has got. */
const FAREWELL = 0.5;

/** Sells the pass that makes every rewarded video unnecessary. */
export class UIPassForever extends BaseUI {
  btnPay!: Node;
  btnClose!: Node;
  Price!: Label;

  override onLoad(): void {
    const pass = VentrelDataMgr.getInstance().getAppShopCfgById(PASS);
    if (pass) this.Price.text = priceText(pass);
    this.btnClose.on('click', this.closeUI, this);
    this.btnPay.on('click', () => {
      if (PlayerMgr.getInstance().getUserData().getIsPastForever()) services.tip(OWNED);
      else if (pass) buy(pass, () => this.thank());
    });
  }

  private thank(): void {
    services.tip(OWNED);
    if (this.isValid) this.scheduleOnce(this.closeUI, FAREWELL);
  }
}
