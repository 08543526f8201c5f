import type { Vec2 } from '@/engine';
import { CacheUtils } from '@/framework';
import type { Goods } from '@/player';
import type { GiftWorld } from './GiftWorld';
import { payGoods } from './payGoods';

export const signRewards = ({ tables }: GiftWorld): readonly Goods[] =>
  (tables.getData().signCfg ?? []).map(({ adward }) => adward);

interface SignedDay {
  readonly day: number;
  readonly reward: Goods;
}

/** Signs today, or the extra day if today is signed, and pays it so many times. Nothing when both were signed. */
export function signDay(
  world: GiftWorld,
  times: number,
  from?: (day: number) => Vec2 | undefined,
  now?: number,
): SignedDay | null {
  const sign = world.player.getSignData();
  if (!sign.signSeven(now) && !sign.getSevenMoreOneDay(now)) return null;
  const day = sign.getSevenSignDay();
  const [kind, amount] = signRewards(world)[day - 1] ?? [0, 0];
  const reward: Goods = [kind, Math.floor(amount * times)];
  payGoods(world, reward, from?.(day));
  CacheUtils.flush();
  return { day, reward };
}
