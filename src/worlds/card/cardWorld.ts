import { EvoluEventName, type World } from '@/player';
import { CardEvolutionDataMgr } from './CardEvolutionDataMgr';
import { emCardEvolutionEvent } from './config/CardEvolutionConfig';

/** What the records of the card world need. */
export const cardWorld = {
  get tables(): CardEvolutionDataMgr {
    return CardEvolutionDataMgr.getInstance();
  },
  // A new language, and a new beginning, are news for all worlds at once.
  events: { ...emCardEvolutionEvent, CleanData: EvoluEventName.CleanData },
} satisfies World;
