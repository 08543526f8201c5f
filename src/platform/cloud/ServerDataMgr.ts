import { engine } from '@/engine';
import { CacheUtils, CLEARDATA, EventMgr, OVCMSingleBase, services } from '@/framework';
import { Platform } from '../BasePlatform';
import { buildSettings } from '../buildSettings';
import { ServerDataCfg } from '../PlatformConfig';
import { PlatformSetting } from '../PlatformSetting';
import type { CloudCopy, CloudServerMgr } from './CloudServerMgr';
import { CLEARED, cloudKey, ownKey } from './keys';
import { OvTrackSendQueue } from './OvTrackSendQueue';
import { PlayedTime } from './PlayedTime';
import { CLOUDS } from './registry';
import { isFurther, ownSave, PLAYED, playedAfterWipe, replaceSave, saveIn, wholeText } from './saves';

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
  /** Single records on a server without the whole save would pass for one of an old release. */
  private hasWhole = false;
  /** The records are loaded, or about to be. */
  private isPlaying = false;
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
    const play = (): void => {
      if (this.isPlaying) return;
      this.isPlaying = true;
      if (isOpened) this.played.start();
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
      else if (server.canUpdate) this.loadLater();
      cb(data);
    });
  }

  /** A login ends the game on the player's other phone, so one in the background waits. */
  private loadLater(): void {
    const load = (): void => (this.played.isHidden ? this.loadLater() : this.loadData(() => {}));
    engine.host.setTimeout(load, RETRY_AFTER);
  }

  private join(copy: CloudCopy): void {
    if (this.isJoined) return;
    if (this.isPlaying) CacheUtils.flush();
    const theirs = saveIn(copy);
    if (isFurther(theirs, ownSave())) {
      replaceSave(theirs);
      if (this.isPlaying) {
        this.startAnew();
        return;
      }
    }
    this.isJoined = true;
    this.bringInLine(copy);
  }

  /** The server gets the save of this device, also what nobody looks at in this run. */
  private bringInLine(copy: CloudCopy): void {
    this.saveWhole(() => {
      const own = ownSave();
      for (const key of new Set([...Object.keys(own), ...Object.keys(copy).map(ownKey)])) {
        const text = own[key] ?? CLEARED;
        if (key !== PLAYED && text !== copy[cloudKey(key)]) this.saveData(key, text);
      }
    });
  }

  private saveWhole(cb?: Hear): void {
    this.curServer!.saveData(PLAYED, wholeText(ownSave()), (result) => {
      if (result) this.hasWhole = true;
      cb?.(result);
    });
  }

  /** The records in memory belong to the save that doesn't go on. */
  private startAnew(): void {
    const restart = (): void => services.platform.restart();
    EventMgr.getInstance().emit(CLEARDATA, true);
    this.curServer!.tell('提示', FURTHER, restart);
  }

  /** Answers with nothing when the copy doesn't have it (yet). */
  saveData(key: string, value: string, cb?: Hear): void {
    const server = this.curServer;
    if (this.isPause || !this.isJoined || !server) cb?.();
    // The other records of this moment are on their way to the disk.
    else if (key === PLAYED) engine.host.setTimeout(() => this.saveWhole(cb), 0);
    else if (this.hasWhole) server.saveData(key, value, cb);
    else cb?.();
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
      const seconds = playedAfterWipe(ownSave());
      CacheUtils.clearAll();
      if (server) CacheUtils.saveData(PLAYED, JSON.stringify({ seconds }));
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
      // Perhaps only its answer was lost.
      this.hasWhole = false;
      events.emit(CLEARDATA, false);
      cb?.(isCleared);
    });
  }
}
