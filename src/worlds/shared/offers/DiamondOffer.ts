/*
 * Settles the number of diamonds before the base class writes it on the label, and credits that
 * same number after the video.
 */
import { PayPoint } from '@/player';
import { VideoOffer } from './VideoOffer';

const DIAMONDS = 100;

/** Diamonds for a video. */
export abstract class DiamondOffer extends VideoOffer {
  diamNum1 = 0;
  protected readonly goods = 'diamonds';

  protected get amountText(): string {
    return String(this.diamNum1);
  }

  override start(): void {
    // A configured amount of 0 falls back to 100 too.
    this.diamNum1 = this.world.tables.getPayPointCfg(PayPoint.Diamonds) || DIAMONDS;
    super.start();
  }

  protected pay(): void {
    this.world.player.getUserData().addDiamondNum(this.diamNum1);
  }
}
