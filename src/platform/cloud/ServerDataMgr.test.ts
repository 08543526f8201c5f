/*
 * Plays the cloud save through on simulated phones that share one simulated server. Server, clock,
 * restart count and shown boxes are shared variables, set anew before each test; phones read and
 * change them, so the order of starts, play and stops in a test is its timeline. A phone keeps its
 * storage between runs, while each start builds the platform again and reads the records once the
 * cloud part calls back. The cases then compare gold on the phone with gold on the server, or
 * count restarts, boxes and requests.
 */
import { Services } from '@tools/services/Services';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { engine, type HttpAnswer, type HttpRequest, seededRandom } from '@/engine';
import { BaseData, CacheUtils } from '@/framework';
import { settled } from '@/host/HeadlessHost';
import type { MiniGameHost } from '../adapters/MiniGameHost';
import { Platform } from '../BasePlatform';
import { pass, startPlatform } from '../testing/startPlatform';
import { OvTrackSendQueue } from './OvTrackSendQueue';
import { ServerDataMgr } from './ServerDataMgr';
import { saveIn } from './saves';

const HOUR = 3600;

class Purse extends BaseData<{ gold: number }> {
  gameKey = 'Ventrel:udata';
  createData(): { gold: number } {
    return { gold: 0 };
  }
  override initData(): void {
    // As most records do: merely opening the game touches them.
    this.saveData();
  }
}

/** Minutes of play, each with a number of its own. */
class Diary extends BaseData<{ minutes: number[] }> {
  constructor(readonly gameKey: string) {
    super();
  }
  createData(): { minutes: number[] } {
    return { minutes: [] };
  }
  protected override example(): object {
    return { minutes: [0] };
  }
}

let server: Services;
/**
 * Milliseconds of the world outside the phones. Each start hands it to the platform; wait and stop
 * move it on.
 */
let clock: number;
let restarts: number;
let boxes: string[];
/**
 * Null means that the server has no such record, 0 that it has one without gold. Expectations
 * below rely on the difference.
 */
const inCloud = (host = 0): number | null => JSON.parse(server.saveOf(host).udata ?? 'null')?.gold ?? null;

beforeEach(() => {
  server = new Services();
  clock = Date.UTC(2026, 5, 1, 18);
  restarts = 0;
  boxes = [];
});

/** A phone: its storage stays from run to run. */
class Phone {
  readonly storage = new Map<string, string>();
  isOnline = true;
  /** Uploads until the network is gone. */
  uploads = Number.POSITIVE_INFINITY;
  purse = new Purse();

  constructor(readonly platform = Platform.WECHAT) {}

  /** Starts the game; the records are there as soon as it goes on. */
  async start(changed: MiniGameHost = {}): Promise<boolean> {
    const http = (request: HttpRequest): HttpAnswer => {
      // Cuts the network at the first upload beyond the number, before it is answered. With
      // uploads = 1 the first one passes, and the second takes the count to -1 and finds the phone
      // offline.
      if (request.url.endsWith('/saveData') && --this.uploads < 0) this.isOnline = false;
      return this.isOnline ? server.http(request) : { error: 'offline' };
    };
    const { platform, storage } = this;
    const prepare = (): void => {
      const host = (globalThis as Record<string, unknown>)[platform === Platform.WECHAT ? 'wx' : 'tt'] as MiniGameHost;
      const { showModal } = host;
      const tell: MiniGameHost['showModal'] = (box) => {
        boxes.push(box.content);
        showModal?.(box);
      };
      // The test's own changes come last, so they win over the functions set here.
      Object.assign(host, { showModal: tell, exit: () => {}, restart: () => restarts++ }, changed);
    };
    startPlatform({ platform, storage, http, now: clock, standIn: {}, prepare });
    let isStarted = false;
    // The purse is made inside the callback: read any earlier, it would show the save from before
    // the cloud part had its say.
    ServerDataMgr.getInstance().init(() => {
      isStarted = true;
      this.purse = new Purse();
      this.purse.getData();
    });
    // Longer than the 7 seconds after which a request is given up, so a start that goes on without
    // the server is seen as well.
    await this.wait(9);
    return isStarted;
  }

