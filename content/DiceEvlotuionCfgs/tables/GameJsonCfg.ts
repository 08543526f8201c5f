import type { Checks } from '../../../tools/build/types';
import { checkLaneGame } from '../../lanegames/checks';
import { gifts, laneGameTables, poolsOf, WAVES } from '../../lanegames/tables';

const all = gifts();

const GameJsonCfg = laneGameTables({
  homes: [2800, 3200, 3700, 4200, 4800, 5400],
  levels: WAVES,
  lasts: 39,
  // Every throw pays: two homes, two crowns and one star have rows, too.
  results: [
    ...([
      [1, 1, 1, 2],
      [2, 1, 2, 4],
      [3, 1, 3, 10],
    ] as const),
    ...([
      [4, 2, 1, 2],
      [5, 2, 2, 4],
      [6, 2, 3, 9],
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
      [13, 6, 1, 0.1],
      [11, 6, 2, 0.5],
      [10, 6, 3, 6],
      [12, 6, 3, 0.6],
    ] as const),
  ],
  faces: [14, 12, 8, 3, 3, 6],
  exp: (level) => 12 + 5 * level,
  gifts: all,
  pools: poolsOf(all),
  // Rest in seconds; weights of a free throw and of three crowns, homes, stars; throws between two of each.
  parameters: { 17: 6, 18: [66, 8, 18, 8], 19: [0, 5, 3, 3] },
});

export default { GameJsonCfg };

export const checks: Checks = (content) => checkLaneGame(content, GameJsonCfg, 'VivaRarazevezImgs');
