export type { EvolutionTroopItem as SlotEvolutionTroopItem } from '@/lane';
export { emDiceState as emSlotState } from '../lanegame/LaneGameProgress';
