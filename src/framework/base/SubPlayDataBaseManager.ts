import { type Answer, answerDone, answerFail, answerVia } from '../Answer';
import { LogMgr } from '../manager/LogMgr';
import { ResourceMgr } from '../manager/ResourceMgr';
import { OVCMBrowser } from '../ovcm/OVCMBrowser';
import { OVCMSingleBase } from '../ovcm/OVCMSingleBase';
import { services } from '../services';

/** Where a world's tables are: in a bundle, and for development on a server. */
export interface TableSource {
  cfgbundleName: string;
  cfgFileName: string;
  httpDir: string;
  httpFileName: string;
}

const FAILED = '读取远程配置失败！！！';
const NOTICE = '注意：当前使用的是本地远程配置文件';

/** Base of the table managers: one instance per world, and its whole table set in `data`. */
export abstract class SubPlayDataBaseManager<T extends object = Record<string, unknown>> extends OVCMSingleBase {
  data: T | null = null;

  /** Only a build for the editor platform can be told by its address to read tables from the server. */
  isReadRemoteCfg(): boolean {
    return services.platform.isEditor && OVCMBrowser.getUrlParam('isReadRemoteCfg') === '1';
  }

  loadData(source: TableSource, answer?: Answer<T>): void {
    if (this.isReadRemoteCfg()) {
      this.loadRemote(source, answer);
      return;
    }
    const adopt = (tables: T): void => {
      this.data = tables;
      answerDone(answer, tables);
    };
    ResourceMgr.getInstance().loadJson(source.cfgbundleName, source.cfgFileName, answerVia(answer, adopt));
  }

  /** One read of a table file; null when it fails in any way. */
  loadRemoteTestCfg(request: { dir: string; fileName: string }, callback: (tables: T | null) => void): void {
    const { dir, fileName } = request;
    services.httpGet(`${services.tableServer}/game/read`, { dir, fileName }, (ok, text = '') => {
      if (ok && /^[{[]/.test(text)) callback(readReply<T>(text));
      else {
        LogMgr.getInstance().error(FAILED);
        callback(null);
      }
    });
  }

  private loadRemote({ httpDir, httpFileName }: TableSource, answer?: Answer<T>): void {
    services.tip(NOTICE);
    LogMgr.getInstance().error(`${NOTICE}！！！`);
    LogMgr.getInstance().info(`dir:${httpDir}`, `,fileName:${httpFileName}`);
    this.loadRemoteTestCfg({ dir: httpDir, fileName: httpFileName }, (tables) => {
      this.data = tables;
      LogMgr.getInstance().info(tables);
      if (tables) answerDone(answer, tables);
      else answerFail(answer, FAILED);
    });
  }
}

function readReply<T>(text: string): T | null {
  try {
    const reply: { code?: number; data?: string } = JSON.parse(text);
    if (reply.code === 0) return JSON.parse(reply.data ?? '') as T;
  } catch {
    // Reported below, like every other reply that is no table set.
  }
  LogMgr.getInstance().error(FAILED, text);
  return null;
}
