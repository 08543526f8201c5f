/*
 * Checks the main player's hub on small fixture tables, with a Map as storage. A restart is played
 * by saving the old player and building a new one on the same Map with another clock, so only what
 * was stored survives. Each test begins with an empty Map and the edition's original functions.
 */
import { beforeEach, expect, it } from 'vitest';
import { engine } from '@/engine';
import { ABTestType, BaseEventName, EventMgr, services } from '@/framework';
import { EvoluEventName, EvoluParameter, global } from './config/EvoluEnum';
import { TrackId } from './config/GameTrackDataEvent';
import { edition } from './edition';
import type { PlayerMgr } from './PlayerMgr';
import { GameTrackData } from './records/GameTrackData';
import { fixture } from './testing/fixture';
import { startPlayer } from './testing/startPlayer';

/**
 * Months count from zero, so this is May. Noon keeps the short time jumps below within one day.
 */
const NOON = new Date(2024, 4, 10, 12).getTime();
const defaults = { ...edition };
let storage: Map<string, string>;
let player: PlayerMgr;
async function start(now = NOON): Promise<void> {
  // Writes what is still unsaved, since the next player reads only the shared Map.
  player?.getUserData().saveNow();
  player = await startPlayer({ tables: fixture(), storage, now });
}

beforeEach(async () => {
  // A later test replaces functions of this shared object, which would otherwise stay replaced for
  // the tests after it.
  Object.assign(edition, defaults);
  storage = new Map();
  player = await startPlayer({ tables: fixture(), storage, now: NOON });
});

it('opens what is open from the start, and only that', () => {
  player.initUnlocks();
  expect([player.getUserData().getSoldierLock(), player.getUserData().getDungeonLock()]).toEqual([true, false]);
});

it('adds up the cards in battle', () => {
  const cards = player.getCardData();
  for (let i = 0; i < 3; i++) cards.addCard(1);
  cards.addCard(2);
  // Owned cards add nothing until they go into battle.
  expect(player.getAddAttack()).toBe(0);
  cards.goBattle(1, 1);
  cards.goBattle(3, 2);
  // The second card raises attack twice.
  expect([player.getAddAttack(), player.getAddBaseHp(), player.getAddHp()]).toEqual([0.1 + 0.03, 0.2, 0]);
  cards.upCard(1);
  // Only card 1 still counts, now with its upgraded values.
  cards.unloadBattleByCardId(2);
  expect([player.getAddAttack(), player.getAddBaseHp()]).toEqual([0.3, 0.4]);
});

it('speeds battles up for a while, also across a restart', async () => {
  let changes = 0;
  EventMgr.getInstance().on(EvoluEventName.changeSpeed, player, () => void changes++);
  player.setSpeedTime(engine.now());
  player.updateSpeedTime(100);
  // 300 seconds less 100 leave 200, and the factor changed once, from 1 to 1.5.
  expect([player.addSpeed, player.addTime, changes]).toEqual([1.5, 200, 1]);
  // Only the start is stored, so the time left comes from the clock: 300 - 200 = 100, whatever the
  // battles had counted.
  await start(NOON + 200_000);
  expect([player.addSpeed, Math.round(player.addTime)]).toEqual([1.5, 100]);
  player.updateSpeedTime(101);
  expect([player.addSpeed, player.addTime, player.getUserData().getAddSpeedStartTime()]).toEqual([1, 0, 0]);
  player.setSpeedTime(engine.now());
  // The last start lies 700 seconds back, more than the 300 that it lasts, so loading also clears
  // it.
  await start(NOON + 900_000);
  expect([player.addSpeed, player.getUserData().getAddSpeedStartTime()]).toEqual([1, 0]);
});

it('never prolongs a speed-up when the clock is set back, and never ends a bought one', async () => {
  player.setSpeedTime(engine.now());
  // The stored start is now a day ahead. The elapsed time counts as 0, which gives the full 300
  // seconds, and the start moves to the new clock; 301 seconds later it is over.
  await start(NOON - 86_400_000);
  expect(player.addTime).toBe(300);
  await start(NOON - 86_400_000 + 301_000);
  expect(player.addTime).toBe(0);
  player.getUserData().changeIsPaySpeedUp();
  player.calculateAddSpeedTime();
  player.updateSpeedTime(100_000);
  expect([player.addSpeed, player.addTime]).toEqual([1.5, 9999]);
});

