/*
 * Command line of the soak test: picks one kind of run from the options and turns its outcome into
 * the exit code, 0 when nothing was found and 1 otherwise. Runs in real browsers come first and
 * end the program before any content is built here. Otherwise the work is cut into seeded jobs for
 * a pool of workers, either hours of taps or batches of battles, and their logs are added up and
 * printed.
 */
import { buildContent } from '../build/build';
import { Workers } from '../build/Workers';
import { checkChoice, readOptions } from '../options';
import { gamesWith } from '../simulate/choice';
import { soakBrowsers } from './browsers';
import { soakHosts } from './hosts';
import { soakKills } from './kills';
import type { Log } from './playBattles';
import type { Seen } from './playTaps';

/** Other work goes on beside it. */
const THREADS = 6;
/** Battles in one run of the program. */
const BATCH = 100;

const { values } = readOptions({
  options: {
    game: { type: 'string', help: 'a small game: a folder in tools/simulate; else a world is played' },
    world: { type: 'string', default: 'main', help: 'which one' },
    battles: { type: 'string', default: '5000', help: 'of a world or game' },
    kills: { type: 'string', help: 'ends the browser so often in the middle of play' },
    hosts: { type: 'boolean', help: 'builds and plays the game for every host' },
    browsers: { type: 'boolean', help: 'plays the beginning in Firefox and WebKit' },
    taps: { type: 'string', help: 'hours of taps on anything, anywhere' },
    seed: { type: 'string', default: '1', help: 'of the first run' },
  },
});
const { game, world } = values;
const battles = Number(values.battles);
const first = Number(values.seed);

// Each of these three lines ends the process, so the first option given wins: with `--browsers
// --kills 5` no browser is killed.
if (values.browsers) process.exit((await soakBrowsers()) ? 0 : 1);
if (values.hosts) process.exit((await soakHosts()) ? 0 : 1);
if (values.kills) process.exit((await soakKills(Number(values.kills), first)) ? 0 : 1);

await buildContent();
// The names of the worlds come from a late import, so that `hubs` and the game code behind it load
// after the build, and for a small game not at all in this thread.
if (game) checkChoice('game', game, gamesWith('play.ts', 'soak.ts'));
else checkChoice('world', world, Object.keys((await import('./hubs')).SOAKED));
const workers = new Workers(THREADS, new URL('../simulate/worker.mjs', import.meta.url));
if (values.taps) {
  // One visit per hour, each with its own seed: `--taps 3 --seed 5` gives the seeds 5, 6 and 7.
  const visits = Array.from({ length: Number(values.taps) }, (_, i) => ({ seed: first + i, hours: 1 }));
  const seen = await Promise.all(visits.map((visit) => workers.run<Seen>('taps', visit)));
  await workers.close();
  const faults = seen.flatMap((visit) => visit.faults);
  // A set, because several visits see the same screens.
  const screens = new Set(seen.flatMap((visit) => visit.screens));
  console.log(`${seen.reduce((sum, { taps }) => sum + taps, 0)} taps on ${screens.size} screens`);
  for (const fault of faults) console.error(fault);
  process.exit(faults.length ? 1 : 0);
}

/**
 * Taken after the build, so that the time printed below covers the battles alone.
 */
const start = performance.now();
/**
 * The last batch takes the rest: 250 battles from seed 1 become 100, 100 and 50 with the seeds 1,
 * 2 and 3. A world's faults name the seed of their batch, which can then be run again by itself.
 */
const batches = Array.from({ length: Math.ceil(battles / BATCH) }, (_, i) => ({
  seed: first + i,
  battles: Math.min(BATCH, battles - i * BATCH),
}));
const job = game ? 'gameSoak' : 'soak';
const logs = await Promise.all(batches.map((batch) => workers.run<Log>(job, { ...batch, game, world })));
await workers.close();

const sum = (count: (log: Log) => number): number => logs.reduce((total, log) => total + count(log), 0);
const seconds = (performance.now() - start) / 1000;
console.log(
  `${sum((log) => log.battles)} battles, ${(sum((log) => log.seconds) / 3600).toFixed(0)} hours of play in ${seconds.toFixed(0)} s`,
);
// The names are gathered from all logs, since something rare may be missing from a batch's tally;
// there it counts as 0.
for (const what of [...new Set(logs.flatMap(({ tally }) => Object.keys(tally)))].sort())
  console.log(`${String(sum(({ tally }) => tally[what] ?? 0)).padStart(7)} ${what}`);
const faults = logs.flatMap((log) => log.faults);
for (const fault of faults) console.error(fault);
console.log(`${faults.length} faults`);
process.exit(faults.length ? 1 : 0);
