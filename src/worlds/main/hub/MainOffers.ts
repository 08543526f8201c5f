/*
 * Adds the subscription to the game's feed entry to the shared host offers. It is sent on
 * ByteDance alone, and there in two editions.
 */
import { LogMgr } from '@/framework';
import { AppName, Platform, PlatformSetting, runsOn } from '@/platform';
import { TrackId } from '@/player';
import { HostOffers } from '../../shared/host/HostOffers';
import { BATTLE_SCENE, FeedBaseCtrl } from '../feed/FeedBaseCtrl';
import { mainProfile } from '../mainProfile';

export class MainOffers extends HostOffers {
  /** On some editions signing in also follows the game's entry in the feed. */
  follow(): void {
    if (!runsOn(Platform.BYTEDANCE) || ![AppName.Main, AppName.TALMI].includes(PlatformSetting.currentApp)) return;
    const track = mainProfile.player.getTrackData();
    // Without a feed controller nothing is sent. Each flag that is set gives its own event, so two
    // flags give two.
    FeedBaseCtrl.instance?.sendUserData(FeedBaseCtrl.contentID, BATTLE_SCENE, (...flags) => {
      LogMgr.getInstance().info('订阅成功');
      for (const flag of flags) if (flag) track.youmengTrack(TrackId.content_id);
    });
  }
}
