import { GameConfig, GameDailyData } from '@/player';

export class BlockSquareDailyData extends GameDailyData {
  override gameKey = `${GameConfig.AppCacheName}BlockSquareDailyData`;
  override aliseMap = { dmid: '1', dmnum: '2', dmpid: '3', dmplevel: '4' };
}
