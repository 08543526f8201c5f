/*
 * Supplies the shared lane code with the block world's parts. blockLaneWorld holds what the
 * battle's rules need, and blockLane wraps it with what the view needs: screens, art and reports.
 * The battle data use the former directly, the view controller the latter.
 */
import { LANE_ART, type LaneProfile, type LaneWorld, tool, WIND_UPS } from '@/lane';
import { GameSkillType, TrackId, UIID } from '@/player';
import { type LaneReports, laneHost } from '../../shared/battle/laneHost';
import { BlockSquaresPlayerMgr } from '../BlockSquaresPlayerMgr';
import { blockWorld } from '../blockWorld';
import { UIBlockSquaresID } from '../config/BlockSquaresConfig';
import { BlockSquareLevelDataMgr } from './BlockSquareLevelDataMgr';
import { BlockSquaresSoldierMgr } from './BlockSquaresSoldierMgr';

/**
 * The entry in soldierType that means shooting; any other counts as fighting at close range.
 */
const SHOOTER = 2;

export const blockLaneWorld: LaneWorld = {
  // The getters look things up at each use. Spreading this object into another would read them at
  // once and keep those results.
  get tables() {
    return blockWorld.tables;
  },
  get player() {
    return BlockSquaresPlayerMgr.getInstance();
  },
  get level() {
    return BlockSquareLevelDataMgr.getInstance();
  },
  get soldiers() {
    return BlockSquaresSoldierMgr.getInstance();
  },
  paysLevels: true,
  sellsSoldiers: false,
  /** The toys with a skill, by their ids. */
  tools: {
    7: tool.skill(GameSkillType.Star),
    8: tool.skill(GameSkillType.Sentiment),
    9: tool.skill(GameSkillType.Back),
    11: tool.meat,
    12: tool.gold,
    13: tool.skill(GameSkillType.Freeze),
  },
  windUps: WIND_UPS,
  /** A soldier may fight in another way in the next time line. */
  shoots(id) {
    // An unknown soldier gives an empty list; the remainder is then NaN, the entry undefined and
    // the answer false.
    const ways = blockWorld.tables.getSoldierCfgById(id)?.soldierType ?? [];
    const line = BlockSquaresPlayerMgr.getInstance().getUserData().getTimeLineNum();
    return ways[(line - 1) % ways.length] === SHOOTER;
  },
};

const REPORTS: LaneReports = {
  levels: {
    start: TrackId.block_start_lv_X,
    success: TrackId.block_cuccess_lv_X,
    failure: TrackId.block_fail_lv_X,
  },
  videos: {
    revive: [
      [TrackId.block_main_revive, TrackId.block_main_revive_X],
      [TrackId.block_main_revive_copy, TrackId.block_main_revive_copy_X],
    ],
  },
};

/** The block world's battle view. */
export const blockLane: LaneProfile = {
  ...laneHost(() => BlockSquaresPlayerMgr.getInstance(), REPORTS),
  world: blockLaneWorld,
  art: LANE_ART,
  events: blockWorld.events,
  screens: {
    home: UIBlockSquaresID.UIHome,
    tips: UIID.UITips,
    pause: UIBlockSquaresID.UIPause,
    revive: UIBlockSquaresID.UIRelive,
    result: UIBlockSquaresID.UIGameResult,
    dungeonResult: UIBlockSquaresID.UIDungeonResult,
  },
};
