import { BaseData } from '@/framework';
import { GameConfig } from '../config/Config';
import { edition } from '../edition';

/** Seconds after which the host stops any recording. */
const HOST_LIMIT = 290;

/** A screen recording made for sharing. */
export class GameShareData extends BaseData<{ path: string }> {
  gameKey = `${GameConfig.AppCacheName}shareData`;
  override protoId = 3;
  timeTotalStop = 15;
  needRecordVideo = true;
  recordTime = 0;
  canShare = false;
  isStart = false;
  isPause = false;
  isStop = false;

  /** Screens call this too, for a fresh record after a reward. */
  createData(): { path: string } {
    this.reset();
    this.data = { path: '' };
    return this.data;
  }

  getSharePath(): string {
    return this.data.path;
  }

  getRecordTime(): number {
    return this.recordTime;
  }

  getTodayCanShare(): boolean {
    return true;
  }

  /** Ends a recording that is long enough; true when it has ended. */
  checkStop(callback?: () => void): boolean {
    if (this.isStop) callback?.();
    else if (this.recordTime >= Math.min(this.timeTotalStop, HOST_LIMIT)) this.stopRecord(false, callback);
    else return false;
    return true;
  }

  stopRecord(share: boolean, callback?: () => void): void {
    edition.recorder.stop(share, (path) => {
      this.isStop = true;
      this.data.path = path ?? '';
      this.saveData();
      callback?.();
    });
  }

  toShare(_flag: boolean, callback?: () => void): void {
    edition.recorder.share(this.data.path, callback);
  }

  clearData(): void {
    this.reset();
    this.data.path = '';
    this.saveData();
  }

  private reset(): void {
    this.isStop = false;
    this.isStart = false;
    this.needRecordVideo = true;
    this.recordTime = 0;
  }
}
