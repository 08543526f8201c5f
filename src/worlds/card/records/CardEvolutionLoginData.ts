/*
 * Keeps the card world's logins apart under their own key.
 */
import { GameConfig, VentrelLoginData } from '@/player';

export class CardEvolutionLoginData extends VentrelLoginData {
  override gameKey = `${GameConfig.AppCacheName}CardEvolutionLoginData`;
}
