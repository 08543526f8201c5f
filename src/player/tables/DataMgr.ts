import { type Answer, answerDone, LogMgr, UIUtils } from '@/framework';
import { LayeredTables } from './LayeredTables';
import type { Tables } from './Tables';
import { VentrelDataMgr } from './VentrelDataMgr';

/** Bundles with the tables of the test groups; the other groups play with the tables of everybody. */
const VARIANTS: Record<string, string | undefined> = { B: 'configsB', D: 'configsD' };

/** All tables of the main world: its own, and over them those of the gear board. */
export class DataMgr extends LayeredTables {
  protected get gears(): VentrelDataMgr {
    return VentrelDataMgr.getInstance();
  }

  /**
   * Puts the tables of a test group in place. The answer always is success: without its own tables a group plays with
   * those of everybody.
   */
  reloadConfig(group: string, answer?: Answer<void>): void {
    let own: Partial<Tables> = {};
    const finish = (): void => {
      this.orderCfgs();
      this.overlay(own);
      this.sort();
      answerDone(answer, undefined);
    };
    const bundle = VARIANTS[group];
    if (!bundle) {
      UIUtils.scheduleOnce(() => answerDone(answer, undefined), this, 0);
      return;
    }
    const loadGears = (): void => VentrelDataMgr.getInstance().reloadConfig(group, { done: finish, fail: finish });
    this.read(bundle, {
      done: (tables) => {
        own = tables;
        loadGears();
      },
      fail: (error) => {
        LogMgr.getInstance().error(`no tables for group ${group}:`, error);
        loadGears();
      },
    });
  }
}
