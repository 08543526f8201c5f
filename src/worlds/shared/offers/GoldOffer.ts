import { Utils } from '@/framework';
import { PayPoint } from '@/player';
import { VideoOffer } from './VideoOffer';

const BASE = 200;

/** Gold for a video: more for those who have come further. */
export abstract class GoldOffer extends VideoOffer {
  goldNum1 = 0;
  protected readonly goods = 'gold';

  protected get amountText(): string {
    return Utils.numberFomat(this.goldNum1);
  }

  override start(): void {
    const { tables, player } = this.world;
    this.goldNum1 = goldOffer(tables.getPayPointCfg(PayPoint.Gold) || BASE, player.getUserData().getLevelMax());
    super.start();
  }

  protected pay(): void {
    this.world.player.getUserData().addGoldNum(this.goldNum1);
  }
}

/** Grows with the highest level that was reached. */
export const goldOffer = (base: number, level: number): number => Math.round(base * 1.2 ** (level - 1) * 1.5);
