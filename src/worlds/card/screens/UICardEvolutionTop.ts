/*
 * Ties the shared top bar to the card world's profile.
 */
import { WorldTop } from '../../shared/hub/WorldTop';
import { cardProfile } from '../cardProfile';

export class UICardEvolutionTop extends WorldTop {
  protected readonly world = cardProfile;
}
