/*
 * Card records built on gooseWorld, under a key that begins with GOOSE_CACHE.
 */
import { GameCardData } from '@/player';
import { GOOSE_CACHE } from '../config/QQConfig';
import { gooseWorld } from '../gooseWorld';

export class QQGameCardData extends GameCardData {
  override gameKey = `${GOOSE_CACHE}GameCardData`;

  constructor() {
    super(gooseWorld);
  }
}
