import { COMMON_PARAMETERS } from '@/player';

export type { EvolutionTroopItem as DigEvolutionTroopItem } from '@/lane';
export { emDiceState as emDigState } from '../lanegame/LaneGameProgress';
/** Parameters of the game's tables. */
export const enumDigEvolutionDiceParameterCfg = {
  ...COMMON_PARAMETERS,
  /** Depths from which on a chest has gifts of quality 1 to 4. */
  BoxDepthLevel: 17,
  /** Reach of the drill. */
  InitialDepth: 18,
  /** Digs of a phase. */
  InitialNum: 19,
} as const;
