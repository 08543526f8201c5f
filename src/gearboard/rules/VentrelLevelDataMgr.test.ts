/*
 * Checks the meat, experience, wave strength and planned offers that a battle's level data keeps.
 * Each test starts after init on a two-row level table, some add a partial board row, and heard
 * collects the meat and experience events, so that a refusal can be seen to stay silent.
 */
import { beforeEach, expect, it } from 'vitest';
import { EventMgr } from '@/framework';
import { EvoluGameModel, emVentrelEvent } from '@/player';
import { startPlayer } from '@/player/testing/startPlayer';
import { TestBoard } from '../testing/TestBoard';
import type { BoardRow, VentrelLevelDataMgr } from './VentrelLevelDataMgr';

const GearLevelCfg = [
  { Level: 1, REXP: 10, AutoEXP: 2, PayMeat: 20 },
  { Level: 2, AutoEXP: 1, PayMeat: 30 },
];
const row = (more: Partial<BoardRow>) => more as BoardRow;

let level: VentrelLevelDataMgr;
let heard: unknown[];

beforeEach(async () => {
  const player = await startPlayer({ tables: { GearLevelCfg, BossGearLevelCfg: [] } as never });
  player.getGearGuideData().finishedGuide();
  level = TestBoard.getInstance().level;
  level.init();
  heard = [];
  EventMgr.getInstance().on(emVentrelEvent.UpdateGearMuscle, heard, () => heard.push('meat'));
  EventMgr.getInstance().on(emVentrelEvent.UpdateExp, heard, () => heard.push('exp'));
});

it('spends no meat that it has not got', () => {
  expect([level.getGearMuscle(), level.subGearMuscle(26), level.subGearMuscle(Number.NaN), heard]).toEqual([
    25,
    -1,
    -1,
    [],
  ]);
  // Spending returns the meat that is left, so 0 is a success and callers have to compare with 0
  // rather than test for truth.
  expect([level.subGearMuscle(25), level.getGearMuscle(), heard]).toEqual([0, 0, ['meat']]);
});

it('begins a dungeon with the meat of its row', () => {
  level.setData(row({ FirstMeat: 40 }));
  expect(level.getGearMuscle()).toBe(40);
});

it.each([
  ['rises from the first wave to the last', [[1, 3]], 5, [1, 1, 1.5, 2, 2.5]],
  ['is even in a single wave', [[2, 3]], 1, [1, 1]],
  ['is even without a range', undefined, 5, [1, 1, 1]],
])('strength %s', (_, AttributeMarkup, waves, expected) => {
  level.setData(row({ AttributeMarkup: AttributeMarkup as never }));
  level.setMaxWaveNum(waves);
  // The index is the wave. Waves 0 and 1 both give 1; with five waves, 1 to 3 then climbs by 2 / 4
  // each, so wave 3 gives 2.
  expect(expected.map((_strength, wave) => level.getHard(wave))).toEqual(expected);
});

it('learns from kills and with time, but not in dungeons, and stays on the last level', () => {
  expect([level.updateAutoExpTime(0.7), level.updateAutoExpTime(0.7), level.updateAutoExpTime(0.7)]).toEqual([0, 2, 0]);
  level.addGearExp(15);
  expect([level.isCanUpgrade(), heard]).toEqual([true, ['exp']]);
  level.upgradeExp();
  // Level 2 has no REXP and no row after it, so no amount leads further.
  level.addGearExp(1e6);
  expect([level.getExpLevel(), level.isCanUpgrade(), level.getBuyMuscleValue()]).toEqual([2, false, 30]);
  level.upgradeExp();
  expect([level.getExpLevel(), level.isCanUpgrade()]).toEqual([2, false]);
  level.setGameMode(EvoluGameModel.DailyCounterpart);
  level.addGearExp(5);
  expect(level.getCurExp()).toBe(0);
});

it('offers what the level has planned, then nothing of its own', () => {
  TestBoard.getInstance().soldiers.initSoldiers();
  level.setData(
    row({
      ShopGears: [
        [6, 2, -1],
        [9, 9, 9],
      ],
      PayGears: [[15, 3]],
    }),
  );
  // Each call hands out the next planned row, with -1 turned into gear 6. The undefined after the
  // last row makes the shop draw by weight.
  expect([level.getShopRandomGears(), level.getShopRandomGears(), level.getShopRandomGears()]).toEqual([
    [6, 2, 6],
    [9, 9, 9],
    undefined,
  ]);
  // Handed out once. The shop counts the 3 from 1, so gear 15 goes to cell 2.
  expect([level.getPayGears(), level.getPayGears()]).toEqual([[[15, 3]], []]);
});
