import type { GameGMData, WorldPlayerMgr } from '@/player';
import type { PlayedWorld } from '../PlayedWorld';

/** What the testers' screens change. */
export interface TestedWorld extends PlayedWorld {
  readonly player: WorldPlayerMgr & { getGMData(): GameGMData };
  readonly art: PlayedWorld['art'] & { /** Bundle of the heads of soldiers and bosses. */ readonly heads: string };
}
