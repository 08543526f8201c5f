/*
 * Runs jobs in child processes and gives their answers back as promises. `run` queues a task, and
 * `next` hands the oldest one to an idle process or a new one. An answer, or the end of the
 * process, settles the promise and calls `next` again. A process has one task at a time, so
 * answers need no number to be matched.
 */
import { type ChildProcess, fork } from 'node:child_process';
import { availableParallelism } from 'node:os';

interface Task {
  job: string;
  args: unknown;
  resolve(result: unknown): void;
  reject(error: Error): void;
}

/**
 * Hands jobs to processes of their own, which start with the first job. Drawing takes gigabytes, which threads would leave
 * with the program that started them.
 */
export class Workers {
  private idle: ChildProcess[] = [];
  private readonly busy = new Map<ChildProcess, Task>();
  private readonly waiting: Task[] = [];
  private closed = false;

  /**
   * Between 2 and 8 processes: one available core still gives 2, and 32 give 8.
   */
  constructor(
    private readonly size = Math.min(8, Math.max(2, availableParallelism())),
    private readonly script = new URL('./worker.mjs', import.meta.url),
  ) {}

  run<T>(job: string, args: unknown): Promise<T> {
    return new Promise<T>((resolve, reject) => {
      this.waiting.push({ job, args, resolve: resolve as (result: unknown) => void, reject });
      this.next();
    });
  }

  /** What still waits is dropped: after a fault nobody needs it. */
  close(): void {
    // Set before the kills: their `exit` handlers call `next`, which would otherwise start new
    // processes for the waiting tasks.
    this.closed = true;
    for (const worker of [...this.idle, ...this.busy.keys()]) worker.kill();
  }

  private next(): void {
    if (this.closed || !this.waiting.length) return;
    const worker = this.idle.pop() ?? (this.busy.size < this.size ? this.start() : null);
    if (!worker) return;
    const task = this.waiting.shift()!;
    this.busy.set(worker, task);
    worker.send({ job: task.job, args: task.args });
  }

  private start(): ChildProcess {
    // Advanced serialization carries buffers and typed arrays as such, which JSON would not. Empty
    // `execArgv` keeps this program's Node flags from the workers.
    const worker = fork(this.script, { execArgv: [], serialization: 'advanced' });
    worker.on('message', ({ result, error }: { result?: unknown; error?: Error }) => {
      const task = this.busy.get(worker)!;
      this.busy.delete(worker);
      this.idle.push(worker);
      if (error) task.reject(Object.assign(new Error(), error));
      else task.resolve(result);
      this.next();
    });
    // Without the rejection, whoever waits for a job whose process died would wait for ever.
    worker.on('exit', (code, signal) => {
      this.busy.get(worker)?.reject(new Error(`the worker has ended: ${signal ?? code}`));
      this.busy.delete(worker);
      this.idle = this.idle.filter((one) => one !== worker);
      this.next();
    });
    return worker;
  }
}
