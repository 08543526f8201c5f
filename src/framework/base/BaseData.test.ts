/*
 * Loads and saves records on a headless engine, with a plain Map as the disk, and checks what
 * survives a restart. boot() drops the engine's state and the single instances but keeps the Map,
 * so a record loaded after it has only the stored texts to go by. Texts put into the Map by hand
 * stand for damaged, foreign or cleared saves. A change reaches the Map when runHeadless lets time
 * pass, or at once through saveNow() or the 'hide' event.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { engine } from '@/engine';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { CLEARDATA } from '../Appcfg';
import { EventMgr } from '../manager/EventMgr';
import { resetInstances } from '../ovcm/OVCMSingleBase';
import { services } from '../services';
import { BaseData } from './BaseData';
import { SegBaseData } from './SegBaseData';

interface State {
  gold: number;
  roles: { id: number; open?: boolean }[];
  name?: string;
}

/**
 * gold and id have short keys, roles and name have none, so a new purse is stored as
 * {"a":5,"roles":[{"b":1}]} plus its time.
 */
class Purse extends BaseData<State> {
  gameKey = 'Game:udata';
  override aliseMap: Record<string, string> = { gold: 'a', id: 'b' };
  loads: boolean[] = [];
  createData(): State {
    return { gold: 5, roles: [{ id: 1 }] };
  }
  override initData(isNew: boolean): void {
    // The result doesn't matter: the call throws when roles isn't a list, so a load that let such
    // a state through would fail here.
    this.data.roles.at(-1);
    this.loads.push(isNew);
  }
}

let storage: Map<string, string>;
let tips: string[];
const KEY = 'Game:udata';

/** The program starts (again) over what the storage holds. */
function boot(): void {
  engine.reset();
  // An old SaveQueue would still list the earlier record, and the next one loaded would share its
  // state instead of reading the storage.
  resetInstances();
  engine.log.level = 'off';
  engine.start(new HeadlessHost({ storage }));
}
function load<T extends BaseData<object>>(record: T): T {
  record.getData();
  return record;
}

beforeEach(() => {
  storage = new Map();
  tips = [];
  services.tip = (text) => void tips.push(text);
  services.cloud = { needSave: () => false, get: () => null, save: () => {} };
  boot();
});

it('starts anew once, and gives back the state of the last save afterwards', async () => {
  const first = load(new Purse());
  expect([first.loads, first.isNewUser, first.data.gold]).toEqual([[true], true, 5]);
  first.data.roles.push({ id: 2, open: true });
  first.data.name = 'a';
  first.saveData();
  await runHeadless(0.3);
  const { ovt, ...stored } = JSON.parse(storage.get(KEY)!);
  expect(stored).toEqual({ a: 5, roles: [{ b: 1 }, { b: 2, open: true }], name: 'a' });
  expect(ovt).toBeGreaterThan(0);
  boot();
  const second = load(new Purse());
  expect([second.loads, second.isNewUser]).toEqual([[false], false]);
  expect(second.data).toEqual({ gold: 5, roles: [{ id: 1 }, { id: 2, open: true }], name: 'a' });
});

it('writes many changes together, and purchases at once', async () => {
  const purse = load(new Purse());
  let writes = 0;
  const { set } = engine.host.storage;
  engine.host.storage.set = (key, text) => {
    if (key === KEY) writes++;
    set(key, text);
  };
  for (let i = 0; i < 60; i++) {
    purse.data.gold++;
    purse.saveData();
    await runHeadless(1 / 60);
  }
  // Sixty changes in one second with 250 ms between writes: about 0, 250, 500, 750 and 1000 ms
  // make five. The copy has its own key and isn't counted.
  expect(writes).toBeLessThanOrEqual(5);
  purse.data.gold = 99;
  purse.saveNow();
  expect(JSON.parse(storage.get(KEY)!).a).toBe(99);
  purse.data.gold = 100;
  purse.saveData();
  engine.emit('hide');
  expect(JSON.parse(storage.get(KEY)!).a).toBe(100);
});

