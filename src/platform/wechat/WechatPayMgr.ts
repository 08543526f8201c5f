/*
 * Turns a request to buy into a signed order, a host payment and a series of confirmation queries,
 * with callbacks passing from step to step. A purchase first settles the player's openid, from
 * memory, storage or a fresh login, because the server signs the order for that id. Requests go
 * through one helper that reports a missing or unreadable answer as null, and each caller decides
 * whether that means failing, asking again or keeping still. The flag isPaying lets one purchase
 * at a time through until the host has taken the money or the attempt has failed.
 */
import { engine } from '@/engine';
import { LanguageMgr } from '@/framework';
import { type HostError, type MiniGameHost, wx } from '../adapters/MiniGameHost';
import { buildSettings } from '../buildSettings';
import type { Reply } from '../cloud/OvTrackHttp';
import { HttpMgr } from '../HttpMgr';
import { findPlayerId, wechatStore } from '../playerId';

interface SignedOrder {
  signData: string;
  paySig: string;
  signature: string;
}

const TOAST = 2000;
const ASK_EVERY = 2000;
const LOGIN_AGAIN = 1000;
/**
 * Limits the answers counted, not the time: 120 answers at one per 2 seconds take about 4 minutes.
 */
const MOST_QUESTIONS = 120;
const PENDING = 1;
const EXPIRED = -1;

/** Buys goods with WeChat's payment: the makers' server signs the order, the host takes the money, the server confirms. */
export class WechatPayMgr {
  private static one: WechatPayMgr | undefined;

  static get instance(): WechatPayMgr {
    WechatPayMgr.one ??= new WechatPayMgr();
    return WechatPayMgr.one;
  }

  openIdKey = 'payopenkey';
  appId: string | null = null;
  openId = '';
  isPaying = false;

  private get host(): MiniGameHost {
    return wx();
  }

  getAppId(): string | null {
    // A null result is not kept as final, so the next call asks the host again.
    this.appId ??= this.host.getAccountInfoSync?.().miniProgram?.appId ?? null;
    return this.appId;
  }

  startPayItem(
    productId: string,
    goodsPrice: number,
    cb: (ok: boolean, message: string) => void,
    buyQuantity = 1,
  ): void {
    const fail = (message: string, toast = message): void => {
      this.say(toast, 'error');
      cb(false, message);
    };
    // Uses fail and not end, because isPaying belongs to the purchase that is already running and
    // must stay set.
    if (this.isPaying) {
      fail('正在支付中');
      return;
    }
    this.isPaying = true;
    const end = (message: string, toast?: string): void => {
      this.isPaying = false;
      fail(message, toast);
    };
    this.getOpenId((openid) => {
      if (!openid) {
        end('openid获取错误');
        return;
      }
      const order = { appid: this.getAppId(), openid, productId, goodsPrice, buyQuantity };
      this.post(
        'genOrder',
        order,
        (reply, text) => {
          // A null reply also lands here, since undefined differs from 0. The callback gets the
          // server's raw text, while the player sees only the short message.
          if (reply?.code !== 0) end(` 支付失败:${text}`, '支付失败');
          else
            this.pay(reply.data as SignedOrder, cb, (error) => end(` 支付失败:${JSON.stringify(error)}`, '支付失败'));
        },
        true,
      );
    });
  }

  private pay(order: SignedOrder, cb: (ok: boolean, message: string) => void, fail: (error: HostError) => void): void {
    const success = (): void => {
      // Cleared before the confirmation starts, so another purchase may begin while this order is
      // still being queried.
      this.isPaying = false;
      this.paySuccess(JSON.parse(order.signData).outTradeNo, cb);
    };
    if (this.host.requestMidasPaymentGameItem) this.host.requestMidasPaymentGameItem({ ...order, success, fail });
    else fail({ errMsg: 'unsupported' });
  }

  /** Asks until the server knows whether the order is paid. */
  private paySuccess(orderid: string, cb: (ok: boolean, message: string) => void): void {
    this.host.showLoading?.({ title: LanguageMgr.getInstance().T('查询订单中'), mask: true });
    let questions = 0;
    let isOver = false;
    // The interval doesn't wait for answers, so several questions can be under way. Only the first
    // final answer counts; a later one would call cb twice. Any code but 0 ends in a toast alone,
    // without cb.
    const finish = ({ code, msg = '' }: Reply): void => {
      if (isOver) return;
      isOver = true;
      engine.host.clearInterval(timer);
      this.host.hideLoading?.();
      // Loading box and toast share one place in WeChat, so a toast raised together with
      // hideLoading could vanish with it.
      engine.host.setTimeout(() => this.say(msg, code === 0 ? 'success' : 'error'), 100);
      if (code === 0) cb(true, 'success');
    };
    const ask = (): void => {
      this.post('queryOrder', { orderid, appId: this.getAppId() }, (reply) => {
        // Missing answers count too. The reply is judged before the limit, so a 120th answer that
        // says paid still succeeds.
        questions++;
        // Without an answer the network may be gone for a moment.
        if (reply && reply.code !== PENDING) finish(reply);
        else if (questions >= MOST_QUESTIONS) finish({ code: -6, msg: '请稍后查询' });
      });
    };
    const timer = engine.host.setInterval(ask, ASK_EVERY);
  }

