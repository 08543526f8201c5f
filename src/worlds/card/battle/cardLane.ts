import { LANE_ART, type LaneProfile, type LaneVideo, type LaneWorld, type LevelTrack, WIND_UPS } from '@/lane';
import { AdType, SdkMgr, SwitchID } from '@/platform';
import { PlayerMgr, TrackId, UIID } from '@/player';
import { CardEvolutionPlayerMgr } from '../CardEvolutionPlayerMgr';
import { cardWorld } from '../cardWorld';
import { UICardEvolultionID } from '../config/CardEvolutionConfig';
import { CardEvolutionLevelDataMgr } from './CardEvolutionLevelDataMgr';
import { CardEvolutionSoldierMgr } from './CardEvolutionSoldierMgr';

/** Left out of all waves while a host reviews the game. */
const REVIEWED = 18;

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
  isHidden: (enemy) => enemy === REVIEWED && SdkMgr.getInstance().getCheckVersion(SwitchID.ShenHe),
};

const LEVELS: Record<LevelTrack, TrackId> = {
  start: TrackId.card_start_lv_X,
  success: TrackId.card_cuccess_lv_X,
  failure: TrackId.card_fail_lv_X,
};
/** The video event and its paying twin: in levels, and in all other battles. */
const VIDEOS: Record<LaneVideo, [level: [TrackId, TrackId], other: [TrackId, TrackId]]> = {
  revive: [
    [TrackId.card_main_revive, TrackId.card_main_revive_X],
    [TrackId.card_main_revive_copy, TrackId.card_main_revive_copy_X],
  ],
  food: [
    [TrackId.card_supplement_meat, TrackId.card_supplement_meat_X],
    [TrackId.card_supplement_meat_copy, TrackId.card_supplement_meat_copy_X],
  ],
};

/** The card world's battle view. */
export const cardLane: LaneProfile = {
  world: cardLaneWorld,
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
  hasStore: false,
  isFastForGood: false,
  showsSubGames: false,
  trackLevel(what, level) {
    PlayerMgr.getInstance().getTrackData().youmengTrack(LEVELS[what], level);
  },
  trackVideo(video, isNormalBattle) {
    CardEvolutionPlayerMgr.getInstance().trackVideo(...VIDEOS[video][isNormalBattle ? 0 : 1]);
  },
  playVideo: (watched, failed) => SdkMgr.getInstance().playVideo(AdType.AdFreeTime, watched, failed),
  shark: () => SdkMgr.getInstance().shark(),
};
