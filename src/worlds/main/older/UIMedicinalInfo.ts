/*
 * Runs the shared BoostList on the main world's profile.
 */
import { BoostList } from '../../shared/gifts/BoostList';
import { mainProfile } from '../mainProfile';

export class UIMedicinalInfo extends BoostList {
  protected readonly world = mainProfile;
}
