/*
 * Makes the shared DiamondOffer work with the goose profile.
 */
import { DiamondOffer } from '../../shared/offers/DiamondOffer';
import { gooseProfile } from '../gooseProfile';

export class QQUIBusinessDiam extends DiamondOffer {
  protected readonly world = gooseProfile;
}
