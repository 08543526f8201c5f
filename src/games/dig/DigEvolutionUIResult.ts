/*
 * Ties the shared result window to the digging game's app.
 */
import { GameResult } from '../shared/GameResult';
import { DigEvolutionApp } from './DigEvolutionApp';

export class DigEvolutionUIResult extends GameResult {
  protected readonly app = DigEvolutionApp.instance;
}
