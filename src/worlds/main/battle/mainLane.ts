import { GEAR_TOOLS, LANE_ART, type LaneProfile, type LaneWorld, WIND_UPS } from '@/lane';
import { Platform, PlatformSetting } from '@/platform';
import { DataMgr, EvoluEventName, emVentrelEvent, emVentrelUIID, global, PlayerMgr, TrackId, UIID } from '@/player';
import { isUnderReview, type LaneReports, laneHost } from '../../shared/battle/laneHost';
import { MainBoard } from '../gears/MainBoard';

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
  isHidden: isUnderReview,
};

const REPORTS: LaneReports = {
  levels: {
    start: TrackId.start_lv_X,
    success: TrackId.cuccess_lv_X,
    failure: TrackId.fail_lv_X,
  },
  videos: {
    revive: [
      [TrackId.main_revive, TrackId.main_revive_X],
      [TrackId.main_revive_copy, TrackId.main_revive_copy_X],
    ],
    food: [
      [TrackId.supplement_meat, TrackId.supplement_meat_X],
      [TrackId.supplement_meat_copy, TrackId.supplement_meat_copy_X],
    ],
  },
};

/** The main world's battle view. */
export const mainLane: LaneProfile = {
  ...laneHost(() => PlayerMgr.getInstance(), REPORTS),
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
};
