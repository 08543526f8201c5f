import {
  GEAR_TOOLS,
  LANE_ART,
  type LaneProfile,
  type LaneVideo,
  type LaneWorld,
  type LevelTrack,
  WIND_UPS,
} from '@/lane';
import { AdType, Platform, PlatformSetting, SdkMgr, SwitchID } from '@/platform';
import { DataMgr, EvoluEventName, emVentrelEvent, emVentrelUIID, global, PlayerMgr, TrackId, UIID } from '@/player';
import { MainBoard } from '../gears/MainBoard';

/** Left out of all waves while a host reviews the game. */
const REVIEWED = 18;

export const mainLaneWorld: LaneWorld = {
  get tables() {
    return DataMgr.getInstance();
  },
  get player() {
    return PlayerMgr.getInstance();
  },
  get level() {
    return MainBoard.getInstance().level;
  },
  get soldiers() {
    return MainBoard.getInstance().soldiers;
  },
  paysLevels: true,
  sellsSoldiers: false,
  tools: GEAR_TOOLS,
  windUps: WIND_UPS,
  isHidden: (enemy) => enemy === REVIEWED && SdkMgr.getInstance().getCheckVersion(SwitchID.ShenHe),
};

const LEVELS: Record<LevelTrack, TrackId> = {
  start: TrackId.start_lv_X,
  success: TrackId.cuccess_lv_X,
  failure: TrackId.fail_lv_X,
};
/** The video event and its paying twin: in levels, and in all other battles. */
const VIDEOS: Record<LaneVideo, [level: [TrackId, TrackId], other: [TrackId, TrackId]]> = {
  revive: [
    [TrackId.main_revive, TrackId.main_revive_X],
    [TrackId.main_revive_copy, TrackId.main_revive_copy_X],
  ],
  food: [
    [TrackId.supplement_meat, TrackId.supplement_meat_X],
    [TrackId.supplement_meat_copy, TrackId.supplement_meat_copy_X],
  ],
};

/** The main world's battle view. */
export const mainLane: LaneProfile = {
  world: mainLaneWorld,
  art: LANE_ART,
  events: { ...EvoluEventName, ...emVentrelEvent },
  screens: {
    home: UIID.UIHome,
    tips: UIID.UITips,
    pause: UIID.UIPause,
    revive: emVentrelUIID.UIVentrelRelive,
    result: UIID.UIGameResult,
    dungeonResult: UIID.UIDungeonResult,
  },
  get hasStore() {
    return global.isPayStore;
  },
  get isFastForGood() {
    return PlayerMgr.getInstance().getUserData().getIsPaySpeedUp();
  },
  get showsSubGames() {
    return PlatformSetting.currentPlatform !== Platform.GOOGLE;
  },
  trackLevel(what, level) {
    PlayerMgr.getInstance().getTrackData().youmengTrack(LEVELS[what], level);
  },
  trackVideo(video, isNormalBattle) {
    PlayerMgr.getInstance().trackVideo(...VIDEOS[video][isNormalBattle ? 0 : 1]);
  },
  playVideo: (watched, failed) => SdkMgr.getInstance().playVideo(AdType.AdFreeTime, watched, failed),
  shark: () => SdkMgr.getInstance().shark(),
};
