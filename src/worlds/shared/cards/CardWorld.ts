import type { UIID } from '@/framework';
import type { PlayedWorld, WorldArt } from '../PlayedWorld';

/** What the cards of a world find outside of themselves. */
export interface CardWorld extends PlayedWorld {
  readonly screens: PlayedWorld['screens'] & {
    /** Draws so many cards. */
    readonly draw: UIID;
    readonly card: UIID;
    readonly chances: UIID;
    readonly bonuses: UIID;
    readonly diamondOffer: UIID;
  };
  readonly art: WorldArt & {
    /** Bundle of the cards' pictures. */
    readonly cards: string;
  };
  /** The tab's red dot also counts what a slot costs, and doesn't ask whether a card is left to draw. */
  readonly dotsForPrices?: boolean;
}
