/*
 * Gives the day's record its own key, and maps four field names to digits.
 */
import { GameConfig, GameDailyData } from '@/player';

export class CardEvolutionDailyData extends GameDailyData {
  override gameKey = `${GameConfig.AppCacheName}CardEvolutionDailyData`;
  override aliseMap = { dmid: '1', dmnum: '2', dmpid: '3', dmplevel: '4' };
}
