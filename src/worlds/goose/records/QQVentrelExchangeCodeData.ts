/*
 * Inherits all handling of exchange codes and sets only the key.
 */
import { VentrelExchangeCodeData } from '@/player';
import { GOOSE_CACHE } from '../config/QQConfig';

export class QQVentrelExchangeCodeData extends VentrelExchangeCodeData {
  override gameKey = `${GOOSE_CACHE}ExchangeCodeData`;
}
