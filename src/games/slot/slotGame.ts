/*
 * Binds the slot machine's data managers, events, screens, pictures and gifts into the one profile
 * object that the lane game works with.
 */
import { diceGifts } from '../lanegame/gifts';
import type { LaneGameProfile } from '../lanegame/LaneGameProfile';
import { emSlotEvolutionEvent, emSlotEvolutionUIID } from './SlotEvolutionConfig';
import { SlotEvolutionDataMgr } from './SlotEvolutionDataMgr';
import { SlotEvolutionLevelDataMgr } from './SlotEvolutionLevelDataMgr';

/** The slot machine. */
export const slotGame: LaneGameProfile = {
  // A getter, so the manager is fetched at each use and not while this module loads.
  get tables() {
    return SlotEvolutionDataMgr.getInstance();
  },
  get progress() {
    return SlotEvolutionLevelDataMgr.getInstance();
  },
  events: emSlotEvolutionEvent,
  screens: emSlotEvolutionUIID,
  pictures: 'SlotEvolutionImgs',
  gifts: diceGifts,
};
