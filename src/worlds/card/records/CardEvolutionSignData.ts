/*
 * Keeps the card world's sign-in record under its own key.
 */
import { GameConfig, VentrelSignData } from '@/player';

export class CardEvolutionSignData extends VentrelSignData {
  override gameKey = `${GameConfig.AppCacheName}CardEvolutionSignData`;
}
