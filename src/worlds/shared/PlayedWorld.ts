import type { UIID } from '@/framework';
import { AdType, SdkMgr } from '@/platform';
import type { TrackId, World, WorldPlayerMgr } from '@/player';

type CommonVideo = 'speedUp' | 'gold' | 'diamonds' | 'result' | 'dungeon' | 'card' | 'slot' | 'wheel' | 'potion';
/** Not every world has them, and not all are reported. */
type ExtraVideo = 'sign' | 'signMore' | 'idle' | 'idleCap' | 'boost' | 'shop' | 'tenDraw';
/** What a rewarded video pays for outside of battles. */
export type WorldVideo = CommonVideo | ExtraVideo;
/** That it was seen, and by whom. */
type Report = readonly [video: TrackId, pay: TrackId];

export interface WorldArt {
  /** Bundle of the ages' bases. */
  readonly homes: string;
  /** Small landscapes of the ages, as seen from their gates. */
  readonly postcards: { readonly bundle: string; readonly folder: string };
  /** Bundle of the bosses. */
  readonly bosses: string;
}

/**
 * A world with its player, as all of its screens need it. What some of them need besides stands in the interface beside
 * them; `WorldProfile` is all of it together.
 */
export interface PlayedWorld extends World {
  readonly player: WorldPlayerMgr;
  readonly art: WorldArt;
  readonly screens: { readonly home: UIID };
  /** What is reported of each rewarded video. */
  readonly videos: Readonly<Record<CommonVideo, Report> & Partial<Record<ExtraVideo, Report>>>;
  /** Where videos have rules of their own, such as a daily limit. */
  readonly playVideo?: typeof playVideo;
}

function playVideo(_what: WorldVideo, watched: () => void, failed: () => void): void {
  SdkMgr.getInstance().playVideo(AdType.AdFreeTime, watched, failed);
}

/** Plays a rewarded video and reports it, with the player's highest level unless `level` is given. */
export function watchVideo(world: PlayedWorld, what: WorldVideo, watched: () => void, failed = () => {}, level = 0) {
  const done = (): void => {
    const report = world.videos[what];
    if (report) world.player.trackVideo(...report, level);
    else world.player.getDailyData().addVideoTime();
    watched();
  };
  (world.playVideo ?? playVideo)(what, done, failed);
}
