/*
 * Runs the shared ReviveOffer on the main world's profile.
 */
import { ReviveOffer } from '../../shared/battle/ReviveOffer';
import { mainProfile } from '../mainProfile';

export class UIVentrelRelive extends ReviveOffer {
  protected readonly world = mainProfile;
}
