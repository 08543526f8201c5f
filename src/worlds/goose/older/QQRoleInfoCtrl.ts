/*
 * Puts the shared AttributePanel into the goose world and passes its task reports on to the goose
 * player manager.
 */
import type { EvoTaskType } from '@/player';
import { AttributePanel } from '../../shared/soldiers/AttributePanel';
import { gooseProfile } from '../gooseProfile';
import { QQPlayerMgr } from '../QQPlayerMgr';

export class QQRoleInfoCtrl extends AttributePanel {
  protected readonly world = gooseProfile;

  protected override onTask(task: EvoTaskType): void {
    QQPlayerMgr.getInstance().addTask(task);
  }
}