describe('a stored text that can not be used', () => {
  it.each([
    ['of another record', '{"level":3,"cards":[]}'],
    ['cut off', '{"a":7,"ro'],
    ['of another kind', '[1,2,3]'],
    ['of another record', '{"a":"7","roles":5,"ovt":1}'],
    ['gone', null],
  ])('falls back to the last good copy (%s)', (_, text) => {
    const purse = load(new Purse());
    purse.data.gold = 42;
    purse.saveNow();
    if (text === null) storage.delete(KEY);
    else storage.set(KEY, text);
    boot();
    const saved = load(new Purse());
    expect(saved.data.gold).toBe(42);
    saved.saveNow();
    // The save above has rewritten both the entry and its copy, so the spoilt text can only come
    // from the key where putAside() left it.
    if (text) expect([...storage.values()]).toContain(text);
  });

  it('falls back to it, too, when the record can not begin with the text', () => {
    class Strict extends Purse {
      override initData(isNew: boolean): void {
        if (this.data.name === 'nobody') throw new Error('who is that?');
        super.initData(isNew);
      }
    }
    const purse = load(new Strict());
    purse.data.gold = 42;
    purse.saveNow();
    // This text parses; it is initData() that objects to the name. Its time of 1 has to differ
    // from the copy's, because with equal times the error is thrown on and the copy isn't tried.
    const text = JSON.stringify({ a: 7, roles: [], name: 'nobody', ovt: 1 });
    storage.set(KEY, text);
    boot();
    const saved = load(new Strict());
    expect(saved.data).toEqual(purse.data);
    saved.saveNow();
    expect([...storage.values()]).toContain(text);
  });

  it.each([0, 1])('stays as it is when the program is at fault (with %s copies)', async (copies) => {
    class Faulty extends Purse {
      override initData(): void {
        throw new Error('fault of a release');
      }
    }
    const text = JSON.stringify({ a: 42, roles: [], ovt: 1 });
    storage.set(KEY, text);
    // With the same time as the entry this copy is no better, so the error is passed on just as
    // without one.
    if (copies) storage.set(`${KEY}#copy`, text);
    expect(() => load(new Faulty())).toThrow('fault of a release');
    engine.emit('hide');
    expect(storage.get(KEY)).toBe(text);
  });

  it('starts anew without a copy, and for a cleared record', () => {
    storage.set(KEY, '{"a":');
    expect(load(new Purse()).isNewUser).toBe(true);
    const purse = load(new Purse());
    purse.saveNow();
    // saveNow() has left a good copy, but a text of two characters counts as cleared, and then
    // read() doesn't look at the copy.
    storage.set(KEY, '{}');
    boot();
    expect(load(new Purse()).isNewUser).toBe(true);
  });
});

it('tries a failed write again and tells the player once', async () => {
  const purse = load(new Purse());
  const { set } = engine.host.storage;
  engine.host.storage.set = () => {
    throw new Error('full');
  };
  purse.saveData();
  // The first write and the retry 5000 ms later both fail in these 6 seconds; the next retry, at
  // about 10, falls into the 5 seconds below, when set works again.
  await runHeadless(6);
  expect(storage.size).toBe(0);
  expect(tips).toHaveLength(1);
  engine.host.storage.set = set;
  await runHeadless(5);
  expect(JSON.parse(storage.get(KEY)!).a).toBe(5);
  expect(tips).toHaveLength(1);
});

it.each([
  ['says so', () => engine.host.storage.onError?.(new Error('full'))],
  ['fails to write', () => Object.assign(engine.host.storage, { flush: () => Promise.reject(new Error('full')) })],
])('tells the player when the disk %s', async (_, fail) => {
  // Loading comes first because it creates the SaveQueue, whose constructor hooks into
  // storage.onError.
  const purse = load(new Purse());
  fail();
  purse.saveNow();
  await runHeadless(0.1);
  expect(tips).toHaveLength(1);
});

it('writes nothing between a wipe and the restart, and everything after a refused one', async () => {
  const purse = load(new Purse());
  purse.saveData();
  EventMgr.getInstance().emit(CLEARDATA, true);
  storage.clear();
  purse.saveNow();
  // This record wasn't enlisted when the wipe began; enlist() hands it the pause while it loads,
  // so it writes nothing either.
  load(Object.assign(new Purse(), { gameKey: 'Game:late' })).saveNow();
  await runHeadless(1);
  expect(storage.size).toBe(0);
  EventMgr.getInstance().emit(CLEARDATA, false);
  for (const key of [KEY, 'Game:late']) expect(JSON.parse(storage.get(key)!).a).toBe(5);
});

