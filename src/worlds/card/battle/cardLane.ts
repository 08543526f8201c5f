import { LANE_ART, type LaneProfile, type LaneWorld, WIND_UPS } from '@/lane';
import { TrackId, UIID } from '@/player';
import { type LaneReports, laneHost } from '../../shared/battle/laneHost';
import { CardEvolutionPlayerMgr } from '../CardEvolutionPlayerMgr';
import { cardWorld } from '../cardWorld';
import { UICardEvolultionID } from '../config/CardEvolutionConfig';
import { CardEvolutionLevelDataMgr } from './CardEvolutionLevelDataMgr';
import { CardEvolutionSoldierMgr } from './CardEvolutionSoldierMgr';

export const cardLaneWorld: LaneWorld = {
  get tables() {
    return cardWorld.tables;
  },
  get player() {
    return CardEvolutionPlayerMgr.getInstance();
  },
  get level() {
    return CardEvolutionLevelDataMgr.getInstance();
  },
  get soldiers() {
    return CardEvolutionSoldierMgr.getInstance();
  },
  paysLevels: false,
  sellsSoldiers: true,
  tools: {},
  windUps: WIND_UPS,
};

const REPORTS: LaneReports = {
  levels: {
    start: TrackId.card_start_lv_X,
    success: TrackId.card_cuccess_lv_X,
    failure: TrackId.card_fail_lv_X,
  },
  videos: {
    revive: [
      [TrackId.card_main_revive, TrackId.card_main_revive_X],
      [TrackId.card_main_revive_copy, TrackId.card_main_revive_copy_X],
    ],
    food: [
      [TrackId.card_supplement_meat, TrackId.card_supplement_meat_X],
      [TrackId.card_supplement_meat_copy, TrackId.card_supplement_meat_copy_X],
    ],
  },
};

/** The card world's battle view. */
export const cardLane: LaneProfile = {
  ...laneHost(() => CardEvolutionPlayerMgr.getInstance(), REPORTS),
  world: cardLaneWorld,
  reportsDungeons: false,
  art: LANE_ART,
  events: cardWorld.events,
  screens: {
    home: UICardEvolultionID.UIHome,
    tips: UIID.UITips,
    pause: UICardEvolultionID.UIPause,
    revive: UICardEvolultionID.UIRelive,
    result: UICardEvolultionID.UIGameResult,
    dungeonResult: UICardEvolultionID.UIDungeonResult,
  },
};
