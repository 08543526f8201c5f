/*
 * Starts the manager on one platform after another with a simulated host and checks what the game
 * gets back: answers to questions, ends of videos, refused purchases, saved data and the platform
 * of the build. Time moves by hand: `settled` lets pending promises finish and `pass` puts the
 * clock forward by seconds, so an answer counts only if it comes within those steps.
 */
import { expect, it, vi } from 'vitest';
import { BaseData, services } from '@/framework';
import { settled } from '@/host/HeadlessHost';
import type { Answering, StandInOptions } from '@/standins';
import { Platform } from './BasePlatform';
import type { PlatformManager } from './PlatformManager';
import { PlatformSetting } from './PlatformSetting';
import { AdType, SdkMgr } from './SdkMgr';
import { pass, startPlatform } from './testing/startPlatform';

const { GOOGLE, ANDROID_233, EDITOR, WEB_LINK, WECHAT, BYTEDANCE, KuaiShou, OPPO, VIVO, BiliBili, PPX, Ios } = Platform;
const { Implode, H5d233, HwIos } = Platform;

/** What each question is answered with; nothing when no answer comes. */
async function answers(manager: PlatformManager): Promise<unknown[]> {
  const heard: unknown[] = Array(6).fill(undefined);
  // A callback called without a value is noted as 'done', which sets it apart from one that was
  // never called; null stays null. Only the first argument is kept, so of the user just the name
  // is compared.
  const hear =
    (i: number) =>
    (value: unknown = 'done') => {
      heard[i] = value;
    };
  manager.checkCanOpenSideBar(hear(0));
  manager.openSideBar(hear(1));
  manager.getUserInfo(hear(2));
  manager.checkShortcut(null, hear(3));
  manager.addShortcut(null, hear(4));
  manager.shark(0, hear(5));
  await settled();
  pass(1);
  return heard;
}

const none = undefined;
const added = '桌面图标添加成功';

// The first list follows the order of the questions in `answers`; the second holds side bar start,
// sharing and verification. WEB_LINK, for example, answers only the last question, the vibration,
// and of its three flags only `hasVerify` is true.
it.each<[Platform, unknown[], boolean[]]>([
  [GOOGLE, [none, none, none, none, none, 'done'], [false, false, true]],
  [EDITOR, [none, none, none, false, true, 'done'], [false, true, true]],
  [HwIos, [none, none, none, false, true, 'done'], [false, true, true]],
  [WEB_LINK, [none, none, none, none, none, 'done'], [false, false, true]],
  [WECHAT, [false, true, null, none, none, 'done'], [true, true, false]],
  [BYTEDANCE, [true, true, 'Cog', false, added, none], [false, true, false]],
  [KuaiShou, [false, true, 'Cog', false, added, none], [true, false, false]],
  [BiliBili, [true, true, null, false, added, none], [false, true, false]],
  [OPPO, [false, true, null, none, none, none], [true, false, false]],
  [VIVO, [false, true, null, true, added, none], [true, false, false]],
  [PPX, [false, true, none, none, 'done', 'done'], [true, false, false]],
  [Ios, [false, true, null, none, none, none], [true, false, false]],
  [Implode, [none, none, null, true, added, none], [true, true, false]],
  [H5d233, [false, true, 'done', true, '暂不支持该功能', none], [true, false, false]],
])('answers on %s as its host does', async (platform, expected, [isFromSideBar, canShare, hasVerify]) => {
  const manager = startPlatform({ platform, standIn: {} });
  expect(await answers(manager)).toEqual(expected);
  expect([manager.isFromBroadside(), manager.canShare(), manager.hasVerify()]).toEqual([
    isFromSideBar,
    canShare,
    hasVerify,
  ]);
});

const WITH_VIDEOS = [GOOGLE, ANDROID_233, WECHAT, BYTEDANCE, KuaiShou, BiliBili, OPPO, VIVO, PPX, Ios, Implode, H5d233];
/** Rewards, failures, and tickets for what was watched in vain. */
const ENDS: Partial<Record<Answering, number[]>> = {
  yes: [1, 0, 0],
  no: [0, 1, 0],
  silent: [0, 1, 0],
  twice: [1, 0, 0],
  late: [0, 1, 1],
  broken: [0, 1, 0],
};

async function watch(): Promise<number[]> {
  const [ok, fail, ticket] = [vi.fn(), vi.fn(), vi.fn()];
  services.tickets = { ...services.tickets, add: ticket };
  SdkMgr.getInstance().playVideo(AdType.AdFreeTime, ok, fail);
  // 15 turns of 10 seconds make 150, past the 120 after which `SdkMgr` gives up a video, so even a
  // silent host has come to its end.
  for (let i = 0; i < 15; i++) {
    await settled();
    pass(10);
  }
  return [ok, fail, ticket].map(({ mock }) => mock.calls.length);
}

it.each(WITH_VIDEOS)('on %s every video ends once, whatever the host does', async (platform) => {
  for (const [video, counts] of Object.entries(ENDS)) {
    const standIn: StandInOptions = { video: video as Answering };
    startPlatform({ platform, standIn });
    pass(0);
    expect([video, await watch()]).toEqual([video, counts]);
    // What was left of it doesn't pay for the next one.
    standIn.video = 'yes';
    expect([`yes after ${video}`, await watch()]).toEqual([`yes after ${video}`, [1, 0, 0]]);
  }
});

// Only `ok` is watched: with an adapter that has no `onPay` the manager calls neither callback, so
// `fail` can't be demanded everywhere.
it.each([...WITH_VIDEOS, WEB_LINK])('on %s nothing can be bought for nothing', async (platform) => {
  const manager = startPlatform({ platform, standIn: { pay: 'no' } });
  const ok = vi.fn();
  manager.onPay('tickets_10', 1, 0.99, ok, () => {});
  await settled();
  pass(10);
  expect(ok).not.toHaveBeenCalled();
});

it.each(['restart', 'exit'] as const)('has saved what just changed before %s', async (end) => {
  class Purse extends BaseData<{ gold: number }> {
    gameKey = 'purse';
    createData = () => ({ gold: 0 });
  }
  const storage = new Map<string, string>();
  const manager = startPlatform({ storage });
  const purse = new Purse();
  purse.getData();
  const saved = new Promise((resolve) => {
    // Takes the place of the real ending and reads the storage in the moment of the call; a save
    // that came later would give the old gold or undefined, not 5.
    manager[end] = () => resolve(JSON.parse(storage.get('purse') ?? '{}').gold);
  });
  purse.data.gold = 5;
  purse.saveData();
  services.platform[end]();
  expect(await saved).toBe(5);
});

it('is the build that the settings name', async () => {
  expect(PlatformSetting.currentApp).toBe('Main');
  // The settings are read once, when their module loads, so another platform needs a fresh copy of
  // it.
  vi.resetModules();
  vi.stubEnv('VITE_PLATFORM', 'weblink');
  expect((await import('./PlatformSetting')).PlatformSetting.currentPlatform).toBe(WEB_LINK);
  vi.resetModules();
  vi.stubEnv('VITE_PLATFORM', 'wechat');
  // The fields are set while the module loads, so a name that is no platform makes the import
  // itself fail.
  await expect(import('./PlatformSetting')).rejects.toThrow(/'wechat'.*h5_wechat/);
  vi.unstubAllEnvs();
});
