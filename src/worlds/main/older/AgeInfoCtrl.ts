import type { AgeWorld } from '../../shared/soldiers/AgeWorld';
import { FacilityPanel } from '../../shared/soldiers/FacilityPanel';
import type { Facility } from '../../shared/soldiers/facilities';
import { VentrelABCtrlMgr } from '../gears/VentrelABCtrlMgr';
import { mainProfile } from '../mainProfile';

const { goldOffer: _, ...screens } = mainProfile.screens;
/** Without the gold offer. */
const thrifty: AgeWorld = Object.create(mainProfile, { screens: { value: screens } });

/** These groups have videos for gold on the tab itself, and neither the gold offer nor what raises gold and diamonds. */
export function isThrifty(): boolean {
  const groups = VentrelABCtrlMgr.getInstance();
  return groups.isB() || groups.isD();
}

/** The soldier tab of a hub without gears. */
export class AgeInfoCtrl extends FacilityPanel {
  protected get world(): AgeWorld {
    return isThrifty() ? thrifty : mainProfile;
  }

  protected override get offered(): readonly Facility[] {
    return isThrifty() ? ['food', 'base'] : super.offered;
  }
}
