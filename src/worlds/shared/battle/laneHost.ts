import type { LaneProfile, LaneVideo, LevelTrack } from '@/lane';
import { AdType, SdkMgr } from '@/platform';
import type { TrackId, WorldPlayerMgr } from '@/player';

/** The video event and its paying twin. */
type Report = readonly [video: TrackId, pay: TrackId];
export interface LaneReports {
  readonly levels: Readonly<Record<LevelTrack, TrackId>>;
  /** In levels, and in all other battles. */
  readonly videos: Readonly<Partial<Record<LaneVideo, readonly [level: Report, other: Report]>>>;
}

type Common = 'hasStore' | 'showsSubGames' | 'reportsDungeons' | 'trackLevel' | 'trackVideo' | 'playVideo' | 'shark';

/** What the battle views of all worlds do in the same way: videos, vibrations, reports. */
export const laneHost = (player: () => WorldPlayerMgr, { levels, videos }: LaneReports): Pick<LaneProfile, Common> => ({
  hasStore: false,
  showsSubGames: false,
  reportsDungeons: true,
  trackLevel: (what, level) => player().getTrackData().youmengTrack(levels[what], level),
  trackVideo(video, isNormalBattle) {
    const report = videos[video]?.[isNormalBattle ? 0 : 1];
    if (report) player().trackVideo(...report);
  },
  playVideo: (watched, failed) => SdkMgr.getInstance().playVideo(AdType.AdFreeTime, watched, failed),
  shark: () => SdkMgr.getInstance().shark(),
});
