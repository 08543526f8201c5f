import { type UIID, UIMgr } from '@/framework';
import type { PlayedWorld } from '../PlayedWorld';

/** What the screens through which a people gets stronger find outside of themselves. */
export interface AgeWorld extends PlayedWorld {
  readonly screens: PlayedWorld['screens'] & {
    readonly ages: UIID;
    readonly travel: UIID;
    readonly goldOffer: UIID;
  };
  /** Gold was paid for an age or a time line. */
  onStepPaid?(): void;
  onEvolved?(): void;
}

/** Takes the gold, or shows how to get some. */
export function pay(world: AgeWorld, price: number): boolean {
  const isPaid = world.player.getUserData().subGoldNum(price);
  if (!isPaid) offerGold(world);
  return isPaid;
}

export function offerGold({ screens }: AgeWorld): void {
  UIMgr.getInstance().openUI(screens.goldOffer, screens.home);
}
