import type { Vec2 } from '@/engine';
import { CacheUtils, services } from '@/framework';
import { enumVentrelGoodsCfg } from '@/player';
import type { SettingsWorld } from './SettingsWorld';

/** Uses up a gift code as typed, or tells why not. Gold and diamonds fly from a place on the screen. */
export function redeemGift({ player, tables }: SettingsWorld, code: string, from: Vec2): void {
  const gift = player.getExchangeCodeData().redeem(code, tables);
  services.tip(typeof gift === 'string' ? gift : gift.gift_name);
  if (typeof gift === 'string') return;
  const user = player.getUserData();
  for (const [goods, amount] of gift.rewards) {
    if (goods === enumVentrelGoodsCfg.Coin) user.addGoldNum(amount, from);
    else if (goods === enumVentrelGoodsCfg.Diamond) user.addDiamondNum(amount, from);
  }
  CacheUtils.flush();
}
