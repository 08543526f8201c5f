import type { Vec2 } from '@/engine';
import { CacheUtils, EventMgr } from '@/framework';
import { LaneCtrl, WorldLaneCtrl } from '@/lane';
import type { ResultWorld } from './ResultWorld';

/** The battle that has just ended. */
export const endedLane = (): WorldLaneCtrl | null =>
  LaneCtrl.instance instanceof WorldLaneCtrl ? LaneCtrl.instance : null;

interface Earned {
  readonly gold: number;
  readonly diamonds: number;
}

/** Pays what a battle earned so many times, and lets the battle go: whoever hears of its end finds the new balances. */
export function payResult(
  { player, events }: ResultWorld,
  { gold, diamonds }: Earned,
  times: number,
  from: { readonly gold: Vec2; readonly diamonds: Vec2 },
): void {
  const user = player.getUserData();
  user.addGoldNum(gold * times, from.gold);
  user.addDiamondNum(diamonds * times, from.diamonds);
  user.takeOwed(gold, diamonds);
  CacheUtils.flush();
  EventMgr.getInstance().emit(endedLane()?.endEvent ?? events.GameEnd);
}
