/*
 * Tells the shared StoryTalk which world it belongs to: gooseProfile.
 */
import { StoryTalk } from '../../shared/story/StoryTalk';
import { gooseProfile } from '../gooseProfile';

export class QQUIMainLine extends StoryTalk {
  protected readonly world = gooseProfile;
}
