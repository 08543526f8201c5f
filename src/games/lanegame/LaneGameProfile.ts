import type { UIID } from '@/framework';
import type { Gifts } from './gifts';
import type { LaneGameProgress } from './LaneGameProgress';
import type { LaneGameTables } from './LaneGameTables';

/** Names on the event bus. */
export interface LaneGameEvents {
  /** Level and experience changed. */
  readonly UpdateExp: string;
  /** Asks for a stage; tells the present one. */
  readonly GameStateToggle: string;
  readonly GameStateChange: string;
  readonly ShowUITop: string;
  readonly ShowPause: string;
  /** A skill begins or ends; a boss comes. */
  readonly AniSkill: string;
  readonly AniBoss: string;
  readonly UpdateDiceMuscle?: string;
}

/** A small game on the lane: its tables, its names, and what its gifts do. */
export interface LaneGameProfile {
  readonly tables: LaneGameTables;
  readonly progress: LaneGameProgress;
  readonly events: LaneGameEvents;
  readonly screens: { readonly UIGame: UIID; readonly UIResult: UIID; readonly UISetting: UIID; readonly UIBuff: UIID };
  /** Bundle of the gifts' pictures. */
  readonly pictures: string;
  readonly gifts: Gifts;
  /** The waves of a level end at the first number that is missing. */
  readonly endsAtGap?: boolean;
}
