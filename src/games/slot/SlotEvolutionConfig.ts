import { laneGameEvents, laneGameScreens, laneGameScreenTable } from '../lanegame/registry';

const WORD = 'SlotEvolution';

/** Mostly the strings of the dice game: only one of them is played at a time. */
export const emSlotEvolutionEvent = {
  ...laneGameEvents('VivaRarazevez'),
  SetTroopWaveData: 'SlotEvolution_SetTroopWaveData',
  InitData1: 'SlotEvolution_InitData1',
  SetType: 'SlotEvolution_SetType',
  SetHpCtrl: 'SlotEvolution_SetHpCtrl',
};
export const emSlotEvolutionUIID = laneGameScreens(WORD);
export const UISlotEvolutionCF = laneGameScreenTable(WORD, 'SlotEvolutionPrefabs');
