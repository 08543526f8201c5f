export type { EvolutionTroopItem as VivaRarazevezTroopItem } from '@/lane';
export { emDiceState } from '../lanegame/LaneGameProgress';
export { GameParameter as enumVivaRarazevezDiceParameterCfg } from '../lanegame/parameters';
