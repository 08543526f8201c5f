/*
 * Ties the shared result screen to the slot machine's app.
 */
import { GameResult } from '../shared/GameResult';
import { SlotEvolutionApp } from './SlotEvolutionApp';

export class SlotEvolutionUIResult extends GameResult {
  protected readonly app = SlotEvolutionApp.instance;
}
