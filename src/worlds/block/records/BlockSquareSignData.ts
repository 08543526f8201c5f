import { GameConfig, VentrelSignData } from '@/player';

export class BlockSquareSignData extends VentrelSignData {
  override gameKey = `${GameConfig.AppCacheName}BlockSquareSignData`;

  /** The wheel's turns are all that this world has of it, and no day brings new ones. */
  override resetSecondDayData(): void {}
}
