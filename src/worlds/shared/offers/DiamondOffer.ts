import { VideoOffer } from './VideoOffer';

/** Its row in the table of reward numbers, and the number if there is none. */
const AMOUNT = { row: 2, diamonds: 100 };

/** Diamonds for a video. */
export abstract class DiamondOffer extends VideoOffer {
  diamNum1 = 0;
  protected readonly goods = 'diamonds';

  protected get amountText(): string {
    return String(this.diamNum1);
  }

  override start(): void {
    this.diamNum1 = this.world.tables.getPayPointCfg(AMOUNT.row) || AMOUNT.diamonds;
    super.start();
  }

  protected pay(): void {
    this.world.player.getUserData().addDiamondNum(this.diamNum1);
  }
}
