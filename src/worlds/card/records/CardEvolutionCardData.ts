/*
 * Keeps the card record under its own key, working with the card world's tables and events.
 */
import { GameCardData, GameConfig } from '@/player';
import { cardWorld } from '../cardWorld';

export class CardEvolutionCardData extends GameCardData {
  override gameKey = `${GameConfig.AppCacheName}CardEvolutionCardData`;
  override aliseMap = {};

  constructor() {
    super(cardWorld);
  }
}
