import { GameConfig, VentrelGuideData } from '@/player';

export class BlockSquareGuideData extends VentrelGuideData {
  override gameKey = `${GameConfig.AppCacheName}BlockSquareGuideData`;
}
