import { LanguageMgr, services } from '@/framework';
import { PlayerMgr } from '@/player';
import { SpeedUp } from '../../shared/hub/SpeedUp';

/** Its row in the table of daily video limits. */
const VIDEO = 9;

/** In the main world the speed-up can also be bought for good, and one test group has so many videos a day. */
export class MainSpeedUp extends SpeedUp {
  /** The answer of a purchase; the goods are the player's already. */
  buy(isPaid: boolean): void {
    if (isPaid) this.begin();
  }

  private get isLimited(): boolean {
    return PlayerMgr.getInstance().getAbType() === 'B';
  }

  protected override mayWatch(): boolean {
    const mayWatch = !this.isLimited || PlayerMgr.getInstance().getUserData().getVideoTime(VIDEO) > 0;
    if (!mayWatch) services.tip('视频次数已用完');
    return mayWatch;
  }

  protected override onWatched(): void {
    if (!this.isLimited) return;
    const user = PlayerMgr.getInstance().getUserData();
    user.AddVideoTime(VIDEO);
    services.tip(`${LanguageMgr.getInstance().T('视频剩余次数为:')}${user.getVideoTime(VIDEO)}`);
  }
}
