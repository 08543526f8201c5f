import { SideBarGift } from '../../shared/host/SideBarGift';
import { gooseProfile } from '../gooseProfile';

export class QQUISideBoard extends SideBarGift {
  protected readonly world = gooseProfile;

  /** The geese pay once, on every host. */
  protected override get isDaily(): boolean {
    return false;
  }
}
