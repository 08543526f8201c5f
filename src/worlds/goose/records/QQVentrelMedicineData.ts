/*
 * Medicine records that are built on gooseWorld and carry a key with its prefix.
 */
import { VentrelMedicineData } from '@/player';
import { GOOSE_CACHE } from '../config/QQConfig';
import { gooseWorld } from '../gooseWorld';

export class QQVentrelMedicineData extends VentrelMedicineData {
  override gameKey = `${GOOSE_CACHE}MedicineData`;

  constructor() {
    super(gooseWorld);
  }
}
