/*
 * Gives the shared WorldTop the goose world to work with.
 */
import { WorldTop } from '../../shared/hub/WorldTop';
import { gooseProfile } from '../gooseProfile';

export class QQUITop extends WorldTop {
  protected readonly world = gooseProfile;
}
