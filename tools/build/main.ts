/*
 * Builds the content bundles named on the command line and then checks the outcome, unless the
 * build itself found faults or `--quick` was given. Failures set `process.exitCode` and don't call
 * `exit`, so output still being written gets out first.
 */
import { join } from 'node:path';
import { checkContent } from '../check/content';
import { report } from '../check/report';
import { readOptions } from '../options';
import { buildContent } from './build';
import { HOME } from './files';
import { bundleFolders } from './sources';

/** Names are those of bundles to build, all by default. */
const { values, positionals: names } = readOptions({
  options: { quick: { type: 'boolean', help: 'leaves out the check' } },
  allowPositionals: true,
});
const start = performance.now();
try {
  const { built, faults: broken } = await buildContent({ only: names.length ? names : undefined, log: console.log });
  const seconds = ((performance.now() - start) / 1000).toFixed(1);
  console.log(built.length ? `content built in ${seconds} s` : `content is up to date (${seconds} s)`);
  if (broken.length) {
    report(broken);
    process.exitCode = 1;
  } else if (!values.quick) {
    const all = await checkContent();
    const folders = bundleFolders(join(HOME, 'content'));
    // The check covers all content, so its faults are cut down to the named bundles: those that
    // start with `name/`, `name:` or the bundle's folder.
    const places = names.flatMap((name) => [`${name}/`, `${name}:`, `${folders.get(name)}/`]);
    const faults = names.length ? all.filter((fault) => places.some((place) => fault.startsWith(place))) : all;
    report(faults);
    if (faults.length) process.exitCode = 1;
  }
} catch (error) {
  console.error((error as Error).message);
  process.exitCode = 1;
}
