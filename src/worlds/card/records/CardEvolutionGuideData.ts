/*
 * Gives the tutorial record its own key, and its own last steps for shop and whole.
 */
import { GameConfig, VentrelGuideData } from '@/player';

export class CardEvolutionGuideData extends VentrelGuideData {
  override gameKey = `${GameConfig.AppCacheName}CardEvolutionGuideData`;
  protected override readonly lastShopStep = 7;
  protected override readonly lastStep = 11;
}
