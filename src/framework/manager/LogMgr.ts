import { engine } from '@/engine';
import { OVCMSingleBase } from '../ovcm/OVCMSingleBase';

/** Log lines of the game. */
export class LogMgr extends OVCMSingleBase {
  /** Silent: for expected cases that are of interest only while somebody looks into them. */
  debug(..._values: unknown[]): void {}

  info(...values: unknown[]): void {
    engine.log.info(...values);
  }

  error(...values: unknown[]): void {
    engine.log.error(...values);
  }
}
