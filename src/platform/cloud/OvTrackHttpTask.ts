import { engine } from '@/engine';
import { OvTrackHttp, type Reply } from './OvTrackHttp';

export type Sent = Readonly<Record<string, string | number>>;

const RETRY_AFTER = 3000;

/** One thing to send. It answers once: with the server's reply, or with null when all tries are used up. */
export class OvTrackHttpTask {
  constructor(
    public data: Sent,
    readonly serverUrl: string,
    private tryCount: number,
    private readonly callback: (reply: Reply | null) => void,
    readonly createtime: number,
  ) {}

  run(): void {
    this.tryCount--;
    OvTrackHttp.httpPost(this.serverUrl, this.data, (reply) => {
      if (reply || this.tryCount <= 0) this.callback(reply);
      else engine.host.setTimeout(() => this.run(), RETRY_AFTER);
    });
  }
}
