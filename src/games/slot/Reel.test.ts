/*
 * Plays whole spins of a reel on bare nodes and checks that it ends on the drawn face, however
 * long the frames are. `watch` drives `update` until the reel reports that it is done, while its
 * view records symbols and ticks; the tests compare that record with the expected end.
 */
import { expect, test } from 'vitest';
import { Node } from '@/engine';
import { ICON_HEIGHT, Reel } from './Reel';
import { CELLS, type ReelTimes } from './reels';

/**
 * With `more` at 1 a quick spin makes 2 + 1 turns of 0.2 s, which gives the 0.6 s below.
 */
const times: ReelTimes = {
  ...{ spinCircle: 2, spinAddCircleNum: 1, spinSingleCircleTime: 0.2 },
  ...{ specialNormalCircle: 1, specialSlowCircle: 1, specialTotalTime: 1 },
};
const FACE = 3;
const STOPPED = { changesInSight: 0, face: FACE, isTurning: false, gap: ICON_HEIGHT };

/** Until it stops, in frames of this length: seconds, ticks, what the pay line shows, and symbols that changed in sight. */
function watch(start: (reel: Reel, done: () => void) => void, dt: number) {
  const cells = Array.from({ length: CELLS }, () => new Node());
  const faces: (number | null)[] = [];
  let ticks = 0;
  let changesInSight = 0;
  const reel = new Reel(cells, {
    show: (cell, face) => {
      // The first symbol a cell gets is no change, hence `cell in faces`.
      const isInSight = cells[cell]!.y <= ICON_HEIGHT && cell in faces;
      if (isInSight && faces[cell] !== face) changesInSight++;
      faces[cell] = face;
    },
    place: () => {},
    tick: () => ticks++,
  });
  let isDone = false;
  start(reel, () => {
    isDone = true;
  });
  let seconds = 0;
  // The limit of ten seconds ends the loop for a reel that never stops; `isTurning` then fails the
  // test.
  for (; !isDone && seconds < 10; seconds += dt) reel.update(dt);
  const line = cells.findIndex(({ y }) => y === 0);
  return {
    ...{ seconds, ticks, changesInSight, face: faces[line] },
    ...{ isTurning: reel.isTurning, gap: cells[0]!.y - cells[1]!.y },
  };
}

// A frame of 0.7 s is longer than the whole quick spin, so a single update must work through all
// its steps.
test.each([0.01, 0.05, 0.7])('a reel stops on the drawn face, also in frames of %d s', (dt) => {
  const quick = watch((reel, done) => reel.spin(FACE, times, 1, done), dt);
  expect(quick).toMatchObject({ ticks: 3 * CELLS, ...STOPPED });
  expect(Math.abs(quick.seconds - 0.6)).toBeLessThanOrEqual(dt + 0.001);
  const slow = watch((reel, done) => reel.spinSlowly(FACE, times, done), dt);
  expect(slow).toMatchObject({ ticks: 2 * CELLS + 1, ...STOPPED });
  expect(slow.seconds).toBeGreaterThan(1.5);
});
