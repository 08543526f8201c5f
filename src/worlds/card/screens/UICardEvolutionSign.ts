/*
 * Ties the shared daily sign-in to the card world's profile.
 */
import { DailySign } from '../../shared/gifts/DailySign';
import { cardProfile } from '../cardProfile';

export class UICardEvolutionSign extends DailySign {
  protected readonly world = cardProfile;
}
