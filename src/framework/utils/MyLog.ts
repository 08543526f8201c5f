import { LogMgr } from '../manager/LogMgr';
import { services } from '../services';

export class MyLog {
  /** Only in builds for the editor. */
  static log(...values: unknown[]): void {
    if (services.platform.isEditor) LogMgr.getInstance().info(values);
  }
}
