/*
 * Describes the main world's battles to the shared lane code: one object is built for the battle
 * itself, the other adds what its view needs. Player, tables and gears are handed over as
 * functions, not as instances.
 */
import { LANE_ART, type LaneProfile } from '@/lane';
import { Platform, runsOn } from '@/platform';
import { DataMgr, EvoluEventName, emVentrelEvent, emVentrelUIID, global, PlayerMgr, TrackId, UIID } from '@/player';
import { gearLaneWorld } from '../../shared/battle/gearLaneWorld';
import { type LaneReports, laneHost } from '../../shared/battle/laneHost';
import { MainBoard } from '../gears/MainBoard';

export const mainLaneWorld = gearLaneWorld(
  () => DataMgr.getInstance(),
  () => PlayerMgr.getInstance(),
  () => MainBoard.getInstance(),
);

/**
 * Each video lists pairs of track ids, a plain one and its _X partner; the second pair holds the
 * copy ids.
 */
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
  // A getter, so a later change of the setting is seen at the next read.
  get hasStore() {
    return global.isPayStore;
  },
  // False on Google's platform, true on the others.
  get showsSubGames() {
    return !runsOn(Platform.GOOGLE);
  },
};
