import type { UIID } from '@/framework';
import type { LaneArt } from './LaneArt';
import type { LaneWorld } from './LaneWorld';
import type { LaneEvents } from './view/LaneCtrl';

/** Names on the event bus. */
export interface WorldLaneEvents extends LaneEvents {
  readonly GameStart: string;
  readonly GameEnd: string;
  readonly DungeonsStart: string;
  readonly DungeonsEnd: string;
  readonly DailyDungeonsStart: string;
  readonly DailyDungeonsEnd: string;
  readonly BossStart: string;
  readonly BossEnd: string;
  readonly UpLevelView: string;
  readonly UpAge: string;
  readonly CleanData: string;
  readonly SendSoldierOut: string;
  readonly UseSkill: string;
  /** Where the board can be sold piece by piece. */
  readonly SellGear?: string;
  readonly ShowPause: string;
}

export type LevelTrack = 'start' | 'success' | 'failure';
/** What a rewarded video of the battle pays for. */
export type LaneVideo = 'revive' | 'food';

/** What the battle view of a world finds outside of itself. */
export interface LaneProfile {
  readonly world: LaneWorld;
  readonly art: LaneArt;
  readonly events: WorldLaneEvents;
  readonly screens: {
    /** Opens the others. */
    readonly home: UIID;
    readonly tips: UIID;
    readonly pause: UIID;
    readonly revive: UIID;
    readonly result: UIID;
    readonly dungeonResult: UIID;
  };
  /** The speed-up can be bought for good. */
  readonly hasStore: boolean;
  /** The entry to the small games stands beside the start button. */
  readonly showsSubGames: boolean;
  /** A defeat in a dungeon is reported as well, with the chosen level. */
  readonly reportsDungeons: boolean;
  trackLevel(what: LevelTrack, level: number): void;
  trackVideo(video: LaneVideo, isNormalBattle: boolean): void;
  playVideo(watched: () => void, failed: () => void): void;
  /** A short vibration. */
  shark(): void;
}
