/*
 * Tests the live connection from the token to the packets, the reconnecting of a NetNode, and the
 * binary format. The global WebSocket is replaced by a fake that the tests open, feed and close by
 * hand, while a pretend server answers the HTTP requests. Time moves only through `pass`, so
 * retries and reconnects happen at chosen moments.
 */
import { Services } from '@tools/services/Services';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { services } from '@/framework';
import { pass, startPlatform } from '../testing/startPlatform';
import { decode, encode, protoToJson, registerProtoMap, singleArray } from './Binary';
import { LiveMgr } from './LiveMgr';
import { NetNode, NetNodeState } from './NetNode';
import { WebSock } from './WebSock';

/** A socket whose other end is the test. */
class FakeSocket {
  /**
   * WebSock compares with these constants on the global WebSocket, so the fake that replaces it
   * needs them too.
   */
  static readonly CONNECTING = 0;
  static readonly OPEN = 1;
  static all: FakeSocket[] = [];
  readyState = FakeSocket.CONNECTING;
  sent: unknown[] = [];
  onopen = (_event?: unknown): void => {};
  onmessage = (_event: { data: unknown }): void => {};
  onclose = (_event?: unknown): void => {};

  constructor(readonly url: string) {
    FakeSocket.all.push(this);
  }
  open(): void {
    this.readyState = FakeSocket.OPEN;
    this.onopen();
  }
  send(data: unknown): void {
    this.sent.push(data);
  }
  close(): void {
    // The standard's value for CLOSED.
    this.readyState = 3;
    this.onclose();
  }
}

let server: Services;
beforeEach(() => {
  server = new Services();
  // The list is static and would otherwise carry sockets over from the test before.
  FakeSocket.all = [];
  vi.stubGlobal('WebSocket', FakeSocket);
  startPlatform({ http: (request) => server.http(request) });
});
afterEach(() => vi.unstubAllGlobals());

it('enters the room that the server names, and keeps to its patience', () => {
  const tips: string[] = [];
  services.tip = (text) => void tips.push(text);
  const live = LiveMgr.getInstance();
  const onMsg = vi.spyOn(live, 'onMsg');
  live.startSocket();
  server.faults.set('/live/getRoomInfo', 'refuse');
  live.startSocket('t');
  // The refused requests use up a few retries; once the fault is cleared, the next retry gets the
  // room and opens the only socket.
  pass(3);
  server.faults.clear();
  pass(2);
  const [socket] = FakeSocket.all;
  expect([tips, new URLSearchParams(socket!.url.split('?')[1]).get('roomId')]).toEqual([
    ['获取token失败，请重新打开游戏'],
    'room-1',
  ]);
  socket!.open();
  // Text that isn't JSON unpacks to null and is dropped, so `onMsg` is expected to hear just the
  // packet after it.
  socket!.onmessage({ data: 'rubbish' });
  socket!.onmessage({ data: '{"command":1,"text":"hi"}' });
  expect(onMsg.mock.calls).toEqual([[{ command: 1, text: 'hi' }]]);
  server.faults.set('/live/getRoomInfo', 'down');
  live.startSocket('t');
  // Retries come a second apart and at most 60 are left, so 70 seconds outlast them.
  pass(70);
  expect(tips.at(-1)).toBe('连接服务器失败，请重新打开游戏');
});

it('makes a lost connection again, as often as it may', () => {
  const node = new NetNode();
  const heard = vi.fn();
  node.init(new WebSock());
  expect([node.setResponeHandler(5, heard), node.setResponeHandler(6, null)]).toEqual([true, false]);
  expect([node.connect({ url: 'wss://room', autoReconnect: 1 }), node.connect({ url: 'wss://room' })]).toEqual([
    true,
    false,
  ]);
  // The socket exists but isn't open yet, so nothing is sent.
  expect(node.send({ command: 1 })).toBe(false);
  FakeSocket.all[0]!.open();
  FakeSocket.all[0]!.onmessage({ data: '{"command":5}' });
  expect([node.send({ command: 1 }), heard.mock.calls.length]).toEqual([true, 1]);
  // Five seconds cover the three-second wait. The first close uses the single attempt and makes a
  // second socket; the later closes find none left, so two sockets remain in the list.
  for (let i = 0; i < 3; i++) {
    FakeSocket.all.at(-1)!.close();
    pass(5);
  }
  expect([FakeSocket.all.length, node.state]).toEqual([2, NetNodeState.Closed]);
});

it('packs values into bytes and out again', () => {
  registerProtoMap({ hero: { name: 'String16', level: 'Uint8', isOpen: 'Boolean' }, team: singleArray('hero') });
  const value = {
    team: [
      { name: '齿轮', level: 7, isOpen: true },
      { name: '', level: 0, isOpen: false },
    ],
    place: [-5, 2.5],
    more: { gold: [1] },
    none: {},
  };
  // Mixes a registered list, a schema by places and two JSON types, the last one with an empty
  // object.
  const schema = { team: 'team', place: ['Int16', 'Float64'], more: 'Object8', none: 'Object32' };
  const bytes = encode(schema, value);
  expect(decode(schema, bytes)).toEqual(value);
  // Two heroes with a length of the list in front, two numbers, a short text and an empty one.
  expect(bytes.byteLength).toBe(2 + (2 + 4 + 2) + (2 + 2) + (2 + 8) + (2 + 12) + 2);
  expect(JSON.parse(protoToJson()).hero.level).toBe('Uint8');
  // The unknown name already fails while the size is worked out, before there is a buffer.
  expect(() => encode('villain', {})).toThrow("'proto' is bad");
  // 70,000 characters are more than the 65,535 that the length in front can express.
  expect(() => encode('String8', 'x'.repeat(70_000))).toThrow('too long');
});
