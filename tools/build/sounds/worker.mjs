// Renders sounds in a process of its own, which brings its own loader.
import { register } from 'tsx/esm/api';

register();
const { render } = await import('./render.ts');

process.on('message', async ({ args }) => {
  try {
    process.send({ result: await render(args) });
  } catch (error) {
    process.send({ error: String(error?.message ?? error) });
  }
});
// Whoever wanted the answer is gone.
process.on('error', () => process.exit(1));
