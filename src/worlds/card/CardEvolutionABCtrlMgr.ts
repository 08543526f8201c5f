import { OVCMSingleBase } from '@/framework';
import { PlayerMgr, type TrackId } from '@/player';

/** The player's test group, and the card world's reports. */
export class CardEvolutionABCtrlMgr extends OVCMSingleBase {
  private isIn(...groups: string[]): boolean {
    return groups.includes(PlayerMgr.getInstance().getAbType().toUpperCase());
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

  track(event: TrackId, ...values: (string | number)[]): void {
    PlayerMgr.getInstance()
      .getTrackData()
      .youmengTrack(event, ...values);
  }
}
