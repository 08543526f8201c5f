/*
 * Checks what the two table managers answer after loading. Most tests start the player with a few
 * rows, either the shared fixture or bundles made on the spot, and then ask `DataMgr` or
 * `VentrelDataMgr`. The last one starts the engine itself on the built tables and walks through
 * each time line for gaps.
 */
import { expect, it } from 'vitest';
import { engine } from '@/engine';
import { LanguageType, resetInstances } from '@/framework';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { EvoluParameter, EvoluParamsType } from '../config/EvoluEnum';
import { emVentrelGameDataKeys } from '../config/VentrelGameData';
import { enumVentrelGearParameterCfg } from '../config/VentrelGameEnumData';
import { fixture } from '../testing/fixture';
import { startPlayer } from '../testing/startPlayer';
import { DataMgr } from './DataMgr';
import type { BattleRow } from './rows';
import { VentrelDataMgr } from './VentrelDataMgr';

/**
 * `more` puts further assets into the gear bundle, beside its `GameJsonCfg`.
 */
const sets = (gear: object, main: object, more = {}) => ({
  ventlrecfgsGoogle: { tables: { GameJsonCfg: gear, ...more } },
  configs: { tables: { GameJsonCfg: main } },
});
const load = async (tables: object = fixture()) => {
  await startPlayer({ tables });
  return DataMgr.getInstance();
};

it('lays the gear tables over the main ones and sorts lists by id', async () => {
  // Rows without `id` give NaN when subtracted, which `sortById` turns into 0, so the ages stay 2,
  // 1.
  const gear = { CardsCfg: [{ id: 2 }, { id: 1 }], SoldierLevelCfg: [{ Age: 2 }, { Age: 1 }] };
  await startPlayer({ content: sets(gear, { CardsCfg: [], TaskCfg: [{ id: 3 }, { id: 1 }, { id: 2 }] }) });
  const { CardsCfg, TaskCfg, SoldierLevelCfg } = DataMgr.getInstance().getData();
  expect([CardsCfg.map((row) => row.id), TaskCfg.map((row) => row.id)]).toEqual([
    [1, 2],
    [1, 2, 3],
  ]);
  expect(SoldierLevelCfg.map((row) => row.Age)).toEqual([2, 1]);
  // Both managers must hold the very same array, not an equal copy.
  expect(VentrelDataMgr.getInstance().getData().CardsCfg).toBe(CardsCfg);
});

it('puts the tables of a test group in place, and always answers', async () => {
  // The gear tables of group B are another asset in the same bundle, while its main tables have a
  // bundle of their own.
  const group = { GameJsonCfgB: { AppShopCfg: [{ GoodID: 7 }] } };
  const main = { configsB: { tables: { GameJsonCfg: { food1: [{ level: 1 }], CardsCfg: [{ id: 9 }] } } } };
  const content = { ...sets({ AppShopCfg: [], CardsCfg: [{ id: 1 }] }, { food1: [] }, group), ...main };
  await startPlayer({ content });
  const tables = DataMgr.getInstance();
  const answers: string[] = [];
  // B comes last because it alone has tables here; the other letters must still call back.
  for (const letter of ['A', 'C', 'D', 'B']) {
    tables.reloadConfig(letter, () => answers.push(letter));
    // The callback may not run inside the call itself, only once time passes.
    expect(answers).not.toContain(letter);
    await runHeadless(0.2);
  }
  expect(answers).toEqual(['A', 'C', 'D', 'B']);
  // Each number can only come from group B: its `food1` has one row instead of none, and its card
  // 9 replaces card 1 of the gear set.
  expect([tables.getFoodByAgeMax(1), tables.getAppShopCfgById(7)?.GoodID, tables.getCardsCfgList()?.[0].id]).toEqual([
    1, 7, 9,
  ]);
});

it('finds the base table of every age', async () => {
  const tables = await load();
  // In the fixture `hp` equals the number of the base table, so each result names the table that
  // was used: age 9 of 7 becomes 2, and age 7 falls back to table 6.
  const hp = (age: number, maxAge?: number) => tables.getBaseByAge(age, 1, maxAge)?.hp;
  // Beyond the last age it counts round; an age without a table takes the nearest earlier one.
  expect([hp(1), hp(9, 7), hp(7, 7), hp(4), hp(12), hp(13)]).toEqual([1, 2, 6, 2, 6, 1]);
  // Level 3 lies above the two rows and isn't clamped to the top one.
  expect([tables.getBaseByAgeMax(1), tables.getBaseByAge(1, 3)]).toEqual([2, undefined]);
});