  /** What the player has paid for, counted by product. */
  queryOrder(cb: (list: { productId: string; num: number }[]) => void): void {
    this.knownId((openId) => {
      this.post('queryAllOrder', { appId: this.getAppId(), openId }, (reply) => {
        // Without an answer cb is never called, whereas a refused query shows a toast and hands
        // over an empty list.
        if (!reply) return;
        if (reply.code !== 0) this.say(reply.msg ?? '', 'error');
        const counts = new Map<string, number>();
        for (const { payid } of reply.code === 0 ? (reply.data as { payid: string }[]) : [])
          counts.set(payid, (counts.get(payid) ?? 0) + 1);
        cb([...counts].map(([productId, num]) => ({ productId, num })));
      });
    });
  }

  /**
   * Takes a remembered id as it is. Purchases use getOpenId instead, which has the server check
   * the session first.
   */
  private knownId(cb: (openId: string | null) => void): void {
    const openId = this.openId || this.host.getStorageSync?.(this.openIdKey);
    if (openId) cb(openId);
    else this.login(cb);
  }

  /** A known player whose session has expired logs in again. */
  getOpenId(cb: (openId: string | null) => void): void {
    const openId = this.host.getStorageSync?.(this.openIdKey) || this.openId;
    if (!openId) {
      this.login(cb);
      return;
    }
    // No answer yields null, which makes a purchase fail, and only the expired mark leads to a new
    // login.
    this.post('checkSessionKey', { appId: this.getAppId(), openId }, (reply) => {
      if (reply?.data === EXPIRED) this.login(cb);
      else cb(reply ? openId : null);
    });
  }

  login(cb: (openId: string | null) => void): void {
    this.exchange('getOpenId', (reply) => cb(reply ? String(reply.data) : null));
  }

  loginByKey(cb: (openId: string | null, key: string | null) => void): void {
    this.exchange('getOpenIdByKey', (reply) => {
      const { openid = null, key = null } = (reply?.data ?? {}) as { openid?: string; key?: string };
      cb(openid, key);
    });
  }

  /**
   * Asks the server to turn a login code into an id. Without an answer the whole exchange starts
   * over after a second, with no limit on the tries, and cb waits until one is answered.
   */
  private exchange(path: string, cb: (reply: Reply | null) => void): void {
    let found: Reply | null = null;
    const ask = (code: string, done: (id: string | null) => void): void =>
      this.post(path, { appId: this.getAppId(), code }, (reply) => {
        if (!reply) {
          // A code serves once.
          engine.host.setTimeout(() => this.exchange(path, cb), LOGIN_AGAIN);
          return;
        }
        // Set before done is called, because the final callback hands found to the caller.
        found = reply.code === 0 ? reply : null;
        const data = found?.data as string | { openid?: string } | undefined;
        // One path answers with the id itself, the other with an object: both 'abc' and { openid:
        // 'abc' } give 'abc'.
        done((typeof data === 'object' ? data.openid : data) ?? null);
      });
    // What is kept may have expired.
    const store = { ...wechatStore, get: () => null };
    findPlayerId({ host: this.host, store, ask }, (openId) => {
      // Empty when no id was found, which knownId and getOpenId treat as not logged in.
      this.openId = openId ?? '';
      cb(found);
    });
  }

  private post(path: string, params: object, cb: (reply: Reply | null, text: string) => void, asJson = false): void {
    const hear = (text: string | null): void => cb(text?.startsWith('{') ? parse(text) : null, text ?? '');
    HttpMgr.getInstance().httpPost({ ...params }, hear, `${buildSettings.gameServer}/wxpay/${path}`, asJson);
  }

  private say(text: string, icon: string): void {
    this.host.showToast?.({ title: LanguageMgr.getInstance().T(text), icon, duration: TOAST });
  }
}

function parse(text: string): Reply | null {
  try {
    // A leading brace doesn't prove that the text is complete, so a broken answer is caught and
    // becomes null.
    return JSON.parse(text);
  } catch {
    return null;
  }
}
