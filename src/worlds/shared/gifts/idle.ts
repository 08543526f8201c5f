import { engine, type Vec2 } from '@/engine';
import { CacheUtils } from '@/framework';
import { EvoluParamsType, mainWorld, PlayerMgr } from '@/player';
import type { PlayedWorld } from '../PlayedWorld';

/** Diamonds an hour. */
export const IDLE_SPEED = 10;

/** Whose time away counts. */
export type Idler = Pick<PlayedWorld, 'player' | 'tables'>;

/** Worlds without an idle reward of their own lead to the main world's. */
export const mainIdler: Idler = {
  get player() {
    return PlayerMgr.getInstance();
  },
  get tables() {
    return mainWorld.tables;
  },
};

export interface Idle {
  /** Whole seconds since the last collection, and how many count at most. */
  time: number;
  cap: number;
  diamonds: number;
}

export function idleReward({ player, tables }: Idler): Idle {
  const user = player.getUserData();
  const start = user.getOffLineTime();
  const [cap = 0] = tables.getParamsNumbers(EvoluParamsType.OffLineMax);
  const passed = start < 0 ? 0 : Math.max(0, Math.floor((engine.now() - start) / 1000));
  const time = Math.min(cap, passed);
  return { time, cap, diamonds: Math.floor((time * IDLE_SPEED) / 3600) };
}

/** Pays what has gathered, and begins anew. */
export function takeIdle({ player }: PlayedWorld, diamonds: number, from?: Vec2): void {
  const user = player.getUserData();
  user.addDiamondNum(diamonds, from);
  user.setOffLineTime();
  CacheUtils.flush();
}
