import { TaskStrip } from '../../shared/hub/TaskStrip';
import { gooseProfile } from '../gooseProfile';
import { QQPlayerMgr } from '../QQPlayerMgr';

export class QQTasks extends TaskStrip {
  protected readonly world = gooseProfile;
  protected readonly player = QQPlayerMgr.getInstance();
}
