import { GameCardData, GameConfig } from '@/player';
import { blockWorld } from '../blockWorld';

export class BlockSquareCardData extends GameCardData {
  override gameKey = `${GameConfig.AppCacheName}BlockSquareCardData`;
  override aliseMap = {};

  constructor() {
    super(blockWorld);
  }
}
