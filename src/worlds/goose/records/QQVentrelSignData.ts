/*
 * Sign records; only the key differs from the parent's.
 */
import { VentrelSignData } from '@/player';
import { GOOSE_CACHE } from '../config/QQConfig';

export class QQVentrelSignData extends VentrelSignData {
  override gameKey = `${GOOSE_CACHE}SignData`;
}
