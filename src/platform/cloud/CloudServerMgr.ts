/*
 * Loads, saves and wipes one player's records on a server. Requests for records first pass a login
 * check, which finds the player's id on first need and keeps it; loads and wipes then go out
 * directly, saves through the shared send queue. A successful load sets the token for later
 * requests and the copy from which single records are read. Saves stop when the server doesn't
 * know the app or reports the account on another device.
 */
import { BaseEventName, EventMgr, LanguageMgr, LogMgr } from '@/framework';
import type { MiniGameHost } from '../adapters/MiniGameHost';
import { findPlayerId, type TextStore } from '../playerId';
import { CLEARED, cloudKey } from './keys';
import { OvTrackHttp, type Reply } from './OvTrackHttp';
import { OvTrackSendQueue } from './OvTrackSendQueue';

type Hear<T> = (value?: T | null) => void;
export type CloudCopy = Readonly<Record<string, string>>;

/** Replies with a meaning of their own. */
const UNKNOWN_APP = -2;
const ELSEWHERE = -10;

/** One player's copy on the makers' server. */
export abstract class CloudServerMgr {
  openId = '';
  /** False when the server doesn't know this app. */
  canUpdate = true;
  isClear = false;
  /**
   * As of the last successful load. saveData doesn't touch it, so getDataByKey goes on answering
   * with what the server had then.
   */
  data: CloudCopy | null = null;
  private isonHide = false;

  /** The host's number on the server. */
  protected abstract readonly platform: number;
  protected abstract readonly store: TextStore;
  protected abstract get host(): MiniGameHost;
  /** The game's id on the host. */
  protected abstract get appGameId(): string | undefined;

  constructor(
    readonly url: string,
    readonly appId: number,
    public isOpened: boolean,
  ) {}

  init(cb: () => void): void {
    if (!this.isOpened) {
      cb();
      return;
    }
    // The flag keeps a second init from adding a second listener. Once a record has been cleared,
    // isClear holds the event back.
    if (!this.isonHide) this.host.onHide?.(() => this.isClear || EventMgr.getInstance().emit(BaseEventName.onHide));
    this.isonHide = true;
    // The start goes on whether or not an id was found.
    this.getOpenId(() => cb());
  }

  getNeedSaveServer(): boolean {
    return this.isOpened;
  }

  /**
   * With force the id is looked for even when the copy is closed. A failed search leaves openId
   * empty, so the next call tries again.
   */
  getOpenId(cb: (id: string | null) => void, force = false): void {
    if (this.openId || !(this.isOpened || force)) {
      cb(this.openId || null);
      return;
    }
    const ask = (code: string, done: (id: string | null) => void): void => {
      const { appId, platform } = this;
      OvTrackHttp.httpGet(`${this.url}/getOpenId`, { appId, code, platform }, (reply) =>
        done(reply?.code === 0 ? ((reply.data as { openid?: string })?.openid ?? null) : null),
      );
    };
    findPlayerId({ host: this.host, store: this.store, ask }, (id) => {
      this.openId = id ?? '';
      cb(id);
    });
  }

  /** Answers with the copy, or with null. */
  loadData(cb: (data: CloudCopy | null) => void): void {
    this.request('loginData', { appGameId: this.appGameId }, (reply) => {
      const { code, token = '', data } = reply ?? {};
      if (code === UNKNOWN_APP) {
        this.canUpdate = false;
        this.tell('提示', '代码修改正确的appid', () => {});
      }
      // Also reached for an unknown app and without a reply, where code is undefined. Token and
      // data then stay as they were.
      if (code !== 0) {
        cb(null);
        return;
      }
      OvTrackHttp.TOKEN = token;
      this.data = (data ?? {}) as CloudCopy;
      cb(this.data);
    });
  }

  /** Without a player nothing is asked: players would share one save. */
  private request(path: string, more: Record<string, string | undefined>, cb: (reply: Reply | null) => void): void {
    this.checkLogin(() => {
      const { appId, openId: thirdId, platform } = this;
      if (thirdId) OvTrackHttp.httpGet(`${this.url}/${path}`, { appId, thirdId, platform, ...more }, cb);
      else cb(null);
    });
  }

  /**
   * Calls back in every case, also when no id was found, so callers must look at openId
   * themselves.
   */
  checkLogin(cb: Hear<never>): void {
    if (!this.isOpened) cb(null);
    else if (this.openId) cb();
    else this.getOpenId(() => cb());
  }

  /** Answers with null when the copy doesn't have it. */
  saveData(key: string, value: string, cb: Hear<unknown> = () => {}): void {
    this.checkLogin(() => {
      const { appId, openId: thirdId, platform } = this;
      // Tested after the login check and not before it, because the id may only have been found
      // there.
      if (!this.isOpened || !this.canUpdate || !thirdId) {
        cb(null);
        return;
      }
      const callback = (reply: Reply | null): void => this.onSaved(reply, cb);
      const record = { appId, thirdId, platform, key: cloudKey(key), value };
      OvTrackSendQueue.getInstance().enqueue(record, `${this.url}/saveData`, { callback });
    });
  }

  /**
   * A save succeeds with the server's data, or with true when there is none, since null means
   * failure. Several saves may come back with -10: the first closes the copy, so the notice is
   * shown once, and cb isn't called for that code.
   */
  private onSaved(reply: Reply | null, cb: Hear<unknown>): void {
    if (reply?.code === ELSEWHERE) {
      if (!this.isOpened) return;
      this.isOpened = false;
      this.tell('警告', '账号在其他设备登录，此设备将强制下线', () => this.host.exit?.());
    } else if (reply?.code === 0) cb(reply.data ?? true);
    else {
      LogMgr.getInstance().error('云存档失败', reply?.code);
      cb(null);
    }
  }

  /** In a box of the host, above everything that the game shows. */
  tell(title: string, text: string, then: () => void): void {
    this.show(title, text, false, then);
  }

  ask(title: string, text: string, yes: () => void): void {
    this.show(title, text, true, (isConfirmed) => isConfirmed && yes());
  }

  /**
   * On a host without showModal the answer is yes at once: tell goes on, and ask runs its action.
   */
  private show(title: string, text: string, showCancel: boolean, cb: (isConfirmed: boolean) => void): void {
    const { host } = this;
    const language = LanguageMgr.getInstance();
    const success = ({ confirm }: { confirm?: boolean }): void => cb(!!confirm);
    if (host.showModal) host.showModal({ title: language.T(title), content: language.T(text), showCancel, success });
    else cb(true);
  }

  /**
   * Writes a mark over the record instead of removing it; getDataByKey takes that mark for a
   * missing record. isClear stays set from here on.
   */
  clearDataByKey(key: string, cb?: Hear<unknown>): void {
    if (!this.isOpened) {
      cb?.();
      return;
    }
    this.isClear = true;
    this.saveData(key, CLEARED, cb);
  }

  getDataByKey(key: string): string | null {
    const text = this.isOpened ? this.data?.[cloudKey(key)] : null;
    return !text || text === 'undefined' || text === CLEARED ? null : text;
  }

  /** True when the server has removed everything, false when it refuses, null when it doesn't answer. */
  clearAllData(cb: (isCleared: boolean | null) => void): void {
    this.request('remove', {}, (reply) => cb(reply && reply.code === 0));
  }
}
