/*
 * Sets up a dragon battle for the shared shooter simulation, which calls the factory to get the
 * battle, its player and a progress count. The tables must be in the manager before the battle is
 * built with it.
 */
import tables from '@content/games/geardragon/ruvuZerevu_configs/tables/GameJsonCfg';
import { RuvuZerevu_DataMgr } from '@/games/geardragon/RuvuZerevu_DataMgr';
import { DragonBattle } from '@/games/geardragon/rules/DragonBattle';
import { DragonBoard } from '@/games/geardragon/rules/DragonBoard';
import { DragonPlayer } from '../shooters/DragonPlayer';
import { SKILLS } from '../shooters/players';
import { type Order, type Played, playShooter } from '../shooters/playShooter';

export const play = (order: Order): Promise<Played> =>
  playShooter(order, () => {
    RuvuZerevu_DataMgr.getInstance().data = tables.GameJsonCfg as never;
    const board = DragonBoard.getInstance();
    const battle = new DragonBattle(RuvuZerevu_DataMgr.getInstance(), board, order.height);
    board.open({ produced: () => {} });
    // The ordered player has to be one of `SKILLS`, or the lookup fails here.
    const { calls } = SKILLS.find(({ name }) => name === order.player)!;
    // Counts the dead segments afresh on every call.
    const done = () => battle.serpent.colliderArr.filter(({ isDie }) => isDie).length;
    return { battle, player: new DragonPlayer(battle, order.choice, calls), done };
  });
