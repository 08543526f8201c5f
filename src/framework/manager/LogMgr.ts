import { engine } from '@/engine';
import { OVCMSingleBase } from '../ovcm/OVCMSingleBase';
import { type HostLog, services } from '../services';

/** Log lines of the game, and a way to hand them to a host that collects logs. */
export class LogMgr extends OVCMSingleBase {
  private logger: HostLog | null = null;

  /** Silent: for expected cases that are of interest only while somebody looks into them. */
  debug(..._values: unknown[]): void {}

  info(...values: unknown[]): void {
    engine.log.info(...values);
  }

  error(...values: unknown[]): void {
    engine.log.error(...values);
  }

  /** Lost where the host has no log, or refuses it. */
  uploadDyLog(text: string): void {
    if (!text) return;
    if (this.logger || !services.platform.isByteDance) {
      this.logger?.log(text);
      return;
    }
    services.platform.hostLog((logger) => {
      this.logger = logger;
      logger?.log(text);
    });
  }
}
