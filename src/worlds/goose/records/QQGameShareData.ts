/*
 * Share records with a goose key; everything else is inherited.
 */
import { GameShareData } from '@/player';
import { GOOSE_CACHE } from '../config/QQConfig';

export class QQGameShareData extends GameShareData {
  override gameKey = `${GOOSE_CACHE}shareData`;
}
