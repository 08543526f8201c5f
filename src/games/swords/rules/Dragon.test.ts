/*
 * Drives a dragon step by step without the rest of the game and checks his spiral, his births and
 * his retreat after a unit's death. The helpers build a dragon of a given age and advance him by
 * one step; the tests then compare places, steps and walls.
 */
import { expect, it } from 'vitest';
import { Dragon, SEGMENTS, SPACING, type TrailPoint, type Unit } from './Dragon';

const STEP = 1 / 60;

function dragon(count: number, seconds = 0, height = 1334): Dragon {
  const units = Array.from({ length: count }, (_, id): Unit => ({ id, hp: 1, exp: 1, treasure: '', segments: 0 }));
  const made = new Dragon(units, 750, height, STEP);
  for (let time = 0; time < seconds; time += STEP) advance(made);
  return made;
}

/**
 * Births go on during a retreat too, while crawling waits until the gap is closed.
 */
function advance(one: Dragon): void {
  one.bear();
  if (one.isGoBack) one.pullBack();
  else one.crawl();
}

/**
 * As text, because a Set would tell two equal points apart as objects.
 */
const at = ({ x, y }: { x: number; y: number }): string => `${x.toFixed(3)} ${y.toFixed(3)}`;
const between = (one: TrailPoint | null, other: TrailPoint | null): number =>
  one && other ? Math.hypot(one.x - other.x, one.y - other.y) : 0;

it('winds inwards until nothing is left of the spiral', () => {
  const calm = dragon(100);
  let seconds = 0;
  for (; !calm.isClosed; seconds += STEP) calm.crawl();
  expect(seconds).toBeGreaterThan(120);
  expect(seconds).toBeLessThan(140);
  expect(calm.head.x).toBeCloseTo(0);
});

it.each([
  [1334, 1700],
  [1700, 1334],
])('winds at the edges of a window that was %i high and is %i now, round whoever was in his middle', (before, now) => {
  const span = (one: Dragon) => {
    // After 70 s the trail has about 4200 places, and 240 parts reach back 239 × 15 = 3585 of
    // them, so none is null.
    const heights = Array.from({ length: 240 }, (_, part) => one.place(part)!.y);
    return [Math.min(...heights), Math.max(...heights)].map(Math.round);
  };
  const [calm, child] = [dragon(100, 70, before), { x: 0, y: before / 2 - 250 }];
  calm.resize(now, child);
  expect(span(calm)).toEqual(span(dragon(100, 70, now)));
  expect(child.y).toBeLessThan(now / 2 - 230);
});

it('bears nine segments for each unit, 0.2 s apart, and then the tail', () => {
  const young = dragon(2);
  const births: number[] = [];
  let parts = 0;
  for (let step = 0; !young.hasTail; step++) {
    young.bear();
    const now = young.units.reduce((sum, { segments }) => sum + segments, 0) + (young.hasTail ? 1 : 0);
    if (now > parts) births.push(step);
    parts = now;
  }
  const gaps = births.slice(1).map((step, i) => step - births[i]!);
  // Twelve steps are 0.2 s. The 1 leads to the second unit's first segment, and the last twelve to
  // the tail.
  expect(gaps).toEqual([...Array(8).fill(12), 1, ...Array(9).fill(12)]);
});

it('closes every gap, also across corners and laps, and then walks its old way again', () => {
  const way = new Set<string>();
  const calm = dragon(100);
  for (let i = 0; i < 60 * 130; i++) {
    way.add(at(calm.head));
    calm.crawl();
  }
  let [strays, gaps] = [0, 0];
  for (let start = 10; start < 100; start += 4.7) {
    const torn = dragon(100, start);
    for (const index of [0, 3, 1]) {
      const before = at(torn.head);
      // What lies behind the gap must not move; null if it still waits outside.
      const rear = torn.place(Dragon.partOf(index + 1, 0));
      const fires = torn.walls.length;
      torn.remove(torn.units[index]!);
      while (torn.isGoBack) advance(torn);
      if (rear && at(torn.place(Dragon.partOf(index, 0))!) !== at(rear)) gaps++;
      // Parts are 15 places apart, 25 px at 100 px per second; the jump of under 5 px into a
      // corner still fits below 30.
      for (let part = 0; part < 60; part++) if (between(torn.place(part), torn.place(part + 1)) > 30) gaps++;
      let steps = 0;
      for (; at(torn.head) !== before && steps < 1000; steps++) {
        if (!way.has(at(torn.head))) strays++;
        advance(torn);
      }
      // The retreat took back 9 × 15 = 135 places, which the head walks again one per step. It
      // finds its old fire there, so no wall is added.
      expect([steps, torn.walls.length]).toEqual([SEGMENTS * SPACING, fires]);
    }
  }
  expect([strays, gaps]).toEqual([0, 0]);
});

it('comes to an end also when a unit dies that isn’t whole yet', () => {
  const young = dragon(20, 7);
  young.remove(young.units[2]!);
  for (let i = 0; i < 100 && young.isGoBack; i++) advance(young);
  expect(young.isGoBack).toBe(false);
  const last = dragon(1, 7);
  expect(last.remove(last.units[0]!)).toBe(false);
});
