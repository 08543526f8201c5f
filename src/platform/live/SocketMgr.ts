/*
 * Holds the connection to the current room on NetManager's default channel and mirrors its status
 * in `state`. Starting a room retires the previous node, then wires up a new one and connects it
 * with the room in the query string.
 */
import { OVCMSingleBase } from '@/framework';
import type { Packet } from './NetInterface';
import { NetManager } from './NetManager';
import { NetNode } from './NetNode';
import { WebSock } from './WebSock';

export enum SocketState {
  stoped = -1,
  started = 0,
}

/** The connection to one room. */
export class SocketMgr extends OVCMSingleBase {
  state = SocketState.stoped;
  private onMsg: (message: Packet) => void = () => {};

  setOnMsg(callback: (message: Packet) => void): void {
    this.onMsg = callback;
  }

  startSocket(url: string, roomId: string, appId: string, test: boolean): void {
    this.state = SocketState.stoped;
    const nodes = NetManager.getInstance();
    const old = nodes.getNetNode();
    // Reconnecting is given up before the close, or the old room would come back beside the new
    // one.
    old?.rejectReconnect();
    old?.closeSocket();
    const node = new NetNode();
    node.init(new WebSock());
    node.onPacket = (packet) => this.onMsg(packet);
    node.setOnServerStatus((isConnected) => {
      // The room before may close later than this one opens.
      if (nodes.getNetNode() === node) this.state = isConnected ? SocketState.started : SocketState.stoped;
    });
    nodes.setNetNode(node);
    const room = new URLSearchParams({ roomId, appId, ...(test && { test: '1' }) });
    // With -1 a lost room is tried again without limit.
    node.connect({ url: `${url}?${room}`, autoReconnect: -1 });
  }
}
