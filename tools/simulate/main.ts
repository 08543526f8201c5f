import { parseArgs } from 'node:util';
import { ageLockSpendCfg, MAX_LEVELS } from '../../content/configs/ages';
import type { Measure } from '../bench/main';
import { Workers } from '../build/Workers';
import { unreachable } from '../economy/economy';
import type { Order, Story } from './Campaign';
import { ageTable, levelTable, measure } from './report';
import { STYLES } from './styles';

/** Other work goes on beside it. */
const THREADS = 6;
/** Six ages, and as many levels as a line with twelve. */
const LONG_SHORT_LINE = 6;

const { values } = parseArgs({
  options: {
    json: { type: 'boolean', default: false },
    seeds: { type: 'string', default: '20' },
    lines: { type: 'string', default: '2' },
  },
});
const lines = Number(values.lines);

function* orders(): Generator<Order> {
  for (const { name: style } of STYLES) {
    for (let seed = 1; seed <= Number(values.seeds); seed++) yield { style, seed, lines };
    if (lines < LONG_SHORT_LINE) yield { style, seed: 1, from: LONG_SHORT_LINE, lines: LONG_SHORT_LINE };
  }
}

const workers = new Workers(THREADS, new URL('./worker.mjs', import.meta.url));
const stories = await Promise.all([...orders()].map((order) => workers.run<Story>('campaign', order)));
await workers.close();

const beyond = [...unreachable()];
const measures = measure(stories, beyond.length);
const isMissed = ({ value, limit, min }: Measure): boolean =>
  limit !== undefined && (min ? value < limit : value > limit);

if (values.json) console.log(JSON.stringify(measures, null, 2));
else {
  const played = [...new Set(stories.flatMap(({ battles }) => battles.map(({ line }) => line)))].sort((a, b) => a - b);
  for (const line of played) {
    const { ages } = ageLockSpendCfg(MAX_LEVELS)[line - 1]!;
    const price = (age: number) => (age < ages.length ? ages[age - 1]!.spend : undefined);
    console.log([...levelTable(stories, line, price), '', ...ageTable(stories, line), ''].join('\n'));
  }
  for (const row of beyond) console.log(row);
  for (const row of measures) {
    const bound = row.limit === undefined ? '' : `${row.min ? 'at least' : 'at most'} ${row.limit}`;
    const mark = isMissed(row) ? 'FAILED' : '      ';
    console.log(`${mark} ${row.name.padEnd(62)} ${row.value.toFixed(1).padStart(7)} ${row.unit.padEnd(4)} ${bound}`);
  }
}
process.exit(measures.some(isMissed) ? 1 : 0);
