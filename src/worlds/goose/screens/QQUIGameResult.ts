/*
 * Bases the shared GameResult screen on the goose profile.
 */
import { GameResult } from '../../shared/result/GameResult';
import { gooseProfile } from '../gooseProfile';

export class QQUIGameResult extends GameResult {
  protected readonly world = gooseProfile;
}
