import { Platform } from '@/platform/BasePlatform';
import { gameBox, iosShell, metaH5Ad, ppxBridge } from './boxes';
import { type HostTraits, miniGameStandIn } from './MiniGameStandIn';
import { ShellStandIn } from './ShellStandIn';
import type { Stage } from './Stage';

/** The objects that a host puts into the global scope, by their names. */
type PretendHost = (stage: Stage) => Record<string, object>;

/**
 * Tracking calls find the whole path down to trackEvent and end there without effect.
 */
const counters = () => ({ ovdata: { OvTrackData: { instance: { trackEvent: () => {} } } } });
/**
 * Name and traits are fixed at load, the stage comes later: 'wx' gives a record with wx and
 * ovdata.
 */
const miniGames =
  (name: string, traits?: HostTraits): PretendHost =>
  (stage) => ({ [name]: miniGameStandIn(stage, traits), ...counters() });

const android: PretendHost = (stage) => ({ SdkManager: new ShellStandIn(stage) });
const ios: PretendHost = (stage) => ({ IosShell: iosShell(stage) });
const wechat = miniGames('wx', { info: { SDKVersion: '3.0.0' } });
const byteDance = miniGames('tt', { info: { appName: 'Douyin', platform: 'android' }, lacks: ['installShortcut'] });
const biliBili = miniGames('bl', { info: { SDKVersion: '4.0.0' } });
const oppo = miniGames('qg', { info: { platformVersionCode: 1080 }, lacks: ['addShortcut'] });
/**
 * Shares the global name qg with OPPO, so only the platform key tells the two apart.
 */
const vivo = miniGames('qg', { info: { platformVersionCode: 1080 }, lacks: ['addShortcut'], loadsVideos: true });
const ppx: PretendHost = (stage) => ({ __XCgs: ppxBridge(stage) });
const box233: PretendHost = (stage) => ({ MetaH5Ad: metaH5Ad(stage) });
const implode: PretendHost = (stage) => ({ implode: gameBox(stage), ks: miniGameStandIn(stage) });
const kuaishou: PretendHost = (stage) => ({
  ks: miniGameStandIn(stage),
  ovks: { IKsSDK: { instance: { incidentReturn: () => {} } } },
  ...counters(),
});

/** A build for one platform that has stand-ins at all keeps its own line. */
export const HOSTS: Partial<Record<Platform, PretendHost>> = {
  [Platform.GOOGLE]: android,
  [Platform.ANDROID_233]: android,
  [Platform.Ios]: ios,
  [Platform.WECHAT]: wechat,
  [Platform.BYTEDANCE]: byteDance,
  [Platform.KuaiShou]: kuaishou,
  [Platform.OPPO]: oppo,
  [Platform.VIVO]: vivo,
  [Platform.BiliBili]: biliBili,
  [Platform.PPX]: ppx,
  [Platform.Implode]: implode,
  [Platform.H5d233]: box233,
};
