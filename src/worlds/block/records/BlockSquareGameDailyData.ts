import { GameConfig, GameDailyData } from '@/player';

/** An older record of the day, which nobody creates any more. */
export class BlockSquareGameDailyData extends GameDailyData {
  override gameKey = `${GameConfig.AppCacheName}BlockSquareGameDailyData`;
}
