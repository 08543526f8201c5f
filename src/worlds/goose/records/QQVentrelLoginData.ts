/*
 * Login records with the goose prefix in their key.
 */
import { VentrelLoginData } from '@/player';
import { GOOSE_CACHE } from '../config/QQConfig';

export class QQVentrelLoginData extends VentrelLoginData {
  override gameKey = `${GOOSE_CACHE}LoginData`;
}
