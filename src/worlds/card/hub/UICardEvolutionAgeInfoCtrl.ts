/*
 * Ties the shared facility panel to the card world, where `topRedState` alone can raise the red
 * mark.
 */
import { FacilityPanel } from '../../shared/soldiers/FacilityPanel';
import { cardProfile } from '../cardProfile';

export class UICardEvolutionAgeInfoCtrl extends FacilityPanel {
  protected readonly world = cardProfile;

  override showRed(): boolean {
    return this.topRedState || super.showRed();
  }
}
