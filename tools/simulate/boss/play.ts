/*
 * Sets up a boss battle for the shared shooter loop, with the guest named by the order as its
 * player and the king's lost lives as the measure of progress.
 */
import tables from '@content/games/boss/huge_configs/tables/GameJsonCfg';
import { HUGE_DataMgr } from '@/games/boss/HUGE_DataMgr';
import { BossBattle } from '@/games/boss/rules/BossBattle';
import { FeastPlayer, GUESTS } from '../shooters/FeastPlayer';
import { type Order, type Played, playShooter } from '../shooters/playShooter';

export const play = (order: Order): Promise<Played> =>
  playShooter(order, () => {
    HUGE_DataMgr.getInstance().data = tables.GameJsonCfg;
    const battle = new BossBattle(HUGE_DataMgr.getInstance());
    const practice = GUESTS.find(({ name }) => name === order.player)!;
    const { king } = battle;
    /** Lives taken. */
    const done = () => Math.round(10 * (king.lives.length + 1 - king.lifeNum - king.hp / king.hpMax)) / 10;
    // `done` reads the king anew at each call: with two entries in `lives`, `lifeNum` 1 and half
    // his hit points, it gives 2 + 1 - 1 - 0.5 = 1.5.
    return { battle, player: new FeastPlayer(battle, practice, order.choice), done };
  });
