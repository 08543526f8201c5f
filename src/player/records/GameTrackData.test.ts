/*
 * Runs the analytics record against a started player and compares the lines that reach the
 * platform's tracker. Each test begins with empty storage, test group A and a clock just before
 * midnight; starting again on the same storage plays a later visit of the same player. The tests
 * cover once-only and daily events, rewards without a video, the buckets of watched videos, the
 * names of play days, and how a player gets a test group and keeps it.
 */
import { beforeEach, expect, it } from 'vitest';
import { ABTestType, services } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { global } from '../config/EvoluEnum';
import { EventCF, TrackId } from '../config/GameTrackDataEvent';
import { edition } from '../edition';
import { PlayerMgr } from '../PlayerMgr';
import { startPlayer } from '../testing/startPlayer';
import { GameTrackData } from './GameTrackData';

/**
 * Two seconds before midnight on 10 May, as months count from 0, so a short run is enough to reach
 * the next day.
 */
const BEFORE_MIDNIGHT = new Date(2024, 4, 10, 23, 59, 58).getTime();
/**
 * Copied before any test replaces a function, so that beforeEach can put the real ones back.
 */
const defaults = { ...edition };

let storage: Map<string, string>;
let sent: string[];
let track: GameTrackData;
async function start(now = BEFORE_MIDNIGHT): Promise<void> {
  track = (await startPlayer({ tables: {}, storage, now })).getTrackData();
}

beforeEach(async () => {
  Object.assign(edition, defaults, { abTestType: () => ABTestType.A_fixed });
  storage = new Map();
  sent = [];
  // Keeps key, group and value of each call as one line; the event's extra info is left out.
  services.platform.track = (key, group, value) => void sent.push(`${key} ${group} ${value}`);
  GameTrackData.frecuencyVideoNum = 0;
  await start();
});

it('has every event under its name, with the marks of the once-only ones apart', () => {
  expect(EventCF).toHaveLength(198);
  const aliases = EventCF.filter((event) => event.onlyOne).map((event) => event.alias);
  // Two once-only events with the same alias would share a mark, and sending one would silence the
  // other.
  expect(new Set(aliases).size).toBe(aliases.length);
});

it('sends a once-only event once for each value, and the others every time', () => {
  track.youmengTrack(TrackId.start_lv_X, 5);
  track.youmengTrack(TrackId.start_lv_X, 5);
  track.youmengTrack(TrackId.start_lv_X, 6);
  track.youmengTrack(TrackId.fail_lv_X, 5);
  track.youmengTrack(TrackId.fail_lv_X, 5);
  track.youmengTrack(TrackId.additional_refresh_X_Y, 30, 2);
  track.youmengTrack(TrackId.card_supplement_meat_X, 12);
  // The 0 counts as absent, so the name gets no suffix.
  track.youmengTrack(TrackId.ee_enter, 0);
  // An id without an event sends nothing and must not throw. Of the nine calls, this one and the
  // repeated start of level 5 leave no line.
  track.youmengTrack(undefined as unknown as TrackId);
  expect(sent.map((line) => line.split('1_2_0_')[1])).toEqual([
    'lv_start_lv_5',
    'lv_start_lv_6',
    'lv_fail_lv_5',
    'lv_fail_lv_5',
    'pay_additional_refresh_30_2',
    'pay_card_supplement_meat12',
    'lv_ee_card_enter',
  ]);
  expect(sent[0]).toBe('lv userA A_1_2_0_lv_start_lv_5');
});

it('sends the daily event once a day', async () => {
  track.youmengTrack(TrackId.dau);
  track.youmengTrack(TrackId.dau);
  // Carries the clock over midnight, so the third call falls on a new day and is the second one
  // sent.
  await runHeadless(3);
  track.youmengTrack(TrackId.dau);
  expect(sent).toHaveLength(2);
});

it('reports no video that a pass or a ticket paid', () => {
  global.isUesAdPost = true;
  track.youmengTrack(TrackId.wheel);
  // Switched off again so that the next call is held back by the pass alone.
  global.isUesAdPost = false;
  services.tickets.hasPass = () => true;
  track.youmengTrack(TrackId.wheel_X, 3);
  expect(sent).toEqual([]);
});

