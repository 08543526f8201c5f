/*
 * Takes the test group from the goose player's track data, asking anew at each access.
 */
import { TestGroups } from '../shared/player/TestGroups';
import { QQPlayerMgr } from './QQPlayerMgr';

export class QQVentrelABCtrlMgr extends TestGroups {
  protected override get group(): string {
    return QQPlayerMgr.getInstance().getTrackData().getAbType();
  }
}
