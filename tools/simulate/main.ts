import { parseArgs } from 'node:util';
import { isMissed, line } from '../bench/Measure';
import { Workers } from '../build/Workers';
import { measureArmies } from './armies';
import { simulateCampaigns, WORLD_NAMES } from './campaigns';
import { checkChoice, gamesWith } from './choice';
import type { Run, Simulation } from './Simulation';
import type { WorldName } from './World';

/** Other work goes on beside it. */
const THREADS = '6';

const { values } = parseArgs({
  options: {
    /** A folder of this one: small games, and the card world. Without one a world is played. */
    game: { type: 'string' },
    world: { type: 'string', default: 'main' },
    json: { type: 'boolean', default: false },
    seeds: { type: 'string', default: '20' },
    lines: { type: 'string', default: '2' },
    threads: { type: 'string', default: THREADS },
  },
});
const { game } = values;
const seeds = Number(values.seeds);
if (game) checkChoice('game', game, gamesWith('play.ts', 'report.ts'));
else checkChoice('world', values.world, WORLD_NAMES);

const workers = new Workers(Number(values.threads), new URL('./worker.mjs', import.meta.url));
const run =
  (job: string): Run =>
  (order) =>
    workers.run(job, order);
const simulation: Simulation | undefined = game && (await import(`./${game}/report.ts`));
const { tables, measures } = simulation
  ? await simulation.simulate((order) => run('game')({ game, order }), seeds)
  : await simulateCampaigns(run('campaign'), values.world as WorldName, seeds, Number(values.lines));
if (!game && values.world === 'main') measures.push(...(await measureArmies(run('army'))));
await workers.close();

if (values.json) console.log(JSON.stringify(measures, null, 2));
else console.log([...tables, ...measures.map(line)].join('\n'));
process.exit(measures.some(isMissed) ? 1 : 0);
