import { checkLaneGame } from '@content/games/shared/lanegames/checks';
import { gifts, laneGameTables, poolsOf, WAVES } from '@content/games/shared/lanegames/tables';
import { results } from '@content/games/shared/lanegames/throws';
import type { Checks } from '@tools/build/types';

/** His soldiers need more help than those who sleep in the dice. */
const all = gifts(2);

const GameJsonCfg = laneGameTables({
  homes: [9000],
  // Easily beaten, so that there is always meat; and quick with a gate, so that nobody has to watch a lost battle.
  enemies: [0.5, 4.6],
  each: 2,
  levels: WAVES,
  lasts: 37,
  results: results({
    ...{ 1: 1, 2: 2, 3: 4 },
    ...{ 4: 1, 5: 2, 6: 3 },
    ...{ 7: 1, 8: 2, 9: 3 },
    ...{ 14: 1, 15: 1 },
    ...{ 16: 3, 17: 2, 18: 4, 19: 5 },
    ...{ 13: 0.08, 11: 0.4, 10: 5, 12: 0.5 },
  }),
  faces: [14, 12, 8, 3, 3, 6],
  exp: (level) => 12 + 5 * level,
  gifts: all,
  // There is no rest that could be shorter.
  pools: poolsOf(all, [14001, 14002]),
  parameters: {
    ...{ 4: 24, 17: 0, 18: [76, 5, 9, 7], 19: [0, 8, 5, 5], 20: 3 },
    // Reels: turns, more turns for each further reel, seconds for a turn; the slow one: quick turns, slow ones, seconds.
    ...{ 21: 4, 22: 1, 23: 0.4, 24: 5, 25: 2, 26: 0.7 },
  },
});

export default { GameJsonCfg };

export const checks: Checks = (content) => checkLaneGame(content, GameJsonCfg, 'SlotEvolutionImgs');
