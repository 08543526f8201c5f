import { LanguageMgr, services } from '@/framework';
import { AdType, SdkMgr } from '@/platform';
import { edition, type LimitedVideo, PlayerMgr } from '@/player';

/** A rewarded video that one test group of the store's edition may watch only so often a day. */
export function playDailyVideo(row: LimitedVideo, watched: () => void, failed: () => void): void {
  const player = PlayerMgr.getInstance();
  const user = player.getUserData();
  const isLimited = edition.isGoogle() && player.getAbType() === 'B';
  if (isLimited && user.getVideoTime(row) <= 0) {
    services.tip('视频次数已用完');
    failed();
    return;
  }
  const done = (): void => {
    watched();
    if (!isLimited) return;
    user.AddVideoTime(row);
    services.tip(`${LanguageMgr.getInstance().T('视频剩余次数为:')}${user.getVideoTime(row)}`);
  };
  SdkMgr.getInstance().playVideo(AdType.AdFreeTime, done, failed);
}
