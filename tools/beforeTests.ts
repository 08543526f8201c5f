import type { TestProject } from 'vitest/node';
import { buildContent } from './build/build';
import { report } from './check/report';

/** Whatever is wrong with the content, the tests run, and while they watch the sources they go on watching. */
const build = (): Promise<void> =>
  buildContent({ log: console.log }).then(
    ({ faults }) => report(faults),
    ({ message }: Error) => report([message]),
  );

/** Tests read the built content, which has to be as new as its sources, whoever starts them. */
export default async function setup(project: TestProject): Promise<void> {
  project.onTestsRerun(build);
  await build();
}
