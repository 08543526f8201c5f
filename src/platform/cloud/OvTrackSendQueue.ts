import { engine } from '@/engine';
import { OVCMSingleBase } from '@/framework';
import type { Reply } from './OvTrackHttp';
import { OvTrackHttpTask, type Sent } from './OvTrackHttpTask';

export interface SendConfig {
  maxRetries?: number;
  callback?(reply: Reply | null): void;
}

const TRIES = 5;
/** Milliseconds in which further changes of a record join the first. */
const GATHERED = 500;

/** Sends one after the other. Of several saves of one record only the last is sent, and only the first one's owner hears of it. */
export class OvTrackSendQueue extends OVCMSingleBase {
  isRunning = false;
  items: OvTrackHttpTask[] = [];

  enqueue(data: Sent, serverUrl: string, config: SendConfig = {}, queued = true, createTime = engine.now()): void {
    const { maxRetries = TRIES, callback } = config;
    const done = (reply: Reply | null): void => {
      if (queued) this.isRunning = false;
      callback?.(reply);
      this.runNext();
    };
    const task = new OvTrackHttpTask(data, serverUrl, maxRetries, done, createTime);
    if (queued) {
      this.items.push(task);
      engine.host.setTimeout(() => this.runNext(), GATHERED);
    } else task.run();
  }

  private runNext(): void {
    const [first, ...later] = this.items;
    if (!first || this.isRunning) return;
    this.isRunning = true;
    const isSame = ({ serverUrl, data }: OvTrackHttpTask): boolean =>
      serverUrl === first.serverUrl && serverUrl.includes('saveData') && !!data.key && data.key === first.data.key;
    this.items = later.filter((task) => !isSame(task));
    const last = later.filter(isSame).reduce((a, b) => (b.createtime >= a.createtime ? b : a), first);
    first.data = last.data;
    first.run();
  }
}
