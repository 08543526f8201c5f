/*
 * Drives a Serpent on a real path with a fake host that writes its calls down as short strings.
 * Tests advance time through `run`, which steps timers and serpent together, then read `news`, the
 * boxes or the distances along the path. Time is simulated in frames, so two minutes of crawling
 * need no waiting.
 */
import { expect, it } from 'vitest';
import { engine, type Vec2 } from '@/engine';
import { createPath } from './path';
import { Serpent, type SerpentHost, SPACING } from './Serpent';
import type { SerpentPiece } from './SerpentPiece';

const FIELD = { width: 750, height: 1334, wall: -400 };
/**
 * The last round belongs to the tail, so `count` rounds give `count - 1` boxes: 4 make three.
 */
const rounds = (count: number, dragonHp = 10) => Array.from({ length: count }, (_, i) => ({ round: i + 1, dragonHp }));

/** A serpent with its own clock. */
function hatch(count = 25, dragonHp = 10) {
  const news: string[] = [];
  let timers: { left: number; fn(): void }[] = [];
  const host: SerpentHost = {
    later: (left, fn) => void timers.push({ left, fn }),
    serpentOut: () => void news.push('out'),
    reachedWall: () => void news.push('lost'),
    boxHurt: (_box, damage, _at, crit) => void news.push(`${damage}${crit ? '!' : ''}`),
    boxGone: ({ boxIndex }, isLast) => void news.push(`gone ${boxIndex}${isLast ? ', the last' : ''}`),
    ...{ pieceAdded() {}, boxAdded() {}, burst() {}, tornBack() {} },
  };
  const serpent = new Serpent(host, createPath(FIELD), rounds(count, dragonHp), 66);
  /** `dt` may be uneven; timers go on while the serpent stands still. */
  const run = (seconds: number, isPaused = false, frame = () => 1 / 60): void => {
    for (let time = 0; time < seconds; ) {
      const dt = frame();
      time += dt;
      for (const timer of timers) timer.left -= dt;
      const due = timers.filter(({ left }) => left <= 0);
      // The list is replaced before the due calls run, so a timer that one of them adds is kept
      // for a later frame.
      timers = timers.filter(({ left }) => left > 0);
      for (const { fn } of due) fn();
      if (!isPaused) serpent.update(dt);
    }
  };
  return { serpent, news, run };
}

/** How far a piece has to go, along the path. */
function wayLeft({ path, index, x, y }: SerpentPiece): number {
  // Measured from bend to bend, as a straight line between two pieces would be too short around a
  // corner.
  let at: Vec2 = { x, y };
  return path.slice(index).reduce((sum, point) => {
    const way = Math.hypot(point.x - at.x, point.y - at.y);
    at = point;
    return sum + way;
  }, 0);
}
function gaps({ bodyArr }: Serpent): number[] {
  // Removed pieces stay in `bodyArr` and are merely invisible; counting them would give false
  // gaps.
  const ways = bodyArr.filter(({ visible }) => visible).map(wayLeft);
  return ways.slice(1).map((way, i) => way - ways[i]!);
}

it('crawls to and fro, and from the last bend to the middle of the wall', () => {
  const path = createPath(FIELD).map(({ x, y }) => [x, y]);
  expect(path).toHaveLength(28);
  expect(path.slice(0, 6)).toEqual([
    [-405, 567],
    [345, 567],
    [395, 517],
    [405, 467],
    [-345, 467],
    [-395, 417],
  ]);
  expect(path.slice(-4)).toEqual([
    [-405, -233],
    [345, -233],
    [395, -283],
    [0, -400],
  ]);
  const shorter = createPath({ ...FIELD, wall: -367 });
  expect([shorter.length, shorter.at(-1)]).toEqual([27, { x: 0, y: -367 }]);
});

it.each([
  ['one group', 50, [1], false],
  ['one in the middle', 50, [3], false],
  ['three at once', 60, [1, 2, 4], false],
  ['two while it turns a corner', 24.3, [1, 2], false],
  ['two in a pause', 60, [2, 3], true],
  ['the newest one', 30, [6], false],
])('closes the gap of %s, and the head is back by exactly its places', (_, seconds, dying, isPaused) => {
  engine.seed(5);
  const { serpent, run } = hatch();
  // Slow and quick frames by turns must leave no gap either.
  run(seconds, false, () => 0.004 + engine.random() * 0.06);
  const before = wayLeft(serpent.head);
  // Calling `handleDamage` directly skips the check for open boxes, and 10 damage uses up exactly
  // the 10 hit points.
  for (const round of dying) serpent.handleDamage(serpent.colliderArr[round - 1]!, 10, serpent.head);
  // The front piece of a group goes last, after 0.05 * 9 = 0.45 seconds, so half a second sees
  // every removal through.
  run(0.5, isPaused);
  const crawled = isPaused ? 0 : 66 * 0.5;
  // The crawl during that time hides part of the way back, so it is added again: one group gives 8
  // * 35 = 280.
  const back = wayLeft(serpent.head) - before + crawled;
  expect(back / SPACING).toBeCloseTo(8 * dying.length, 0);
  for (const gap of gaps(serpent)) expect(gap).toBeCloseTo(SPACING, 0);
});

it('can be hit group by group once each is out, and ends with its last box', () => {
  const { serpent, news, run } = hatch(4, 100);
  // 6 * 66 = 396 units bring out 11 pieces: the ninth opens the first box, the tenth reports
  // `out`, and the second box waits for the thirteenth.
  run(6);
  expect(serpent.colliderArr.map(({ canBeAttack }) => canBeAttack)).toEqual([true]);
  const [first] = serpent.colliderArr;
  const at = (dx: number, dy = 0) => ({ x: first!.x + dx, y: first!.y + dy });
  expect(serpent.checkCollider(at(151), 30, false)).toBe(-1);
  // The edge of the reach still counts. 30.7 is floored to 30, and three hits leave 100 - 90 = 10.
  expect(serpent.checkCollider(at(150, 50), 30.7, true, -1, 3)).toBe(0);
  // A shot passes over the box it hit last, here number 0.
  expect(serpent.checkCollider(at(0), 30, false, 0)).toBe(-1);
  expect([first!.hp, news]).toEqual([10, ['out', '30!', '30!', '30!']]);
  run(10);
  expect(serpent.colliderArr).toHaveLength(3);
  serpent.checkSkillCollider({ x: 0, y: 567, w: 2000, h: 400 }, 200);
  expect(news.filter((one) => one.startsWith('gone'))).toEqual(['gone 1', 'gone 2', 'gone 3, the last']);
  // Only head and tail are left, together.
  run(1);
  expect(serpent.bodyArr.filter(({ visible }) => visible)).toHaveLength(2);
});

it('is out within seconds where the game was started by itself', () => {
  const { serpent, news, run } = hatch(4);
  serpent.isHasty = true;
  // One piece comes per frame, so 60 frames are plenty for the 24 body pieces and the tail.
  run(1);
  expect([news, serpent.colliderArr.length]).toEqual([['out'], 3]);
});

it('takes the wall when nobody stops it', () => {
  const { news, run } = hatch();
  run(130);
  // `lost` is told again on each update while the head stays at the wall, so only the first two
  // entries are compared.
  expect(news.slice(0, 2)).toEqual(['out', 'lost']);
});
