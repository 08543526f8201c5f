import { expect, it, vi } from 'vitest';
import { engine } from '@/engine';
import { BaseEventName, EventMgr, services } from '@/framework';
import { settled } from '@/host/HeadlessHost';
import type { StandInOptions } from '@/standins';
import { pageApi } from '@/standins/boxes';
import { Listeners } from '@/standins/Listeners';
import { miniGameStandIn } from '@/standins/MiniGameStandIn';
import { Stage } from '@/standins/Stage';
import { Platform } from '../BasePlatform';
import type { PlatformAdapter } from '../PlatformAdapter';
import type { PlatformManager } from '../PlatformManager';
import { pass, startPlatform } from '../testing/startPlatform';
import { AlipayManager } from './AlipayManager';
import type { BytedanceManager } from './ByteDanceManager';
import { compareVersion, type HostAd, type MiniGameHost } from './MiniGameHost';
import { Platform4399Manager } from './Platform4399Manager';

const { WECHAT, BYTEDANCE, KuaiShou, OPPO, VIVO, BiliBili, Ios } = Platform;
const NAMES: Partial<Record<Platform, string>> = {
  [WECHAT]: 'wx',
  [BYTEDANCE]: 'tt',
  [KuaiShou]: 'ks',
  [BiliBili]: 'bl',
};

const globals = globalThis as unknown as Record<string, MiniGameHost>;
/**
 * A platform without an entry in NAMES, such as OPPO or VIVO, is found under the global qg.
 */
const hostOf = (platform: Platform): MiniGameHost => globals[NAMES[platform] ?? 'qg']!;

/** A run on a host of which the test changes something. */
function start(platform: Platform, changed: MiniGameHost = {}, standIn: StandInOptions = {}): PlatformManager {
  // The change belongs in prepare, since adapters may use the host as they start: WeChat creates
  // its video ad in initSdk, and replacing createRewardedVideoAd afterwards would have no effect.
  const manager = startPlatform({ platform, standIn, prepare: () => Object.assign(hostOf(platform), changed) });
  // Some hosts take a moment to say what they can do.
  pass(0);
  return manager;
}

async function wait(seconds = 0.1): Promise<void> {
  // Settling first lets pending promises set their timers before the clock moves; settling again
  // afterwards finishes what those timers began.
  await settled();
  pass(seconds);
  await settled();
}

/** A video whose end the test decides. */
function video(): { ad: HostAd; close(result?: object): void; fail(words?: string): void } {
  const events = new Listeners();
  const load = async (): Promise<void> => events.tell('Load');
  const ad = { ...events.methods('Load', 'Error', 'Close'), load, show: async () => {} };
  // The words travel as a second argument behind an empty error object; close without an argument
  // gives the listeners undefined.
  return { ad, close: (result) => events.tell('Close', result), fail: (words) => events.tell('Error', {}, words) };
}

/**
 * Each answer becomes one entry: 'ok' for a reward, otherwise the failure's message. So
 * [undefined] is a failure without words, and [] means that no answer has come yet.
 */
function watch(manager: { showVideoAd: PlatformManager['showVideoAd'] }): unknown[] {
  const heard: unknown[] = [];
  manager.showVideoAd(
    '',
    0,
    () => heard.push('ok'),
    (message) => heard.push(message),
  );
  return heard;
}

// Only the sign counts. The second row would fail if versions were compared as text, and the last
// shows that an unknown version is older than a known one.
it.each([
  ['4.0.0', '4.0.0', 0],
  ['10.1.0', '4.0.0', 1],
  ['3.9.9', '4.0.0', -1],
  ['', '1.1.0', -1],
])('knows that %s against %s is %s', (one, other, sign) => {
  expect(Math.sign(compareVersion(one, other))).toBe(sign);
});

// An undefined result is a host that closes the window without saying how it went: WeChat,
// KuaiShou and BiliBili take that as watched, ByteDance and Vivo do not. Oppo's empty object lacks
// isEnded and counts as broken off.
it.each<[Platform, object | undefined, unknown[]]>([
  [WECHAT, undefined, ['ok']],
  [WECHAT, { isEnded: false }, [undefined]],
  [BYTEDANCE, undefined, [undefined]],
  [KuaiShou, undefined, ['ok']],
  [BiliBili, undefined, ['ok']],
  [OPPO, {}, ['播放中途退出，无游戏奖励']],
  [VIVO, undefined, [undefined]],
])('on %s a video that closes with %j ends as the host means it', async (platform, result, expected) => {
  const { ad, close } = video();
  const heard = watch(start(platform, { createRewardedVideoAd: () => ad }));
  // The adapter may reach show only through promises, and the video has to be running before it is
  // closed.
  await wait();
  close(result);
  // A whole second, because an adapter may pass the result on with a delay.
  await wait(1);
  expect(heard).toEqual(expected);
});

