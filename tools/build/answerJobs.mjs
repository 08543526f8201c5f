/** What a process of `Workers` does, until whoever wanted the answers is gone. */
export function answerJobs(run) {
  process.on('message', async ({ job, args }) => {
    try {
      process.send({ result: await run(job, args) });
    } catch (error) {
      process.send({ error: { message: String(error?.message ?? error), stack: error?.stack } });
    }
  });
  process.on('error', () => process.exit(1));
}
