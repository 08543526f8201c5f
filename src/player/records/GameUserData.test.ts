/*
 * Runs the player's record through real starts and compares its getters, the events it sends and
 * the JSON it stores. Each start reads one shared map that stands in for the disk, so a second
 * start over the same map plays the next launch. Both the map and the record live in module
 * variables, which are renewed before each test. Changes that must survive into a later start are
 * written with saveNow first.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { engine } from '@/engine';
import { EventMgr } from '@/framework';
import { type HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { EventName } from '../config/Config';
import { EvoluEventName, EvoTaskType, UseInfoKey } from '../config/EvoluEnum';
import { emVentrelEvent } from '../config/VentrelConfig';
import { PlayerMgr } from '../PlayerMgr';
import { fixture } from '../testing/fixture';
import { startPlayer } from '../testing/startPlayer';
import type { GameUserData } from './GameUserData';

/**
 * Has to match the record's gameKey: old saves are planted here and the written JSON is read back
 * from here.
 */
const KEY = 'Ventrel:udata';
const DAY = 86_400_000;
/**
 * Local noon keeps the day tests steady: an hour later is still the same day, and 24 hours later
 * is the next one even when the clocks change.
 */
const NOON = new Date(2024, 4, 10, 12).getTime();

let storage: Map<string, string>;
let user: GameUserData;
async function start(now = NOON): Promise<GameUserData> {
  // Replaces the shared variable too, so assertions after a restart look at the newly loaded
  // record and not at the one before it.
  user = (await startPlayer({ tables: fixture(), storage, now })).getUserData();
  return user;
}
/** Starts over what an older version saved. */
const startFrom = (state: object): Promise<GameUserData> => {
  // The state uses the short keys of aliseMap, such as E for ADNum, because that is how the JSON
  // is stored.
  storage.set(KEY, JSON.stringify(state));
  return start();
};
/**
 * The returned array keeps growing, so it has to be requested before the calls whose events are to
 * be counted.
 */
function heard(event: string): unknown[][] {
  const calls: unknown[][] = [];
  EventMgr.getInstance().on(event, calls, (...values: never[]) => void calls.push(values));
  return calls;
}

beforeEach(async () => {
  // The new map must come before the start, or the player would load what the previous test saved.
  storage = new Map();
  await start();
});

it('gives a new player the starting amounts and the first soldier', () => {
  expect(user.getIsNewUser()).toBe(true);
  expect([user.getGoldNum(), user.getDiamondNum(), user.getADNum()]).toEqual([50, 0, 0]);
  // Despite its name, isLock is true for a soldier the player has. The getters for dungeon, card
  // and world read the same way: true means open.
  expect(user.getRoleInfoList().map(({ id, isLock, stage }) => [id, isLock, stage])).toEqual([
    [1, true, 1],
    [2, false, 0],
    [3, false, 0],
  ]);
});

describe('purse', () => {
  it('announces every gain and every payment, and refuses what there is not enough for', () => {
    const calls = heard(EventName.RefreshGold);
    user.addGoldNum(10, { x: 1, y: 2 });
    // 50 + 10 makes 60, so 61 is refused and 60 empties the purse. The refused payment sends no
    // event, which is why only two are expected.
    expect([user.subGoldNum(61), user.subGoldNum(60), user.getGoldNum()]).toEqual([false, true, 0]);
    expect(calls).toEqual([
      [10, true, { x: 1, y: 2 }],
      [60, false],
    ]);
  });

  it.each([undefined, Number.NaN, -5, Number.POSITIVE_INFINITY])('refuses the amount %s', (amount) => {
    const calls = heard(EventName.RefreshDiamond);
    user.addDiamondNum(3);
    user.addDiamondNum(amount as number);
    // The single event belongs to the valid gain of 3. Without the check, paying -5 would raise
    // the diamonds to 8, and NaN would spoil the balance for good.
    expect([user.subDiamondNum(amount as number), user.getDiamondNum(), calls.length]).toEqual([false, 3, 1]);
  });
});

