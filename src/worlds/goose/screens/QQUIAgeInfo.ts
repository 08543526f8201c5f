/*
 * Lists ages through the shared AgeList, using the goose profile.
 */
import { AgeList } from '../../shared/soldiers/AgeList';
import { gooseProfile } from '../gooseProfile';

export class QQUIAgeInfo extends AgeList {
  protected readonly world = gooseProfile;
}
