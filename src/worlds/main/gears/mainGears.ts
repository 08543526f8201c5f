import type { GearVideo, GearWorld } from '@/gearboard';
import { AdType, Platform, PlatformSetting, SdkMgr, SwitchID } from '@/platform';
import {
  AudioId,
  EventName,
  emVentrelEvent,
  emVentrelUIID,
  global,
  PlayerMgr,
  TrackId,
  UIID,
  VentrelDataMgr,
} from '@/player';

/** The video event and its paying twin: in levels, and in all other battles. */
const TRACKS: Record<GearVideo, [level: [TrackId, TrackId], other: [TrackId, TrackId]]> = {
  bubble: [
    [TrackId.gear_bubble, TrackId.gear_bubble_X],
    [TrackId.gear_bubble, TrackId.gear_bubble_X],
  ],
  offer: [
    [TrackId.gear_store, TrackId.gear_store_X],
    [TrackId.gear_store_copy, TrackId.gear_store_copy_X],
  ],
  meat: [
    [TrackId.supplement_meat, TrackId.supplement_meat_X],
    [TrackId.supplement_meat_copy, TrackId.supplement_meat_copy_X],
  ],
};

/** The main world's gear board. */
export const mainGears: GearWorld = {
  get tables() {
    return VentrelDataMgr.getInstance();
  },
  get player() {
    return PlayerMgr.getInstance();
  },
  events: emVentrelEvent,
  refreshAd: EventName.RefreshAd,
  screens: { home: UIID.UIHome, tips: UIID.UITips, store: UIID.UIStore, guide: emVentrelUIID.UIVentrelGuide },
  bundles: { pictures: 'ventrelimgs', prefabs: 'ventrelprefabs' },
  sounds: { crash: AudioId.GearCrash, merge: AudioId.leveup, sell: AudioId.gold },
  soldierCaps: false,
  get showsTickets() {
    return global.isPay;
  },
  get isDebug() {
    const { currentPlatform } = PlatformSetting;
    const isTesters = currentPlatform === Platform.WEB_LINK || currentPlatform === Platform.EDITOR;
    return isTesters || SdkMgr.getInstance().getCheckVersion(SwitchID.ShenHe_ABD);
  },
  playVideo: (watched, failed) => SdkMgr.getInstance().playVideo(AdType.AdFreeTime, watched, failed),
  trackVideo(video, isNormalBattle) {
    const [level, other] = TRACKS[video];
    PlayerMgr.getInstance().trackVideo(...(isNormalBattle ? level : other));
  },
  trackGuide(step) {
    PlayerMgr.getInstance()
      .getTrackData()
      .youmengTrack(TrackId.guide2 + step - 1);
  },
};
