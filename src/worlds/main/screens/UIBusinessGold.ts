/*
 * Runs the shared GoldOffer on the main world's profile.
 */
import { GoldOffer } from '../../shared/offers/GoldOffer';
import { mainProfile } from '../mainProfile';

export class UIBusinessGold extends GoldOffer {
  protected readonly world = mainProfile;
}
