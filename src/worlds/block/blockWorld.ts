import { EvoluEventName, type World } from '@/player';
import { BlockSquaresDataMgr } from './BlockSquaresDataMgr';
import { emBlockSquaresEvent } from './config/BlockSquaresConfig';

/** What the records of the block world need. */
export const blockWorld = {
  get tables(): BlockSquaresDataMgr {
    return BlockSquaresDataMgr.getInstance();
  },
  // A new language, and a new beginning, are news for all worlds at once.
  events: { ...emBlockSquaresEvent, CleanData: EvoluEventName.CleanData },
} satisfies World;
