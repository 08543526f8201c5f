import { levelGold } from '@content/main/configs/curves';
import { payPointCfg } from '@content/main/configs/features';
import { gearLevelCfg } from '@content/main/configs/gears';
import { Goods } from '@content/main/configs/goods';
import { luckySpinCfg, signCfg } from '@content/main/configs/rewards';
import { PayPoint } from '@/player/config/rowIds';
import { goldOffer } from '@/worlds/shared/offers/GoldOffer';

const point = (id: PayPoint): number => payPointCfg.find((row) => row.id === id)!.value;

/** What goods are worth at a level, with what a rewarded video pays there as the measure. */
function worth([kind, amount]: readonly number[], level: number): number {
  if (kind === Goods.Diamond) return amount! / point(PayPoint.Diamonds);
  if (kind === Goods.Meat) return amount! / gearLevelCfg[0]!.PayMeat;
  return amount! / goldOffer(point(PayPoint.Gold), level);
}

/** Gifts of the home screen at a level: a spin on average and at least, the poorest day of the sign-in; and a first win. */
export function giftWorth(level: number) {
  const all = luckySpinCfg.reduce((sum, { Weight }) => sum + Weight, 0);
  const sectors = luckySpinCfg.map(({ Type, Num }) => worth([Type, Num], level));
  return {
    spin: sectors.reduce((sum, value, i) => sum + (value * luckySpinCfg[i]!.Weight) / all, 0),
    poorestSpin: Math.min(...sectors),
    poorestDay: Math.min(...signCfg.map(({ adward }) => worth(adward, level))),
    days: signCfg.reduce((sum, { adward }) => sum + worth(adward, level), 0) / signCfg.length,
    win: worth([Goods.Coin, levelGold(level)], level),
  };
}
