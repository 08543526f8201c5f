/*
 * Checks the whole project in one command, or hands its arguments to vitest alone. The content is
 * built first, then the static checks and unit tests run side by side, and browser and speed tests
 * follow one after the other. Every stage goes through step, which turns its outcome into a
 * Result, and the sum of the failures decides the exit code.
 */
import { spawn, spawnSync } from 'node:child_process';
import { join } from 'node:path';
import { provideBrowser } from './browser';
import { buildContent } from './build/build';
import { HOME, readJson } from './build/files';
import { checkContent } from './check/content';
import { checkProjectImports } from './check/imports';
import { report } from './check/report';

interface Result {
  passed: number;
  failed: number;
}

interface TestReport {
  success: boolean;
  numPassedTests: number;
  numFailedTests: number;
}

/**
 * A stage that isn't made of tests counts as a single pass or failure, however many faults it
 * finds.
 */
const ONE: Result = { passed: 1, failed: 0 };
const NONE: Result = { passed: 0, failed: 1 };

/** Runs a program; what it says is shown when it fails. */
function run(...args: string[]): Promise<{ ok: boolean; output: string }> {
  return new Promise((resolve) => {
    // The child writes into pipes, so it can't see a terminal itself; colour follows this
    // process's own output.
    const env = { ...process.env, [process.stdout.isTTY ? 'FORCE_COLOR' : 'NO_COLOR']: '1' };
    const child = spawn(process.execPath, args, { cwd: HOME, env });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => (output += text));
    // Close comes after both streams have ended, so the output is complete. A child killed by a
    // signal has a null code and counts as failed.
    child.on('close', (code) => resolve({ ok: code === 0, output }));
  });
}

async function step(name: string, job: () => Promise<Result>): Promise<Result> {
  const start = performance.now();
  // Stays in place when the job throws, so an exception becomes one failure and the other stages
  // carry on.
  let result = NONE;
  try {
    result = await job();
  } catch (error) {
    console.error((error as Error).message);
  }
  const seconds = ((performance.now() - start) / 1000).toFixed(1);
  console.log(`${result.failed ? 'FAILED' : 'ok    '} ${name} (${seconds} s)`);
  return result;
}

const tool = (name: string, ...args: string[]) =>
  step(name, async () => {
    const { ok, output } = await run(...args);
    if (!ok) console.error(output);
    return ok ? ONE : NONE;
  });

const faults = (name: string, find: () => Promise<string[]>) =>
  step(name, async () => {
    const found = await find();
    report(found);
    return found.length ? NONE : ONE;
  });

const tests = (name: string, project: string, ...more: string[]) =>
  step(name, async () => {
    const file = `.build/tests-${project}.json`;
    const options = ['--reporter=dot', '--reporter=json', `--outputFile.json=${file}`];
    const { ok, output } = await run(
      'node_modules/vitest/vitest.mjs',
      'run',
      '--project',
      project,
      ...options,
      ...more,
    );
    const result = readJson<TestReport>(join(HOME, file));
    if (!ok) console.error(output);
    // Without a report both counts are 0, and a failed run then still yields Math.max(1, 0), one
    // failure.
    const { numPassedTests: passed = 0, numFailedTests: failed = 0 } = result ?? {};
    // A test file that cannot be read fails without a test.
    return { passed, failed: ok ? failed : Math.max(1, failed) };
  });

const wanted = process.argv.slice(2);
if (wanted.length) {
  const args = ['node_modules/vitest/vitest.mjs', 'run', ...wanted];
  // Exits here, so the full run below is never reached with arguments. A null status, left by a
  // signal, becomes 1.
  process.exit(spawnSync(process.execPath, args, { cwd: HOME, stdio: 'inherit' }).status ?? 1);
}

const browser = provideBrowser();
/**
 * Awaited alone, so the build is over before the stages below start; its faults are counted but
 * don't stop them.
 */
const results = [await faults('build the content', async () => (await buildContent()).faults)];
results.push(
  ...(await Promise.all([
    tool('type check', 'node_modules/typescript/bin/tsc', '--noEmit', '-p', '.'),
    tool('linter and format', 'node_modules/@biomejs/biome/bin/biome', 'check', '--diagnostic-level=error', '.'),
    faults('import rules', async () => checkProjectImports()),
    faults('content', checkContent),
    tests('unit tests', 'unit'),
  ])),
);
// Browsers want half of the machine, measurements all of it.
results.push(
  browser
    ? await tests('browser tests', 'browser', '--maxWorkers=3', '--minWorkers=1')
    : await step('browser tests: no browser', async () => NONE),
  await tests('speed', 'speed', '--no-file-parallelism'),
);
const sum = (key: keyof Result) => results.reduce((total, result) => total + result[key], 0);
console.log(`${sum('passed')} passed, ${sum('failed')} failed`);
process.exit(sum('failed') ? 1 : 0);
