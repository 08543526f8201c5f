import { expect, it, vi } from 'vitest';
import { settled } from '@/host/HeadlessHost';
import { installStandIns } from '@/standins';
import { Platform } from './BasePlatform';
import type { PlatformManager } from './PlatformManager';
import { PlatformSetting } from './PlatformSetting';
import { pass, startPlatform } from './testing/startPlatform';

const { GOOGLE, EDITOR, WEB_LINK, Implode, H5d233, HwIos } = Platform;

/** What each question is answered with; nothing when no answer comes. */
function answers(manager: PlatformManager): unknown[] {
  const heard: unknown[] = Array(6).fill(undefined);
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
  return heard;
}

const none = undefined;

it.each<[Platform, unknown[], boolean[]]>([
  [GOOGLE, [none, none, none, none, none, 'done'], [false, false, true]],
  [EDITOR, [none, none, none, false, true, 'done'], [false, true, true]],
  [HwIos, [none, none, none, false, true, 'done'], [false, true, true]],
  [WEB_LINK, [none, none, none, none, none, 'done'], [false, false, true]],
  [Implode, [none, none, null, true, '桌面图标添加成功', none], [true, true, false]],
  [H5d233, [false, true, 'done', true, '暂不支持该功能', none], [true, false, false]],
])('answers on %s as its host does', (platform, expected, [isFromSideBar, canShare, hasVerify]) => {
  const manager = startPlatform({ platform });
  expect(answers(manager)).toEqual(expected);
  expect([manager.isFromBroadside(), manager.canShare(), manager.hasVerify()]).toEqual([
    isFromSideBar,
    canShare,
    hasVerify,
  ]);
});

it.each([
  [GOOGLE, 'yes', [1, 0]],
  [GOOGLE, 'no', [0, 1]],
  [GOOGLE, 'silent', [0, 1]],
  [GOOGLE, 'twice', [1, 0]],
  [EDITOR, 'yes', [1, 0]],
  [WEB_LINK, 'yes', [1, 0]],
  [Implode, 'yes', [1, 0]],
  [H5d233, 'yes', [1, 0]],
] as const)('on %s with a player who answers %s a video ends once', async (platform, video, counts) => {
  const manager = startPlatform({ platform });
  Object.assign(globalThis, { SdkManager: undefined });
  installStandIns({ video });
  manager.init();
  const [ok, fail] = [vi.fn(), vi.fn()];
  manager.showVideoAd('', 0, ok, fail);
  for (let i = 0; i < 5; i++) {
    await settled();
    pass(10);
  }
  expect([ok.mock.calls.length, fail.mock.calls.length]).toEqual(counts);
});

it('ends a video of the game box that can not be shown at all', async () => {
  const ad = { load: () => Promise.reject('none'), show: () => Promise.reject('none') };
  const listeners = new Set();
  const handlers = ['Error', 'Close', 'Completed'].flatMap((name) => [
    [`on${name}`, (listener: unknown) => listeners.add(listener)],
    [`off${name}`, (listener: unknown) => listeners.delete(listener)],
  ]);
  Object.assign(globalThis, { implode: { createRewardedVideoAd: () => ({ ...ad, ...Object.fromEntries(handlers) }) } });
  const fail = vi.fn();
  startPlatform({ platform: Implode }).showVideoAd('', 0, vi.fn(), fail);
  await vi.waitFor(() => expect([fail.mock.calls.length, listeners.size]).toEqual([1, 0]));
});

it('is the build that the settings name', async () => {
  expect(PlatformSetting.currentApp).toBe('Main');
  vi.resetModules();
  vi.stubEnv('VITE_PLATFORM', 'weblink');
  expect((await import('./PlatformSetting')).PlatformSetting.currentPlatform).toBe(WEB_LINK);
  vi.resetModules();
  vi.stubEnv('VITE_PLATFORM', 'wechat');
  await expect(import('./PlatformSetting')).rejects.toThrow(/'wechat'.*h5_wechat/);
  vi.unstubAllEnvs();
});
