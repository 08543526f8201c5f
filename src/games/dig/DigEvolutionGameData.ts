import { emVivaRarazevezGameDataKeys } from '../dice/VivaRarazevezGameData';

/** The tables of the game. */
export const emDigEvolutionGameDataKeys = {
  ...emVivaRarazevezGameDataKeys,
  ...{ Sheet2: 'Sheet2', Mining: 'Mining', Ore: 'Ore' },
} as const;
