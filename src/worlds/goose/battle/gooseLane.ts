/*
 * Puts together what the shared battle code needs to know of the geese. The managers and the board
 * go in as functions, so whoever receives them decides when to ask for the instance.
 * gooseLaneWorld holds the rules and also serves battles without a view, while gooseLane adds the
 * host, pictures, events and screens around the same rules. In gooseLane the spreads come first,
 * so the entries written after them win over shared ones of the same name.
 */
import { LANE_ART, type LaneProfile } from '@/lane';
import { TrackId } from '@/player';
import { gearLaneWorld } from '../../shared/battle/gearLaneWorld';
import { type LaneReports, laneHost } from '../../shared/battle/laneHost';
import { QQUIID } from '../config/QQConfig';
import { QQEvoluBundelName } from '../config/QQEvoluEnum';
import { emQQVentrelUIID } from '../config/QQVentrelConfig';
import { GooseBoard } from '../gears/GooseBoard';
import { gooseWorld } from '../gooseWorld';
import { QQDataMgr } from '../QQDataMgr';
import { QQPlayerMgr } from '../QQPlayerMgr';

/** Seconds from the start of an attack to its blow, by soldier id: a neck is quicker than an arm. */
const WIND_UPS = [
  0.32, 0.32, 0.42, 0.39, 0.65, 0.15, 0.25, 0.27, 0.15, 0.15, 0.08, 0.88, 0.18, 0.05, 0.18, 0.12, 0.22, 0.78,
];

/**
 * QQEvoluGameData passes this same object to its parent, so a change here reaches battles with and
 * without a view.
 */
export const gooseLaneWorld = gearLaneWorld(
  () => QQDataMgr.getInstance(),
  () => QQPlayerMgr.getInstance(),
  () => GooseBoard.getInstance(),
  WIND_UPS,
);

/**
 * Order counts within the videos: the plain id comes before its _X partner, and the _copy pair is
 * second. The four ids for food are also those for meat on the gear board.
 */
const REPORTS: LaneReports = {
  levels: {
    start: TrackId.ee_start_lv_X,
    success: TrackId.ee_cuccess_lv_X,
    failure: TrackId.ee_fail_lv_X,
  },
  videos: {
    revive: [
      [TrackId.ee_main_revive, TrackId.ee_main_revive_X],
      [TrackId.ee_main_revive_copy, TrackId.ee_main_revive_copy_X],
    ],
    food: [
      [TrackId.ee_supplement_meat, TrackId.ee_supplement_meat_X],
      [TrackId.ee_supplement_meat_copy, TrackId.ee_supplement_meat_copy_X],
    ],
  },
};

/** The goose world's battle view. */
export const gooseLane: LaneProfile = {
  ...laneHost(() => QQPlayerMgr.getInstance(), REPORTS),
  world: gooseLaneWorld,
  art: {
    ...LANE_ART,
    hpBar: [QQEvoluBundelName.EvoluTroop, 'QQHpItem'],
    effects: QQEvoluBundelName.EvoluEffect,
    bases: QQEvoluBundelName.EvoluMap,
    portraits: [QQEvoluBundelName.EvoluIcon, 'boss'],
    soldiers: QQEvoluBundelName.EvoluIcon,
    voices: QQEvoluBundelName.EvoluAudio,
    // White geese would become another breed.
    behind: 0xeef2f5,
  },
  events: gooseWorld.events,
  screens: {
    home: QQUIID.UIHome,
    tips: QQUIID.UITips,
    pause: QQUIID.UIPause,
    revive: emQQVentrelUIID.UIVentrelRelive,
    result: QQUIID.UIGameResult,
    dungeonResult: QQUIID.UIDungeonResult,
  },
};
