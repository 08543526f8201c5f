/*
 * Ties the shared story mission to the card world's profile.
 */
import { StoryMission } from '../../shared/story/StoryMission';
import { cardProfile } from '../cardProfile';

export class UICardEvolutionMainLinePop extends StoryMission {
  protected readonly world = cardProfile;
}
