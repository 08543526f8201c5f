/*
 * Runs the shared story dialogue on the main world's profile.
 */
import { StoryTalk } from '../../shared/story/StoryTalk';
import { mainProfile } from '../mainProfile';

export class UIMainLine extends StoryTalk {
  protected readonly world = mainProfile;
}
