/*
 * Holds the fixed settings of every edition: switches, test groups, analytics versions, ad units
 * and cloud save. Each table is keyed by edition first, and `AppManager` picks the row of the
 * current app from most of them. The switch tables work as a pair: the debug switch in `SWCF`
 * decides which of the two ids in `ABCF` deals out the test groups. The small helpers build the
 * rows while the module loads, so the imported enums must be ready by then.
 */
import { ABD_ENV, ABTestType } from '@/framework';
import { Platform, type SwitchColumn } from './BasePlatform';
import { AppName, SwitchID } from './PlatformSetting';

/** A switch: its id on the server, and its version on each host. */
export type SwitchRecord = { appId: number } & { [column in SwitchColumn]?: number };

/**
 * Every id is optional, so an empty record is valid and means that the host has an entry but no ad
 * units. Callers have to expect a missing id.
 */
export interface AdRecord {
  videoId?: string;
  multitonVideoId?: string;
  appTitle?: string;
  bannerId?: string;
  insertId?: string;
  templateId?: string;
  splashId?: string;
  nativeId?: string;
}

/**
 * Hosts may be left out here, so a lookup can give undefined and needs a fallback, as
 * `getABTestType` has with `NO_AB`.
 */
type ByPlatform<T> = { readonly [platform in Platform]?: T };
/**
 * Editions may not be left out: a new `AppName` doesn't compile until each table of this type has
 * a row for it.
 */
type ByEdition<T> = Readonly<Record<AppName, T>>;

const { Main, KORVEN, TALMI, PRESK, BOVRA, NELTO, FIRVAL, SOMBEK } = AppName;
/**
 * As computed keys these write the enum's values, not its names: `[GOOGLE]` becomes 'Google',
 * which differs from the switch column 'android_google'.
 */
const { EDITOR, WEB_LINK, BYTEDANCE, WECHAT, KuaiShou, KUAIKAN, HUAWEI_QUICK, Implode, BiliBili } = Platform;
const { ANDROID_233, GOOGLE } = Platform;
const { NO_AB, AB_Test, A_fixed, B_fixed } = ABTestType;

// ------------------------------------------------------------------------------------------ test groups

const abSwitches = (dev: number, pro: number) => ({
  [ABD_ENV.DEV]: { switchId: dev },
  [ABD_ENV.PRO]: { switchId: pro },
});

/** The switch that deals out the test groups; developers have one of their own. */
export const ABCF: ByEdition<Readonly<Record<ABD_ENV, { switchId: number }>>> = {
  [Main]: abSwitches(1003, 1004),
  [KORVEN]: abSwitches(1103, 1104),
  [TALMI]: abSwitches(1203, 1204),
  [PRESK]: abSwitches(1303, 1304),
  [BOVRA]: abSwitches(1403, 1404),
  [NELTO]: abSwitches(1503, 1504),
  [FIRVAL]: abSwitches(1603, 1604),
  [SOMBEK]: abSwitches(1703, 1704),
};

/**
 * Wraps each bare type in an object, so that `{ h5_wechat: AB_Test }` becomes `{ h5_wechat: {
 * type: AB_Test } }`. The cast is needed because `Object.fromEntries` forgets which keys it was
 * given.
 */
const abTypes = (types: ByPlatform<ABTestType>) =>
  Object.fromEntries(Object.entries(types).map(([platform, type]) => [platform, { type }])) as ByPlatform<{
    type: ABTestType;
  }>;

/** How a player's test group is chosen; a host that isn't named has no test. */
export const ABSettingCF: ByEdition<ByPlatform<{ type: ABTestType }>> = {
  [Main]: abTypes({
    [EDITOR]: B_fixed,
    [WEB_LINK]: B_fixed,
    [BYTEDANCE]: AB_Test,
    [WECHAT]: AB_Test,
    [KuaiShou]: AB_Test,
    [KUAIKAN]: AB_Test,
    [HUAWEI_QUICK]: NO_AB,
    [Implode]: B_fixed,
    [BiliBili]: B_fixed,
    [ANDROID_233]: B_fixed,
    [GOOGLE]: AB_Test,
  }),
  [KORVEN]: abTypes({
    [BYTEDANCE]: AB_Test,
    [KuaiShou]: AB_Test,
    [KUAIKAN]: AB_Test,
    [WEB_LINK]: A_fixed,
    [WECHAT]: AB_Test,
  }),
  [TALMI]: abTypes({
    [KuaiShou]: AB_Test,
    [KUAIKAN]: AB_Test,
    [WECHAT]: AB_Test,
    [BYTEDANCE]: AB_Test,
    [WEB_LINK]: B_fixed,
  }),
  [PRESK]: abTypes({ [BYTEDANCE]: AB_Test, [WECHAT]: NO_AB }),
  [BOVRA]: abTypes({ [BYTEDANCE]: AB_Test }),
  [NELTO]: abTypes({ [BYTEDANCE]: NO_AB, [WECHAT]: AB_Test, [ANDROID_233]: NO_AB }),
  [FIRVAL]: abTypes({ [BYTEDANCE]: AB_Test }),
  [SOMBEK]: abTypes({ [BYTEDANCE]: AB_Test }),
};

