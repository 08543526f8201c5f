import { EvoluParameter } from '@/player';
import type { ResultWorld } from './ResultWorld';

const RECRUIT = '金币够招募新兵了，\n去【士兵】看看！';
const UPGRADE = '金币够升级士兵了，\n去【士兵】看看！';
const SLOTS = Array.from({ length: EvoluParameter.SoldierType }, (_, i) => i + 1);

/** What the player can do about a defeat: with the gold that it still brought, or with more skill. */
export function advice({ player, tables, hints }: ResultWorld, earned: number): string {
  const user = player.getUserData();
  const gold = user.getGoldNum() + earned;
  const canPay = (price?: number) => price !== undefined && price <= gold;
  const canRecruit = (slot: number) =>
    !user.getRoleInfo(slot)?.isLock && canPay(tables.getSoldierCfgById(player.getRealRoleId(slot))?.spend);
  const canUpgrade = (slot: number) => {
    const role = user.getRoleInfo(slot);
    if (!role?.isLock) return false;
    return canPay(tables.getSoldierAgeLevelCfg(user.getAgeNum(), role.stage || 1)?.[`Price${slot}` as 'Price1']);
  };
  if (SLOTS.some(canRecruit)) return RECRUIT;
  return SLOTS.some(canUpgrade) ? UPGRADE : (hints[user.getLevelMax() % hints.length] ?? '');
}
