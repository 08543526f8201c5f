/*
 * Binds the shared ThriftyPanel to the main world's profile and to the single VentrelABCtrlMgr
 * instance.
 */
import { ThriftyPanel } from '../../shared/soldiers/ThriftyPanel';
import { VentrelABCtrlMgr } from '../gears/VentrelABCtrlMgr';
import { mainProfile } from '../mainProfile';

export class AgeInfoCtrl extends ThriftyPanel {
  protected readonly profile = mainProfile;
  protected readonly groups = VentrelABCtrlMgr.getInstance();
}
