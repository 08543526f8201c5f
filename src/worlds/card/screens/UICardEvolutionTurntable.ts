/*
 * Ties the shared lucky wheel to the card world's profile.
 */
import { LuckyWheel } from '../../shared/gifts/LuckyWheel';
import { cardProfile } from '../cardProfile';

export class UICardEvolutionTurntable extends LuckyWheel {
  protected readonly world = cardProfile;
}
