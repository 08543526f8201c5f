import type { UIID } from '@/framework';
import type { TrackId } from '@/player';
import type { PlayedWorld } from '../PlayedWorld';

/** What a world's story finds outside of itself. */
export interface StoryWorld extends PlayedWorld {
  readonly screens: PlayedWorld['screens'] & {
    /** The running mission. */
    readonly mission?: UIID;
    /** The dialogue of a chapter. */
    readonly story?: UIID;
  };
  readonly story: {
    /** Seconds that a dialogue holds after a weighty line. */
    readonly pause: number;
    /** Reported with the mission's number: its screen was opened, its reward taken. */
    readonly reports?: readonly [opened: TrackId, paid: TrackId];
  };
}
