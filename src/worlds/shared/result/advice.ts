import { EvoluParameter } from '@/player';
import type { ResultWorld } from './ResultWorld';

const BOARD = [
  '把两个相同的齿轮合在一起，士兵会更强！',
  '让强化齿轮挨着士兵齿轮，出兵更快！',
  '先守住基地，再攒大兵反攻！',
];

/** What the player can do about a defeat, with the gold that it still brought. */
export function advice({ player, tables }: Pick<ResultWorld, 'player' | 'tables'>, earned: number): string {
  const user = player.getUserData();
  const gold = user.getGoldNum() + earned;
  const age = user.getAgeNum();
  let isUpgrade = false;
  for (let slot = 1; slot <= EvoluParameter.SoldierType; slot++) {
    const role = user.getRoleInfo(slot);
    if (!role?.isLock) {
      if ((tables.getSoldierCfgById(player.getRealRoleId(slot))?.spend ?? Number.POSITIVE_INFINITY) <= gold)
        return '金币够招募新兵了，去【士兵】看看！';
      continue;
    }
    const price = tables.getSoldierAgeLevelCfg(age, role.stage || 1)?.[`Price${slot}` as 'Price1'];
    isUpgrade ||= price !== undefined && price <= gold;
  }
  return isUpgrade ? '金币够升级士兵了，去【士兵】看看！' : BOARD[user.getLevelMax() % BOARD.length]!;
}
