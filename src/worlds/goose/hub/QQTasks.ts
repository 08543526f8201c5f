/*
 * Shows the goose player's tasks in the shared strip, each row looked up by the task's id.
 */
import { Utils } from '@/framework';
import { type TaskInfo, type TaskRow, TextConfig } from '@/player';
import { TaskStrip } from '../../shared/hub/TaskStrip';
import { gooseProfile } from '../gooseProfile';
import { QQPlayerMgr } from '../QQPlayerMgr';

export class QQTasks extends TaskStrip {
  protected readonly world = gooseProfile;
  protected readonly player = QQPlayerMgr.getInstance();

  protected override rowOf({ id }: TaskInfo): TaskRow | undefined {
    return this.player.getTaskCfgById(id);
  }

  protected override describe(row: TaskRow): string {
    const text = super.describe(row);
    // The inherited text is put into the Tips16 pattern only while isDailyTask() holds; otherwise
    // it stays as it is.
    return this.player.isDailyTask() ? Utils.StringFormat(this.T(TextConfig.Tips16), text) : text;
  }
}
