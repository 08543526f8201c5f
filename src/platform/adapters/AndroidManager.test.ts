/*
 * Follows purchases from the shop's `onPay` through the shell's `PayCall`, the order kept in
 * storage and the server's check to the goods. These reach the waiting buyer through `ok`, or
 * `services.deliver` when nobody waits any more. The server's answer, the storage and the records
 * are shared variables that `beforeEach` renews; calling `start` again within a test plays a
 * restart on the same storage. `settled` has to come before `pass`, since saving the order is a
 * promise and the requests follow on the clock.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { engine, type HttpAnswer, type HttpRequest } from '@/engine';
import { services } from '@/framework';
import { settled } from '@/host/HeadlessHost';
import { SdkMgr } from '../SdkMgr';
import { pass, startPlatform } from '../testing/startPlatform';
import type { AndroidManager } from './AndroidManager';

const DOWN: HttpAnswer = { error: 'down' };
/**
 * A server that answers: code 0 confirms the order, -1 refuses it. `DOWN` is no answer at all,
 * after which the order is asked about again.
 */
const reply = (code: number): HttpAnswer => ({ status: 200, text: JSON.stringify({ code, msg: '' }) });

let server: HttpAnswer;
let requests: HttpRequest[];
let storage: Map<string, string>;
let reported: unknown[][];
let delivered: string[];

/** A run of the game; the storage stays from one to the next. */
function start(isPlayerReady = true): AndroidManager {
  // Reads `server` at each request, so a test can bring it down or back in the middle of a run.
  const http = (request: HttpRequest): HttpAnswer => {
    requests.push(request);
    return server;
  };
  const shell = { onPay: vi.fn(), AdjustPurse: (...values: unknown[]) => void reported.push(values) };
  const manager = startPlatform({ shell, http, storage });
  // The returned value says whether the goods were taken; after false the order stays open and is
  // brought in a later run.
  services.deliver = (productId) => {
    if (isPlayerReady) delivered.push(productId);
    return isPlayerReady;
  };
  return manager.currentPaltform as AndroidManager;
}

/** Buys tickets; the shell says that they are paid. */
async function buy(android: AndroidManager, token = 'token-1'): Promise<string[]> {
  // The list is returned while it may still be empty: the callbacks fill it later, when the test
  // moves the clock, so the same array is compared again after `pass`.
  const answers: string[] = [];
  SdkMgr.getInstance().onPay(
    'tickets_10',
    1,
    0.99,
    () => answers.push('ok'),
    () => answers.push('fail'),
  );
  android.PayCall(1, 'tickets_10', '', '0.99', 'info', token);
  await settled();
  return answers;
}

beforeEach(() => {
  server = reply(0);
  requests = [];
  storage = new Map();
  reported = [];
  delivered = [];
});

it('gives the goods when the server has confirmed the order, and reports the revenue', async () => {
  const answers = await buy(start());
  expect(answers).toEqual([]);
  pass(1);
  expect([answers, reported]).toEqual([['ok'], [['tickets_10', 0.99, 'info', 'token-1']]]);
  expect(requests[0].url).toBe('/googlepay/checkOrder2');
  expect(JSON.parse(requests[0].body!)).toMatchObject({ productId: 'tickets_10', token: 'token-1' });
});

// The last column counts the requests to the server. A cancelled purchase asks nothing. The code
// '1' as a text counts as paid like the number, so the forgery is asked about once and refused;
// 100 more seconds bring neither another try nor goods.
it.each([
  ['is cancelled', (android: AndroidManager) => android.PayCall(0, '', '', '', '', ''), 0],
  ['is a forgery', (android: AndroidManager) => android.PayCall('1', 'pass', '', '19.99', '', 'forged'), 1],
])('gives nothing for a purchase that %s', async (_, answerOfShell, asked) => {
  server = reply(-1);
  const android = start();
  const [ok, fail] = [vi.fn(), vi.fn()];
  SdkMgr.getInstance().onPay('pass', 1, 19.99, ok, fail);
  answerOfShell(android);
  await settled();
  pass(100);
  expect([ok.mock.calls.length, fail.mock.calls.length, requests.length, delivered]).toEqual([0, 1, asked, []]);
});

it('pays out once, however often the shell repeats itself', async () => {
  const android = start();
  const answers = await buy(android);
  const repeat = () => android.PayCall(1, 'tickets_10', '', '0.99', 'info', 'token-1');
  repeat();
  pass(1);
  repeat();
  pass(1);
  start();
  repeat();
  pass(30);
  // The buyer got the goods through `ok`, so `deliver` stays unused, and the repeated token leads
  // to no second request.
  expect([answers, delivered, requests.length]).toEqual([['ok'], [], 1]);
});

it('asks five times, lets the game go on, and brings the goods when the server is back', async () => {
  server = DOWN;
  const android = start();
  const tips: string[] = [];
  services.tip = (text) => void tips.push(text);
  const answers = await buy(android);
  // At 11.9 seconds four requests have failed and the buyer still waits; by 12.1 the fifth has
  // failed too and `fail` is called. The order stays open all the same, so once the server is back
  // the goods come through `deliver`, not through `ok`.
  pass(11.9);
  expect([answers, requests.length, tips]).toEqual([[], 4, ['查询订单中']]);
  const again = vi.fn();
  // The same product can't be bought again while its order is being checked: `fail` comes at once.
  SdkMgr.getInstance().onPay('tickets_10', 1, 0.99, undefined, again);
  expect(again).toHaveBeenCalledOnce();
  pass(0.2);
  expect([answers, requests.length]).toEqual([['fail'], 5]);
  server = reply(0);
  pass(60);
  expect([answers, delivered, reported.length]).toEqual([['fail'], ['tickets_10'], 1]);
});

