// Plays in a process of its own, which brings its own loader.
import { register } from 'tsx/esm/api';
import { answerJobs } from '../build/answerJobs.mjs';

// Has to come before any job: the jobs import TypeScript, so they do it inside their functions,
// once the loader is in place.
register();
const jobs = {
  campaign: async (order) => new (await import('./Campaign.ts')).Campaign(order).play(),
  army: async (order) => (await import('./armies.ts')).stepsToWin(order),
  game: async ({ game, order }) => (await import(`./${game}/play.ts`)).play(order),
  soak: async (batch) => (await import('../soak/playBattles.ts')).playBattles(batch),
  taps: async (visit) => (await import('../soak/playTaps.ts')).playTaps(visit),
  // `game` only picks the folder; playRuns gets the rest, such as seed and battles.
  gameSoak: async ({ game, ...batch }) => (await import(`./${game}/soak.ts`)).playRuns(batch),
};

answerJobs((job, args) => jobs[job](args));
