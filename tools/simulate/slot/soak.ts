/*
 * Runs the shared lane game soak on the slot game's own app and rules.
 */
import { SlotEvolutionApp } from '@/games/slot/SlotEvolutionApp';
import { slotGame } from '@/games/slot/slotGame';
import type { Batch, Log } from '../../soak/playBattles';
import { soak } from '../lanegames/soak';

export const playRuns = (batch: Batch): Promise<Log> => soak(SlotEvolutionApp, slotGame, batch);