// ------------------------------------------------------------------------------------------ review and debug mode

const COLUMNS: readonly SwitchColumn[] = [
  'h5_wechat',
  'h5_bytedance',
  'h5_oppo',
  'h5_vivo',
  'h5_qq',
  'h5_kuaikan',
  'android_google',
  'android_vivo',
  'android_233',
  'android_4399',
  'android_xiaomi',
  'h5_baidu',
  'ios',
];
/** The version of every switch in this release. A mode is on while the server names the same one. */
const VERSION = 100;

/**
 * Gives the switch the same version in all 13 common columns and in those of `more`: `record(1001,
 * ['implode', 'kuaishou'])` has 15 columns at 100. None of them is -1, the value by which
 * `switchIds` would leave a switch out of the request. With `VERSION` raised to 101, a server that
 * still says 100 no longer turns the mode on.
 */
const record = (appId: number, more: readonly SwitchColumn[]): SwitchRecord => ({
  appId,
  ...(Object.fromEntries([...COLUMNS, ...more].map((column) => [column, VERSION])) as Record<SwitchColumn, number>),
});
/**
 * Both switches get the same columns and version and differ in their id alone, so the server can
 * turn review and debug mode on separately.
 */
const switches = (review: number, debug: number, ...more: SwitchColumn[]) => ({
  [SwitchID.ShenHe]: record(review, more),
  [SwitchID.ShenHe_ABD]: record(debug, more),
});

/**
 * The ids follow a pattern that `ABCF` continues: Main has 1001 for review, 1002 for debug, then
 * 1003 and 1004 for test groups, and the next edition starts at 1101. Within an edition they must
 * differ, because the answers are stored by id and a shared one would overwrite the other.
 */
export const SWCF: ByEdition<Readonly<Record<SwitchID, SwitchRecord>>> = {
  [Main]: switches(1001, 1002, 'implode', 'kuaishou'),
  [KORVEN]: switches(1101, 1102, 'kuaishou'),
  [TALMI]: switches(1201, 1202, 'kuaishou'),
  [PRESK]: switches(1301, 1302),
  [BOVRA]: switches(1401, 1402),
  [NELTO]: switches(1501, 1502),
  [FIRVAL]: switches(1601, 1602),
  [SOMBEK]: switches(1701, 1702),
};

// ------------------------------------------------------------------------------------------ analytics versions

const versions = (version: string, ...platforms: string[]): Record<string, string> =>
  Object.fromEntries(platforms.map((platform) => [platform, version]));

/**
 * The inner keys are plain strings, so a misspelt host compiles, and names outside `Platform` such
 * as 'alipay' are possible. In Main the spreads come after the single entries: a host named in
 * both places would get the version of the spread.
 */
export const UM_VERSION: ByEdition<Readonly<Record<string, string>>> = {
  [Main]: {
    h5_wechat: '1.0.6',
    h5_bytedance: '1.2.0',
    android_google: '1_2_0',
    Google: '1_2_0',
    ...versions('1.0.0', 'h5_oppo', 'h5_vivo', 'h5_qq', 'h5_kuaikan', 'android_vivo', 'android_233', 'android_4399'),
    ...versions('1.0.0', 'android_xiaomi', 'h5_baidu', 'ios', 'weblink', 'editor', 'alipay', 'kuaishou', 'huawei'),
    ...versions('1.0.0', 'implode', 'bilibili'),
  },
  [KORVEN]: {
    ...versions('1.0.0', 'h5_bytedance', 'weblink', 'h5_wechat'),
    ...versions('1.0.3', 'kuaishou', 'h5_kuaikan'),
  },
  [TALMI]: { ...versions('1.0.0', 'kuaishou', 'h5_kuaikan', 'h5_wechat', 'weblink', 'editor'), h5_bytedance: '1.0.3' },
  [PRESK]: versions('1.0.0', 'h5_bytedance', 'h5_wechat', 'editor', 'h5_vivo'),
  [BOVRA]: versions('1.0.0', 'h5_bytedance', 'editor', 'h5_wechat'),
  [NELTO]: versions('1.0.0', 'h5_bytedance', 'h5_wechat', 'editor', 'android_233'),
  [FIRVAL]: versions('1.0.0', 'h5_bytedance', 'android_233'),
  [SOMBEK]: versions('1.0.0', 'h5_bytedance', 'editor'),
};

