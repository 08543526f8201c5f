/*
 * Hands the rescue game to the shared random test of the shooters, with a `meddle` that pushes
 * battles into extreme states.
 */
import { BTY_App } from '@/games/rescue/BTY_App';
import type { RescueBattle } from '@/games/rescue/rules/RescueBattle';
import type { Batch, Log } from '../../soak/playBattles';
import { soakShooter } from '../shooters/soak';

/** Some heroes are far too strong, and some barricades far too weak. */
function meddle(battle: RescueBattle, random: () => number): void {
  // The square favours small factors: 0.5 gives 1 + 15 = 16, and values near 1 give 60.
  for (const hero of battle.heroes) hero.attackPower *= 1 + Math.floor(60 * random() ** 2);
  if (random() < 0.3) battle.nowHp = 10;
  if (random() < 0.3) battle.enemies.vehicle.y = -100 + 200 * random();
}

export const playRuns = (batch: Batch): Promise<Log> => soakShooter(() => BTY_App.instance, 'BTY', meddle, batch);
