/*
 * Times parsing the text of both table sets together with `orderCfgs`; the sets are built and
 * turned into text beforehand, so that work isn't counted.
 */
import { machinePace } from '@tools/bench/yardstick';
import { expect, it } from 'vitest';
import { startPlayer } from '../testing/startPlayer';
import { DataMgr } from './DataMgr';
import type { Tables } from './Tables';
import { VentrelDataMgr } from './VentrelDataMgr';

it('has the tables of the whole game ready within 50 ms', async () => {
  const { gearSet, mainSet } = await import('@content/main/configs/sets');
  const texts = [gearSet(true), mainSet()].map((set) => JSON.stringify(set));
  await startPlayer();
  // Fetched only after `startPlayer`, which resets the instances.
  const gears = VentrelDataMgr.getInstance();
  const tables = DataMgr.getInstance();
  const runs = Array.from({ length: 5 }, () => {
    const start = performance.now();
    gears.data = JSON.parse(texts[0]) as Tables;
    tables.data = JSON.parse(texts[1]) as Tables;
    tables.orderCfgs();
    return performance.now() - start;
  });
  // The fastest of five runs counts, so one slow run can't fail the test.
  expect(Math.min(...runs) * machinePace()).toBeLessThan(50);
});
