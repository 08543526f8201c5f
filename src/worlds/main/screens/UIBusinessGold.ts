import { Utils } from '@/framework';
import { PlayerMgr, TrackId, VentrelDataMgr } from '@/player';
import { goldOffer, VideoOffer } from '../../shared/soldiers/VideoOffer';
import { playDailyVideo } from '../playDailyVideo';

/** Rows in the table of reward numbers, and in that of the daily limits. */
const BASE = 1;
const LIMIT = 6;

/** Gold for a video: more for those who have come further. */
export class UIBusinessGold extends VideoOffer {
  goldNum1 = 0;

  protected get amountText(): string {
    return Utils.numberFomat(this.goldNum1);
  }

  override start(): void {
    const level = PlayerMgr.getInstance().getUserData().getLevelMax();
    this.goldNum1 = goldOffer(VentrelDataMgr.getInstance().getPayPointCfg(BASE) ?? 0, level);
    super.start();
  }

  protected playVideo(watched: () => void, failed: () => void): void {
    playDailyVideo(LIMIT, watched, failed);
  }

  protected pay(): void {
    const player = PlayerMgr.getInstance();
    player.trackVideo(TrackId.supplement_coin, TrackId.supplement_coin_X);
    player.getUserData().addGoldNum(this.goldNum1);
  }
}
