import { checkLaneGame } from '@content/games/shared/lanegames/checks';
import { gifts, laneGameTables, poolsOf, WAVES } from '@content/games/shared/lanegames/tables';
import { results } from '@content/games/shared/lanegames/throws';
import type { Checks } from '@tools/build/types';

const all = gifts();

const GameJsonCfg = laneGameTables({
  homes: [3500, 4000, 4600, 5200, 6000, 6800],
  each: 2,
  levels: WAVES,
  lasts: 32,
  results: results({
    ...{ 1: 1, 2: 2, 3: 5 },
    ...{ 4: 1, 5: 2, 6: 4 },
    ...{ 7: 1, 8: 2, 9: 3 },
    ...{ 14: 1, 15: 1 },
    ...{ 16: 3, 17: 2, 18: 4, 19: 5 },
    ...{ 13: 0.1, 11: 0.5, 10: 6, 12: 0.6 },
  }),
  faces: [14, 12, 8, 3, 3, 6],
  exp: (level) => 12 + 5 * level,
  gifts: all,
  pools: poolsOf(all),
  // Rest in seconds; weights of a free throw and of three crowns, homes, stars; throws between two of each.
  parameters: { 17: 5, 18: [66, 8, 18, 8], 19: [0, 5, 3, 3] },
});

export default { GameJsonCfg };

export const checks: Checks = (content) => checkLaneGame(content, GameJsonCfg, 'VivaRarazevezImgs');
