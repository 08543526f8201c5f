// Renders sounds in a thread of its own. Threads start without a loader, hence plain JavaScript up to here.
import { parentPort } from 'node:worker_threads';
import { register } from 'tsx/esm/api';

register();
const { render } = await import('./render.ts');

parentPort.on('message', async ({ args }) => {
  try {
    parentPort.postMessage({ result: await render(args) });
  } catch (error) {
    parentPort.postMessage({ error: String(error?.message ?? error) });
  }
});
