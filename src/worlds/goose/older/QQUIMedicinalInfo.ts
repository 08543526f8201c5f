/*
 * Lets the shared BoostList work on the goose world's profile.
 */
import { BoostList } from '../../shared/gifts/BoostList';
import { gooseProfile } from '../gooseProfile';

export class QQUIMedicinalInfo extends BoostList {
  protected readonly world = gooseProfile;
}
