import { expect, it, vi } from 'vitest';
import { BaseData } from '@/framework';
import { fixture } from '../testing/fixture';
import { startPlayer } from '../testing/startPlayer';

type Methods = Record<string, (...values: unknown[]) => unknown>;

/** Parts of loading a record and of beginning its day; those save when everything is done. */
const STEPS = ['constructor', 'createData', 'newState', 'repair', 'initData', 'initDailyData', 'calculateLoginTime'];
/** Leaves the writing to whoever calls it. */
const CARELESS = ['GameCardData.unloadBattle'];
/** For any method: those that can't use them fail or do nothing. */
const VALUES = [
  [1, 1, 1],
  [2, 5, true],
  ['HELLO', 3],
];

function methodsOf(record: object): string[] {
  const names = new Set<string>();
  for (let type = Object.getPrototypeOf(record); type !== BaseData.prototype; type = Object.getPrototypeOf(type))
    for (const [name, { value }] of Object.entries(Object.getOwnPropertyDescriptors(type)))
      if (typeof value === 'function' && !STEPS.includes(name)) names.add(name);
  return [...names];
}

it('whoever changes a record sees to it that the change is written', async () => {
  const player = await startPlayer({ tables: fixture() });
  const records = Object.values(player).filter((one) => one instanceof BaseData);
  const unsaved: string[] = [];
  let changes = 0;
  const calls = records.flatMap((record) =>
    methodsOf(record).flatMap((name) => VALUES.map((values) => ({ record, name, values }))),
  );
  for (const { record, name, values } of calls) {
    const before = JSON.stringify(record.data);
    const saveData = vi.spyOn(record, 'saveData');
    try {
      (record as unknown as Methods)[name](...values);
    } catch {
      // Not meant for such values.
    }
    if (JSON.stringify(record.data) !== before) {
      changes++;
      if (!saveData.mock.calls.length) unsaved.push(`${record.constructor.name}.${name}`);
    }
    saveData.mockRestore();
  }
  expect(changes).toBeGreaterThan(200);
  expect([...new Set(unsaved)]).toEqual(CARELESS);
});