// ByteDance and Oppo put a text of their own in place of an empty message. ByteDance passes the
// host's words on, whereas Kuaishou fails without any.
it.each([
  [BYTEDANCE, '', '暂无广告'],
  [BYTEDANCE, 'none today', 'none today'],
  [OPPO, '', '暂时没有广告，请稍后再试'],
  [KuaiShou, 'none today', undefined],
])('on %s the player hears why there is no video ("%s")', async (platform, words, expected) => {
  const { ad, fail } = video();
  const heard = watch(start(platform, { createRewardedVideoAd: () => ad }));
  // No waiting here: the answer has to be there as soon as the error is reported.
  fail(words);
  expect(heard).toEqual([expected]);
});

it('WeChat loads a video that is not there yet, although the host reports an error', async () => {
  const { ad, close, fail } = video();
  // The first show fails in two ways, by an error event and by a rejection; the second goes
  // through. Two calls and a single 'ok' prove that the event did not end the request.
  const show = vi.fn(ad.show).mockImplementationOnce(async () => {
    fail();
    throw new Error('not loaded');
  });
  const heard = watch(start(WECHAT, { createRewardedVideoAd: () => ({ ...ad, show }) }));
  await wait();
  close();
  expect([heard, show.mock.calls.length]).toEqual([['ok'], 2]);
});

it('ByteDance rewards only every ten seconds, counted from the last video that ended', async () => {
  const { ad, close } = video();
  const manager = start(BYTEDANCE, { createRewardedVideoAd: () => ad });
  const results: unknown[] = [];
  // The videos close at 0, 9, 14 and 24 seconds. The third comes 14 seconds after the reward but
  // only 5 after the second video, so it earns nothing; the fourth is 10 after the third and pays
  // again.
  for (const seconds of [0, 9, 5, 10]) {
    pass(seconds);
    const heard = watch(manager);
    close({ isEnded: true });
    results.push(...heard);
  }
  expect(results).toEqual(['ok', undefined, undefined, 'ok']);
});

it('ByteDance keeps its interstitials 31 seconds apart, and away from some apps', async () => {
  const manager = start(BYTEDANCE);
  const shown = vi.fn();
  // Each round adds 0.1 seconds at its end, so the requests come at 0, 30.1 and 31.3 seconds: the
  // second is too early, the third is not.
  for (const seconds of [0, 30, 1.1]) {
    await wait(seconds);
    manager.showInsertAd('', shown);
    await wait();
  }
  expect(shown).toHaveBeenCalledTimes(2);
  // The same mock is used again, so a count that stays at 2 means that this app got no
  // interstitial.
  start(BYTEDANCE, { getSystemInfoSync: () => ({ appName: 'XiGua' }) }).showInsertAd('', shown);
  await wait();
  expect(shown).toHaveBeenCalledTimes(2);
});

it('Kuaishou pays diamonds for a second video in a row', () => {
  const { ad, close } = video();
  const manager = start(KuaiShou, { createRewardedVideoAd: () => ad });
  let diamonds = 0;
  services.player = { ...services.player, addDiamonds: (count) => (diamonds += count) };
  // Only the last of these pays: the first has count 1, and the second has count 2 but was not
  // watched to its end.
  for (const result of [
    { isEnded: true, count: 1 },
    { isEnded: false, count: 2 },
    { isEnded: true, count: 2 },
  ]) {
    watch(manager);
    close(result);
  }
  expect(diamonds).toBe(100);
});

it('BiliBili pays for a shortcut once a day', async () => {
  const storage = new Map<string, string>();
  const texts: unknown[] = [];
  for (const now of [new Date(2026, 11, 7, 9), new Date(2026, 11, 7, 20), new Date(2026, 11, 14)]) {
    // The three starts share one storage, so the second, eleven hours after the first on the same
    // day, finds the reward already taken; a week later it is due again.
    const manager = startPlatform({ platform: BiliBili, standIn: {}, storage, now: now.getTime() });
    manager.addShortcut(null, (text) => texts.push(text));
    await wait();
  }
  expect(texts).toEqual(['桌面图标添加成功', '桌面图标添加成功,已经领取过今日奖励', '桌面图标添加成功']);
  // Date counts months from 0 and the stored text keeps that number, so 11 stands for December.
  expect(storage.get('SHORT_CUT_KEY_BILI')).toBe('2026-11-14');
});

