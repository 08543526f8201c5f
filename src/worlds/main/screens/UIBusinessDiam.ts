/*
 * Runs the shared DiamondOffer on the main world's profile.
 */
import { DiamondOffer } from '../../shared/offers/DiamondOffer';
import { mainProfile } from '../mainProfile';

export class UIBusinessDiam extends DiamondOffer {
  protected readonly world = mainProfile;
}
