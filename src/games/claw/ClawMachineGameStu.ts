export type { EvolutionTroopItem as ClawMachineTroopItem } from '@/lane';
export { emDiceState } from '../lanegame/LaneGameProgress';
