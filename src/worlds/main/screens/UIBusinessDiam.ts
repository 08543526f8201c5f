import { PlayerMgr, TrackId, VentrelDataMgr } from '@/player';
import { VideoOffer } from '../../shared/soldiers/VideoOffer';
import { playDailyVideo } from '../playDailyVideo';

/** Rows in the table of reward numbers, and in that of the daily limits. */
const AMOUNT = 2;
const LIMIT = 7;
const DIAMONDS = 100;

/** Diamonds for a video. */
export class UIBusinessDiam extends VideoOffer {
  diamNum1 = 0;

  protected get amountText(): string {
    return String(this.diamNum1);
  }

  override start(): void {
    this.diamNum1 = VentrelDataMgr.getInstance().getPayPointCfg(AMOUNT) || DIAMONDS;
    super.start();
  }

  protected playVideo(watched: () => void, failed: () => void): void {
    playDailyVideo(LIMIT, watched, failed);
  }

  protected pay(): void {
    const player = PlayerMgr.getInstance();
    player.trackVideo(TrackId.supplement_diamond, TrackId.supplement_diamond_X);
    player.getUserData().addDiamondNum(this.diamNum1);
  }
}