it('adds the bucket of watched videos everywhere but on Google Play', () => {
  edition.isGoogle = () => false;
  // The first bucket limits are 0, 3, 6 and 10, so 10 videos still belong to the fourth. The event
  // goes out twice, once under the test group and once under the bucket.
  GameTrackData.frecuencyVideoNum = 10;
  track.youmengTrack(TrackId.wheel);
  expect(sent).toEqual(['video userA 1_2_0_wheel', 'video day_video_4 1_2_0_wheel']);
});

it.each([
  [0, TrackId.dau, ['day_video_1']],
  [3, TrackId.wheel, ['day_video_2']],
  [4, TrackId.wheel, ['day_video_3']],
  [51, TrackId.wheel, ['day_video_9']],
  [51, TrackId.day_video_9, []],
])('reports %s videos of the last day beside event %s as %s', async (videos, id, reports) => {
  PlayerMgr.getInstance().getUserData().setTodayVideoNum(videos);
  // Written out now because the start on the next line reads the storage again, one day later,
  // when today's count has become that of the last day.
  PlayerMgr.getInstance().getUserData().saveNow();
  await start(BEFORE_MIDNIGHT + 86_400_000);
  track.trackFrencyDayVideo(id);
  expect(sent.map((line) => line.split('version_')[1])).toEqual(reports);
});

it('names the day of play', async () => {
  // Days since the first start; the day of play is one more. So 7 is day 8 and opens the first
  // span, and 40 is day 41, past the last span.
  const days = [0, 6, 7, 14, 15, 40];
  const names: string[] = [];
  for (const day of days) {
    await start(BEFORE_MIDNIGHT + day * 86_400_000);
    names.push(track.getCrunetDay());
    track.saveNow();
  }
  expect(names).toEqual(['1', '7', '8_10', '11_15', '16_30', '']);
});

it.each([
  // test type, server's value, stored group → group, dynamic group
  [ABTestType.NO_AB, 2, undefined, 'C', undefined],
  [ABTestType.B_fixed, 2, 'A', 'B', undefined],
  [ABTestType.ABD_Test, undefined, undefined, 'C', undefined],
  [ABTestType.ABD_Test, undefined, 'D', 'D', undefined],
  [ABTestType.ABD_Test, 4, undefined, 'D', 'D'],
  [ABTestType.ABD_Test, 4, 'B', 'B', 'B'],
  [ABTestType.ABD_Test, 8, 'B', 'B', 'A'],
  [ABTestType.ABD_Test, 99, undefined, 'C', 'C'],
])('test type %s, value %s, stored %s: group %s, dynamic %s', async (type, value, abName, group, dynamic) => {
  Object.assign(edition, { abTestType: () => type, abVersion: () => value });
  // An undefined group is dropped by JSON.stringify, so those rows start without a stored group.
  storage.set('Ventrel:trackdata', JSON.stringify({ abName, listTime: {} }));
  await start();
  expect([track.getAbType(), track.getDynamicAbType()]).toEqual([group, dynamic]);
});

it('draws each group of a set equally often, and keeps it', async () => {
  Object.assign(edition, { abTestType: () => ABTestType.AB_Test, abVersion: () => 1 });
  const groups: Record<string, number> = {};
  for (let seed = 1; seed <= 60; seed++) {
    // Empty storage makes every round a new player; otherwise the first group would be kept for
    // all 60.
    storage.clear();
    const player = await startPlayer({ tables: {}, storage, seed });
    groups[player.getAbType()] = (groups[player.getAbType()] ?? 0) + 1;
  }
  expect(Object.keys(groups).sort()).toEqual(['A', 'B', 'D']);
  // An even split gives 20 each, so more than 8 leaves room for chance, and the fixed seeds make
  // the outcome repeatable.
  expect(Math.min(...Object.values(groups))).toBeGreaterThan(8);
  const drawn = PlayerMgr.getInstance().getAbType();
  PlayerMgr.getInstance().getTrackData().saveNow();
  // The storage stays this time, so the stored group must win over whatever another seed would
  // draw.
  for (let seed = 1; seed <= 5; seed++) {
    expect((await startPlayer({ tables: {}, storage, seed })).getAbType()).toBe(drawn);
  }
});
