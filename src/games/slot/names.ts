import { emVivaRarazevezGameDataKeys } from '../dice/VivaRarazevezGameData';

export type { EvolutionTroopItem as SlotEvolutionTroopItem } from '@/lane';
export { emDiceState as emSlotState } from '../lanegame/LaneGameProgress';
export { GameParameter as enumSlotEvolutionDiceParameterCfg } from '../lanegame/parameters';

/** The tables of the game. */
export const emSlotEvolutionGameDataKeys = { ...emVivaRarazevezGameDataKeys, Sheet2: 'Sheet2' } as const;
