/*
 * Runs the shared Strollers with the goose world's profile.
 */
import { Strollers } from '../../shared/hub/Strollers';
import { gooseProfile } from '../gooseProfile';

export class QQStrollers extends Strollers {
  protected readonly world = gooseProfile;
}
