import { AudioMgr, services, type UIID, UIMgr } from '@/framework';
import { AudioId, EvoluParameter, TextConfig } from '@/player';
import type { PlayedWorld } from '../PlayedWorld';
import type { Facility } from './facilities';

/** What the screens through which a people gets stronger find outside of themselves. */
export interface AgeWorld extends PlayedWorld {
  readonly screens: PlayedWorld['screens'] & {
    readonly ages: UIID;
    readonly travel: UIID;
    /** Without it the player is told to fight. */
    readonly goldOffer?: UIID;
  };
  /** Gold was paid for an age, a time line, a soldier or a facility. */
  onStepPaid?(): void;
  onEvolved?(): void;
  onRecruited?(): void;
  onFacilityRaised?(what: Facility): void;
}

/** Takes the gold, or shows how to get some. */
export function pay(world: AgeWorld, price: number): boolean {
  const isPaid = world.player.getUserData().subGoldNum(price);
  if (!isPaid) offerGold(world);
  return isPaid;
}

export function offerGold({ screens }: AgeWorld): void {
  AudioMgr.getInstance().playEffectFree(AudioId.refused, EvoluParameter.EffectVolume);
  if (screens.goldOffer) UIMgr.getInstance().openUI(screens.goldOffer, screens.home);
  else services.tip(TextConfig.Tips14);
}
