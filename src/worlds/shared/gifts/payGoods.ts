import type { Vec2 } from '@/engine';
import { enumVentrelGoodsCfg, type Goods } from '@/player';
import type { GiftWorld, Supply } from './GiftWorld';

/** The supply that goods of this kind go to; none for gold and diamonds. */
export const supplyOf = ({ supplies }: GiftWorld, kind: number): Supply | undefined =>
  kind === enumVentrelGoodsCfg.Meat ? supplies.meat : kind === enumVentrelGoodsCfg.Points ? supplies.score : undefined;

/** Gives goods; gold and diamonds fly from a place on the screen. */
export function payGoods(world: GiftWorld, [kind, amount]: Goods, from?: Vec2): void {
  const user = world.player.getUserData();
  if (kind === enumVentrelGoodsCfg.Coin) user.addGoldNum(amount, from);
  else if (kind === enumVentrelGoodsCfg.Diamond) user.addDiamondNum(amount, from);
  else supplyOf(world, kind)?.add(amount);
}
