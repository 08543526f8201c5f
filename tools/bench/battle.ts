/*
 * Measures the game in a page and returns the results as a list, some with limits. The order
 * matters: the openings come first, while the page is fresh, then the battle at full speed, and
 * last the pace with the processor throttled, which is not undone before the page is closed.
 */
import { openPage } from './devPage';
import type { BattleTiming, Opening } from './gamePage';
import { type Measure, median, quantile } from './Measure';

const FRAMES = 1200;
const ROUNDS = 5;

declare global {
  interface Window {
    openings(): Promise<Opening[]>;
    battle(frames: number): Promise<BattleTiming>;
    pace(frames: number): Promise<number>;
  }
}

/** The whole game in a page: how soon it answers a finger, and what a crowded battle costs. */
export async function measureBattle(): Promise<Measure[]> {
  const { page, close } = await openPage('game.html', () => !!window.battle);
  try {
    // Kept apart from the later rounds: the first answer to a touch is judged by these, the time
    // to the screen by the others.
    const first = await page.evaluate(() => window.openings());
    const later: Opening[][] = [];
    for (let i = 0; i < ROUNDS; i++) later.push(await page.evaluate(() => window.openings()));
    const { script, bare } = await page.evaluate((frames) => window.battle(frames), FRAMES);
    const session = await page.context().newCDPSession(page);
    // Set only now, so that `script` and `bare` come from an unthrottled processor.
    await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    const pace = await page.evaluate((frames) => window.pace(frames), FRAMES);
    const share = median(bare);
    const battle = '100 soldiers against 60 enemies: script of a frame';
    // The limit moves with the machine: if bare PixiJS needs 1.2 ms, the battle may take 6 ms.
    return [
      ...answers(first, later),
      { name: `${battle}, median`, value: median(script), unit: 'ms', limit: 5 * share },
      { name: `${battle}, 99th percentile`, value: quantile(script, 0.99), unit: 'ms' },
      { name: 'the same battle with a quarter of the processor', value: pace, unit: 'frames/s', limit: 58, min: true },
      { name: 'as many figures in bare PixiJS, median', value: share, unit: 'ms' },
      { name: 'as many figures in bare PixiJS, 99th percentile', value: quantile(bare, 0.99), unit: 'ms' },
    ];
  } finally {
    await close();
  }
}

/** The slowest of all tabs and screens, each at its median. */
function answers(first: Opening[], later: Opening[][]): Measure[] {
  // Rounds are matched by index, so `openings` has to list the same entries in the same order each
  // time. Of five times the third smallest counts.
  const shown = first.map(({ name }, i) => ({ name, time: median(later.map((round) => round[i]!.shown)) }));
  const slowest = shown.reduce((a, b) => (a.time > b.time ? a : b));
  const answered = Math.max(...first.map((opening) => opening.answered));
  return [
    { name: 'from a touch to the first sign of life, first openings', value: answered, unit: 'ms', limit: 100 },
    { name: `from a tap to the screen, slowest: ${slowest.name}`, value: slowest.time, unit: 'ms', limit: 100 },
  ];
}
