/*
 * Runs the shared story mission on the main world's profile.
 */
import { StoryMission } from '../../shared/story/StoryMission';
import { mainProfile } from '../mainProfile';

export class UIMainLinePop extends StoryMission {
  protected readonly world = mainProfile;
}
