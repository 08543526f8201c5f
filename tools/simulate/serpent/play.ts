/*
 * Sets up one run of the serpent game for `playShooter`: the tables go into the shared data
 * manager before the battle is built on it, then comes a player with the ordered skill.
 */
import tables from '@content/games/serpent/ball_configs/tables/GameJsonCfg';
import { BALL_DataMgr } from '@/games/serpent/BALL_DataMgr';
import { TowerBattle } from '@/games/serpent/rules/TowerBattle';
import { SKILLS, TowerPlayer } from '../shooters/players';
import { type Order, type Played, playShooter } from '../shooters/playShooter';

export const play = (order: Order): Promise<Played> =>
  playShooter(order, () => {
    BALL_DataMgr.getInstance().data = tables.GameJsonCfg;
    const battle = new TowerBattle(BALL_DataMgr.getInstance());
    const skill = SKILLS.find(({ name }) => name === order.player)!;
    // Counts the dead parts of the serpent when called, not when the run is set up.
    const done = () => battle.serpent.colliderArr.filter(({ isDie }) => isDie).length;
    return { battle, player: new TowerPlayer(battle, skill, order.choice), done };
  });
