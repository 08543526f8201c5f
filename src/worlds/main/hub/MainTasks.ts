/*
 * Supplies the shared task strip with the main world's profile and the player.
 */
import { PlayerMgr } from '@/player';
import { TaskStrip } from '../../shared/hub/TaskStrip';
import { mainProfile } from '../mainProfile';

export class MainTasks extends TaskStrip {
  protected readonly world = mainProfile;
  protected readonly player = PlayerMgr.getInstance();
}
