import { GameConfig, GameDailyData } from '@/player';

/** An older record of the day, which nobody creates any more. */
export class CardEvolutionGameDailyData extends GameDailyData {
  override gameKey = `${GameConfig.AppCacheName}CardEvolutionGameDailyData`;
}
