import type { Checks } from '../../../tools/build/types';
import { checkLaneGame } from '../../lanegames/checks';
import { gifts, laneGameTables, poolsOf, WAVES } from '../../lanegames/tables';

/** His soldiers need more help than those who sleep in the dice. */
const all = gifts(2);

const GameJsonCfg = laneGameTables({
  homes: [7000],
  // Easily beaten, so that there is always meat; and quick with a gate, so that nobody has to watch a lost battle.
  enemies: [0.25, 4.6],
  levels: WAVES,
  lasts: 39,
  results: [
    ...([
      [1, 1, 1, 1],
      [2, 1, 2, 3],
      [3, 1, 3, 7],
    ] as const),
    ...([
      [4, 2, 1, 1],
      [5, 2, 2, 2],
      [6, 2, 3, 6],
    ] as const),
    ...([
      [7, 3, 1, 1],
      [8, 3, 2, 2],
      [9, 3, 3, 4],
    ] as const),
    ...([
      [14, 4, 2, 1],
      [15, 4, 3, 1],
    ] as const),
    ...([
      [16, 5, 2, 3],
      [17, 5, 3, 2],
      [18, 5, 3, 4],
      [19, 5, 3, 5],
    ] as const),
    ...([
      [13, 6, 1, 0.08],
      [11, 6, 2, 0.4],
      [10, 6, 3, 5],
      [12, 6, 3, 0.5],
    ] as const),
  ],
  faces: [14, 12, 8, 3, 3, 6],
  exp: (level) => 12 + 5 * level,
  gifts: all,
  // There is no rest that could be shorter.
  pools: poolsOf(all, [14001, 14002]),
  parameters: {
    ...{ 4: 24, 17: 0, 18: [76, 5, 9, 7], 19: [0, 8, 5, 5], 20: 3 },
    // Reels: turns, more turns for each further reel, seconds for a turn; the slow one: quick turns, slow ones, seconds.
    ...{ 21: 4, 22: 1, 23: 0.4, 24: 6, 25: 2, 26: 1 },
  },
});

export default { GameJsonCfg };

export const checks: Checks = (content) => checkLaneGame(content, GameJsonCfg, 'SlotEvolutionImgs');
