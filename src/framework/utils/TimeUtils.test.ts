import { expect, it } from 'vitest';
import { engine } from '@/engine';
import { HeadlessHost } from '@/host/HeadlessHost';
import { TimeUtils } from './TimeUtils';

// A place where a clock change makes one day of the year an hour shorter.
process.env.TZ = 'Europe/Berlin';

it('a day ends at midnight, not after 24 hours', () => {
  const at = (day: number, hour: number): number => new Date(2024, 2, day, hour).getTime();
  engine.reset();
  engine.start(new HeadlessHost({ now: at(31, 1) }));
  expect([at(30, 23), at(31, 0), at(31, 23), at(32, 0)].map(TimeUtils.overDay)).toEqual([true, false, false, true]);
  expect(TimeUtils.dayNumber(at(32, 1)) - TimeUtils.dayNumber(at(30, 23))).toBe(2);
});
