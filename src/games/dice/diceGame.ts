/*
 * Bundles what the shared lane code needs to know about the dice game. Tables and progress are
 * getters, so each is fetched when it is read and not when this module loads.
 */
import { diceGifts } from '../lanegame/gifts';
import type { LaneGameProfile } from '../lanegame/LaneGameProfile';
import { emVivaRarazevezEvent, emVivaRarazevezUIID } from './VivaRarazevezConfig';
import { VivaRarazevezDataMgr } from './VivaRarazevezDataMgr';
import { VivaRarazevezLevelDataMgr } from './VivaRarazevezLevelDataMgr';

/** The dice game. */
export const diceGame: LaneGameProfile = {
  get tables() {
    return VivaRarazevezDataMgr.getInstance();
  },
  get progress() {
    return VivaRarazevezLevelDataMgr.getInstance();
  },
  events: emVivaRarazevezEvent,
  screens: emVivaRarazevezUIID,
  pictures: 'VivaRarazevezImgs',
  gifts: diceGifts,
  endsAtGap: true,
};
