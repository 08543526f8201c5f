import { AgeList } from '../../shared/soldiers/AgeList';
import { mainAges } from '../soldiers/mainAges';

export class UIAgeInfo extends AgeList {
  protected readonly world = mainAges;
}
