/*
 * Ties the shared soldier panel and the shared soldier entry to the card world; both name the same
 * profile, so they work on the same world.
 */
import { SoldierItem } from '../../shared/soldiers/SoldierItem';
import { SoldierPanel } from '../../shared/soldiers/SoldierPanel';
import { cardProfile } from '../cardProfile';

/** The soldier tab with levels for soldiers. */
export class UICardEvolutionSoldierInfo extends SoldierPanel {
  protected readonly world = cardProfile;
}

export class UICardEvolutionAgeInfoRoleItem extends SoldierItem {
  protected readonly world = cardProfile;
}
