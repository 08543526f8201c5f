/*
 * Pairs video counts with diamonds and pays those that are reached. getNum counts the paid ones
 * from the front, so the table has to list its times in rising order.
 */
import type { Vec2 } from '@/engine';
import { CacheUtils } from '@/framework';
import { EvoluParamsType } from '@/player';
import type { PlayedWorld } from '../PlayedWorld';

export interface Milestone {
  /** Videos of a day. */
  readonly time: number;
  /** Diamonds. */
  readonly reward: number;
}

export const milestones = ({ tables }: PlayedWorld): Milestone[] => {
  const rewards = tables.getParamsNumbers(EvoluParamsType.FourBaoReward);
  // A time with no reward at the same place pays 0.
  return tables.getParamsNumbers(EvoluParamsType.VideoReward).map((time, i) => ({ time, reward: rewards[i] ?? 0 }));
};

/** Those that are reached and not paid yet. */
export function dueMilestones(world: PlayedWorld): Milestone[] {
  const { videoTime, getNum } = world.player.getDailyData().getVideoTime();
  return milestones(world).filter(({ time }, i) => videoTime >= time && i >= getNum);
}

/** Pays all that are due, each once. */
export function payMilestones(world: PlayedWorld, from?: (milestone: number) => Vec2 | undefined): void {
  const { player } = world;
  const due = dueMilestones(world);
  // Read before getReward reports the payments: with one paid and two more due, from is asked for
  // places 1 and 2.
  const first = player.getDailyData().getVideoTime().getNum;
  for (const [i, { reward }] of due.entries()) player.getUserData().addDiamondNum(reward, from?.(first + i));
  player.getDailyData().getReward(due.length);
  CacheUtils.flush();
}
