import { bedtime } from '@content/games/swords/rsd_configs/bedtime';
import { seededRandom } from '@/engine';
import { RSD_DataMgr } from '../RSD_DataMgr';
import type { RSDTables } from '../RSDGameData';
import { SwordsGame } from '../rules/SwordsGame';
import type { Area } from '../rules/Wood';

export interface GameOptions {
  tables?: Partial<RSDTables>;
  areas?: Area[];
  level?: number;
  seed?: number;
}

/** A run with the tables of the real game, or some of its own. */
export function startGame({ tables = {}, areas, level, seed = 1 }: GameOptions = {}): SwordsGame {
  const source = new RSD_DataMgr();
  source.data = { ...bedtime, ...tables };
  return new SwordsGame(source, 750, 1334, areas, seededRandom(seed), level);
}

export function play(game: SwordsGame, seconds: number): void {
  for (let steps = Math.round(seconds * 60); steps > 0; steps--) game.step();
}

/** For a quarter of an hour at most. */
export function playUntil(game: SwordsGame, isDone: () => boolean): void {
  for (let steps = 15 * 60 * 60; !isDone(); steps--) {
    if (steps === 0) throw new Error('that never happens');
    game.step();
  }
}
