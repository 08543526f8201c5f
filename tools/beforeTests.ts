import type { TestProject } from 'vitest/node';
import { buildContent } from './build/build';
import { report } from './check/report';

const build = async (): Promise<void> => report((await buildContent({ log: console.log })).faults);

/** Tests read the built content, which has to be as new as its sources, whoever starts them. */
export default async function setup(project: TestProject): Promise<void> {
  project.onTestsRerun(build);
  await build();
}
