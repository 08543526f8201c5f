/*
 * Derives the slot machine's events, screen ids and screen table from one common word.
 */
import { laneGameScreens, laneGameScreenTable, laterGameEvents } from '../lanegame/registry';

const WORD = 'SlotEvolution';

export const emSlotEvolutionEvent = laterGameEvents(WORD);
export const emSlotEvolutionUIID = laneGameScreens(WORD);
export const UISlotEvolutionCF = laneGameScreenTable(WORD, 'SlotEvolutionPrefabs');
