/*
 * Gear guide records, told apart by their GOOSE_CACHE key.
 */
import { VentrelGuideData } from '@/player';
import { GOOSE_CACHE } from '../config/QQConfig';

export class QQVentrelGuideData extends VentrelGuideData {
  override gameKey = `${GOOSE_CACHE}GearGuideData`;
}