describe('levels and ages', () => {
  it('opens features on the way and stops at the cap', () => {
    const passed = heard(emVentrelEvent.PassLevel);
    user.passLevel();
    // -1 means that idle time hasn't begun; the second win replaces it with the current time.
    expect([user.getDungeonLock(), user.getOffLineTime()]).toEqual([false, -1]);
    user.passLevel();
    expect([user.getDungeonLock(), user.getCardLock(), user.getOffLineTime()]).toEqual([true, false, engine.now()]);
    user.passLevel(99);
    // One event for each passLevel call, however many levels it skips: three calls give three
    // events.
    expect([user.getCardLock(), user.getWorldLock(), user.getLevel(), passed.length]).toEqual([true, true, 10, 3]);
    user.subLevel(3);
    // 10 - 3 is 7, one more makes 8, and 8 + 5 is cut to the cap of 10.
    expect([user.addLevel(), user.addLevel(5), user.addLevel()]).toEqual([8, 10, 10]);
    user.setGMLevel(0);
    expect(user.getLevel()).toBe(1);
  });

  it('leaves the highest level one above the cap after the last win', () => {
    for (let i = 0; i < 12; i++) user.passLevel();
    // The extra step tells a player who has won level 10 from one who has only reached it.
    expect([user.getLevel(), user.getLevelMax()]).toEqual([10, 11]);
  });

  it('locks the soldiers of a new age and remembers the old ones', () => {
    user.lockRoleInfo(5); // a soldier's id works as its slot
    user.addFoodLevel();
    user.passLevel(3);
    user.upAge();
    const [, second, third] = user.getRoleInfoList();
    // Slot 2 was open, so it closes and notes age 1, which was left; slot 3 was never open and
    // keeps 0.
    expect([second.isLock, second.oldAge, third.oldAge, user.getFoodLevel()]).toEqual([false, 1, 0, 1]);
    expect([user.getAgeNum(), user.getGoldNum(), user.getLevelMax()]).toEqual([2, 50, 4]);
    user.evolveRoleInfo(2);
    expect([second.isLock, second.oldAge]).toEqual([true, 0]);
  });

  it('starts over in the next time line and counts ages on', () => {
    user.passLevel(3);
    user.addLuckNum();
    user.upTimeLine();
    user.upAge();
    expect([user.getTimeLineNum(), user.getLevelMax(), user.getGoldNum(), user.getLuckyNum()]).toEqual([2, 1, 0, 0]);
    // The index runs on across time lines: seven ages of the first plus age 2 of the second make
    // 9.
    expect([user.getAgeIndexID(), user.getLevelHighestMax(), user.isMaxTimeLimeAge(2, 2)]).toEqual([9, 5, true]);
  });

  it('raises attributes and their next tiers', () => {
    user.upRoleLevel(1, 2);
    user.upRoleLevel(1, 2);
    expect(user.getRoleInfo(1)?.level).toEqual([{ type: 2, lv: 2 }]);
    // With the flag, an owned attribute gives way to its next tier at level 1, here type 2 to type
    // 6. Type 3 isn't owned yet, so the same call adds it as it is.
    user.upRoleLevel(1, 2, true);
    user.upRoleLevel(1, 3, true);
    expect(user.getRoleInfo(1)?.level).toEqual([
      { type: 6, lv: 1 },
      { type: 3, lv: 1 },
    ]);
  });
});

describe('tasks', () => {
  it('pays a reached task once and goes on to the next', () => {
    const finished = heard(EvoluEventName.TaskFinish);
    user.getTaskReward(); // too early: nothing happens
    user.addTask(EvoTaskType.Task03, 5);
    user.addTask(EvoTaskType.Task01);
    expect([user.getTask(), finished.length]).toEqual([{ id: 1, type: 1, num: 1, max: 2, stage: 0 }, 0]);
    // 1 + 7 is cut to the goal of 2, and the finish is announced once.
    user.addTask(EvoTaskType.Task01, 7);
    expect([user.getTask()?.stage, user.getTask()?.num, finished.length]).toEqual([1, 2, 1]);
    user.getTaskReward();
    // By now task 2 is open and unfinished, so the second call pays nothing and the diamonds stay
    // at 5.
    user.getTaskReward();
    expect([user.getDiamondNum(), user.getTask()?.id, user.getTask()?.stage]).toEqual([5, 2, 0]);
  });

  it('compares some tasks with what the player has, and rests after the last', () => {
    for (let i = 0; i < 3; i++) user.upAge();
    user.addTask(EvoTaskType.Task01, 2);
    user.getTaskReward();
    // Nothing was added to this task: it is measured against the age, already 4, and shows at most
    // its goal of 2.
    expect(user.getTask()).toEqual({ id: 2, type: 7, num: 2, max: 2, stage: 1 });
    user.getTaskReward();
    expect([user.getTask()?.stage, user.getTask()?.stage, user.getDiamondNum()]).toEqual([2, 2, 12]);
  });
});

it('keeps the time at which a mission first reached its goal', async () => {
  user.setMainLineInfo(1);
  expect(user.UpgradeMainLineInfo()?.endTime).toBeUndefined();
  user.upAge();
  user.upAge();
  const reached = user.UpgradeMainLineInfo()?.endTime;
  await runHeadless(1);
  // Without this check the next comparison would also pass if both times were undefined.
  expect(reached).toBeGreaterThanOrEqual(NOON);
  expect(user.UpgradeMainLineInfo()?.endTime).toBe(reached);
});

