/*
 * Soaks the digging game through the shared routine, which is also given a list with the game's
 * own info controller.
 */
import { DigEvolutionApp } from '@/games/dig/DigEvolutionApp';
import { DigEvolutionGameDownInfoCtrl } from '@/games/dig/DigEvolutionGameDownInfoCtrl';
import { digGame } from '@/games/dig/digGame';
import type { Batch, Log } from '../../soak/playBattles';
import { soak } from '../lanegames/soak';

export const playRuns = (batch: Batch): Promise<Log> =>
  soak(DigEvolutionApp, digGame, batch, [DigEvolutionGameDownInfoCtrl]);
