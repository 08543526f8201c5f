import { OVCMSingleBase } from '@/framework';

/** The gear world's entry object. */
export class VentrelApp extends OVCMSingleBase {
  /** Called once while the game starts; this world takes nothing from the address. */
  initUrlParams(): void {}
}