it('fills skill slots as time lines open them', () => {
  const { SkillMaxNum } = EvoluParameter;
  const slots = () => Array.from({ length: SkillMaxNum }, (_, slot) => player.getCardData().getEquipSkill(slot));
  player.addEquipSkill(5);
  player.addEquipSkill(6);
  expect(slots()).toEqual([6, undefined, undefined, undefined]);
  player.getUserData().setTimeLineNum(3);
  player.addEquipSkill(7);
  player.addEquipSkill(1);
  player.addEquipSkill(2);
  expect(slots()).toEqual([2, 7, 1, undefined]);
});

it('reports a video with a level that exists, and counts it', () => {
  const sent: string[] = [];
  services.platform.track = (_key, _group, value) => void sent.push(value);
  player.getUserData().passLevel(20);
  // Without a level the highest one reached is sent, capped at the highest that exists: 10 here,
  // although level 20 was passed.
  player.trackVideo(TrackId.wheel, TrackId.wheel_X);
  player.trackVideo(TrackId.wheel, TrackId.wheel_X, 3);
  expect(sent.filter((value) => value.includes('_pay_')).map((value) => value.split('wheel_')[1])).toEqual(['10', '3']);
  expect(player.getDailyData().getVideoTime().videoTime).toBe(2);
});

it.each([
  [10012, 12],
  [3, 0],
  [0, 0],
  [undefined, 5],
])("takes the host's count %s as %s videos", (shown, videos) => {
  // A starting value that shows whether undefined leaves the count alone. The others lose the base
  // of 10000: 10012 gives 12, and 3 stops at 0.
  GameTrackData.frecuencyVideoNum = 5;
  player.initVideoFrencyEvent();
  EventMgr.getInstance().emit(BaseEventName.AdShowFrequency, shown);
  expect(GameTrackData.frecuencyVideoNum).toBe(videos);
});

it.each([
  [ABTestType.B_fixed, true, false, true],
  [ABTestType.A_fixed, true, true, true],
  [ABTestType.B_fixed, false, false, false],
])('test type %s with a store %s: tickets %s, store %s', async (type, hasStore, isPay, isPayStore) => {
  // Must come before the start, because the store is looked up while the player loads.
  Object.assign(edition, { abTestType: () => type, hasStore: () => hasStore });
  await startPlayer({ content: { ventlrecfgs: { tables: { GameJsonCfg: {} } } } });
  expect([global.isPay, global.isPayStore]).toEqual([isPay, isPayStore]);
});

it('plays by itself when it is told to', () => {
  const done: string[] = [];
  const plan = (type: number, time: number) => {
    player.autoInfo = { isopen: true, type, time, fun: () => void done.push(`${type}`) };
  };
  plan(0, 2);
  expect([player.onAutoAddTroop(5), done.length]).toEqual([false, 0]);
  player.upTime(1);
  player.upTime(1);
  // The plan ran after two seconds and reset its type to -1, so this third second must not run it
  // again.
  player.upTime(1);
  plan(1, 8);
  // Soldier 7 isn't the awaited one, the first 8 is bought, and the second 8 finds the plan used
  // up.
  expect([player.onAutoAddTroop(7), player.onAutoAddTroop(8), player.onAutoAddTroop(8)]).toEqual([false, true, false]);
  expect(done).toEqual(['0', '1']);
});

it('counts soldiers, ages and the shop tutorial', () => {
  // With three soldiers an age, slot 2 of age 3 is (3 - 1) * 3 + 2 = 8.
  expect([player.getRealRoleId(2, 3), player.getRealRoleId(3), player.getTileFileName()]).toEqual([8, 3, 'TimeLine1']);
  expect(player.isInGuideGameShop()).toBe(true);
  player.getUserData().upAge();
  expect([player.isInGuideGameShop(), player.getRealRoleId(3)]).toEqual([false, 6]);
});