it('shares the state between records over one entry, unless their aliases differ', () => {
  const one = load(new Purse());
  const other = load(new Purse());
  other.data.gold = 8;
  expect([one.data.gold, other.loads]).toEqual([8, [false]]);
  other.saveNow();
  class Reader extends BaseData<object> {
    gameKey = KEY;
    createData(): object {
      return {};
    }
  }
  // With other aliases the Reader finds no twin and reads the entry itself; its empty createData()
  // leaves nothing to heal, so the short keys show.
  expect(load(new Reader()).data).toEqual({ a: 8, roles: [{ b: 1 }] });
});

it.each([
  ['that is not loaded yet', (record: Purse) => record.saveNow()],
  [
    'that only looks',
    (record: Purse) => {
      // Read-only records aren't enlisted, so the rewrite after the refused wipe stores the
      // purse's 99 and not this 7.
      record.isReadOnly = true;
      record.aliseMap = {};
      load(record).data.gold = 7;
      record.saveNow();
      EventMgr.getInstance().emit(CLEARDATA, true);
      EventMgr.getInstance().emit(CLEARDATA, false);
    },
  ],
])('never writes a record %s', async (_, misuse) => {
  const purse = load(new Purse());
  purse.data.gold = 99;
  purse.saveNow();
  misuse(new Purse());
  await runHeadless(0.3);
  boot();
  expect(load(new Purse()).data.gold).toBe(99);
});

it('sends a copy to the server now and then, and what is left when the game is hidden', async () => {
  const uploads: number[] = [];
  const save = (_: string, text: string): void => void uploads.push(JSON.parse(text).a);
  services.cloud = { needSave: () => true, get: () => null, save };
  const purse = load(new Purse());
  for (let i = 0; i < 8; i++) {
    purse.data.gold = i;
    purse.saveData();
    await runHeadless(1);
  }
  // The first save finds preTime at 0 and uploads; the seven after it fall within invertTime (10
  // or 30 seconds) and are only stored locally. Hiding is urgent and sends the last value.
  expect(uploads).toEqual([0]);
  engine.emit('hide');
  expect(uploads).toEqual([0, 7]);
});

it('keeps curious eyes out of an enciphered record', () => {
  class Secret extends Purse {
    override ecrypt = true;
  }
  const purse = load(new Secret());
  purse.data.name = 'me';
  purse.saveNow();
  boot();
  expect(load(new Secret()).data).toEqual(purse.data);
  expect([...storage.values()].join()).not.toContain('me');
});

describe('a long list over several entries', () => {
  class Diary extends SegBaseData<{ name: string; days: { id: number }[] }> {
    gameKey = 'Game:diary';
    ListName = 'days' as const;
    override aliseMap = { days: 'd', id: 'i' };
    override seg = { maxNum: 2 };
    createData(): { name: string; days: { id: number }[] } {
      return { name: 'me', days: [] };
    }
  }

  it('comes back whole, also when it is enciphered, and never longer than it was', () => {
    for (const ecrypt of [false, true]) {
      for (const length of [5, 3, 0, 4]) {
        storage.clear();
        const diary = load(Object.assign(new Diary(), { ecrypt }));
        diary.data.days = Array.from({ length: 7 }, (_, id) => ({ id }));
        diary.saveNow();
        // A shorter list goes over seven days: with length 3, days 3 to 6 must not come back from
        // what the longer save left behind.
        diary.data.days.length = length;
        diary.saveNow();
        boot();
        expect(load(Object.assign(new Diary(), { ecrypt })).data).toEqual(diary.data);
        // Otherwise the next round's first Diary would find the one just loaded in the queue and
        // share its state.
        boot();
      }
    }
  });

  it('falls back to the copy when one entry is damaged', () => {
    const diary = load(new Diary());
    diary.data.days = Array.from({ length: 5 }, (_, id) => ({ id }));
    diary.saveNow();
    storage.set('Game:diary1', '{"list":[');
    boot();
    expect(load(new Diary()).data.days).toHaveLength(5);
  });
});
