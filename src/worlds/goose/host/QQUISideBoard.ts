import { SideBarGift } from '../../shared/host/SideBarGift';
import { gooseProfile } from '../gooseProfile';

export class QQUISideBoard extends SideBarGift {
  protected readonly world = gooseProfile;
}
