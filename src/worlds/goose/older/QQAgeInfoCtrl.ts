/*
 * The shared ThriftyPanel, with the goose profile and the groups held by the QQVentrelABCtrlMgr
 * singleton.
 */
import { ThriftyPanel } from '../../shared/soldiers/ThriftyPanel';
import { gooseProfile } from '../gooseProfile';
import { QQVentrelABCtrlMgr } from '../QQVentrelABCtrlMgr';

export class QQAgeInfoCtrl extends ThriftyPanel {
  protected readonly profile = gooseProfile;
  protected readonly groups = QQVentrelABCtrlMgr.getInstance();
}
