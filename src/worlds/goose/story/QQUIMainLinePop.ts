/*
 * Tells the shared StoryMission which world it belongs to: gooseProfile.
 */
import { StoryMission } from '../../shared/story/StoryMission';
import { gooseProfile } from '../gooseProfile';

export class QQUIMainLinePop extends StoryMission {
  protected readonly world = gooseProfile;
}
