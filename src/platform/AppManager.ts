import { ABD_ENV, ABTestType, BaseMgr, LogMgr } from '@/framework';
import { Platform, switchColumn } from './BasePlatform';
import { buildSettings } from './buildSettings';
import { HttpMgr } from './HttpMgr';
import { ABCF, ABSettingCF, AdConfig, SWCF, type SwitchRecord, UM_VERSION } from './PlatformConfig';
import { isForTests, PlatformSetting, runsOn, SwitchID } from './PlatformSetting';

const { ANDROID_233, BiliBili, GOOGLE, Implode, HwIos } = Platform;
/** Hosts whose reviewers always see the reviewed version. */
const ALWAYS_REVIEWED: readonly Platform[] = [ANDROID_233, BiliBili, GOOGLE, Implode];

/** The switches of this edition, as the maker's server has set them. */
export class AppManager extends BaseMgr {
  private readonly _switchsMap = new Map<number, SwitchRecord>();

  /** The switch that deals out the test groups. */
  getABDConf(): { switchId: number } | null {
    const env = this.getCheckVersion(SwitchID.ShenHe_ABD) ? ABD_ENV.DEV : ABD_ENV.PRO;
    return rowOf(ABCF)?.[env] ?? null;
  }

  getAdConf(): (typeof AdConfig)[keyof typeof AdConfig] | null {
    return rowOf(AdConfig);
  }

  getUMConf(): Readonly<Record<string, string>> | null {
    return rowOf(UM_VERSION);
  }

  /** How the player's test group is chosen. */
  getABTestType(): ABTestType {
    return ABSettingCF[PlatformSetting.currentApp]?.[PlatformSetting.currentPlatform]?.type ?? ABTestType.NO_AB;
  }

  /** Asks the server for all switches; `cb` is called exactly once, whatever becomes of it. */
  requestCheckVersion(cb: () => void): void {
    const appIds = isForTests() || runsOn(Implode) ? '' : switchIds().join(',');
    if (!appIds) {
      cb();
      return;
    }
    const server = runsOn(GOOGLE, HwIos) ? buildSettings.overseasSwitchServer : buildSettings.switchServer;
    const answer = (text: string | null): void => {
      for (const record of recordsIn(text)) this._switchsMap.set(record.appId, record);
      cb();
    };
    HttpMgr.getInstance().httpPost({ appIds }, answer, `${server}/getPlatformInfo4`);
  }

  /** Whether the review or the debug mode is on: while the server names this release's version. */
  getCheckVersion(id: SwitchID): boolean {
    if (runsOn(...ALWAYS_REVIEWED)) return id === SwitchID.ShenHe;
    if (isForTests()) return false;
    const row = rowOf(SWCF);
    if (!row) return false;
    const local = row[id];
    if (!local) {
      LogMgr.getInstance().error('没有配置当应用的开关');
      return false;
    }
    const remote = this.remoteRecord(local.appId);
    return remote !== null && String(versionOf(local)) === String(versionOf(remote));
  }

  /** The server's value of a switch; null when it has none. */
  getABVersion(switchId: number): number | null | undefined {
    if (isForTests()) return null;
    const record = this.remoteRecord(switchId);
    return record && versionOf(record);
  }

  /** A server that doesn't answer is no error of the game; one that answers should know our switches. */
  private remoteRecord(id: number): SwitchRecord | null {
    const record = this._switchsMap.get(id);
    if (!record && this._switchsMap.size) LogMgr.getInstance().error('后台没配置', id);
    return record ?? null;
  }
}

/** The one that everybody uses. */
export const IAppManager = AppManager.getInstance();

/** Testers and developers may open the test panels. */
export const mayDebug = (): boolean => isForTests() || IAppManager.getCheckVersion(SwitchID.ShenHe_ABD);

const versionOf = (record: SwitchRecord): number | undefined => record[switchColumn(PlatformSetting.currentPlatform)];

function rowOf<T>(table: Readonly<Record<string, T>>): T | null {
  const row = table[PlatformSetting.currentApp];
  if (!row) LogMgr.getInstance().error('没有配置当前应用名');
  return row ?? null;
}

/** What the server is asked for: the switches that this host uses, then those of the test groups. */
function switchIds(): number[] {
  const { currentApp } = PlatformSetting;
  const isUsed = (record: SwitchRecord): boolean =>
    (record as Record<string, number>)[PlatformSetting.currentPlatform] !== -1;
  const switches = Object.values(SWCF[currentApp] ?? {}).filter(isUsed);
  const tests = Object.values(ABCF[currentApp] ?? {});
  return [...switches.map(({ appId }) => appId), ...tests.map(({ switchId }) => switchId)].filter((id) => id > 0);
}

function recordsIn(text: string | null): SwitchRecord[] {
  try {
    const data: unknown = JSON.parse(text ?? '')?.data;
    return Array.isArray(data) ? data.filter((record) => record?.appId !== undefined) : [];
  } catch {
    return [];
  }
}
