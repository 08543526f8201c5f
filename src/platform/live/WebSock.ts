import { LogMgr } from '@/framework';

export interface ConnectOptions {
  url?: string;
  protocol?: string;
  ip?: string;
  port?: number;
  binaryType?: BinaryType;
  /** How often a lost connection is made again; 0 never, -1 always. */
  autoReconnect?: number;
}

/** One web socket after the other; set the callbacks before `connect`. */
export class WebSock {
  onConnected: (event: unknown) => void = () => {};
  onMessage: (data: unknown) => void = () => {};
  onError: (event: unknown) => void = () => {};
  onClosed: (event: unknown) => void = () => {};
  private _ws: WebSocket | null = null;

  /** False while an earlier attempt still runs. */
  connect({ url, protocol = 'wss', ip, port, binaryType = 'arraybuffer' }: ConnectOptions): boolean {
    if (this._ws?.readyState === WebSocket.CONNECTING) {
      LogMgr.getInstance().info('websocket connecting, wait for a moment...');
      return false;
    }
    const socket = new WebSocket(url ?? `${protocol}://${ip}:${port}`);
    socket.binaryType = binaryType;
    socket.onopen = (event) => this.onConnected(event);
    socket.onmessage = ({ data }) => this.onMessage(data);
    socket.onerror = (event) => this.onError(event);
    socket.onclose = (event) => this.onClosed(event);
    this._ws = socket;
    return true;
  }

  send(data: string | ArrayBuffer): boolean {
    if (this._ws?.readyState !== WebSocket.OPEN) return false;
    this._ws.send(data);
    return true;
  }

  close(code?: number, reason?: string): void {
    this._ws?.close(code, reason);
  }
}
