import { buildContent } from '../build/build';
import { readOptions } from '../options';
import { measureBattle } from './battle';
import { measureCrowd } from './drawing';
import { measureFramework } from './framework';
import { measureHeadless } from './headless';
import { isMissed, line, type Measure } from './Measure';
import { measureNewcomer } from './newcomer';
import { measurePlay } from './play';
import { measureRelease } from './release';

/** In the order in which they run: each begins with a quiet machine, as far as this program is concerned. */
const GROUPS: Record<string, () => Promise<Measure[]>> = {
  framework: measureFramework,
  headless: measureHeadless,
  play: measurePlay,
  drawing: measureCrowd,
  battle: measureBattle,
  release: measureRelease,
  newcomer: measureNewcomer,
};

/** Measures what the game promises about speed, size and memory, all in one run; names of groups choose among them. */
const { values, positionals } = readOptions({
  options: { json: { type: 'boolean', default: false, help: 'for programs' } },
  allowPositionals: true,
});
const unknown = positionals.filter((name) => !GROUPS[name]);
if (unknown.length) {
  console.error(`there is no "${unknown.join('", "')}", only ${Object.keys(GROUPS).join(', ')}`);
  process.exit(2);
}

await buildContent();
const measures: Measure[] = [];
for (const [name, run] of Object.entries(GROUPS)) {
  if (positionals.length && !positionals.includes(name)) continue;
  const found = await run();
  if (!values.json) console.log(found.map(line).join('\n'));
  measures.push(...found);
}
if (values.json) console.log(JSON.stringify(measures, null, 2));
process.exit(measures.some(isMissed) ? 1 : 0);
