/*
 * Ties the shared list of ages to the card world's profile.
 */
import { AgeList } from '../../shared/soldiers/AgeList';
import { cardProfile } from '../cardProfile';

export class UICardEvolutionAgeInfo extends AgeList {
  protected readonly world = cardProfile;
}