  /**
   * Goes in steps of five seconds, so that promises settle between timers. Each step counts as a
   * touch unless isPlayed is false; then play stops counting after the five minutes that
   * PlayedTime allows.
   */
  async wait(seconds: number, isPlayed = true): Promise<void> {
    for (let left = seconds; left > 0; left -= 5) {
      if (isPlayed) engine.touchedAt = engine.now();
      pass(Math.min(left, 5));
      await settled();
    }
    clock += seconds * 1000;
  }

  /**
   * The gold comes after the time has passed. The 31 seconds that follow are one more than the lag
   * of the upload, so with a network the change has reached the server on return.
   */
  async play(seconds: number, gold: number): Promise<void> {
    await this.wait(seconds);
    this.purse.data.gold += gold;
    this.purse.saveData();
    await this.wait(31);
  }

  /**
   * Hiding makes the game save, and two seconds leave time for the upload. Then a minute goes by
   * with the game closed. A test that leaves this out has the program killed.
   */
  async stop(): Promise<void> {
    engine.emit('hide');
    await this.wait(2);
    clock += 60_000;
  }
}

describe.each([
  [Platform.WECHAT, 0],
  [Platform.BYTEDANCE, 1],
])('on %s', (platform, number) => {
  it('keeps a copy, and gives it to a new phone', async () => {
    const phone = new Phone(platform);
    await phone.start();
    await phone.play(60, 7);
    expect(inCloud(number)).toBe(7);
    await phone.stop();
    const next = new Phone(platform);
    await next.start();
    expect(next.purse.data.gold).toBe(7);
    // It stays there without the server, too.
    await next.stop();
    next.isOnline = false;
    await next.start();
    expect(next.purse.data.gold).toBe(7);
  });
});

it('catches up after a day without a network, in the same run or in the next one', async () => {
  const phone = new Phone();
  phone.isOnline = false;
  expect(await phone.start()).toBe(true);
  await phone.play(HOUR, 5);
  // Null and not 0: after an hour offline the server has still not heard of this player.
  expect([phone.purse.data.gold, inCloud()]).toEqual([5, null]);
  phone.isOnline = true;
  await phone.wait(120);
  // No restart, because the server had nothing that went further; the phone's save simply goes up.
  expect([inCloud(), restarts]).toEqual([5, 0]);
  phone.isOnline = false;
  await phone.play(HOUR, 3);
  await phone.stop();
  phone.isOnline = true;
  await phone.start();
  await phone.wait(5);
  expect([phone.purse.data.gold, inCloud()]).toEqual([8, 8]);
});

/** Hours of play lie in the cloud; a new phone starts without a network. */
async function startFresh(): Promise<Phone> {
  const old = new Phone();
  await old.start();
  await old.play(2 * HOUR, 500);
  await old.stop();
  const fresh = new Phone();
  fresh.isOnline = false;
  await fresh.start();
  return fresh;
}

it('never puts a fresh start over months of play', async () => {
  const fresh = await startFresh();
  await fresh.play(600, 1);
  fresh.isOnline = true;
  await fresh.wait(60);
  // Ten minutes of play stand against two hours. The running game must not upload its 1 gold; it
  // restarts once, and the next start shows the 500.
  expect([inCloud(), restarts]).toEqual([500, 1]);
  await fresh.start();
  expect(fresh.purse.data.gold).toBe(500);
});

it('loses nothing to a new phone whose first start was short and had no network', async () => {
  const fresh = await startFresh();
  await fresh.stop();
  fresh.isOnline = true;
  await fresh.start();
  expect([fresh.purse.data.gold, inCloud()]).toEqual([500, 500]);
});

