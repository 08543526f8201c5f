/*
 * Hands the boss game to the shared soak run, with a `meddle` that pushes battles to extremes.
 */
import { HUGE_App } from '@/games/boss/HUGE_App';
import type { BossBattle } from '@/games/boss/rules/BossBattle';
import type { Batch, Log } from '../../soak/playBattles';
import { soakShooter } from '../shooters/soak';

/** Some heroes are far too strong, and some parties nearly done. */
function meddle(battle: BossBattle, random: () => number): void {
  // Squaring favours small factors: a random 0.5 gives 1 + 20 = 21, and below about 0.11 the power
  // stays unchanged.
  for (const hero of battle.heroes) hero.attackPower *= 1 + Math.floor(80 * random() ** 2);
  if (random() < 0.3) battle.party.roleHP = 20;
}

export const playRuns = (batch: Batch): Promise<Log> => soakShooter(() => HUGE_App.instance, 'HUGE', meddle, batch);
