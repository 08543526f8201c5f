import { parseArgs } from 'node:util';
import { buildContent } from '../build/build';
import { measureCrowd } from './browser';
import { measureDownload } from './download';
import { measureHeadless } from './headless';

export interface Measure {
  name: string;
  value: number;
  unit: string;
  /** The value may be at most this, or with `min` at least. */
  limit?: number;
  min?: boolean;
}

/** Measures what the game promises about speed, size and memory, all in one run. */
const { values } = parseArgs({ options: { json: { type: 'boolean', default: false } } });

await buildContent();
const measures = [...(await measureCrowd()), await measureHeadless(), await measureDownload()];
const failed = measures.filter(({ value, limit, min }) => limit !== undefined && (min ? value < limit : value > limit));

if (values.json) console.log(JSON.stringify(measures, null, 2));
else {
  for (const measure of measures) {
    const { name, value, unit, limit, min } = measure;
    const bound = limit === undefined ? '' : `${min ? 'at least' : 'at most'} ${round(limit)}`;
    console.log(
      `${failed.includes(measure) ? 'FAILED' : '      '} ${name.padEnd(62)} ${round(value).padStart(9)} ${unit.padEnd(6)} ${bound}`,
    );
  }
}
process.exit(failed.length ? 1 : 0);

function round(value: number): string {
  return value.toFixed(value < 10 ? 2 : value < 100 ? 1 : 0);
}
