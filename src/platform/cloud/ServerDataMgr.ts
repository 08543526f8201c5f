import { engine } from '@/engine';
import { CacheUtils, CLEARDATA, EventMgr, OVCMSingleBase, services } from '@/framework';
import { Platform } from '../BasePlatform';
import { buildSettings } from '../buildSettings';
import { ServerDataCfg } from '../PlatformConfig';
import { PlatformSetting } from '../PlatformSetting';
import type { CloudCopy, CloudServerMgr } from './CloudServerMgr';
import { cloudKey, ownKey } from './keys';
import { OvTrackSendQueue } from './OvTrackSendQueue';
import { PlayedTime, playedIn } from './PlayedTime';
import { CLOUDS } from './registry';

type Hear = (result?: unknown) => void;

/** Milliseconds that the start waits for the copy. */
const PATIENCE = 8000;
const RETRY_AFTER = 30_000;
const WIPE = '清除数据后将变成新用户并且会重启游戏，确定清除吗？';
const FURTHER = '找到了进度更新的存档，即将重启游戏';

/** The copy of the save on the makers' server, where the host and the edition have one. */
export class ServerDataMgr extends OVCMSingleBase {
  isInited = false;
  /** A wipe is under way. */
  isPause = false;
  curServer: CloudServerMgr | null = null;
  /** A load of this run has succeeded and both saves were compared: what is uploaded from now on belongs there. */
  private isJoined = false;
  /** The records are loaded, or about to be. */
  private isPlaying = false;
  /** The newest time of a record when this run began; its own beginning touches them all. */
  private before = -1;
  /** False for a save of a release that didn't count its play. */
  private isCounted = true;
  private readonly played = new PlayedTime();

  /** The game goes on with `cb` soon, whatever becomes of the load. */
  init(cb: () => void): void {
    const { currentApp, currentPlatform } = PlatformSetting;
    const { serverdataid, wechatOpened, douyinOpened } = ServerDataCfg[currentApp];
    const Cloud = CLOUDS[currentPlatform];
    if (this.isInited || !Cloud) {
      this.isInited = true;
      cb();
      return;
    }
    this.isInited = true;
    const isOpened = currentPlatform === Platform.WECHAT ? wechatOpened : douyinOpened;
    const server = new Cloud(buildSettings.saveServer, serverdataid, isOpened);
    this.curServer = server;
    this.before = newest(engine.host.storage.keys().map((key) => CacheUtils.getData(key)));
    this.isCounted = this.before < 0 || playedIn(CacheUtils.getData(this.played.gameKey)) !== null;
    const play = (): void => {
      if (this.isPlaying) return;
      this.isPlaying = true;
      if (isOpened) this.played.start(this.before < 0);
      cb();
    };
    engine.host.setTimeout(play, PATIENCE);
    server.init(() => this.loadData(play, true));
  }

  getNeedSaveServer(): boolean {
    return !!this.curServer?.getNeedSaveServer();
  }

  /** Without `force` only when nothing was loaded yet. */
  loadData(cb: Hear, force = false): void {
    const server = this.curServer;
    if (!server?.getNeedSaveServer() || (this.isJoined && !force)) {
      cb();
      return;
    }
    server.loadData((data) => {
      if (data) this.join(data);
      else if (server.canUpdate) engine.host.setTimeout(() => this.loadData(() => {}), RETRY_AFTER);
      cb(data);
    });
  }

  private join(data: CloudCopy): void {
    if (this.isJoined) return;
    if (this.isPlaying) CacheUtils.flush();
    const own = playedIn(CacheUtils.getData(this.played.gameKey)) ?? 0;
    const theirs = (this.isCounted ? playedIn(data[cloudKey(this.played.gameKey)]) : null) ?? own;
    const isFurther = theirs === own ? this.isPlaying && newest(Object.values(data)) > this.before : theirs > own;
    if (isFurther) take(data);
    if (isFurther && this.isPlaying) {
      this.startAnew();
      return;
    }
    this.isJoined = true;
    // Records that load now or later would else take their newer copies.
    if (this.isPlaying || own > theirs) this.curServer!.data = missingHere(data);
    if (this.isPlaying) CacheUtils.saveAll();
  }

  /** The records in memory belong to the save that doesn't go on. */
  private startAnew(): void {
    const restart = (): void => services.platform.restart();
    EventMgr.getInstance().emit(CLEARDATA, true);
    this.curServer!.tell('提示', FURTHER, restart);
  }

  /** Answers with nothing when the copy doesn't have it (yet). */
  saveData(key: string, value: string, cb?: Hear): void {
    if (this.isPause || !this.isJoined || !this.curServer) cb?.();
    else this.curServer.saveData(key, value, cb);
  }

  getDataByKey(key: string): string | null {
    return this.curServer?.getDataByKey(key) ?? null;
  }

  clearDataByKey(key: string, cb?: Hear): void {
    if (this.curServer) this.curServer.clearDataByKey(key, cb);
    else cb?.();
  }

  getOpenId(cb: (id: string | null) => void): void {
    this.curServer?.getOpenId(cb, true);
  }

  /** A new beginning. A server that refuses leaves everything as it was, and `cb` hears of it. */
  clearAllData(cb?: Hear): void {
    const server = this.curServer;
    if (server) server.ask('警告', WIPE, () => this.wipe(server, cb));
    else this.wipe(null, cb);
  }

  private wipe(server: CloudServerMgr | null, cb?: Hear): void {
    const events = EventMgr.getInstance();
    const clear = (): void => {
      CacheUtils.clearAll();
      cb?.(true);
      services.platform.restart();
    };
    this.isPause = true;
    events.emit(CLEARDATA, true);
    // What still waits there would come after the wipe.
    OvTrackSendQueue.getInstance().items = [];
    if (!server?.getNeedSaveServer()) {
      clear();
      return;
    }
    server.clearAllData((isCleared) => {
      if (isCleared) {
        clear();
        return;
      }
      this.isPause = false;
      events.emit(CLEARDATA, false);
      cb?.(isCleared);
    });
  }
}

function take(data: CloudCopy): void {
  for (const [key, text] of Object.entries(data)) if (timeIn(text) >= 0) CacheUtils.saveData(ownKey(key), text);
}

const missingHere = (data: CloudCopy): CloudCopy =>
  Object.fromEntries(Object.entries(data).filter(([key]) => !CacheUtils.getData(ownKey(key))));

/** When a record was saved; -1 for a cleared one and for anything else. */
function timeIn(text: string | null): number {
  try {
    const record: unknown = JSON.parse(text ?? '');
    const isRecord = typeof record === 'object' && record !== null && Object.keys(record).length > 0;
    return isRecord ? Number((record as { ovt?: number }).ovt ?? 0) : -1;
  } catch {
    return -1;
  }
}

const newest = (texts: readonly (string | null)[]): number => Math.max(-1, ...texts.map(timeIn));
