import { PlayerMgr, type TrackId } from '@/player';
import { TestGroups } from '../shared/player/TestGroups';

/** The player's test group, and the card world's reports. */
export class CardEvolutionABCtrlMgr extends TestGroups {
  protected get group(): string {
    return PlayerMgr.getInstance().getAbType();
  }

  track(event: TrackId, ...values: (string | number)[]): void {
    PlayerMgr.getInstance()
      .getTrackData()
      .youmengTrack(event, ...values);
  }
}
