/*
 * Sets up one run of the rescue game for `playShooter`: the tables go into the shared data manager
 * first, then the battle is built on it, with a player of the ordered practice.
 */
import tables from '@content/games/rescue/bty_configs/tables/ADGameJsonCfg';
import { BTY_DataMgr } from '@/games/rescue/BTY_DataMgr';
import { RescueBattle } from '@/games/rescue/rules/RescueBattle';
import { type Order, type Played, playShooter } from '../shooters/playShooter';
import { PRACTICE, StreetPlayer } from '../shooters/StreetPlayer';

export const play = (order: Order): Promise<Played> =>
  playShooter(order, () => {
    BTY_DataMgr.getInstance().data = tables.ADGameJsonCfg;
    const battle = new RescueBattle(BTY_DataMgr.getInstance(), order.height / 2);
    const practice = PRACTICE.find(({ name }) => name === order.player)!;
    // A function, so it tells the state at the time of the call; no health left reads as 'wall'.
    const done = () => `stage ${battle.enemies.vehicle.round}, ${battle.nowHp ? 'van' : 'wall'}`;
    return { battle, player: new StreetPlayer(battle, practice, order.choice), done };
  });
