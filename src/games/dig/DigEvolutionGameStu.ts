export type { EvolutionTroopItem as DigEvolutionTroopItem } from '@/lane';
export { emDiceState as emDigState } from '../lanegame/LaneGameProgress';