it('answers for lines, ages and parameters that no table has', async () => {
  const tables = await load();
  const { MovePlaySpeed, GearTouchOffSet } = enumVentrelGearParameterCfg;
  expect(tables.getTimeLineCfg(99).line).toBe(1);
  expect([tables.getTimeLimeAgeMax(2), tables.getTimeLineAgeCfg(2, 3), tables.getTimeLineMax()]).toEqual([
    2,
    undefined,
    2,
  ]);
  // A stored 0 is a value and must not give way to the default of 1.5.
  expect(tables.getParamCfgValue(MovePlaySpeed, 1.5)).toBe(0);
  expect(tables.getParamCfgValue(GearTouchOffSet, [0, 50])).toEqual([0, 50]);
  expect(tables.getParamsNumbers(EvoluParamsType.UnlockTimelineCondition)).toEqual([2, 3, 5]);
  // The fixture has 'Hello', so neither case nor blanks around the code matter.
  expect(tables.getCode(' hello ')?.id).toBe(1);
});

it('reads waves, also one that comes at once', async () => {
  const tables = await load();
  // Wave 1 has time 0 and counts; wave 2 is a gap that doesn't end the search; wave 4 has units
  // but no time and is left out.
  const row = { time1: 0, battle1: '4,1', time3: 8, battle3: '1,3;2,1', battle4: '9,9' } as unknown as BattleRow;
  expect(tables.getWaves(row)).toEqual([
    { wave: 1, time: 0, units: [[4, 1]] },
    {
      wave: 3,
      time: 8,
      units: [
        [1, 3],
        [2, 1],
      ],
    },
  ]);
  // The list is remembered by row object, so callers share it and mustn't change it.
  expect(tables.getWaves(row)).toBe(tables.getWaves(row));
});

it('brings its texts to everybody, in Chinese where a language has none', async () => {
  await load({ TextCfg: { 开始: { en: 'Start', jp: '' } } });
  const { zh, en, jp } = LanguageType;
  // An empty text counts as missing, so `jp` gets the key, which is the Chinese text itself.
  const texts = [zh, en, jp].map((language) => VentrelDataMgr.getInstance().T('开始', language));
  expect(texts).toEqual(['开始', 'Start', '开始']);
});

it('finds all it needs in the built tables', async () => {
  engine.reset();
  resetInstances();
  engine.start(new HeadlessHost());
  const tables = DataMgr.getInstance();
  const gears = VentrelDataMgr.getInstance();
  let isReady = false;
  // Each step starts in the callback of the one before, and group B is laid over tables that are
  // already loaded.
  gears.loadCfg(() => tables.preload(() => tables.reloadConfig('B', () => (isReady = true))));
  for (let i = 0; i < 60 && !isReady; i++) await runHeadless(1 / 60);
  expect([isReady, engine.errors]).toEqual([true, []]);
  // This compares the order of the keys too.
  expect(Object.keys(gears.getData())).toEqual(Object.keys(emVentrelGameDataKeys));
  const missing = new Set<string>();
  // Gaps are collected rather than thrown, so a failure lists all of them at once.
  const need = (row: unknown, name: string) => row ?? missing.add(name);
  for (const { line, MAXLevel, ages } of tables.getAgeLockSpend()) {
    const cycle = line % EvoluParameter.TimeLineCycle || EvoluParameter.TimeLineCycle;
    for (let level = 1; level <= MAXLevel; level++) need(tables.getLevelCfgById(level), `level ${level}`);
    for (const { age } of ages) {
      need(tables.getBaseByAge(age, 1, ages.length), `base ${age}`);
      need(tables.getSoldierAgeLevelCfg(age, 1), `soldiers of age ${age}`);
      for (const slot of [1, 2, 3]) {
        const id = (age - 1) * EvoluParameter.SoldierType + slot;
        // `need` lets `false` pass, hence the `null`; comparing ids catches a lookup that answers
        // with another row.
        need(tables.getSoldierCfgById(id)?.id === id || null, `soldier ${id}`);
        need(tables.getEnemySoldierCfgById(id)?.id === id || null, `enemy ${id}`);
        need(tables.getTroopTimeResCfg(cycle, id), `art of ${id} in ${cycle}`);
      }
    }
  }
  expect([...missing]).toEqual([]);
});
