import { GameConfig, VentrelMedicineData } from '@/player';
import { blockWorld } from '../blockWorld';

export class BlockSquareMedicineData extends VentrelMedicineData {
  override gameKey = `${GameConfig.AppCacheName}BlockSquareMedicineData`;

  constructor() {
    super(blockWorld);
  }
}
