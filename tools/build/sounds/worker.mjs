// Renders sounds in a process of its own, which brings its own loader.
import { register } from 'tsx/esm/api';
import { answerJobs } from '../answerJobs.mjs';

register();
const { render } = await import('./render.ts');

answerJobs((_, args) => render(args));
