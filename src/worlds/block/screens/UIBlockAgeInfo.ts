import { AgeList } from '../../shared/soldiers/AgeList';
import { blockProfile } from '../blockProfile';

export class UIBlockAgeInfo extends AgeList {
  protected readonly world = blockProfile;
}