describe('older saves', () => {
  it('keeps what it knows and what it does not, and fills what is missing', async () => {
    // Gold that once became "not a number" was stored as null; roles had the ids of soldiers.
    await startFrom({
      a: null,
      b: 7,
      i: 4,
      future: { x: 1 },
      g: [
        { id: 4, stage: 3 },
        { id: 5, isLock: true },
      ],
      B: 0,
    });
    expect([user.getGoldNum(), user.getDiamondNum(), user.getLevel(), user.getLevelMax()]).toEqual([50, 7, 1, 4]);
    // Ids 4 and 5 become slots 1 and 2, and slot 1 is open although the save doesn't say so.
    expect(user.getRoleInfoList().map(({ id, isLock, stage }) => [id, isLock, stage])).toEqual([
      [1, true, 3],
      [2, true, 0],
      [3, false, 0],
    ]);
    expect(user.getOffLineTime()).toBe(-1);
    user.saveNow();
    expect(JSON.parse(storage.get(KEY)!)).toMatchObject({ a: 50, b: 7, future: { x: 1 } });
  });

  it('opens features that are newer than the save', async () => {
    await startFrom({ h: 9, i: 9, s: true });
    expect([user.getDungeonLock(), user.getWorldLock(), user.getOffLineTime()]).toEqual([true, true, engine.now()]);
  });

  it.each([
    ['asks for more', 1, 1],
    ['asks for something else', 9, 0],
  ])('an open task goes on when a release %s', async (_, type, num) => {
    await startFrom({ h: 2, i: 2, q: { id: 1, type, num: 1, max: 50, stage: 0 } });
    // The goal comes from the tables, 2 instead of 50; progress is kept only if the type still
    // matches.
    expect(user.getTask()).toEqual({ id: 1, type: 1, num, max: 2, stage: 0 });
  });

  it('a late level of a short time line plays in an age of the first line', async () => {
    await startFrom({ k: 2, j: 2 });
    expect([2, 5].map((age) => user.getLandscapeCfg(age)?.name)).toEqual(['age2', 'age5']);
    // The second line has just two ages, so age 5 is taken from the first.
    expect([2, 5].map((age) => user.getLandscapeCfg(age)?.line)).toEqual([2, 1]);
  });

  it('brings level and age back into the tables', async () => {
    await startFrom({ k: 2, j: 9, h: 77, i: 77 });
    expect([user.getAgeNum(), user.getLevel(), user.getTimeLineAgeCfg()?.name]).toEqual([2, 5, 'age2']);
    await startFrom({ k: 40, j: 12 });
    expect([user.getAgeNum(), user.getLevelHighestMax()]).toEqual([7, 10]);
  });
});

describe('days and clocks', () => {
  it('counts the videos of a day', async () => {
    expect([user.getVideoTime(4), user.getVideoTime(99)]).toEqual([2, 9999]);
    // Three videos against a limit of 2 would leave -1; the getter stops at 0.
    for (let i = 0; i < 3; i++) user.AddVideoTime(4);
    user.saveNow();
    await start(NOON + 3600_000);
    expect(user.getVideoTime(4)).toBe(0);
    await start(NOON + DAY);
    expect(user.getVideoTime(4)).toBe(2);
  });

  it('begins idle time anew when the clock was set back', async () => {
    user.passLevel(5);
    user.saveNow();
    // The saved idle start now lies 30 days ahead, so it can't be used to measure elapsed time.
    await start(NOON - 30 * DAY);
    expect(user.getOffLineTime()).toBe(engine.now());
  });
});

it('counts by key, a first use with its own number', () => {
  user.addTimeByKey(UseInfoKey.LockTime, 5);
  user.addTimeByKey(UseInfoKey.LockTime, 5);
  // The first call starts the count at 5, the second adds just one: 6, not 10.
  expect(user.getTimeByKey(UseInfoKey.LockTime)).toBe(6);
});

it('keeps purchases when the player begins anew', () => {
  user.ChangeIsPastForever();
  user.addADNum(3);
  user.passLevel(5);
  PlayerMgr.getInstance().cleanData();
  // The same object can still be asked, because cleaning replaces the record's data and not the
  // record.
  expect([user.getLevel(), user.getGoldNum(), user.getADNum(), user.getIsPastForever()]).toEqual([1, 50, 3, true]);
});

it('has purchases on the disk at once', () => {
  let flushed = 0;
  (engine.host as HeadlessHost).storage.flush = async () => void flushed++;
  user.ChangeIsPastForever();
  user.changeIsPaySpeedUp();
  user.addADNum(10);
  // No saveNow here: each of the three calls has to flush by itself.
  expect([flushed, JSON.parse(storage.get(KEY)!)]).toEqual([3, expect.objectContaining({ 12: true, E: 10 })]);
});
