import { FacilityPanel } from '../../shared/soldiers/FacilityPanel';
import { gooseProfile } from '../gooseProfile';

export class QQAgeInfoCtrl extends FacilityPanel {
  protected readonly world = gooseProfile;
}
