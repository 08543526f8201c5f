/*
 * Binds the shared Strollers to the main world by handing over mainProfile.
 */
import { Strollers } from '../../shared/hub/Strollers';
import { mainProfile } from '../mainProfile';

export class VentrelMainAni extends Strollers {
  protected readonly world = mainProfile;
}
