/*
 * Runs the shared AgeList on the main world's profile.
 */
import { AgeList } from '../../shared/soldiers/AgeList';
import { mainProfile } from '../mainProfile';

export class UIAgeInfo extends AgeList {
  protected readonly world = mainProfile;
}
