/*
 * Binds the shared side bar gift to the main world's profile.
 */
import { SideBarGift } from '../../shared/host/SideBarGift';
import { mainProfile } from '../mainProfile';

export class UISideBoard extends SideBarGift {
  protected readonly world = mainProfile;
}
