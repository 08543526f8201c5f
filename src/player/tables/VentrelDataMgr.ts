import { type Answer, answerDone, answerVia, LogMgr } from '@/framework';
import { edition } from '../edition';
import type { Tables } from './Tables';
import { WorldTables } from './WorldTables';

const REMOTE_DIR = '/Ventrel/configs';

/** The gear board's tables, which also hold most of the main world's progress. */
export class VentrelDataMgr extends WorldTables {
  loadCfg(answer?: Answer<void>): void {
    const source = {
      cfgbundleName: this.bundle(),
      cfgFileName: 'GameJsonCfg',
      httpDir: REMOTE_DIR,
      httpFileName: 'GameJsonCfg.json',
    };
    this.loadData(
      source,
      answerVia(answer, (tables) => {
        this.data = null;
        this.overlay(tables);
        answerDone(answer, undefined);
      }),
    );
  }

  /** Puts the tables of a test group in place; only groups B and D have any. */
  reloadConfig(group: string, answer?: Answer<void>): void {
    const adopt = (tables: Partial<Tables> | null): void => {
      if (tables) this.overlay(tables);
      answerDone(answer, undefined);
    };
    if (this.isReadRemoteCfg()) {
      this.loadRemoteTestCfg({ dir: REMOTE_DIR, fileName: `GameJsonCfg${group}.json` }, (tables) => {
        LogMgr.getInstance().info(`读取远程配置数据${group}`, tables);
        adopt(tables);
      });
    } else this.read(this.bundle(), answerVia(answer, adopt), group);
  }

  /** Where the tables of this edition are. */
  bundle(): string {
    return edition.hasStore() ? 'ventlrecfgsGoogle' : 'ventlrecfgs';
  }
}
