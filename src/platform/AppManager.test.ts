/*
 * Drives the switch requests and the plain HTTP calls through a host whose `http` function returns
 * canned answers. A test starts a platform, makes its calls and lets time pass before it looks at
 * the callbacks. `ask` does this for the switches and leaves the records in the shared
 * `IAppManager`, where later lines read them.
 */
import { expect, it, vi } from 'vitest';
import { engine, type HttpAnswer, type HttpRequest } from '@/engine';
import { ABTestType } from '@/framework';
import { IAppManager } from './AppManager';
import { Platform } from './BasePlatform';
import { HttpMgr } from './HttpMgr';
import { SwitchID } from './PlatformSetting';
import { pass, startPlatform } from './testing/startPlatform';

const { WECHAT, KuaiShou, GOOGLE, EDITOR, OPPO, HUAWEI_QUICK } = Platform;
const answerWith = (data: unknown): HttpAnswer => ({ status: 200, text: JSON.stringify({ data }) });

/** Starts on a platform and asks a server that gives this answer; ends with the requests it got. */
function ask(platform: Platform, answer: HttpAnswer): HttpRequest[] {
  const requests: HttpRequest[] = [];
  const http = (request: HttpRequest): HttpAnswer => {
    requests.push(request);
    return answer;
  };
  startPlatform({ platform, http });
  const done = vi.fn();
  IAppManager.requestCheckVersion(done);
  pass(10);
  expect(done).toHaveBeenCalledOnce();
  return requests;
}

it('asks for the switches of the edition, then for those of its test groups', () => {
  const [request] = ask(WECHAT, answerWith([]));
  // 1001 and 1002 are the edition's switches, 1003 and 1004 those of its test groups; the commas
  // between them are encoded as %2C.
  expect(request).toMatchObject({
    method: 'POST',
    url: '/getPlatformInfo4',
    body: 'appIds=1001%2C1002%2C1003%2C1004',
    timeout: 7000,
  });
  // The editor counts as a test host, so the callback comes without a request.
  expect(ask(EDITOR, answerWith([]))).toEqual([]);
});

// Values are compared as text, so '100' equals 100. Kuaishou reads `h5_kuaikan` and ignores
// `kuaishou`, Huawei falls back to `h5_baidu`, and Google is in review whatever the server says,
// here 7.
it.each<[Platform, Record<string, unknown>, boolean]>([
  [WECHAT, { h5_wechat: 100 }, true],
  [WECHAT, { h5_wechat: '100' }, true],
  [WECHAT, { h5_wechat: 101 }, false],
  [KuaiShou, { h5_kuaikan: 100, kuaishou: 7 }, true],
  [KuaiShou, { h5_kuaikan: 7, kuaishou: 100 }, false],
  [HUAWEI_QUICK, { h5_baidu: 100 }, true],
  [GOOGLE, { android_google: 7 }, true],
])('on %s with %o on the server the review mode is %s', (platform, versions, isOn) => {
  ask(platform, answerWith([{ appId: 1001, ...versions }]));
  expect(IAppManager.getCheckVersion(SwitchID.ShenHe)).toBe(isOn);
});

// Each case ends as an empty list of records. The refusal has a well-formed body, so it is the
// status that discards it.
it.each<[string, HttpAnswer]>([
  ['is down', { error: 'down' }],
  ['refuses', { status: 500, text: '{"data":[]}' }],
  ['answers rubbish', { status: 200, text: '<html>' }],
  ['answers something else', { status: 200, text: '{"data":{"appId":1}}' }],
  ['answers nothing', { status: 200, text: 'null' }],
])('lets the game start when the server %s', (_, answer) => {
  expect(ask(GOOGLE, answer)).toHaveLength(1);
  expect(engine.errors).toEqual([]);
});

it('hands out the value that decides the test group', () => {
  ask(GOOGLE, answerWith([{ appId: 1004, android_google: 5 }]));
  expect([IAppManager.getABDConf(), IAppManager.getABVersion(1004)]).toEqual([{ switchId: 1004 }, 5]);
  // The missing id is logged because another record, 1004, has arrived; with no records at all it
  // would stay quiet.
  expect([IAppManager.getABVersion(99), engine.errors.length]).toEqual([null, 1]);
  expect(IAppManager.getABTestType()).toBe(ABTestType.AB_Test);
  startPlatform({ platform: OPPO });
  expect(IAppManager.getABTestType()).toBe(ABTestType.NO_AB);
  startPlatform({ platform: EDITOR });
  expect(IAppManager.getABVersion(1004)).toBeNull();
});

// 302 splits the two methods: a GET succeeds below 300, a POST below 400. Status 0 makes the stub
// answer without a status.
it.each([
  [200, [true, 'text'], 'text'],
  [302, [false, ''], 'text'],
  [404, [false, ''], null],
  [0, [null], null],
])('answers a request with status %i once', (status, got, posted) => {
  const urls: string[] = [];
  const http = ({ url }: HttpRequest): HttpAnswer => {
    urls.push(url);
    return status ? { status, text: 'text' } : { error: 'down' };
  };
  startPlatform({ http });
  const [onGet, onPost] = [vi.fn(), vi.fn()];
  HttpMgr.getInstance().httpGet('http://here/a', { a: 1, b: 'x y' }, onGet);
  HttpMgr.getInstance().httpPost({ a: 1 }, onPost, 'http://here/b', true);
  pass(1);
  expect(urls).toEqual(['http://here/a?a=1&b=x%20y', 'http://here/b']);
  expect([onGet.mock.calls, onPost.mock.calls]).toEqual([[got], [[posted]]]);
});

// The GET adds one of these headers and the POST two; on Kuaishou `headersOf` drops them.
it.each([
  [WECHAT, ['Accept-Encoding', 'Connection', 'Accept-Encoding']],
  [KuaiShou, []],
])('on %s a GET and a POST say of the connection: %j', (platform, expected) => {
  const names: string[] = [];
  const http = ({ headers }: HttpRequest): HttpAnswer => {
    names.push(...Object.keys(headers ?? {}).filter((name) => /^(Connection|Accept-Encoding)$/.test(name)));
    return { status: 200, text: '' };
  };
  startPlatform({ platform, http, standIn: {} });
  HttpMgr.getInstance().httpGet('http://here/a', null, () => {});
  HttpMgr.getInstance().httpPost({ a: 1 }, () => {}, 'http://here/b');
  pass(1);
  expect(names).toEqual(expected);
});
