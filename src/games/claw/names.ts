export type { EvolutionTroopItem as ClawMachineTroopItem } from '@/lane';
export { emVivaRarazevezGameDataKeys as emClawMachineGameDataKeys } from '../dice/VivaRarazevezGameData';
export { emDiceState } from '../lanegame/LaneGameProgress';
export { GameParameter as enumClawMachineDiceParameterCfg } from '../lanegame/parameters';

/** Parameters that only this game has. */
export enum ClawParameter {
  /** And the age of our base: weights of the toys' ages. */
  Ages = 20,
  /** One more than the toys of a refill. */
  Refill = 27,
  /** Half the claw's speeds. */
  Down,
  Sideways,
}
