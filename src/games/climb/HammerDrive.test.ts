/*
 * Checks HammerDrive without physics or a window: each test feeds it finger places and a hammer
 * place by hand, runs single steps and reads drag, force and hopVelocity. The expected numbers
 * follow from the constants and default fields in HammerDrive, so retuning those means working
 * these out anew.
 */
import { expect, test } from 'vitest';
import { type Vec2, v2 } from '@/engine';
import { HammerDrive } from './HammerDrive';

const MIDDLE = v2(375, 667);

/** A hammer at `hop`, and a finger that has just made this move. */
function driven(hop: Vec2, move: Vec2, hasSupport: boolean, isDown = true): HammerDrive {
  const drive = new HammerDrive();
  drive.reset(MIDDLE);
  // This step leaves the angle of `hop` in hopAngle, which the force reads from the step before;
  // without it the default of -90 would count as a hammer hanging down.
  drive.step(hop, hasSupport);
  drive.touchStart(MIDDLE, hop);
  drive.touchMove(v2(MIDDLE.x + move.x, MIDDLE.y + move.y), MIDDLE);
  if (!isDown) drive.touchEnd();
  drive.step(hop, hasSupport);
  return drive;
}
const length = (vector: Vec2 | null) => (vector ? Math.hypot(vector.x, vector.y) : 0);

test('before any touch the hammer hangs 100 below, and the body falls hard', () => {
  const drive = new HammerDrive();
  drive.reset(MIDDLE);
  // The way from -88 to -100 is -12; a share of 0.2 times the rate of 35 makes the factor 7.
  drive.step(v2(0, -88), false);
  expect(drive.drag).toEqual(v2(0, -100));
  expect([drive.force, drive.gravityScale, drive.hopVelocity.y]).toEqual([null, 12, expect.closeTo(7 * -12)]);
});

test('the drag is twice the finger’s way, between 100 and 180, and its start follows', () => {
  const drive = new HammerDrive();
  drive.reset(MIDDLE);
  drive.touchStart(MIDDLE, v2());
  drive.touchMove(v2(MIDDLE.x + 140, MIDDLE.y), MIDDLE);
  // Twice 140 is 280, which is 100 too long, so the start moves on by 100; the 40 left over double
  // to 80 and are raised to 100 in the next step.
  drive.step(v2(0, -88), false);
  expect([drive.drag.x, drive.touchPos_start.x]).toEqual([180, MIDDLE.x + 100]);
  drive.step(v2(0, -88), false);
  expect(drive.drag.x).toBe(100);
});

test('a quick stroke outwards doesn’t turn a stretched hammer round', () => {
  // The finger is 210 below its start, so the drag would be 420. The start follows by 209, not
  // 240, and the remaining 1 still points down.
  const drive = driven(v2(0, -170), v2(0, -40), true);
  drive.step(v2(0, -170), true);
  expect(drive.drag.y).toBeCloseTo(-100);
});

test.each([
  ['a slow move along the handle', v2(0, -4), true, 90_000],
  ['a faster one', v2(0, -5), true, 100_000],
  ['a fast one', v2(0, -30), true, 120_000],
  ['no push without a finger', v2(0, -30), false, 0],
])('pushes the body away from the hammer: %s', (_, move, isDown, force) => {
  // The push is 20,000 per pixel within its limits: 4 pixels give 80,000, raised to 90,000, and 30
  // give 600,000, cut to 120,000.
  const drive = driven(v2(0, -120), move, true, isDown);
  expect(length(drive.force)).toBeCloseTo(force);
  expect(Math.sign(drive.force?.y ?? 0)).toBe(force ? 1 : 0);
  expect(drive.gravityScale).toBe(1);
});

test('a finger that has come to rest pushes no longer', () => {
  const hop = v2(0, -120);
  const drive = driven(hop, v2(0, -30), true);
  const pushes = Array.from({ length: 60 }, () => {
    drive.step(hop, true);
    return length(drive.force) >= 90_000;
  });
  expect(pushes.lastIndexOf(true)).toBeLessThan(20);
});

test('pulls the body to the far side of the hammer, weakly when nobody holds a hammer that points sideways', () => {
  const held = driven(v2(150, 0), v2(0, 60), true);
  expect(held.force!.x).toBeCloseTo(200 * (150 - held.drag.x));
  const loose = driven(v2(150, 0), v2(0, 60), true, false);
  expect(loose.force!.x).toBeCloseTo(150 - loose.drag.x);
  const below = driven(v2(0, -150), v2(60, 0), true, false);
  expect(below.force!.x).toBeCloseTo(200 * -below.drag.x);
});

test('a hammer with hold rests until it is lifted', () => {
  // This drag ends about 30 below the hammer, so nothing lifts it; in the next case it ends about
  // 112 above.
  expect(driven(v2(0, -120), v2(80, 0), true).hopVelocity).toEqual(v2());
  expect(driven(v2(100, 0), v2(0, 80), true).hopVelocity.y).toBeGreaterThan(0);
});

test('a move without travel pulls, and a finger that only rests changes nothing', () => {
  // The angle to a move of length zero is NaN, which fails the comparison with PUSH_ANGLE, so the
  // pull is taken.
  const drive = driven(v2(0, -120), v2(), true);
  expect(Number.isFinite(length(drive.force))).toBe(true);
  const before = drive.drag;
  drive.touchStart(v2(100, 100), v2(0, -120));
  drive.step(v2(0, -120), true);
  expect(drive.drag).toBe(before);
});