it('brings paid goods once after a restart, as soon as the player is there', async () => {
  server = DOWN;
  await buy(start());
  pass(5);
  start();
  pass(60);
  expect(delivered).toEqual([]);
  server = reply(0);
  // The server confirms now, but the player isn't ready, so the goods must wait for the next
  // start. The start after that must bring nothing more.
  start(false);
  pass(60);
  start();
  pass(60);
  start();
  pass(60);
  expect([delivered, reported.length]).toEqual([['tickets_10'], 1]);
});

it('closes an order whose screen fails after the goods, and sells without tokens too', async () => {
  const android = start();
  let goods = 0;
  for (let i = 0; i < 2; i++) {
    const ok = (): void => {
      goods++;
      throw new Error('the screen is gone');
    };
    SdkMgr.getInstance().onPay('tickets_10', 1, 0.99, ok);
    // The shell reports each of the two purchases twice, yet the goods must come to 2, not 4.
    // Since `ok` throws after giving them, the order has to be closed regardless, or the restart
    // would deliver again.
    for (let said = 0; said < 2; said++) android.PayCall(1, 'tickets_10', '', '0.99', 'info', '');
    await settled();
    pass(1);
  }
  start();
  pass(60);
  expect([goods, delivered]).toEqual([2, []]);
});

it('brings what was paid when the program died before it heard of it', async () => {
  const paid = { productId: 'tickets_10', price: '0.99', info: '', token: 'token-9' };
  for (let run = 0; run < 2; run++) {
    // No `onPay` came before, so the goods go through `deliver`. The second run names the same
    // token and must add nothing.
    start().ResumeCall(JSON.stringify([paid]));
    await settled();
    pass(1);
  }
  // An answer that isn't JSON has to be put up with, without an exception or goods.
  start().ResumeCall('none');
  expect([delivered, reported.length]).toEqual([['tickets_10'], 1]);
});

it('never mixes up two purchases', async () => {
  server = DOWN;
  const android = start();
  const first = await buy(android);
  const pass2 = { ok: vi.fn(), fail: vi.fn() };
  SdkMgr.getInstance().onPay('no_ads', 1, 19.99, pass2.ok, pass2.fail);
  server = reply(0);
  pass(5);
  // The first order is confirmed on a later try and answers its own buyer; the one who waits for
  // 'no_ads' hears nothing yet.
  expect([first, pass2.ok.mock.calls.length]).toEqual([['ok'], 0]);
  // The shell finishes an older purchase, of which nobody knows.
  android.PayCall(1, 'tickets_35', '', '2.99', '', 'token-0');
  await settled();
  pass(1);
  // Nobody waits for 'tickets_35', so it is delivered directly, and the buyer of 'no_ads' goes on
  // waiting.
  expect([delivered, pass2.ok.mock.calls.length]).toEqual([['tickets_35'], 0]);
  android.PayCall(1, 'no_ads', '', '19.99', '', 'token-2');
  await settled();
  pass(1);
  expect(pass2.ok).toHaveBeenCalledOnce();
});

it('asks nobody before the order is safe on the disk', async () => {
  const android = start();
  let write = (): void => {};
  // The flush ends only when the test calls `write`, which holds the program between noting the
  // order and having it on the disk.
  engine.host.storage.flush = () => new Promise((done) => (write = done));
  await buy(android);
  pass(5);
  // The order is already in the storage, but 5 seconds bring no request, because the flush isn't
  // done.
  expect([requests.length, JSON.parse(storage.get('paidOrders')!).open.length]).toEqual([0, 1]);
  write();
  await settled();
  pass(1);
  expect(requests).toHaveLength(1);
});

it('speaks to the shell in its own terms', () => {
  const shell = { onPay: vi.fn(), showInsertAd: vi.fn(), onEventObject: vi.fn(), AdjustPurse2: vi.fn() };
  const manager = startPlatform({ shell, http: () => reply(0) });
  manager.onPay(
    'pass',
    1,
    19.99,
    () => {},
    () => {},
  );
  manager.showInsertAd();
  // An event without a value isn't sent, and the fourth argument of the next one is left out, so
  // the shell sees a single event with three values.
  manager.youmengTrack('guide', 'userA', '');
  manager.youmengTrack('guide', 'userA', 'guide1', 'not sent');
  // This shell has `AdjustPurse2` where the one in `start` has `AdjustPurse`; the revenue goes to
  // it, with the price '19.99' turned into a number.
  (manager.currentPaltform as AndroidManager).check('pass', '19.99', 'info', 'token');
  pass(1);
  expect(shell.onPay.mock.calls).toEqual([['pass', '1', '19.99']]);
  expect(shell.showInsertAd.mock.calls).toEqual([['IchLiebeDich', 'aaa']]);
  expect(shell.onEventObject.mock.calls).toEqual([['guide', 'userA', 'guide1']]);
  expect(shell.AdjustPurse2.mock.calls).toEqual([['pass', 19.99, 'info', 'token']]);
});
