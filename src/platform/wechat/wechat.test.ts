/*
 * Drives the payment manager and the city check against a local server whose answers a test can
 * replace by the last part of the URL. Toasts are collected in a list, and time moves only as far
 * as a test asks.
 */
import { Services } from '@tools/services/Services';
import { beforeEach, expect, it, vi } from 'vitest';
import type { HttpAnswer, HttpRequest } from '@/engine';
import { settled } from '@/host/HeadlessHost';
import type { MiniGameHost } from '../adapters/MiniGameHost';
import { Platform } from '../BasePlatform';
import { pass, startPlatform } from '../testing/startPlatform';
import { CityMgr } from './CityMgr';
import { WechatPayMgr } from './WechatPayMgr';

let toasts: string[];
let replies: Record<string, () => object>;

beforeEach(() => {
  toasts = [];
  replies = {};
});

function start(platform = Platform.WECHAT): WechatPayMgr {
  const server = new Services();
  const http = (request: HttpRequest): HttpAnswer => {
    // A request ending in /wxpay/queryOrder takes replies.queryOrder; paths without an entry go to
    // the general server.
    const reply = replies[request.url.split('/').at(-1)!];
    return reply ? { status: 200, text: JSON.stringify(reply()) } : server.http(request);
  };
  const prepare = (): void => {
    const { wx } = globalThis as unknown as { wx: MiniGameHost };
    if (wx) wx.showToast = ({ title }) => void toasts.push(title);
  };
  startPlatform({ platform, http, standIn: {}, prepare });
  // A new object instead of the shared instance, so isPaying and openId don't leak from case to
  // case.
  return new WechatPayMgr();
}

async function wait(seconds: number): Promise<void> {
  // Goes second by second, so that pending answers settle before the next timer is due.
  for (let i = 0; i < seconds; i++) {
    pass(1);
    await settled();
  }
}

it.each([
  ['is paid', 119, 0, [[true, 'success']], '支付成功'],
  ['stays open', 120, 0, [], '请稍后查询'],
])('an order that %s after %i questions', async (_, pending, code, expected, toast) => {
  let questions = 0;
  // With 119 pending answers the 120th brings code 0; with 120 the limit is reached first.
  replies.queryOrder = () => (questions++ < pending ? { code: 1 } : { code, msg: '支付成功' });
  const heard = vi.fn();
  const pay = start();
  pay.startPayItem('tickets_10', 6, heard);
  const busy = vi.fn();
  pay.startPayItem('tickets_10', 6, busy);
  expect(busy.mock.calls).toEqual([[false, '正在支付中']]);
  // 120 questions, 2 seconds apart, need 240 seconds; the rest leaves room for login and order.
  await wait(250);
  expect([heard.mock.calls, toasts.at(-1), pay.isPaying]).toEqual([expected, toast, false]);
});

it('counts what the player has paid for', async () => {
  replies.queryAllOrder = () => ({ code: 0, data: ['p', 'q', 'p'].map((payid) => ({ payid })) });
  const heard = vi.fn();
  start().queryOrder(heard);
  await wait(2);
  expect(heard.mock.calls).toEqual([
    [
      [
        { productId: 'p', num: 2 },
        { productId: 'q', num: 1 },
      ],
    ],
  ]);
});

it('takes nobody for a citizen of the largest cities without knowing', async () => {
  replies.getIpInfo = () => ({ city: '上海' });
  start(Platform.BYTEDANCE);
  const cities = CityMgr.getInstance();
  await wait(1);
  expect([cities.isget, cities.getIsFirstCity()]).toEqual([true, true]);
  // Once the list holds the city that the server replied, the expected result is false.
  cities.firstCity = ['上海'];
  cities.isget = false;
  cities.getIsFirstCity();
  await wait(1);
  expect(cities.getIsFirstCity()).toBe(false);
});
