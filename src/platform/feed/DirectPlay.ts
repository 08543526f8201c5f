/*
 * Reports plays to the makers' server, sends those that failed again, and offers the host's
 * subscription along with them. The first call that reports a play or deals with a subscription
 * sets things up: it checks the app, notes the app id and starts a timer that looks at the waiting
 * reports every second. A report joins that list only after its first attempt has failed, and
 * leaves it once a reply has confirmed it. The list is kept in memory only.
 */
import { engine } from '@/engine';
import { LogMgr } from '@/framework';
import { type HostError, type LaunchOptions, tt } from '../adapters/MiniGameHost';
import { buildSettings } from '../buildSettings';
import { OvTrackHttp } from '../cloud/OvTrackHttp';
import { HttpMgr } from '../HttpMgr';
import type { FeedLaunch, HostFeed } from '../PlatformAdapter';
import { findPlayerId, ownStore } from '../playerId';

/** A play that the makers' server has not confirmed yet. */
interface PendingReport {
  sceneId: number;
  contentIDs: string | undefined;
  time: number;
  /**
   * The second, on the clock of `seconds()`, from which the report may be sent again.
   */
  reqTime: number;
  /**
   * True until a reply confirms the report.
   */
  status: boolean;
}

/** Seconds until a report is sent again: the first time, and then. */
const SOON = 2;
const LATER = 5;
const HAS_FEED = ['Douyin', 'douyin_lite'];

const seconds = (): number => Math.floor(engine.now() / 1000);

/** Douyin's feed: players enter a battle of the game right from it, and the makers hear of every such play. */
export class DirectPlay implements HostFeed {
  private readonly url = `${buildSettings.feedServer}/feedplayable`;
  private isInit = false;
  private canSend = false;
  private waitSend: PendingReport[] = [];
  private appId: string | undefined;

  private init(): void {
    if (this.isInit) return;
    // Set before the app is checked, so an app without the feed is looked at once and `canSend`
    // stays false from then on.
    this.isInit = true;
    const host = tt();
    if (!HAS_FEED.includes(host.getSystemInfoSync?.().appName ?? '')) return;
    host.getFeedStatus?.({});
    this.appId = this.options.extra?.appId;
    this.canSend = true;
    engine.host.setInterval(() => this.requestAny(), 1000);
  }

  private get options(): LaunchOptions {
    return tt().getLaunchOptionsSync?.() ?? {};
  }

  launch(): FeedLaunch {
    const { feed_game_scene, feed_card } = this.options;
    return { scene: feed_game_scene, card: feed_card };
  }

  sceneReady(): void {
    tt().reportFeedReady?.();
  }

  /** `cb` hears of the subscription that comes with it, unless the player has one. */
  sendUserData(
    sceneId: number,
    content: string | undefined,
    time: number,
    cb: (ok: boolean, result: boolean) => void,
  ): void {
    this.init();
    if (!this.canSend) {
      cb(false, true);
      return;
    }
    // With a subscription in place `cb` is never called. A check that failed counts as no
    // subscription, so the player is asked.
    this.checkFeedSubscribeStatus(sceneId, (isSubscribed) => {
      if (!isSubscribed) this.requestFeedSubscribe(sceneId, [content], cb);
    });
    const report = { sceneId, contentIDs: content, time, reqTime: 0, status: true };
    this.post(report, () => {
      // A failure at second 100 makes the report due at 102; while it stays unconfirmed, the next
      // attempts follow at about 107 and 112.
      report.reqTime = seconds() + SOON;
      this.waitSend.push(report);
    });
  }

  /** The player's id is looked for each time: a report without one counts for nobody. */
  private post(report: PendingReport, fail: () => void): void {
    const { sceneId, contentIDs, time } = report;
    const hear = (text: string | null): void => {
      if (isConfirmed(text)) report.status = false;
      else fail();
    };
    this.getOpenId((openId) => {
      if (openId) {
        const play = { appId: this.appId, openId, sceneId, contentIDs, time };
        HttpMgr.getInstance().httpPost(play, hear, `${this.url}/addUserData`, true);
      } else {
        LogMgr.getInstance().error('直玩：openid为空');
        fail();
      }
    });
  }

  /** One look at the reports that wait. */
  requestAny(): void {
    this.waitSend = this.waitSend.filter(({ status }) => status);
    const now = seconds();
    for (const report of this.waitSend.filter(({ reqTime }) => reqTime <= now)) {
      // Moved on before the reply is known, or the look one second later would send the report
      // again. A failure needs no handling here, as the report is still in the list.
      report.reqTime = now + LATER;
      this.post(report, () => {});
    }
  }

  /**
   * `cb` gets (false, true) where there is nothing to ask, (false, false) when the request failed,
   * and otherwise true with the host's answer.
   */
  requestFeedSubscribe(
    scene: number,
    contentIDs: readonly unknown[],
    cb: (ok: boolean, result: boolean) => void,
  ): void {
    this.init();
    const host = tt();
    if (!host.requestFeedSubscribe || !this.canSend) {
      cb(false, true);
      return;
    }
    const fail = (error: HostError): void => {
      LogMgr.getInstance().error('订阅失败：', error.errMsg);
      cb(false, false);
    };
    const success = (result: { success?: boolean }): void => cb(true, !!result.success);
    host.requestFeedSubscribe({ type: 'play', scene, contentIDs, success, fail });
  }

  checkFeedSubscribeStatus(scene: number, cb: (isSubscribed: boolean) => void): void {
    this.init();
    const host = tt();
    if (!host.checkFeedSubscribe || !this.canSend) {
      // Passes for subscribed, so that callers don't go on to ask for it.
      cb(true);
      return;
    }
    const fail = (error: HostError): void => {
      LogMgr.getInstance().error('检查订阅失败：', error.errMsg);
      cb(false);
    };
    host.checkFeedSubscribe({ type: 'play', scene, success: ({ status }) => cb(!!status), fail });
  }

  getOpenId(cb: (id: string | null) => void): void {
    const ask = (code: string, done: (id: string | null) => void): void =>
      OvTrackHttp.httpPost(`${this.url}/getOpenId`, { appId: this.appId, code }, (reply) =>
        done(reply?.code === 0 ? String(reply.data) : null),
      );
    findPlayerId({ host: tt(), store: ownStore, ask }, cb);
  }
}

/**
 * A missing reply becomes an empty text, which the parser rejects, so it counts as unconfirmed
 * just like a broken one.
 */
function isConfirmed(text: string | null): boolean {
  try {
    return JSON.parse(text ?? '')?.code === 0;
  } catch {
    return false;
  }
}
