/*
 * Makes the shared ReviveOffer work with the goose profile.
 */
import { ReviveOffer } from '../../shared/battle/ReviveOffer';
import { gooseProfile } from '../gooseProfile';

export class QQUIVentrelRelive extends ReviveOffer {
  protected readonly world = gooseProfile;
}
