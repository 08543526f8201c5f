/*
 * Finds out which live room the game belongs to and opens its socket. In a desktop shell a token
 * from the command arguments is posted to the server, which answers with the room's id; otherwise
 * the test room is entered directly. Both ways end in `enter`, which hands the room to SocketMgr
 * and has its packets sent to `onMsg`.
 */
import { engine } from '@/engine';
import { LogMgr, OVCMSingleBase, services } from '@/framework';
import { buildSettings } from '../buildSettings';
import type { Reply } from '../cloud/OvTrackHttp';
import { HttpMgr } from '../HttpMgr';
import { SocketMgr } from './SocketMgr';

interface DesktopShell {
  ongetToken(cb: (args: readonly string[]) => void): void;
  getToken(): void;
}

const TOKEN = '-token=';
const TEST_ROOM = 'test-room';
const RETRY_AFTER = 1000;

/** Links the game to the room of a live stream. */
export class LiveMgr extends OVCMSingleBase {
  url2 = `${buildSettings.gameServer.replace(/^http/, 'ws')}/live/socket`;
  roomUrl = `${buildSettings.gameServer}/live/getRoomInfo`;
  /**
   * Retries left, shared by all calls of `startSocket` on this instance. From 60, a server that
   * never names a room is asked 61 times.
   */
  count = 60;
  appId = 'live-app';
  roomId = TEST_ROOM;

  /** Only a desktop shell can name the room; without one it is the test room. */
  init(test = false): void {
    const { electronAPI } = globalThis as { electronAPI?: DesktopShell };
    if (!electronAPI || test) {
      this.enter(TEST_ROOM, true);
      return;
    }
    // The listener is set before the token is asked for, so that the answer finds it. An argument
    // '-token=abc' yields 'abc'.
    electronAPI.ongetToken((args) => this.startSocket(args.find((one) => one.includes(TOKEN))?.replace(TOKEN, '')));
    electronAPI.getToken();
  }

  startSocket(token?: string): void {
    if (!token) {
      services.tip('获取token失败，请重新打开游戏');
      return;
    }
    const hear = (text: string | null): void => {
      const room = roomIn(text);
      if (room) this.enter(room, false);
      else if (this.count > 0) {
        this.count--;
        engine.host.setTimeout(() => this.startSocket(token), RETRY_AFTER);
      } else services.tip('连接服务器失败，请重新打开游戏');
    };
    HttpMgr.getInstance().httpPost({ token, appId: this.appId }, hear, this.roomUrl);
  }

  private enter(roomId: string, test: boolean): void {
    this.roomId = roomId;
    const sockets = SocketMgr.getInstance();
    // Set before the socket is started, so the room's first packet already has its receiver.
    sockets.setOnMsg((message) => this.onMsg(message));
    sockets.startSocket(this.url2, roomId, this.appId, test);
  }

  sendTestMsg(type: string, list: readonly unknown[]): void {
    const { roomId, appId } = this;
    const hear = (text: string | null): void => LogMgr.getInstance().info(text);
    HttpMgr.getInstance().httpPost(
      { roomId, appId, type, list },
      hear,
      `${buildSettings.gameServer}/live/test/liveMsg`,
      true,
    );
  }

  onMsg(message: unknown): void {
    LogMgr.getInstance().info('接收到消息：', message);
  }
}

/**
 * A failed request with null text, broken JSON and a code other than 0 all give undefined, which
 * `startSocket` takes as a reason to retry.
 */
function roomIn(text: string | null): string | undefined {
  try {
    const { code, data }: Reply = JSON.parse(text ?? '');
    return code === 0 ? (data as { room_id?: string } | undefined)?.room_id : undefined;
  } catch {
    return undefined;
  }
}
