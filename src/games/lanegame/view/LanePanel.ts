import { BaseCtrl } from '@/framework';
import type { LaneGameProfile } from '../LaneGameProfile';

/** A bar or a machine beside the lane. */
export abstract class LanePanel extends BaseCtrl {
  protected abstract readonly profile: LaneGameProfile;

  setVisibleState(visible: boolean): void {
    this.node.active = visible;
    this.sendEvent(this.profile.events.ShowUITop, !visible);
  }
}
