import type { Node } from '@/engine';
import { TrackId } from '@/player';
import { HubTab } from '../../shared/hub/HubWorld';
import { WorldHome } from '../../shared/hub/WorldHome';
import { gooseProfile } from '../gooseProfile';

/** The home screen of the geese. Whoever got here may always go on to another world, and to his soldiers. */
export class QQUIHome extends WorldHome {
  protected readonly world = gooseProfile;

  btnVideoTime: Node | null = null;

  protected override initBtnListener(): void {
    super.initBtnListener();
    this.lead(this.btnVideoTime, gooseProfile.screens.milestones);
  }

  override start(): void {
    super.start();
    gooseProfile.player.getTrackData().youmengTrack(TrackId.ee_enter);
  }

  protected override isReached(tab: HubTab): boolean {
    return tab === HubTab.Worlds || tab === HubTab.Soldiers || super.isReached(tab);
  }
}
