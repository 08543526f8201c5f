/*
 * Keeps the potions under their own key, working with the card world's tables and events.
 */
import { GameConfig, VentrelMedicineData } from '@/player';
import { cardWorld } from '../cardWorld';

export class CardEvolutionMedicineData extends VentrelMedicineData {
  override gameKey = `${GameConfig.AppCacheName}CardEvolutionMedicineData`;

  constructor() {
    super(cardWorld);
  }
}
