// Plays off the main thread. Worker threads start without a loader, so this one brings its own.
import { parentPort } from 'node:worker_threads';
import { register } from 'tsx/esm/api';

register();
const jobs = {
  campaign: async (order) => new (await import('./Campaign.ts')).Campaign(order).play(),
  army: async (order) => (await import('./armies.ts')).stepsToWin(order),
  game: async ({ game, order }) => (await import(`./${game}/play.ts`)).play(order),
  soak: async (batch) => (await import('../soak/playBattles.ts')).playBattles(batch),
  taps: async (visit) => (await import('../soak/playTaps.ts')).playTaps(visit),
  gameSoak: async ({ game, ...batch }) => (await import(`./${game}/soak.ts`)).playRuns(batch),
};

parentPort.on('message', async ({ job, args }) => {
  try {
    parentPort.postMessage({ result: await jobs[job](args) });
  } catch (error) {
    parentPort.postMessage({ error: String(error?.stack ?? error) });
  }
});
