/*
 * Plays seconds and videos against a faked login and server, and collects each tracked event with
 * its id. Storage and events are new for each test, so counts start at zero.
 */
import { beforeEach, expect, it } from 'vitest';
import { engine } from '@/engine';
import { services } from '@/framework';
import { fixture } from '../testing/fixture';
import { startPlayer } from '../testing/startPlayer';
import { WechatEventMgr } from './WechatEventMgr';

let events: string[];
let storage: Map<string, string>;

beforeEach(async () => {
  storage = new Map();
  events = [];
  await startPlayer({
    tables: fixture(),
    storage,
    // The code 400 is what `idIn` accepts.
    http: () => ({ status: 200, text: '{"code":400,"data":"friend-1"}' }),
  });
  services.platform = { ...services.platform, track: (event, _group, id) => void events.push(`${event} ${id}`) };
  Object.assign(globalThis, {
    wx: { login: ({ success }: { success(answer: object): void }) => success({ code: 'c' }) },
  });
});

async function play(seconds: number): Promise<void> {
  for (let i = 0; i < seconds; i++) WechatEventMgr.getInstance().calcGameingTime();
  engine.host.advance?.(1);
}

it('reports three, five and seven minutes of play', async () => {
  await play(179);
  expect(events).toEqual([]);
  // The total goes from 179 to 679 seconds, past 180, 300 and 420; each mark reports once.
  await play(500);
  expect(events).toEqual(['_3m_openID friend-1', '_5m_openID friend-1', '_7m_openID friend-1']);
  // The id is stored, but must not be readable there.
  expect([...storage.values()].join()).not.toContain('friend-1');
});

it('counts videos, and apart from them those after five minutes', async () => {
  const mgr = WechatEventMgr.getInstance();
  await play(240);
  events = [];
  for (let i = 0; i < 5; i++) mgr.trackVideoEvent();
  engine.host.advance?.(1);
  // Counts 2 and 4 repeat the step below them, 1 and 3.
  expect(events.map((event) => event.split(' ')[0])).toEqual([1, 1, 3, 3, 5].map((count) => `_${count}v_openID`));
  // This makes 300 seconds, so the sixth video is reported twice.
  await play(60);
  events = [];
  mgr.trackVideoEvent();
  engine.host.advance?.(1);
  expect(events).toEqual(['_5v_openID friend-1', '_5m5v_openID friend-1']);
});
