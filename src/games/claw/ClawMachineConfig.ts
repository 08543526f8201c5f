/*
 * Derives the claw machine's events, screen ids and screen table from one shared word.
 */
import { laneGameEvents, laneGameScreens, laneGameScreenTable } from '../lanegame/registry';

const WORD = 'ClawMachine';

export const emClawMachineEvent = laneGameEvents(WORD);
export const emClawMachineUIID = laneGameScreens(WORD);
export const UIClawMachineCF = laneGameScreenTable(WORD, 'ClawMachinePrefabs');
