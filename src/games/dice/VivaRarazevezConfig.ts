/*
 * Derives the dice game's events, screen ids and screen table from one word, so they stay in step.
 */
import { laneGameEvents, laneGameScreens, laneGameScreenTable } from '../lanegame/registry';

const WORD = 'VivaRarazevez';

export const emVivaRarazevezEvent = laneGameEvents(WORD);
export const emVivaRarazevezUIID = laneGameScreens(WORD);
export const UIVivaRarazevezCF = laneGameScreenTable(WORD, 'VivaRarazevezPrefabs');
