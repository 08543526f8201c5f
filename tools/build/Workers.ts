import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';

interface Task {
  job: string;
  args: unknown;
  resolve(result: unknown): void;
  reject(error: Error): void;
}

/** Hands jobs to worker threads, which start with the first job. */
export class Workers {
  private readonly idle: Worker[] = [];
  private readonly busy = new Map<Worker, Task>();
  private readonly waiting: Task[] = [];
  private closed = false;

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
  async close(): Promise<void> {
    this.closed = true;
    await Promise.all([...this.idle, ...this.busy.keys()].map((worker) => worker.terminate()));
  }

  private next(): void {
    if (this.closed || !this.waiting.length) return;
    const worker = this.idle.pop() ?? (this.busy.size < this.size ? this.start() : null);
    if (!worker) return;
    const task = this.waiting.shift()!;
    this.busy.set(worker, task);
    worker.postMessage({ job: task.job, args: task.args });
  }

  private start(): Worker {
    const worker = new Worker(this.script, { execArgv: [] });
    worker.on('message', ({ result, error }: { result?: unknown; error?: string }) => {
      const task = this.busy.get(worker)!;
      this.busy.delete(worker);
      this.idle.push(worker);
      if (error === undefined) task.resolve(result);
      else task.reject(new Error(error));
      this.next();
    });
    worker.on('error', (error) => {
      this.busy.get(worker)?.reject(error as Error);
      this.busy.delete(worker);
      this.next();
    });
    return worker;
  }
}
