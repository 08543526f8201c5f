import type { Vec2 } from '@/engine';
import { EventMgr } from '@/framework';
import { LaneCtrl, WorldLaneCtrl } from '@/lane';
import type { Earnings } from '@/player';
import type { ResultWorld } from './ResultWorld';

/** The battle that has just ended. */
export const endedLane = (): WorldLaneCtrl | null =>
  LaneCtrl.instance instanceof WorldLaneCtrl ? LaneCtrl.instance : null;

/** Pays what a battle earned so many times, and lets the battle go: whoever hears of its end finds the new balances. */
export function payResult(
  { player, events }: ResultWorld,
  earned: Earnings,
  times: number,
  from: { readonly gold: Vec2; readonly diamonds: Vec2 },
): void {
  player.getUserData().takeOwed(earned, times, from);
  EventMgr.getInstance().emit(endedLane()?.endEvent ?? events.GameEnd);
}
