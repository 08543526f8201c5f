/*
 * Plays through restarts and clock changes and checks what the player's records hold afterwards.
 * Each test begins with an empty storage and a player started at noon. A restart goes through
 * start, which gives the same storage to a new player at a chosen time, so what survives has been
 * read back from there. Helpers ask for the current player on every call, because a restart
 * replaces it.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { engine } from '@/engine';
import { runHeadless } from '@/host/HeadlessHost';
import type { PlayerMgr } from '../PlayerMgr';
import { fixture } from '../testing/fixture';
import { startPlayer } from '../testing/startPlayer';

// A place where a clock change makes one day of the year an hour shorter, and another one longer.
process.env.TZ = 'Europe/Berlin';
const HOUR = 3600_000;
/**
 * Months count from 0, so this is 10 May. Noon leaves room to add an hour without reaching another
 * day.
 */
const NOON = new Date(2024, 4, 10, 12).getTime();

let storage: Map<string, string>;
let player: PlayerMgr;
async function start(now = NOON): Promise<PlayerMgr> {
  // The user record of the player who is about to be replaced is written first, or its latest
  // changes could be missing after the restart.
  player?.getUserData().saveNow();
  player = await startPlayer({ tables: fixture(), storage, now });
  return player;
}
/**
 * Writes a record past the player, so the state has to use the short keys of the stored form.
 */
const save = (name: string, state: object) => storage.set(`Ventrel:${name}`, JSON.stringify(state));

beforeEach(async () => {
  storage = new Map();
  player = await startPlayer({ tables: fixture(), storage, now: NOON });
});

describe('cards', () => {
  const cards = () => player.getCardData();

  it('opens the free slots, also for an older save without slots', async () => {
    expect([1, 2, 3].map((id) => cards().getBattleSlot(id)?.isUnlocked)).toEqual([true, undefined, true]);
    save('GameCardData', { a: [{ id: 1, level: 1, has: 1, hasSum: 1 }], f: [] });
    player = await startPlayer({ tables: fixture(), storage, now: NOON });
    expect([cards().getUnlockBattleNum(), cards().getCard(1)?.has, cards().getCardLevel()]).toEqual([2, 1, 1]);
  });

  it('spends copies on levels until the top', () => {
    // The number only tells whether to add a copy, and each addCard adds one. upCard thus meets 0,
    // 1 and 2 copies; the third call spends both, which leaves has at 0 and hasSum at 2.
    const raised = [0, 1, 2].map((copies) => {
      if (copies) cards().addCard(1);
      return cards().upCard(1);
    });
    expect([raised, cards().getCard(1)]).toEqual([[false, false, true], { id: 1, level: 2, has: 0, hasSum: 2 }]);
    cards().addCard(1);
    expect([cards().upCard(1), cards().canGetCard()]).toEqual([false, true]);
    for (let i = 0; i < 3; i++) cards().addCard(2);
    expect(cards().canGetCard()).toBe(false);
  });

  it('puts cards into slots and out again', () => {
    cards().goBattle(1, 3);
    cards().goBattle(9, 4);
    // The order counts: slot 1 is taken and slot 2 still closed, so 3 is the empty one. The second
    // video then opens slot 2, which the next goBattle needs. Card 4 went to slot 9, which doesn't
    // exist, and is in no battle.
    expect([cards().getEmptyBattleId(), cards().addBattleVideoNum(2, 2), cards().addBattleVideoNum(2, 2)]).toEqual([
      3,
      false,
      true,
    ]);
    cards().goBattle(2, 5);
    expect([cards().getBattleCards(), cards().isInBattle(4)]).toEqual([[3, 5], false]);
    cards().unloadBattleByCardId(3);
    expect(cards().getBattleCards()).toEqual([5]);
  });

  it('gains one draw level at a time and keeps the rest', () => {
    // The first level costs 10: 35 - 10 leaves 25. Adding 0 is enough to gain the next one for 20,
    // which leaves 5. The 100 that follow only pile up to 105, as the level stays at 3.
    expect([cards().addCardLevelEx(35), cards().getCardLevelEx(), cards().addCardLevelEx(0)]).toEqual([2, 25, 3]);
    expect([cards().addCardLevelEx(100), cards().getCardLevelEx()]).toEqual([3, 105]);
  });
});

