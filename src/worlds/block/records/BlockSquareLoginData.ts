import { GameConfig, VentrelLoginData } from '@/player';

export class BlockSquareLoginData extends VentrelLoginData {
  override gameKey = `${GameConfig.AppCacheName}BlockSquareLoginData`;
}
