/*
 * Soaks the dice game by handing its app and game definition to the shared routine.
 */
import { diceGame } from '@/games/dice/diceGame';
import { VivaRarazevezApp } from '@/games/dice/VivaRarazevezApp';
import type { Batch, Log } from '../../soak/playBattles';
import { soak } from '../lanegames/soak';

export const playRuns = (batch: Batch): Promise<Log> => soak(VivaRarazevezApp, diceGame, batch);
