import { WorldTop } from '../../shared/hub/WorldTop';
import { blockProfile } from '../blockProfile';

export class UBlockTop extends WorldTop {
  protected readonly world = blockProfile;
}