describe('the day', () => {
  it('starts all daily counters over, but not what was won', async () => {
    const use = () => {
      const daily = player.getDailyData();
      daily.addGoldTimes();
      daily.addDailyMaterials(1);
      daily.addCardVideo(3);
      daily.addTenTimes(2);
      daily.addTenGet(1);
      daily.getShopDaily();
      daily.passDailyMaterials(1, 4);
      // A lower pass after a higher one must not replace it: the expected value stays 4.
      daily.passDailyMaterials(1, 2);
      daily.addVideoTime();
      daily.getReward(1);
      player.getSignData().addLuckyNum();
    };
    const counts = () => {
      const daily = player.getDailyData();
      const used = [daily.getGoldTimes(), daily.getDailyMaterials(1), daily.getCardVideos(3), daily.getTenTimes(2)];
      const { videoTime, getNum } = daily.getVideoTime();
      const more = [daily.getTenGet(1), player.getSignData().getLuckyNumValue(), videoTime, getNum];
      return [...used, ...more, daily.getDailyMaterialsPass(1)];
    };
    use();
    use();
    await start(NOON + HOUR);
    // Everything was used twice, so the counts are 2; the last number is the best pass, not a
    // count. An hour later it is still the same day.
    expect(counts()).toEqual([2, 2, 2, 2, 2, 2, 2, 2, 4]);
    expect(player.getDailyData().getShopInfo()).toMatchObject({ day: 1, isGet: true });
    await start(NOON + 24 * HOUR);
    expect(counts()).toEqual([0, 0, 0, 0, 0, 0, 0, 0, 4]);
    expect(player.getDailyData().getShopInfo()).toMatchObject({ day: 2, isGet: false });
  });

  it('also begins while the game is open, and then only once', async () => {
    // One second before midnight, so that the day can change without a restart.
    await start(new Date(2024, 4, 10, 23, 59, 59).getTime());
    player.getSignData().addLuckyNum();
    player.getDailyData().addGoldTimes();
    player.getUserData().AddVideoTime(4);
    player.getUserData().setTodayVideoNum(7);
    const counts = () => [
      player.getSignData().getLuckyNumValue(),
      player.getDailyData().getGoldTimes(),
      player.getUserData().getVideoTime(4),
    ];
    player.upTime(1);
    expect(counts()).toEqual([1, 1, 1]);
    // Two seconds bring the clock to 00:00:01. The daily counts fall to 0, while the third goes
    // from 1 to 2 and today's 7 videos become those of the last day.
    await runHeadless(2);
    player.upTime(1);
    expect([counts(), player.getUserData().getLastDayVideoNum()]).toEqual([[0, 0, 2], 7]);
    player.getSignData().addLuckyNum();
    await start(engine.now() + HOUR);
    // The restart falls in the day that has already begun, so the new turn of the wheel is kept.
    // The login days are 2: one from the first start, one from midnight.
    expect([counts(), player.getLoginData().getLoginDay()]).toEqual([[1, 0, 2], 2]);
  });

  it('is a day also when the clock change takes an hour from it', async () => {
    // On 31 March 2024 the clocks went forward.
    await start(new Date(2024, 2, 31, 0, 30).getTime());
    // Only 22 hours and 40 minutes after the start before, yet a new calendar day. Dividing the
    // elapsed time by 24 hours would miss it.
    await start(new Date(2024, 3, 1, 0, 10).getTime());
    expect(player.getLoginData().isSecondDayLogin()).toBe(true);
    // Two midnights lie between these times, though just 24 hours and 10 minutes pass.
    expect(player.getLoginData().dayDiff(new Date(2024, 2, 30, 23).getTime(), engine.now())).toBe(2);
  });

  it('does not stand still after the clock was set forward and back', async () => {
    await start(NOON + 300 * 24 * HOUR);
    player.getDailyData().addGoldTimes();
    await start(NOON);
    // Going back 300 days makes followDay take the earlier day as the current one. passDay answers
    // false for it, so the counter keeps its 1; the day after counts as new again.
    expect([player.getDailyData().getGoldTimes(), player.getLoginData().isSecondDayLogin()]).toEqual([1, false]);
    await start(NOON + 24 * HOUR);
    expect([player.getDailyData().getGoldTimes(), player.getLoginData().isSecondDayLogin()]).toEqual([0, true]);
  });
});

it('signs each day once, one more after that, and begins again after the seventh', async () => {
  const days: number[] = [];
  for (let day = 0; day < 9; day++) {
    await start(NOON + day * 24 * HOUR);
    const sign = player.getSignData();
    // The extra day is refused before today's is signed, and a second signing changes nothing.
    expect([sign.getSevenMoreOneDay(), sign.signSeven(), sign.signSeven()]).toEqual([false, true, false]);
    days.push(sign.getSevenSignDay());
  }
  expect(days).toEqual([1, 2, 3, 4, 5, 6, 7, 1, 2]);
  // Day 8 was signed in the loop, so only the extra day counts there: 2 becomes 3. Day 9 adds
  // both, 4 and 5, which also needs the flag of the extra day to be cleared by the new day.
  for (const day of [8, 9]) {
    await start(NOON + day * 24 * HOUR);
    const sign = player.getSignData();
    sign.signSeven();
    expect([sign.getSevenMoreOneDay(), sign.getSevenMoreOneDay()]).toEqual([true, false]);
  }
  expect(player.getSignData().getSevenSignDay()).toBe(5);
});

