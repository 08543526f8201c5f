import { CacheUtils, decipher, encipher, LogMgr, services } from '@/framework';
import { type MiniGameHost, wx } from './adapters/MiniGameHost';

/** Where a host lets the game keep a text. */
export interface TextStore {
  get(key: string): string | null | undefined;
  set(key: string, text: string): void;
}

export const ownStore: TextStore = { get: CacheUtils.getData, set: CacheUtils.saveData };

/** WeChat keeps the player's id itself, so that it outlives a wipe of the game's storage. */
export const wechatStore: TextStore = {
  get: (key) => wx().getStorageSync?.(key),
  set: (key, text) => wx().setStorageSync?.(key, text),
};

export interface IdSource {
  readonly host: MiniGameHost;
  readonly store: TextStore;
  /** Changes the code of a login into the player's id. */
  ask(code: string, cb: (id: string | null) => void): void;
}

const KEPT = 'igame_openId';
/** The counters' copy, which is only read. */
const KEYS = [KEPT, 'um_od'];
const READABLE = /^[\x21-\x7e]+$/;

/** Ids of older releases and of the counters stand there as they are. */
function read(store: TextStore): string | undefined {
  for (const key of KEYS) {
    const text = store.get(key);
    if (!text) continue;
    const id = /^([0-9a-f]{4})+$/.test(text) ? decipher(text, services.recordPassword) : text;
    return READABLE.test(id) ? id : text;
  }
  return undefined;
}

/** The player's id on the host: a kept one, else after a login that the player doesn't notice. Null without one. */
export function findPlayerId({ host, store, ask }: IdSource, cb: (id: string | null) => void): void {
  const known = read(store);
  if (known) {
    cb(known);
    return;
  }
  const fail = (error?: { errMsg?: string }): void => {
    LogMgr.getInstance().info('登录失败:', error?.errMsg);
    cb(null);
  };
  const success = ({ code, errMsg }: { code?: string; errMsg?: string }): void => {
    if (!code) {
      fail({ errMsg });
      return;
    }
    ask(code, (id) => {
      if (id) store.set(KEPT, encipher(id, services.recordPassword));
      cb(id);
    });
  };
  if (host.login) host.login({ force: false, success, fail });
  else fail();
}
