import { agePrice, soldierSlots, soldierState } from '../soldiers/growth';
import type { ResultWorld } from './ResultWorld';

const EVOLVE = '金币够进化了，\n去【士兵】看看！';
const RECRUIT = '金币够招募新兵了，\n去【士兵】看看！';
const UPGRADE = '金币够升级士兵了，\n去【士兵】看看！';

/** What the player can do about a defeat: with the gold that it still brought, or with more skill. */
export function advice(world: ResultWorld, earned: number): string {
  const user = world.player.getUserData();
  const gold = user.getGoldNum() + earned;
  // Nothing else helps as much, and upgrades of the old age would use the gold up.
  if ((agePrice(world) ?? Number.POSITIVE_INFINITY) <= gold) return EVOLVE;
  const payable = soldierSlots
    .map((slot) => soldierState(world, slot))
    .filter(({ price }) => price !== undefined && price <= gold);
  if (payable.some(({ isUnlocked }) => !isUnlocked)) return RECRUIT;
  return payable.length ? UPGRADE : (world.hints[user.getLevelMax() % world.hints.length] ?? '');
}
