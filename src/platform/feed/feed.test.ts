import { Services } from '@tools/services/Services';
import { beforeEach, expect, it, vi } from 'vitest';
import { settled } from '@/host/HeadlessHost';
import type { StandInOptions } from '@/standins';
import type { MiniGameHost, SystemInfo } from '../adapters/MiniGameHost';
import { Platform } from '../BasePlatform';
import { pass, startPlatform } from '../testing/startPlatform';
import { FeedCardMgr } from './FeedCardMgr';
import { FeedPlayableMgr } from './FeedPlayableMgr';
import { SubscribeManager } from './SubscribeManager';

const REPORT = '/feedplayable/addUserData';
let server: Services;
/**
 * A function, because `server` is replaced before each test and its list grows during one.
 */
const reports = () => server.asked.filter(({ path }) => path === REPORT);

beforeEach(() => {
  server = new Services();
});

interface Options {
  platform?: Platform;
  info?: SystemInfo;
  storage?: Map<string, string>;
  query?: Record<string, string>;
  standIn?: StandInOptions;
}

function start({ platform = Platform.BYTEDANCE, info, standIn = {}, ...options }: Options = {}): void {
  const prepare = (): void => {
    const { tt } = globalThis as unknown as { tt: MiniGameHost };
    if (info) tt.getSystemInfoSync = () => info;
  };
  // `server.http` is looked up at each request, so a test can still wrap it after the start.
  startPlatform({ platform, standIn, prepare, http: (request) => server.http(request), ...options });
}

/**
 * Goes second by second, so that the replies to one tick are dealt with before the next tick
 * comes.
 */
async function wait(seconds: number): Promise<void> {
  for (let i = 0; i < seconds; i++) {
    pass(1);
    await settled();
  }
}

it('knows the card and the battle of the feed that led here', () => {
  start({ query: { scene: '3', card: '7' } });
  expect([FeedPlayableMgr.instance.getLaunchSceneId(), FeedCardMgr.instance.getLaunchCardId()]).toEqual([3, 7]);
  start();
  expect([FeedPlayableMgr.instance.getLaunchSceneId(), FeedCardMgr.instance.getLaunchFromFeedcard()]).toEqual([
    -1,
    false,
  ]);
});

// Toutiao runs on the right platform but isn't in `HAS_FEED`, so DirectPlay itself declines. Five
// seconds would be enough for a repeated report to show up.
it.each([
  [Platform.BYTEDANCE, 'Toutiao'],
  [Platform.GOOGLE, undefined],
])('reports no play on %s in %s', async (platform, appName) => {
  start({ platform, info: appName ? { appName } : undefined });
  const heard = vi.fn();
  FeedPlayableMgr.instance.sendUserData(3, 'content', 100, heard);
  await wait(5);
  expect([heard.mock.calls, reports()]).toEqual([[[false, true]], []]);
});

it('reports every play until it is confirmed, and follows the entry in the feed once', async () => {
  start();
  server.faults.set(REPORT, 'refuse');
  const sent: string[] = [];
  // Keeps the original, bound to its server, for the wrapper to call. The wrapper counts attempts
  // itself, since refused ones don't appear in `reports()`.
  const http = server.http.bind(server);
  server.http = (request) => {
    if (request.url.endsWith(REPORT)) sent.push(JSON.parse(request.body!).contentIDs);
    return http(request);
  };
  const heard = vi.fn();
  FeedPlayableMgr.instance.sendUserData(3, 'one', 100, heard);
  FeedPlayableMgr.instance.sendUserData(3, 'two', 100, heard);
  // Each report goes out at once and then at about 2, 7 and 12 seconds, which makes four; the
  // fifth would be due at about 17.
  await wait(14);
  // After two seconds, then every five.
  expect(sent).toHaveLength(2 * 4);
  server.faults.clear();
  // Long enough for several more rounds, so exactly one entry for each play shows that confirmed
  // reports are dropped.
  await wait(20);
  expect(reports().map(({ params }) => params.contentIDs)).toEqual(['one', 'two']);
  expect(reports()[0]!.params).toMatchObject({ openId: 'player-1', sceneId: 3, time: 100, appId: 'app-1' });
  const before = heard.mock.calls.length;
  FeedPlayableMgr.instance.sendUserData(3, 'one', 100, heard);
  await wait(2);
  // The first call brought the subscription; the later play finds it in place, so `heard` isn't
  // called again.
  expect([heard.mock.calls[0], heard.mock.calls.length]).toEqual([[true, true], before]);
});

it('uses an id that is known already', async () => {
  start({ storage: new Map([['um_od', 'Known-1']]) });
  FeedPlayableMgr.instance.sendUserData(3, 'one', 100);
  await wait(2);
  // Compares all requests, not just the reports: a known id must not cause a question to the
  // server for it.
  expect(server.asked.map(({ path, params }) => [path, params.openId])).toEqual([[REPORT, 'Known-1']]);
});

it.each([
  [Platform.BYTEDANCE, 1],
  [Platform.WECHAT, 2],
])('asks on %s whether it may remind the player', async (platform, questions) => {
  start({ platform });
  const accepted = vi.fn();
  SubscribeManager.instance.openSubscribe(['idle'], accepted);
  SubscribeManager.instance.openSubscribeWechatVersion(accepted);
  await wait(1);
  expect(accepted).toHaveBeenCalledTimes(questions);
  // Now the host declines, so the count of the same mock must stay where it was.
  start({ platform, standIn: { host: 'no' } });
  SubscribeManager.instance.openSubscribe(['idle'], accepted);
  await wait(1);
  expect(accepted).toHaveBeenCalledTimes(questions);
});

it('finds the id on WeChat as soon as the server answers, and the task of a card on ByteDance', async () => {
  start({ platform: Platform.WECHAT });
  server.faults.set('/getOpenId', 'down');
  const heard = vi.fn();
  SubscribeManager.instance.getOpenId(heard);
  // The id is asked for again while the server is down, and the caller hears nothing until there
  // is one.
  await wait(3);
  expect(heard).not.toHaveBeenCalled();
  server.faults.clear();
  await wait(2);
  expect(heard.mock.calls).toEqual([['player-1']]);
  FeedCardMgr.instance.getTaskTarget(heard);
  start();
  FeedCardMgr.instance.getTaskTarget(heard);
  await wait(1);
  // The first call was the id. WeChat has no task and answers null, ByteDance hands over its own.
  expect(heard.mock.calls.slice(1)).toEqual([[null], [{ id: 1, target: 3 }]]);
});
