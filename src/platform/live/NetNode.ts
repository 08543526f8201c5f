/*
 * Runs one connection over a WebSock and makes it again after a loss. `init` must come before
 * `connect`, which moves the state from Closed to Connecting; the socket's callbacks then move it
 * to Working or back to Closed. Incoming data is unpacked and goes first to the handler of its
 * command, then to `onPacket`. A close either starts a timer that calls `connect` again with the
 * same options or ends the matter, depending on the attempts left.
 */
import { engine } from '@/engine';
import { LogMgr } from '@/framework';
import { DefStringProtocol, type Packet } from './NetInterface';
import type { ConnectOptions, WebSock } from './WebSock';

export enum NetNodeState {
  Closed,
  Connecting,
  Working,
}

export enum NetTipsType {
  Connecting,
  ReConnecting,
}

type Command = string | number;
type Response = (packet: Packet) => void;
/** Milliseconds until a lost connection is made again. */
const RECONNECT_AFTER = 3000;

/** One connection, which comes back when it is lost. */
export class NetNode {
  /** Hears whether the player has to wait. */
  onTip: (tip: NetTipsType, isShown: boolean) => void = () => {};
  /** Gets every packet, also those with a handler of their own. */
  onPacket: Response = () => {};
  onServerStatus: (isConnected: boolean) => void = () => {};
  private readonly protocol = new DefStringProtocol();
  private _socket: WebSock | null = null;
  private _state = NetNodeState.Closed;
  private _isSocketInit = false;
  private _connectOptions: ConnectOptions | null = null;
  /**
   * Attempts left: 0 for none, below zero for no limit.
   */
  private _autoReconnect = 0;
  private _listener = new Map<Command, { callback: Response; target: unknown }[]>();
  private timer = 0;

  get state(): NetNodeState {
    return this._state;
  }

  init(socket: WebSock): void {
    this._socket = socket;
  }

  /** False unless the connection is closed. */
  connect(options: ConnectOptions): boolean {
    const socket = this._socket;
    if (!socket || this._state !== NetNodeState.Closed) return false;
    if (!this._isSocketInit) this.initSocket(socket);
    this._state = NetNodeState.Connecting;
    if (!socket.connect(options)) {
      this.updateTip(false);
      return false;
    }
    // Taken from the first connection only. The timer calls `connect` with the same options, which
    // would otherwise refill the count after every loss.
    if (!this._connectOptions) this._autoReconnect = options.autoReconnect ?? 0;
    this._connectOptions = options;
    this.updateTip(true);
    return true;
  }

  private initSocket(socket: WebSock): void {
    this._isSocketInit = true;
    socket.onConnected = () => {
      this._state = NetNodeState.Working;
      this.updateTip(false);
      this.onServerStatus(true);
    };
    socket.onMessage = (data) => this.onMessage(data);
    socket.onError = () => LogMgr.getInstance().info('websocket error');
    socket.onClosed = () => this.onClosed();
  }

  private onMessage(data: unknown): void {
    const packet = this.protocol.unpack(data);
    if (!packet) return;
    // The Map compares strictly, so a handler for 5 doesn't hear a packet whose command is '5'.
    for (const { callback, target } of this._listener.get(packet.command ?? '') ?? []) callback.call(target, packet);
    this.onPacket(packet);
  }

  private onClosed(): void {
    this._state = NetNodeState.Closed;
    this.onServerStatus(false);
    if (!this.isAutoReconnect()) {
      this.updateTip(false);
      return;
    }
    // A count of 1 falls to 0 here, so the next loss is final; -1 is left alone and never runs
    // out.
    if (this._autoReconnect > 0) this._autoReconnect--;
    this.onTip(NetTipsType.ReConnecting, true);
    // The state stays Closed while the timer waits, which `connect` requires.
    this.timer = engine.host.setTimeout(() => this.connect(this._connectOptions!), RECONNECT_AFTER);
  }

  private updateTip(isShown: boolean): void {
    this.onTip(NetTipsType.Connecting, isShown);
  }

  send(packet: Packet): boolean {
    return !!this._socket?.send(this.protocol.pack(packet));
  }

  setResponeHandler(command: Command, callback: Response | null, target?: unknown): boolean {
    if (!callback) {
      LogMgr.getInstance().error('NetNode setResponeHandler error ', command);
      return false;
    }
    // Replaces an earlier handler, so a command has one at most.
    this._listener.set(command, [{ callback, target }]);
    return true;
  }

  /** All of them with -1. */
  cleanListeners(command: Command = -1): void {
    if (command === -1) this._listener.clear();
    else this._listener.delete(command);
  }

  setOnServerStatus(callback: (isConnected: boolean) => void): void {
    this.onServerStatus = callback;
  }

  isAutoReconnect(): boolean {
    return this._autoReconnect !== 0;
  }

  /**
   * Call it before `closeSocket`: the close event looks at the count and would start a new
   * attempt. Clearing the timer stops one that is already waiting.
   */
  rejectReconnect(): void {
    this._autoReconnect = 0;
    this.clearTimer();
  }

  closeSocket(code?: number, reason?: string): void {
    this._socket?.close(code, reason);
  }

  private clearTimer(): void {
    engine.host.clearTimeout(this.timer);
  }
}
