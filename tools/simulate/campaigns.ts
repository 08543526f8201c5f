import { ageLockSpendCfg, MAX_LEVELS } from '../../content/configs/ages';
import { unreachable } from '../economy/economy';
import type { Order, Story } from './Campaign';
import { ageTable, levelTable, measure } from './report';
import type { Outcome, Run } from './Simulation';
import { STYLES } from './styles';

/** Six ages, and as many levels as a line with twelve. */
const LONG_SHORT_LINE = 6;

function* orders(seeds: number, lines: number): Generator<Order> {
  for (const { name: style } of STYLES) {
    for (let seed = 1; seed <= seeds; seed++) yield { style, seed, lines };
    if (lines < LONG_SHORT_LINE) yield { style, seed: 1, from: LONG_SHORT_LINE, lines: LONG_SHORT_LINE };
  }
}

/** The main world, over so many time lines. */
export async function simulateCampaigns(run: Run, seeds: number, lines: number): Promise<Outcome> {
  const stories = await Promise.all([...orders(seeds, lines)].map((order) => run<Story>(order)));
  const beyond = [...unreachable()];
  const played = [...new Set(stories.flatMap(({ battles }) => battles.map(({ line }) => line)))].sort((a, b) => a - b);
  const tables = played.flatMap((line) => {
    const { ages } = ageLockSpendCfg(MAX_LEVELS)[line - 1]!;
    const price = (age: number) => (age < ages.length ? ages[age - 1]!.spend : undefined);
    return [...levelTable(stories, line, price), '', ...ageTable(stories, line), ''];
  });
  return { tables: [...tables, ...beyond], measures: measure(stories, beyond.length) };
}
