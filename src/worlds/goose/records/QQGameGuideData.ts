/*
 * Guide records whose key is GOOSE_CACHE followed by "guide".
 */
import { GameGuideData } from '@/player';
import { GOOSE_CACHE } from '../config/QQConfig';

export class QQGameGuideData extends GameGuideData {
  override gameKey = `${GOOSE_CACHE}guide`;
}
