import { engine } from '@/engine';
import { enumVentrelGoodsCfg, type Goods, type SpinRow } from '@/player';
import type { GiftWorld } from './GiftWorld';
import { supplyOf } from './payGoods';

const sectors = ({ tables }: GiftWorld): readonly SpinRow[] => tables.getData().LuckySpinCfg ?? [];

/** What the sectors pay now: every spin in a time line raises all of them. */
export function prizes(world: GiftWorld): Goods[] {
  const spins = world.player.getUserData().getLuckyNum();
  return sectors(world).map(({ Type, Num, Var_UP }) => [Type, spins > 0 ? Math.floor(Num * Var_UP ** spins) : Num]);
}

/** The sector that a draw meets; on a boundary the earlier one wins. */
function draw(world: GiftWorld): number {
  const rows = sectors(world);
  let rest = engine.random() * rows.reduce((sum, { Weight }) => sum + Weight, 0);
  const sector = rows.findIndex(({ Weight }) => {
    if (rest <= Weight) return true;
    rest -= Weight;
    return false;
  });
  return Math.max(0, sector);
}

export interface Spin {
  readonly sector: number;
  readonly prize: Goods;
}

/**
 * Decides a spin and counts it. From now on its prize is the player's, also when the game ends while the wheel turns: gold
 * and diamonds are owed until `takePrize` pays them, all else waits for a battle.
 */
export function spin(world: GiftWorld): Spin {
  const { player } = world;
  const sector = draw(world);
  const prize = prizes(world)[sector];
  const [kind, amount] = prize;
  const user = player.getUserData();
  user.payOwed();
  if (kind === enumVentrelGoodsCfg.Coin) user.setOwed(amount, 0);
  if (kind === enumVentrelGoodsCfg.Diamond) user.setOwed(0, amount);
  supplyOf(world, kind)?.add(amount);
  player.getSignData().addLuckyNum();
  user.addLuckNum();
  user.saveNow();
  return { sector, prize };
}

/** Gold and diamonds fly from where they were won. */
export function takePrize(world: GiftWorld, { prize: [kind] }: Spin, from?: { x: number; y: number }): void {
  if (!supplyOf(world, kind)) world.player.getUserData().payOwed(from);
}

/** The angle between -359 and 0 that shows in the same direction. */
export const foldAngle = (angle: number): number => Math.floor(((angle % 360) - 360) % 360);

/** How far the pointer turns from one angle to a sector, always the same way round and at least four times. */
export function turnTo(sector: number, count: number, from: number): number {
  const turns = 360 * Math.floor(4 + 5 * engine.random());
  return foldAngle((360 / count) * sector) - from - 360 - turns;
}
