/*
 * Makes the shared GoldOffer work with the goose profile.
 */
import { GoldOffer } from '../../shared/offers/GoldOffer';
import { gooseProfile } from '../gooseProfile';

export class QQUIBusinessGold extends GoldOffer {
  protected readonly world = gooseProfile;
}
