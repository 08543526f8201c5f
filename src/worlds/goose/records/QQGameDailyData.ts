import { GameDailyData } from '@/player';
import { GOOSE_CACHE } from '../config/QQConfig';

export class QQGameDailyData extends GameDailyData {
  override gameKey = `${GOOSE_CACHE}DailyData`;
}
