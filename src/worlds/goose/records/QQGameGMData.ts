/*
 * Keeps GameGMData's behaviour under a key prefixed with GOOSE_CACHE.
 */
import { GameGMData } from '@/player';
import { GOOSE_CACHE } from '../config/QQConfig';

export class QQGameGMData extends GameGMData {
  override gameKey = `${GOOSE_CACHE}GameGMData`;
}
