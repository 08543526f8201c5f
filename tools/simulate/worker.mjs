// Plays campaigns off the main thread. Worker threads start without a loader, so they bring their own.
import { parentPort } from 'node:worker_threads';
import { register } from 'tsx/esm/api';

register();
const jobs = { campaign: () => import('./Campaign.ts').then((module) => module.playCampaign) };

parentPort.on('message', async ({ job, args }) => {
  try {
    const run = await jobs[job]();
    parentPort.postMessage({ result: await run(args) });
  } catch (error) {
    parentPort.postMessage({ error: String(error?.stack ?? error) });
  }
});
