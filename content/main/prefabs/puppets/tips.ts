import { C } from '@content/interface/draw/colours';
import { circle, clip, fill, group, line, roundRect, shape, star } from '@content/interface/draw/svg';
import type { BonePose, Puppet } from '@tools/build/types';
import { clockHands, clockRing, vortex } from '../draw/portal';

const PAGE = 'tips';

type Motion = (t: number) => BonePose;
const HIDDEN: Motion = () => ({ alpha: 0 });
/** 0 before `from`, 1 after `to`. */
const span = (t: number, from: number, to: number) => Math.min(Math.max((t - from) / (to - from), 0), 1);
const out = (t: number) => 1 - (1 - t) ** 3;
const size = (scale: number, more: BonePose = {}): BonePose => ({ sx: scale, sy: scale, ...more });

/** Every picture on a bone of its own, all around the same middle; later ones lie above. */
function stack(
  pictures: Puppet['pictures'],
  clips: Record<string, { duration: number; bones: Record<string, Motion>; events?: { t: number; name: string }[] }>,
): Puppet {
  const names = Object.keys(pictures);
  return {
    page: PAGE,
    pictures,
    bones: names.map((name) => ({ name, parent: null, x: 0, y: 0, angle: 0 })),
    slots: names.map((name) => ({ name, bone: name, picture: name })),
    clips: Object.fromEntries(
      Object.entries(clips).map(([name, { duration, bones, events }]) => [
        name,
        { duration, events, bones: Object.fromEntries(names.map((bone) => [bone, bones[bone] ?? HIDDEN])) },
      ]),
    ),
    height: 200,
  };
}

// ---- through time: the clock runs wild, its tunnel swallows the window, and light ends it

/** Of the drawing; the tunnel grows until it fills the tallest window. */
const TUNNEL = 300;
const WHOLE = 1000 / TUNNEL;
/** When the light hides everything, as a part of the whole: the moment for the jump. */
const ARRIVAL = 0.66;
/** Faster and faster. */
const whirl = (t: number, turns: number) => -360 * turns * t * t;
const grown = (t: number) => out(span(t, 0, 0.16)) * 0.62 + (WHOLE - 0.62) * span(t, 0.2, 0.6) ** 2;
const passed = (t: number) => (t < ARRIVAL + 0.04 ? 1 : 0);
const clockSize = (t: number) => 1.5 * out(span(t, 0, 0.14)) + 5 * span(t, 0.42, 0.64) ** 3;
const clock =
  (turns: number): Motion =>
  (t) =>
    size(clockSize(t), { angle: whirl(t, turns), alpha: passed(t) * (1 - span(t, 0.56, 0.64)) });

const [longHand, shortHand] = clockHands(70);
const travel = stack(
  {
    tunnel: { svg: clip(circle(0, 0, TUNNEL), vortex(TUNNEL)), r: TUNNEL, scale: 1.25 },
    ring: { svg: clockRing(84), r: 110 },
    short: { svg: shortHand, r: 80 },
    long: { svg: longHand, r: 80 },
    light: { svg: fill(circle(0, 0, 100), '#fff'), r: 100, scale: 0.5 },
  },
  {
    animation: {
      duration: 2.4,
      bones: {
        tunnel: (t) => size(grown(t), { angle: -whirl(t, 1.6), alpha: passed(t) }),
        ring: clock(-0.7),
        short: clock(1.6),
        long: clock(7),
        light: (t) =>
          size(0.02 + 10.5 * span(t, 0.5, 0.64) ** 3, { alpha: span(t, 0.5, 0.52) * (1 - span(t, 0.74, 1)) }),
      },
      events: [{ t: ARRIVAL, name: 'appear' }],
    },
  },
);

// ---- a feature opens: the lock shakes, springs open and falls

const LOCK = { w: 64, h: 50 };
const body =
  shape(roundRect(-LOCK.w / 2, -10, LOCK.w, LOCK.h, 12), C.gold, { ink: 7, dark: C.goldDark }) +
  fill(circle(0, 10, 7.5), C.ink) +
  line('M0 12V24', 7);
const shackle = line('M-18 4V-20A18 18 0 0 1 18 -20V4', 24) + line('M-18 4V-20A18 18 0 0 1 18 -20V4', 10, '#d9e2ea');
const OPEN = 0.42;
const shake = (t: number) => (t < OPEN ? 13 * Math.sin(t * 95) * span(t, 0.08, 0.2) : 0);
const fall = (t: number) => span(t, OPEN + 0.1, 0.8);
const lockPose = (t: number): BonePose => ({
  ...size(1.1 * out(span(t, 0, 0.1)) * (1 + 0.18 * Math.sin(Math.PI * span(t, OPEN - 0.04, OPEN + 0.1)))),
  angle: shake(t) - 40 * fall(t),
  x: 26 * fall(t),
  y: 30 * Math.sin(Math.PI * 0.5 * fall(t)) - 190 * fall(t) ** 2,
  alpha: 1 - span(t, 0.66, 0.78),
});
const spark =
  (angle: number, far: number): Motion =>
  (t) => {
    const way = span(t, OPEN, OPEN + 0.3);
    const a = (angle * Math.PI) / 180;
    const reach = 22 + far * out(way);
    return size(1.1 - way, { x: reach * Math.cos(a), y: reach * Math.sin(a), alpha: way > 0 && way < 1 ? 1 : 0 });
  };
const SPARKS = Array.from({ length: 8 }, (_, i) => [`spark${i}`, 20 + i * 45, 46 + (i % 3) * 16] as const);

const lock = stack(
  {
    shackle: { svg: shackle, r: 60, scale: 4 },
    lock: { svg: body, r: 60, scale: 4 },
    ...Object.fromEntries(
      SPARKS.map(([name]) => [
        name,
        { svg: group(0, 0, fill(star(0, 0, 12, 4, 4, -90, 1), '#fff6b8')), r: 14, scale: 3 },
      ]),
    ),
  },
  {
    animation: {
      duration: 2,
      events: [{ t: OPEN, name: 'open' }],
      bones: {
        lock: lockPose,
        shackle: (t) => {
          const pose = lockPose(t);
          const lift = 15 * out(span(t, OPEN, OPEN + 0.08));
          return { ...pose, y: pose.y! + lift, angle: pose.angle! + 16 * span(t, OPEN, OPEN + 0.08) };
        },
        ...Object.fromEntries(SPARKS.map(([name, angle, far]) => [name, spark(angle, far)])),
      },
    },
  },
);

export default { 'tips/travel': travel, 'tips/lock': lock } satisfies Record<string, Puppet>;
