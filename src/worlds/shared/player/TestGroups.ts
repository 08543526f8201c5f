import { OVCMSingleBase } from '@/framework';
import { PlayerMgr, type TrackId } from '@/player';

/** What a player's test group changes in a world's battles, and the world's reports. */
export abstract class TestGroups extends OVCMSingleBase {
  protected get group(): string {
    return PlayerMgr.getInstance().getAbType();
  }

  private isIn(...groups: string[]): boolean {
    return groups.includes(this.group.toUpperCase());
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
