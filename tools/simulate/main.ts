/*
 * Reads the options, builds the content, then plays either one small game or the campaigns of a
 * world on a pool of workers. Both ways give tables and measures of the same form, which are
 * printed as text or JSON. The exit code is 1 if a measure is missed, so that a calling script can
 * tell.
 */
import { isMissed, line } from '../bench/Measure';
import { buildContent } from '../build/build';
import { Workers } from '../build/Workers';
import { checkChoice, readOptions } from '../options';
import { measureArmies } from './armies';
import { simulateCampaigns, WORLD_NAMES } from './campaigns';
import { gamesWith } from './choice';
import type { Run, Simulation } from './Simulation';
import type { WorldName } from './World';

/** Other work goes on beside it. */
const THREADS = '6';

const { values } = readOptions({
  options: {
    game: {
      type: 'string',
      help: 'a folder in tools/simulate: small games, and the card world; else a world is played',
    },
    world: { type: 'string', default: 'main', help: 'which one' },
    json: { type: 'boolean', default: false, help: 'for programs' },
    seeds: { type: 'string', default: '20', help: 'runs' },
    lines: { type: 'string', default: '2', help: 'time lines' },
    threads: { type: 'string', default: THREADS, help: 'runs at the same time' },
  },
});
const { game } = values;
const seeds = Number(values.seeds);
if (game) checkChoice('game', game, gamesWith('play.ts', 'report.ts'));
else checkChoice('world', values.world, WORLD_NAMES);

await buildContent();
const workers = new Workers(Number(values.threads), new URL('./worker.mjs', import.meta.url));
/**
 * The job is fixed first and the order follows later, so `run('army')` is itself a `Run`.
 */
const run =
  (job: string): Run =>
  (order) =>
    workers.run(job, order);
/**
 * The name becomes part of the module's path. Without a game this stays undefined and the
 * campaigns are played instead.
 */
const simulation: Simulation | undefined = game && (await import(`./${game}/report.ts`));
const { tables, measures } = simulation
  ? await simulation.simulate((order) => run('game')({ game, order }), seeds)
  : await simulateCampaigns(run('campaign'), values.world as WorldName, seeds, Number(values.lines));
if (!game && values.world === 'main') measures.push(...(await measureArmies(run('army'))));
// The armies above still need the workers, so the pool closes after them.
await workers.close();

// JSON has the measures alone, without the tables.
if (values.json) console.log(JSON.stringify(measures, null, 2));
else console.log([...tables, ...measures.map(line)].join('\n'));
process.exit(measures.some(isMissed) ? 1 : 0);
