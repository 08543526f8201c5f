/*
 * Runs the shared AttributePanel on the main world's profile and passes the tasks it reports to
 * the player singleton.
 */
import { type EvoTaskType, PlayerMgr } from '@/player';
import { AttributePanel } from '../../shared/soldiers/AttributePanel';
import { mainProfile } from '../mainProfile';

export class RoleInfoCtrl extends AttributePanel {
  protected readonly world = mainProfile;

  protected override onTask(task: EvoTaskType): void {
    PlayerMgr.getInstance().addTask(task);
  }
}
