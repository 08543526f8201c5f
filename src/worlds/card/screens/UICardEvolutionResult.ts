/*
 * Ties the shared battle result to the card world's profile.
 */
import { GameResult } from '../../shared/result/GameResult';
import { cardProfile } from '../cardProfile';

export class UICardEvolutionResult extends GameResult {
  protected readonly world = cardProfile;
}