it('BiliBili has no videos on an old app, and says so', async () => {
  const tips: string[] = [];
  const success = {
    getSystemInfo: ({ success }: { success?(info: object): void }) => success?.({ SDKVersion: '3.9.9' }),
  };
  const prepare = (): void => {
    services.tip = (text) => void tips.push(text);
    Object.assign(globals.bl!, success);
  };
  const manager = startPlatform({ platform: BiliBili, standIn: {}, prepare });
  // The failure itself carries no message; the explanation reaches the player through
  // services.tip.
  expect([watch(manager), tips]).toEqual([[undefined], ['请升级客户端版本']]);
});

// Both sides of the border: 1041 is the first version that gets videos, and 1040 fails without a
// message.
it.each([
  [1040, 0],
  [1041, 1],
])('a Vivo phone of version %i has %i videos', async (platformVersionCode, videos) => {
  const heard = watch(start(VIVO, { getSystemInfoSync: () => ({ platformVersionCode }) }));
  await wait();
  expect(heard).toEqual(videos ? ['ok'] : [undefined]);
});

it('Oppo shows banners from the second minute on, and other games where a result is shown', async () => {
  const shown: string[] = [];
  // A name is noted when the banner is shown, not when it is created.
  const advert = (name: string) => () => ({ show: async () => void shown.push(name) });
  const manager = start(OPPO, { createBannerAd: advert('own'), createGameBannerAd: advert('games') });
  const ask = async (placement: string): Promise<void> => {
    manager.showBanner(placement);
    await settled();
  };
  // At 59 seconds the plain request is refused, while 'ADResult' gets the other games without any
  // waiting. Two more seconds make 61, and the game's own banner appears.
  pass(59);
  await ask('');
  await ask('ADResult');
  pass(2);
  await ask('');
  expect(shown).toEqual(['games', 'own']);
});

// The last two columns are the arguments that each counter should receive, null meaning no call.
// An empty value leaves Umeng with the bare event. ByteDance reports day_video_3 to Umeng as
// userC, while Kuaishou keeps that group from it.
it.each<[Platform, string, string, unknown[], unknown[] | null]>([
  [WECHAT, 'userB', '1', ['guide', 'userB', '1'], ['guide', { userB: '1' }]],
  [WECHAT, 'userB', '', ['guide', 'userB', ''], ['guide']],
  [BYTEDANCE, 'day_video_3', '1', ['guide', 'day_video_3', '1'], ['guide', { userC: '1' }]],
  [KuaiShou, 'userC', '1', ['guide', 'userC', '1'], ['guide', { userC: '1' }]],
  [KuaiShou, 'day_video_3', '1', ['guide', 'day_video_3', '1'], null],
  [BiliBili, 'userA', '1', ['guide', 'userA', '1'], null],
])('counts on %s for the group %s with "%s"', (platform, group, value, makers, umeng) => {
  const [own, theirs] = [vi.fn(), vi.fn()];
  const manager = start(platform, { uma: { trackEvent: theirs } });
  const { ovdata } = globalThis as unknown as { ovdata?: { OvTrackData: { instance: object } } };
  // Replacing the method on the existing instance is enough, because countForMakers looks
  // trackEvent up at each call.
  Object.assign(ovdata!.OvTrackData.instance, { trackEvent: own });
  manager.youmengTrack('guide', group, value);
  expect([own.mock.calls, theirs.mock.calls]).toEqual([[makers], umeng ? [umeng] : []]);
});

// One sign suffices, either the launch scene or the way the game was shown, but the latter needs
// both of its fields: the third row has only launch_from right. The scene must also be one that
// this host uses for its side bar.
it.each<[Platform, object, object | undefined, boolean]>([
  [BYTEDANCE, { scene: '021036' }, undefined, true],
  [BYTEDANCE, { scene: '1' }, { launch_from: 'homepage', location: 'sidebar_card' }, true],
  [BiliBili, { scene: '1' }, { launch_from: 'homepage', location: 'elsewhere' }, false],
  [BiliBili, { scene: '021001' }, undefined, false],
])('on %s %j and %j tell whether the side bar led here', (platform, launch, shown, expected) => {
  expect(start(platform, { getLaunchOptionsSync: () => launch }).isFromBroadside(shown)).toBe(expected);
});

it('passes on how often videos were shown, and how the game came to the front', async () => {
  const heard: unknown[] = [];
  const { ad } = video();
  const listen = (): void => {
    for (const event of [BaseEventName.AdShowFrequency, BaseEventName.onShow])
      EventMgr.getInstance().on(event, heard, (value: unknown) => heard.push(value));
  };
  // Tells its result the moment a listener is added, which happens while the adapter starts.
  const load = { ...ad, onLoad: (listener: (result: object) => void) => listener({ showFrequency: 10007 }) };
  startPlatform({
    platform: WECHAT,
    standIn: {},
    prepare: () => {
      // Listening must begin before the start, or the frequency would be told to nobody.
      listen();
      Object.assign(globals.wx!, { createRewardedVideoAd: () => load });
    },
  });
  const manager = start(BYTEDANCE);
  listen();
  manager.openSideBar();
  await wait();
  expect(heard).toEqual([10007, { launch_from: 'homepage', location: 'sidebar_card' }]);
});

