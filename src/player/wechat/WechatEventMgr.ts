/*
 * Counts seconds of play and watched videos, and reports certain marks to the platform under the
 * player's open id. Both counts are saved at every step and go on after a restart. Each report
 * first needs the id, which comes from the saved record or else from a login followed by a
 * question to the server.
 */
import { CacheUtils, OVCMSingleBase, services, UIUtils } from '@/framework';
import { buildSettings, HttpMgr, Platform, runsOn, wx } from '@/platform';
import { GameConfig } from '../config/Config';
import { PlayerMgr } from '../PlayerMgr';
import { WechatData } from './WechatData';

const TIME_KEY = `${GameConfig.AppCacheName}_onLine`;
const MINUTE = 60;
/** Minutes of play that are reported; the last one ends the count. */
const MINUTES = [3, 5, 7];
/** The first count of videos of each report. */
const VIDEOS = [7, 5, 3, 1];
/** Here a reply of 400 is the good one. */
const KNOWN = 400;

/** Tells who sent the invitation how long an invited player plays, and how many videos are watched. */
export class WechatEventMgr extends OVCMSingleBase {
  gameId = wx().getAccountInfoSync?.().miniProgram?.appId ?? '';
  url = `${buildSettings.gameServer}/wxInvite/new/`;
  gameingTime = Number(CacheUtils.getData(TIME_KEY) ?? 0);
  openId: string | null = null;
  private readonly data = new WechatData();

  constructor() {
    super();
    this.data.getData();
  }

  /**
   * Answers at once when an id is saved. Otherwise a failed login, a missing code or a bad reply
   * all end in `null`.
   */
  getOpenId(cb: (openId: string | null) => void): void {
    const id = runsOn(Platform.EDITOR) ? 'test_openId' : this.data.getOpenId();
    // The text 'undefined' counts as no id, so the player is asked for again.
    if (id && id !== 'undefined') {
      cb(id);
      return;
    }
    const host = wx();
    const fail = (): void => cb(null);
    const success = ({ code }: { code?: string }): void => {
      if (code) this.askServer(code, cb);
      else cb(null);
    };
    if (host.login) host.login({ success, fail });
    else fail();
  }

  private askServer(code: string, cb: (openId: string | null) => void): void {
    const hear = (text: string | null): void => {
      this.openId = idIn(text);
      // A failed answer isn't saved, so the next report tries again.
      if (this.openId) this.data.setOpenId(this.openId);
      cb(this.openId);
    };
    HttpMgr.getInstance().httpPost({ code, gameId: this.gameId }, hear, `${this.url}getOpenID`);
  }

  /** One second of play. */
  calcGameingTime(): void {
    this.gameingTime++;
    CacheUtils.saveData(TIME_KEY, String(this.gameingTime));
    const minutes = this.gameingTime / MINUTE;
    // Only full minutes match: 180 seconds give exactly 3, 181 give a fraction.
    if (MINUTES.includes(minutes)) this.startTrack(`_${minutes}m_openID`);
    if (minutes >= MINUTES.at(-1)!) UIUtils.unSchedule(this.calcGameingTime, this);
  }

  /** Whole minutes. */
  getOnlineTime(): number {
    return Math.floor(this.gameingTime / MINUTE);
  }

  trackVideoEvent(): void {
    const count = this.data.addVideoCount();
    // The steps fall, so the first that fits is the highest: 4 videos give 3. The count is at
    // least 1 here, so one is found.
    const videos = VIDEOS.find((first) => count >= first)!;
    this.startTrack(`_${videos}v_openID`);
    if (this.getOnlineTime() >= 5) this.startTrack(`_5m${videos}v_openID`);
  }

  startTrack(event: string): void {
    const group = `user${PlayerMgr.getInstance().getAbType()}`;
    // Without an id the event is dropped.
    this.getOpenId((id) => id && services.platform.track(event, group, id));
  }
}

/**
 * A missing text becomes '', which fails to parse and gives `null` like any broken reply.
 */
function idIn(text: string | null): string | null {
  try {
    const { code, data } = JSON.parse(text ?? '');
    return code === KNOWN && data ? String(data) : null;
  } catch {
    return null;
  }
}
