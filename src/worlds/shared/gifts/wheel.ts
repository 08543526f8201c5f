import { engine } from '@/engine';
import { enumVentrelGoodsCfg, type Goods, type SpinRow } from '@/player';
import type { GiftWorld } from './GiftWorld';
import { payGoods } from './payGoods';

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
 * Decides a spin and counts it. Gold and diamonds are owed from now on, so that they also arrive when the game ends while
 * the wheel turns; `takePrize` pays them.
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
  player.getSignData().addLuckyNum();
  user.addLuckNum();
  user.saveNow();
  return { sector, prize };
}

export function takePrize(world: GiftWorld, { prize }: Spin, from?: { x: number; y: number }): void {
  const user = world.player.getUserData();
  const [kind, amount] = prize;
  const isMoney = kind === enumVentrelGoodsCfg.Coin || kind === enumVentrelGoodsCfg.Diamond;
  if (isMoney) user.payOwed(from);
  else payGoods(world, [kind, amount], from);
}

/** The angle between -359 and 0 that shows in the same direction. */
export const foldAngle = (angle: number): number => Math.floor(((angle % 360) - 360) % 360);

/** How far the pointer turns from one angle to a sector, always the same way round and at least four times. */
export function turnTo(sector: number, count: number, from: number): number {
  const turns = 360 * Math.floor(4 + 5 * engine.random());
  return foldAngle((360 / count) * sector) - from - 360 - turns;
}