// Releases that did not count the play have left null; then the newer save may count, too.
it.each([
  [null, 600, 10, 7],
  [600, null, -10, 3],
  [null, 30 * HOUR, -10, 3],
  [null, null, 10, 3],
  [null, null, -10, 7],
])('%s seconds of play here, %s on the server, whose save is %i minutes newer: %i gold', async (...row) => {
  // In the first three rows one side alone has counted its play, and each result goes against the
  // clock: the uncounted save beats 600 seconds but loses to 30 hours. In the last two rows
  // neither has counted, and the newer save wins.
  const [here, there, minutes, expected] = row;
  const phone = new Phone();
  phone.storage.set('Ventrel:udata', JSON.stringify({ gold: 7, ovt: clock }));
  if (here) phone.storage.set('Ventrel:played', JSON.stringify({ seconds: here }));
  server.saveOf().udata = JSON.stringify({ gold: 3, ovt: clock + minutes * 60_000 });
  if (there) server.saveOf().played = JSON.stringify({ seconds: there });
  await phone.start();
  expect(phone.purse.data.gold).toBe(expected);
});

it.each([null, 'rubbish', { 'Ventrel:udata': null }])(
  'keeps its save when the server has %o for one',
  async (whole) => {
    const phone = new Phone();
    await phone.start();
    await phone.play(60, 7);
    await phone.stop();
    // Ten hours on the server against little more than a minute here: by the count alone the
    // server's save would win. As its whole can't be used, the phone must keep 7 and put it back
    // on the server.
    Object.assign(server.saveOf(), { udata: '{}', played: JSON.stringify({ seconds: 10 * HOUR, ovt: 1, whole }) });
    await phone.start();
    expect([phone.purse.data.gold, inCloud()]).toEqual([7, 7]);
  },
);

it('goes on where an older release, which knows single records only, has played on', async () => {
  const phone = new Phone();
  await phone.start();
  await phone.play(60, 7);
  await phone.stop();
  // Imitates the older release: the count goes up by 30 seconds and the gold from 7 to 9, while
  // the other fields of the played record are handed on unchanged. The next start has to take the
  // 9 from the single record.
  const { played, udata } = server.saveOf();
  const { seconds, ...rest } = JSON.parse(played!);
  server.saveOf().played = JSON.stringify({ ...rest, seconds: seconds + 30 });
  server.saveOf().udata = udata!.replace('7', '9');
  await phone.start();
  await phone.wait(5);
  expect([phone.purse.data.gold, inCloud()]).toEqual([9, 9]);
  // The phone's own record of play holds the count, not a copy of the save.
  expect(phone.storage.get('Ventrel:played')).not.toContain('gold');
});

it.each([
  ['an evening without a network', 3 * HOUR, 600, 100],
  ['a glance at the game', 60, 2 * HOUR, 20],
])('of two phones that both went on, %s counts for what it is', async (_, offline, online, expected) => {
  const one = new Phone();
  await one.start();
  await one.play(600, 0);
  await one.stop();
  const other = new Phone();
  await other.start();
  await other.stop();
  one.isOnline = false;
  await one.start();
  // Both phones set out from the same ten minutes. Afterwards gold isn't added up; the save with
  // more play wins as a whole: 3 hours beat 600 seconds, which gives 100, and 60 seconds lose to 2
  // hours, which gives 20.
  await one.play(offline, 100);
  await one.stop();
  await other.start();
  await other.play(online, 20);
  await other.stop();
  one.isOnline = true;
  await one.start();
  await one.wait(5);
  expect([one.purse.data.gold, inCloud()]).toEqual([expected, expected]);
});