it('shares a clip of the game, and says when there is none', async () => {
  const toasts: string[] = [];
  const manager = start(BYTEDANCE, { showToast: ({ title }) => void toasts.push(title) });
  const [path, shared] = [vi.fn(), vi.fn()];
  // Nothing is recorded yet, so this yields only the first toast. The one call of shared comes
  // from the stop below, whose first argument asks for sharing.
  manager.shareVideo('', shared);
  manager.recordVideo(null);
  manager.stopRecorderManager(true, path, shared);
  await wait();
  expect(toasts).toEqual(['还没有分享内容', '分享视频成功']);
  expect([path.mock.calls[0]?.[0], shared.mock.calls.length]).toEqual([expect.stringMatching(/^clip-.*mp4$/), 1]);
});

it.each([KuaiShou, BiliBili, Platform.Implode])('publishes the last clip on %s once', async (platform) => {
  const manager = startPlatform({ platform, standIn: {} });
  const messages: unknown[] = [];
  const { share } = manager.currentPaltform as PlatformAdapter & {
    share(value: null, cb: (text?: string) => void): void;
  };
  // share was taken off the adapter as a bare function, so call has to supply the object whose
  // recorder it uses.
  const publish = (): void => share.call(manager.currentPaltform, null, (text) => messages.push(text));
  publish();
  manager.recordVideo(null);
  manager.stopRecorderManager(false);
  publish();
  // Lets the publishing finish, so that the next attempt finds the clip already used up.
  await wait();
  publish();
  expect(messages).toEqual(['还没有分享的内容', undefined, '还没有分享的内容']);
});

it('tells an advertisement from other ways into the game', () => {
  // Two different click ids, one inside the JSON text of ad_params and one in the query; the
  // expected 'c1' shows that ad_params goes first.
  const launch = { ad_params: '{"clickid":"c1"}', query: { clickid: 'c2' } };
  const manager = start(BYTEDANCE, { getLaunchOptionsSync: () => launch });
  expect([manager.getIsZhiTou(), (manager.currentPaltform as BytedanceManager).getLauchParams()]).toEqual([true, 'c1']);
  expect(start(BYTEDANCE).getIsZhiTou()).toBe(false);
});

it('speaks to the iOS app in its own terms', () => {
  const calls: unknown[][] = [];
  const IosShell = { call: (...call: unknown[]) => void calls.push(call) };
  const prepare = (): void => void Object.assign(globalThis, { IosShell });
  const manager = startPlatform({ platform: Ios, prepare });
  manager.shark(1);
  manager.shark(undefined);
  manager.youmengTrack('guide', '', '');
  const heard = watch(manager);
  const { SDK } = globalThis as unknown as { SDK: { videoCallback(code: number): void } };
  // Codes 0 and 2 bring no answer, the first 1 brings the reward, and the repeated 1 and the late
  // -1 change nothing.
  for (const code of [0, 2, 1, 1, -1]) SDK.videoCallback(code);
  expect(heard).toEqual(['ok']);
  // The list is compared as a whole, so it also proves that starting the platform calls nothing in
  // the shell.
  expect(calls).toEqual([
    ['shark:', 1],
    ['shark:', 0],
    ['onEvent:ab:attributes:', 'guide', '', ''],
    ['showVideoAd:', 'window.SDK.videoCallback'],
  ]);
});

it.each(['yes', 'no', 'twice'] as const)('hosts without an edition play videos too (%s)', async (answer) => {
  // Needed although the adapters are built by hand below: the stage takes its host from the
  // engine.
  startPlatform();
  const stage = new Stage({ video: answer }, engine.host);
  Object.assign(globalThis, { my: miniGameStandIn(stage), h5api: pageApi(stage) });
  for (const adapter of [new AlipayManager(), new Platform4399Manager()]) {
    adapter.initSdk();
    const [ok, fail] = [vi.fn(), vi.fn()];
    adapter.showVideoAd('', ok, fail);
    await wait(1);
    // 'twice' must come out like 'yes': one reward and no failure, however often the host repeats
    // itself.
    expect([ok.mock.calls.length, fail.mock.calls.length]).toEqual(answer === 'no' ? [0, 1] : [1, 0]);
  }
});
