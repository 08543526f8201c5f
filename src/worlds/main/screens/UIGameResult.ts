/*
 * Runs the shared GameResult on the main world's profile.
 */
import { GameResult } from '../../shared/result/GameResult';
import { mainProfile } from '../mainProfile';

export class UIGameResult extends GameResult {
  protected readonly world = mainProfile;
}