it('whatever phones, clocks and the network do, every start has one save, whole, and the further one', async () => {
  const worlds = ['Ventrel:GameCardData', 'Ventrel_QQ:udata', 'Ventrel:gad_udata'];
  // Joins the minutes of all three records in order. A save mixed from two others then shows up as
  // a list that no single history has.
  const minutesIn = (save: Readonly<Record<string, string>>): number[] =>
    worlds.flatMap((key) => JSON.parse(save[key] ?? '{}').minutes ?? []).sort((a, b) => a - b);
  const minutesOn = ({ storage }: Phone): number[] => minutesIn(Object.fromEntries(storage));
  for (let seed = 1; seed <= 15; seed++) {
    const random = seededRandom(seed);
    const pick = (count: number): number => Math.floor(random() * count);
    // Each phone's clock runs 0, 1 or 2 days ahead, and keeps that error for the whole seed.
    const phones = [1, 2, 3].map(() => ({ phone: new Phone(), ahead: pick(3) * 24 * HOUR * 1000 }));
    server = new Services();
    /** For each minute all those of its save up to then. */
    const lived: number[][] = [];
    for (let visit = 0; visit < 10; visit++) {
      const { phone, ahead } = phones[pick(3)]!;
      phone.isOnline = random() < 0.7;
      phone.uploads = random() < 0.5 ? pick(12) : Number.POSITIVE_INFINITY;
      // What could be known before the start: the phone's own minutes and, with a network, those
      // on the server. The start may not come up with noticeably less than the longer one.
      const known = [minutesOn(phone), phone.isOnline ? minutesIn(saveIn(server.saveOf())) : []];
      clock += ahead;
      await phone.start();
      let minutes = minutesOn(phone);
      const place = `seed ${seed}, visit ${visit}`;
      // The last minute names the history it belongs to, and lived holds that history in full, so
      // a lost or foreign minute fails here. An empty save looks up -1 and must be empty.
      expect(minutes, place).toEqual(lived[minutes.at(-1) ?? -1] ?? []);
      // Some minutes are played without an entry.
      expect(minutes.length, place).toBeGreaterThanOrEqual(Math.max(...known.map(({ length }) => length)) - 3);
      const before = restarts;
      for (let left = pick(15); left > 0; left--) {
        if (random() < 0.1) phone.isOnline = !phone.isOnline;
        await phone.wait(60);
        // After a restart the records in hand no longer count, so this visit plays no further
        // minutes.
        if (restarts > before) break;
        const diary = new Diary(worlds[pick(3)]!);
        diary.getData();
        // Numbers run through all phones of a seed. If 5 minutes have been lived so far, this one
        // is number 5, and lived[5] becomes this save's earlier minutes followed by 5.
        diary.data.minutes.push(lived.length);
        diary.saveData();
        minutes = [...minutes, lived.length];
        lived.push(minutes);
      }
      // Else the program is killed.
      if (random() < 0.7) await phone.stop();
      // Takes the phone's error out again, so that the next visit adds its own to the true time.
      clock -= ahead;
    }
  }
});

it.each(['refuse', 'rubbish', 'down'] as const)('a write that ends in "%s" leaves the save whole', async (fault) => {
  const phone = new Phone();
  await phone.start();
  server.faults.set('/saveData', fault);
  await phone.play(60, 4);
  await phone.stop();
  // Null and 0 are equally good here: what matters is that the 4 hasn't arrived, while the phone
  // still has it.
  expect([phone.purse.data.gold, inCloud() ?? 0]).toEqual([4, 0]);
  server.faults.clear();
  await phone.start();
  await phone.wait(5);
  expect([phone.purse.data.gold, inCloud()]).toEqual([4, 4]);
});

it.each(['refuse', 'rubbish', 'down'] as const)('the game starts when the load ends in "%s"', async (fault) => {
  server.faults.set('/loginData', fault);
  const phone = new Phone();
  expect(await phone.start()).toBe(true);
  await phone.play(60, 4);
  // A copy that couldn't be read must not be written over, so after a failed load no save is sent
  // at all.
  expect(server.asked.some(({ path }) => path === '/saveData')).toBe(false);
});

it('starts when the host never answers the login, and asks for nobody’s save', async () => {
  const phone = new Phone();
  expect(await phone.start({ login: () => {} })).toBe(true);
  expect(await new Phone().start({ login: ({ fail }) => fail?.({ errMsg: 'no' }) })).toBe(true);
  // The platform's own question at the start is left out of the count. Any other request would be
  // one made without knowing the player.
  expect(server.asked.filter(({ path }) => path !== '/getPlatformInfo4')).toEqual([]);
});

it('ends the game of a phone whose player has logged in on another one', async () => {
  const [one, other] = [new Phone(), new Phone()];
  await one.start();
  const exit = vi.fn();
  // Set after the start, because the start puts an exit of its own on the host.
  Object.assign((globalThis as unknown as { wx: MiniGameHost }).wx, { exit });
  // Another phone has logged in.
  server.http({ method: 'GET', url: '/loginData?thirdId=player-1&platform=0' });
  await one.play(60, 9);
  // However many saves are refused, one box appears and the game is closed once. The 0 comes from
  // the record made at the start; the 9 has not got through.
  expect([boxes, exit.mock.calls.length, inCloud()]).toEqual([['账号在其他设备登录，此设备将强制下线'], 1, 0]);
  await other.start();
  expect(other.purse.data.gold).toBe(0);
});

