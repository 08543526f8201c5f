/*
 * Soaks the claw game by handing its app and game definition to the shared routine.
 */
import { ClawMachineApp } from '@/games/claw/ClawMachineApp';
import { clawGame } from '@/games/claw/clawGame';
import type { Batch, Log } from '../../soak/playBattles';
import { soak } from '../lanegames/soak';

export const playRuns = (batch: Batch): Promise<Log> => soak(ClawMachineApp, clawGame, batch);