describe('potions', () => {
  const left = () => player.getMedicineData().getMedicine(1)?.time;

  it('works for its time, in the game and without it', async () => {
    const potions = player.getMedicineData();
    expect([potions.addVideo(1, 1), left(), player.getMedicineBuffValue(1)]).toEqual([1, 100, 0.5]);
    potions.addLevel(1);
    expect([potions.getMedicineData(1)?.video, player.getMedicineBuffValue(1)]).toEqual([0, 0.7]);
    // Lowers the running timer only; neither the clock nor the stored start moves.
    potions.updateMedicinesTime(30);
    expect(left()).toBe(70);
    await start(NOON + 60_000);
    // Worked out anew from the stored start: 100 - 60 = 40. The 30 seconds taken from the old
    // timer don't count.
    expect(left()).toBe(40);
    player.getMedicineData().updateMedicinesTime(41);
    expect([left(), player.getMedicineBuffValue(1)]).toEqual([0, 0]);
  });

  // 98.5 seconds leave 1.5, rounded down to 1. At exactly 100 the effect isn't past its duration
  // yet, but no whole second is left.
  it.each([
    // seconds ago, seconds left
    [98.5, 1],
    [100, 0],
  ])('that began %s s ago has %s s left', (ago, seconds) => {
    const potions = player.getMedicineData();
    potions.addVideo(1, 1);
    const potion = potions.getMedicineData(1)!;
    potion.time = engine.now() - ago * 1000;
    potions.calculateTime();
    expect(left()).toBe(seconds);
  });

  it('works on after the game has slept, whatever is drunk then', () => {
    const potions = player.getMedicineData();
    potions.addVideo(1, 1);
    // Moves the clock without ticking the timers. Drinking potion 2 recalculates all of them:
    // potion 1 is 101 seconds old, so its stored start becomes 0 while its timer keeps the 100.
    engine.host.advance!(101);
    potions.addVideo(2, 1);
    expect([left(), potions.getMedicineData(1)?.time]).toEqual([100, 0]);
  });

  it('works no longer when the clock is set back', async () => {
    player.getMedicineData().addVideo(1, 1);
    await start(NOON - 24 * HOUR);
    // The stored start lies a day ahead and is pulled back to now. Otherwise the potion would last
    // that day as well.
    expect(left()).toBe(100);
    await start(NOON - 24 * HOUR + 101_000);
    expect(left()).toBe(0);
  });
});

it.each([
  [' ', '礼包码不能为空'],
  ['nonsense', '礼包码不存在'],
  ['later', '礼包码暂不可用'],
  ['gone', '礼包码已过期'],
])('refuses the gift code "%s"', (code, text) => {
  // A refusal is the message itself, whereas a success is an object with rewards. A blank code
  // counts as empty.
  expect(player.getExchangeCodeData().redeem(code)).toBe(text);
});

it('gives a gift as often as it may be taken, however the code is typed', async () => {
  expect(player.getExchangeCodeData().redeem('hello')).toMatchObject({ rewards: [[1003, 5]] });
  await start();
  // Spaces and capitals make no other code of it, and the restart has not forgotten that it was
  // taken.
  expect(player.getExchangeCodeData().redeem(' HELLO ')).toBe('礼包码已达到最大领取次数');
});

it('begins an unfinished shop tutorial anew', async () => {
  const guide = () => player.getGearGuideData();
  for (const step of [1, 2, 4, 7]) guide().saveGuide(step);
  // The first step that is missing, although 4 and 7 are saved.
  expect(guide().getGameShopGuideID()).toBe(3);
  await start();
  // Step 1 is forgotten on a restart, but 7 stays, so not every saved step is dropped.
  expect([guide().hasGuide(1), guide().hasGuide(7), guide().getGameShopGuideID()]).toEqual([false, true, 1]);
  guide().finishedGuide();
  await start();
  expect([guide().getGameShopGuideID(), guide().isGuideEnd(), guide().data.guides.length]).toEqual([0, true, 11]);
});

it('keeps the changes of testers', async () => {
  const gm = player.getGMData();
  gm.setGmLevel(3, 100, []);
  // Replaces the entry for level 3 instead of adding a second one.
  gm.setGmLevel(3, 200, [1]);
  gm.setBossInfo(1, 5, 2);
  await start();
  expect(player.getGMData().getGmLevel(3)).toEqual({ gmLevel: 3, gmBase: 200, gmTroopList: [1] });
  expect([player.getGMData().delBossInfo(1), player.getGMData().delBossInfo(1)]).toEqual([true, false]);
});

it('stops a recording after 15 seconds', () => {
  const share = player.getShareData();
  share.recordTime = 14;
  expect(share.checkStop()).toBe(false);
  share.recordTime = 15;
  // checkStop has to run first, since isStop is read after it in the same list. The limit itself
  // already stops: 15 does, 14 doesn't.
  expect([share.checkStop(), share.isStop]).toEqual([true, true]);
});
