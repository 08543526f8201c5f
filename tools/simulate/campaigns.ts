import { ageLockSpendCfg as gooseAges } from '@content/goose/QQventlrecfgs/ages';
import { ageLockSpendCfg, MAX_LEVELS } from '@content/main/configs/ages';
import { ageLines } from '@content/main/configs/sideLines';
import { unreachable } from '../economy/economy';
import type { Order, Story } from './Campaign';
import { measureFights } from './fights';
import { ageTable, levelTable, measure } from './report';
import type { Outcome, Run } from './Simulation';
import { STYLES } from './styles';
import type { WorldName } from './World';

/** Six ages, and as many levels as a line with twelve. */
const LONG_SHORT_LINE = 6;

/** `clash`: seconds after which the first blow has to fall. */
const TABLES = {
  main: { lines: ageLockSpendCfg(MAX_LEVELS), unreachable, clash: 5 },
  geese: { lines: gooseAges, unreachable: () => [], clash: 5 },
  // A whole cycle passes before the first soldier comes, and he has to climb.
  blocks: { lines: ageLines(), unreachable: () => [], clash: 6 },
};

function* orders(world: WorldName, seeds: number, lines: number): Generator<Order> {
  for (const { name: style } of STYLES) {
    for (let seed = 1; seed <= seeds; seed++) yield { world, style, seed, lines };
    if (world === 'main' && lines < LONG_SHORT_LINE)
      yield { world, style, seed: 1, from: LONG_SHORT_LINE, lines: LONG_SHORT_LINE };
  }
}

export const WORLD_NAMES = Object.keys(TABLES);

/** A world with a gear board, over so many time lines. */
export async function simulateCampaigns(run: Run, world: WorldName, seeds: number, lines: number): Promise<Outcome> {
  const stories = await Promise.all([...orders(world, seeds, lines)].map((order) => run<Story>(order)));
  const beyond = [...TABLES[world].unreachable()];
  const played = [...new Set(stories.flatMap(({ battles }) => battles.map(({ line }) => line)))].sort((a, b) => a - b);
  const tables = played.flatMap((line) => {
    const { ages } = TABLES[world].lines[line - 1]!;
    const price = (age: number) => (age < ages.length ? ages[age - 1]!.spend : undefined);
    return [...levelTable(stories, line, price), '', ...ageTable(stories, line), ''];
  });
  const fights = world === 'blocks' ? [] : measureFights(stories);
  return {
    tables: [...tables, ...beyond],
    measures: [...measure(stories, beyond.length, TABLES[world].clash), ...fights],
  };
}