// ------------------------------------------------------------------------------------------ ads

/** Ad units carry the names under which they are registered with the hosts. */
const videos = (name: string, appTitle: string): AdRecord => ({
  videoId: `${name}-video`,
  multitonVideoId: `${name}-multi-video`,
  appTitle,
});
/**
 * Extends the video units by the other kinds, all from one name: 'main-wechat' gives
 * 'main-wechat-video', 'main-wechat-banner' and so on. An entry made by `videos` alone, like
 * Korven's on WeChat, has no banner, insert, template, splash or native id.
 */
const allUnits = (name: string, appTitle: string): AdRecord => ({
  ...videos(name, appTitle),
  bannerId: `${name}-banner`,
  insertId: `${name}-insert`,
  templateId: `${name}-template`,
  splashId: `${name}-splash`,
  nativeId: `${name}-native`,
});

/**
 * `getAdConf` hands out the whole row of an edition, so its caller still has to choose the host. A
 * host with `{}` yields a record without ids, while one that isn't listed, such as BiliBili in
 * Main, yields undefined.
 */
export const AdConfig: ByEdition<ByPlatform<AdRecord>> = {
  [Main]: {
    [BYTEDANCE]: allUnits('main-bytedance', '齿轮时代'),
    [WECHAT]: allUnits('main-wechat', '齿轮时代'),
    [KuaiShou]: allUnits('main-kuaishou', '齿轮时代'),
    [EDITOR]: {},
    [WEB_LINK]: {},
    [KUAIKAN]: {},
    [Implode]: {},
    [GOOGLE]: {},
  },
  [KORVEN]: {
    [BYTEDANCE]: videos('korven-bytedance', '齿轮大战'),
    [WECHAT]: videos('korven-wechat', '齿轮大战'),
    [KuaiShou]: allUnits('korven-kuaishou', '齿轮大战'),
    [KUAIKAN]: {},
  },
  [TALMI]: {
    [BYTEDANCE]: allUnits('talmi-bytedance', '齿轮军团'),
    [WECHAT]: allUnits('talmi-wechat', '齿轮军团'),
    [KuaiShou]: allUnits('talmi-kuaishou', '齿轮军团'),
    [WEB_LINK]: {},
    [KUAIKAN]: {},
  },
  [PRESK]: { [BYTEDANCE]: allUnits('presk-bytedance', '齿轮王国'), [WECHAT]: {} },
  [BOVRA]: { [BYTEDANCE]: allUnits('bovra-bytedance', '齿轮英雄') },
  [NELTO]: { [BYTEDANCE]: {}, [WECHAT]: allUnits('nelto-wechat', '齿轮远征') },
  [FIRVAL]: { [BYTEDANCE]: allUnits('firval-bytedance', '齿轮工坊') },
  [SOMBEK]: { [BYTEDANCE]: allUnits('sombek-bytedance', '齿轮传说') },
};

// ------------------------------------------------------------------------------------------ cloud save

const cloud = (wechatOpened: boolean, douyinOpened: boolean, serverdataid: number) => ({
  wechatOpened,
  douyinOpened,
  serverdataid,
});

/** Where a copy of the progress is kept on the maker's server, and the edition's id there. */
export const ServerDataCfg: ByEdition<ReturnType<typeof cloud>> = {
  [Main]: cloud(true, true, 10),
  [KORVEN]: cloud(false, true, 11),
  [TALMI]: cloud(true, true, 12),
  [PRESK]: cloud(false, true, 13),
  [BOVRA]: cloud(false, true, 14),
  [NELTO]: cloud(true, false, 15),
  [FIRVAL]: cloud(false, true, 16),
  [SOMBEK]: cloud(false, true, 17),
};
