/*
 * Ties the shared story talk to the card world's profile.
 */
import { StoryTalk } from '../../shared/story/StoryTalk';
import { cardProfile } from '../cardProfile';

export class UICardEvolutionMainLine extends StoryTalk {
  protected readonly world = cardProfile;
}
