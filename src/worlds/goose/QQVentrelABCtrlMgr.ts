import { OVCMSingleBase } from '@/framework';
import { QQPlayerMgr } from './QQPlayerMgr';

/** What the player's test group changes on the gear board. */
export class QQVentrelABCtrlMgr extends OVCMSingleBase {
  private isIn(...groups: string[]): boolean {
    return groups.includes(QQPlayerMgr.getInstance().getTrackData().getAbType().toUpperCase());
  }

  isA(): boolean {
    return this.isIn('A', 'C');
  }

  isB(): boolean {
    return this.isIn('B');
  }

  isD(): boolean {
    return this.isIn('D');
  }

  /** Each kind of soldier lets only so many live at once. */
  isUseFullGearSoldier(): boolean {
    return false;
  }
}
