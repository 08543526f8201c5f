import { join } from 'node:path';
import { checkContent } from '../check/content';
import { report } from '../check/report';
import { buildContent } from './build';
import { HOME } from './files';
import { bundleFolders } from './sources';

/** Bundles to build, all by default. `--quick` leaves out the check. */
const names = process.argv.slice(2).filter((argument) => !argument.startsWith('-'));
const start = performance.now();
try {
  const { built, faults: broken } = await buildContent({ only: names.length ? names : undefined, log: console.log });
  const seconds = ((performance.now() - start) / 1000).toFixed(1);
  console.log(built.length ? `content built in ${seconds} s` : `content is up to date (${seconds} s)`);
  if (broken.length) {
    report(broken);
    process.exitCode = 1;
  } else if (!process.argv.includes('--quick')) {
    const all = await checkContent();
    const folders = bundleFolders(join(HOME, 'content'));
    const places = names.flatMap((name) => [`${name}/`, `${name}:`, `${folders.get(name)}/`]);
    const faults = names.length ? all.filter((fault) => places.some((place) => fault.startsWith(place))) : all;
    report(faults);
    if (faults.length) process.exitCode = 1;
  }
} catch (error) {
  console.error((error as Error).message);
  process.exitCode = 1;
}
