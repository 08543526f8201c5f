/*
 * Simulates ten seconds of refreshes on displays of various speeds, counts the frames FrameCap
 * lets through, and checks its answer after a pause.
 */
import { expect, test } from 'vitest';
import { FrameCap } from './FrameCap';

/** Frames in ten seconds on a display whose refreshes come up to `jitter` ms too early or too late. */
function framesPerSecond(display: number, rate: number, jitter = 0): number {
  const cap = new FrameCap();
  let frames = 0;
  for (let i = 0; i < display * 10; i++) {
    // Half the jitter each way changes a gap by at most the whole: 1.5 ms leaves 15.17 of 16.67,
    // still above the 15 that count as in time.
    const timestamp = (i * 1000) / display + ((i * 7919) % 13 < 6 ? jitter : -jitter) / 2;
    if (cap.next(timestamp, rate) > 0) frames++;
  }
  return frames / 10;
}

test.each([
  [60, 60, 0, 60, 60],
  [60, 60, 1.5, 57, 60],
  [60, 59, 0, 59, 60],
  [59.94, 60, 0, 59, 60],
  [120, 60, 0, 59, 61],
  [144, 60, 0, 59, 61],
  [90, 60, 0, 59, 61],
  [75, 60, 0, 59, 61],
  [30, 60, 0, 30, 30],
  [60, 30, 0, 29, 31],
])('a %d Hz display at a rate of %d with %d ms jitter gives %d to %d frames', (display, rate, jitter, least, most) => {
  const frames = framesPerSecond(display, rate, jitter);
  expect(frames).toBeGreaterThanOrEqual(least);
  expect(frames).toBeLessThanOrEqual(most);
});

test('after a long pause the game goes on where it was', () => {
  const cap = new FrameCap();
  cap.next(0, 60);
  expect(cap.next(60_000, 60)).toBe(FrameCap.longest);
  // The long frame moved the cap's last time to 60,000, so only 17 ms have passed here.
  expect(cap.next(60_017, 60)).toBeCloseTo(0.017);
});