it('a phone that is left lying under that notice gains nothing on the one that is played', async () => {
  const [one, other] = [new Phone(), new Phone()];
  await one.start();
  await one.play(600, 5);
  server.http({ method: 'GET', url: '/loginData?thirdId=player-1&platform=0' });
  // Two hours without a touch must not count as two hours of play. Otherwise they would outweigh
  // the other phone's hour, and 5 would stand in place of 5 + 100.
  await one.wait(2 * HOUR, false);
  await one.stop();
  await other.start();
  await other.play(HOUR, 100);
  await other.stop();
  await one.start();
  expect(one.purse.data.gold).toBe(105);
});

it('a game that was left open gains nothing on a phone that is played without a network', async () => {
  const [desk, phone] = [new Phone(), new Phone()];
  await desk.start();
  await desk.play(60, 1);
  // Of these three hours at most the first minutes count. The phone's hour offline is therefore
  // the further save, although both started from nothing and the other one reached the server
  // first.
  await desk.wait(3 * HOUR, false);
  await desk.stop();
  phone.isOnline = false;
  await phone.start();
  await phone.play(HOUR, 100);
  await phone.stop();
  phone.isOnline = true;
  await phone.start();
  expect(phone.purse.data.gold).toBe(100);
});

it.each([
  ['accepts', null, [0, 1, null]],
  ['refuses', 'refuse', [6, 0, 6]],
] as const)('a wipe that the server %s', async (_, fault, expected) => {
  // The expected values are the gold after the next start, the number of restarts and the gold on
  // the server after the wipe. A refused wipe changes none of them.
  const phone = new Phone();
  await phone.start();
  await phone.play(60, 6);
  if (fault) server.faults.set('/remove', fault);
  phone.purse.saveNow();
  const heard = vi.fn();
  ServerDataMgr.getInstance().clearAllData(heard);
  await phone.wait(1);
  // The player is told in both cases, but only an accepted wipe restarts the game.
  expect([boxes.length, restarts, heard.mock.calls[0]?.[0]]).toEqual([1, expected[1], !fault]);
  expect(inCloud()).toBe(expected[2]);
  await phone.stop();
  await phone.start();
  expect([phone.purse.data.gold, restarts]).toEqual(expected.slice(0, 2));
});

it.each([
  ['stands on the disk', true],
  ['can’t be written', false],
])('restarts when the wipe %s, and not before', async (_, isWritten) => {
  const phone = new Phone();
  await phone.start();
  let answer = (): void => {};
  // The test settles this promise itself, so it can look at the restarts while the write is still
  // open. A failed write must lead to the restart too, or the game would hang after the wipe.
  engine.host.storage.flush = () => new Promise((done, fail) => (answer = isWritten ? done : fail));
  ServerDataMgr.getInstance().clearAllData();
  await phone.wait(1);
  expect(restarts).toBe(0);
  answer();
  await settled();
  expect(restarts).toBe(1);
});

it('loses nothing to a server that wiped without a word, and then heard of one record only', async () => {
  const phone = new Phone();
  await phone.start();
  await phone.play(60, 6);
  server.faults.set('/remove', 'silent');
  // Does by hand what the silent server is meant to have done: its records are gone, yet no answer
  // has come. The single upload then leaves it with one record out of several, which the next
  // start must not take for the further save. The phone's 6 + 3 = 9 has to win.
  for (const key of Object.keys(server.saveOf())) delete server.saveOf()[key];
  phone.uploads = 1;
  ServerDataMgr.getInstance().clearAllData();
  await phone.play(60, 3);
  await phone.stop();
  phone.uploads = Number.POSITIVE_INFINITY;
  phone.isOnline = true;
  await phone.start();
  await phone.wait(5);
  expect([phone.purse.data.gold, inCloud()]).toEqual([9, 9]);
});

it('who begins anew stays a new player, whatever lies on another phone', async () => {
  const [phone, tablet] = [new Phone(), new Phone()];
  await phone.start();
  await phone.play(HOUR, 500);
  await phone.stop();
  await tablet.start();
  await tablet.play(HOUR, 500);
  await tablet.stop();
  await phone.start();
  // The tablet still holds two hours and 1000 gold, against one minute and 7 gold in the new game.
  // By play alone the old save would come back, so the wipe has to count for more than the time.
  ServerDataMgr.getInstance().clearAllData();
  await phone.wait(5);
  await phone.start();
  await phone.play(60, 7);
  await phone.stop();
  await tablet.start();
  await tablet.stop();
  await phone.start();
  expect([tablet.purse.data.gold, phone.purse.data.gold]).toEqual([7, 7]);
});

it('lags behind by half a minute at most, also with a record that changes no more', async () => {
  const phone = new Phone();
  await phone.start();
  // Two changes one second apart, then none. The second must not wait for a third to take it
  // along.
  for (const gold of [1, 2]) {
    phone.purse.data.gold = gold;
    phone.purse.saveData();
    await phone.wait(1);
  }
  await phone.wait(30);
  expect(inCloud()).toBe(2);
});

it('leaves the phone alone that is being played while it is in the background itself', async () => {
  const phone = new Phone();
  phone.isOnline = false;
  await phone.start();
  await phone.stop();
  phone.isOnline = true;
  await phone.wait(120);
  // Hidden for two minutes with the network back, the phone has asked for nothing. Once it is
  // shown again, the load follows within the 31 seconds.
  expect(server.asked).toEqual([]);
  engine.emit('show');
  await phone.wait(31);
  expect(server.asked.map(({ path }) => path)).toContain('/loginData');
});

it('keeps the player’s id to itself', async () => {
  const phone = new Phone(Platform.BYTEDANCE);
  const lines: unknown[][] = [];
  const log = vi.spyOn(engine.log, 'info').mockImplementation((...line) => void lines.push(line));
  await phone.start();
  await phone.play(60, 1);
  log.mockRestore();
  expect(phone.storage.get('igame_openId')).toBeTruthy();
  const asked = server.asked.filter(({ path }) => path === '/getOpenId').length;
  await phone.start();
  // The second start finds the id in the storage and needn't ask the server again.
  expect(server.asked.filter(({ path }) => path === '/getOpenId')).toHaveLength(asked);
  // Everything stored and everything logged, in one text: neither the player's id nor a login code
  // may be readable in it.
  const clear = [...phone.storage.values(), JSON.stringify(lines)].join();
  expect(clear).not.toMatch(/player-1|login-\d/);
});

it('sends the last of several saves of one record, and tells its first owner', () => {
  startPlatform();
  const sent: unknown[] = [];
  engine.host.http = ({ body }, done) => {
    sent.push(JSON.parse(body!));
    engine.host.setTimeout(() => done({ status: 200, text: '{"code":0}' }), 1000);
  };
  const heard: string[] = [];
  for (const [key, value] of [
    ['udata', 1],
    ['guide', 1],
    ['udata', 2],
    ['udata', 3],
  ] as const) {
    const callback = (): void => void heard.push(`${key}${value}`);
    OvTrackSendQueue.getInstance().enqueue({ key, value }, '/saveData', { callback });
  }
  pass(5);
  // When the queue first runs, all four are waiting. It takes udata with 1, gives it the value 3
  // of the last one and drops 2 and 3, then sends guide. The callbacks of the dropped ones stay
  // silent.
  expect([sent, heard]).toEqual([
    [
      { key: 'udata', value: 3 },
      { key: 'guide', value: 1 },
    ],
    ['udata1', 'guide1'],
  ]);
});

it('does nothing on hosts without a copy', () => {
  startPlatform({ platform: Platform.GOOGLE });
  const heard = vi.fn();
  const cloud = ServerDataMgr.getInstance();
  cloud.init(heard);
  cloud.saveData('udata', '{"gold":1}', heard);
  // Both calls are answered although nothing is sent, so the game needn't know whether its host
  // has a copy.
  expect([heard.mock.calls.length, cloud.getNeedSaveServer(), CacheUtils.getServerData('udata')]).toEqual([
    2,
    false,
    null,
  ]);
});
