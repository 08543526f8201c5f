import { C } from '@content/interface/draw/colours';
import { dust, hitStar, puff } from '@content/interface/draw/effects';
import { gearOutline } from '@content/interface/draw/gears';
import { circle, fill, line, polygon, shape, star, wedges } from '@content/interface/draw/svg';
import type { BonePose, Puppet } from '@tools/build/types';

type Motion = (t: number) => BonePose;

/** One bone for each picture, all at the same place; what a clip doesn't name is invisible in it. */
function show(
  pictures: Record<string, { svg: string; r?: number }>,
  clips: Record<string, { duration: number; loop?: boolean; bones: Record<string, Motion>; event?: number }>,
  height = 100,
): Puppet {
  const names = Object.keys(pictures);
  const hidden: Motion = () => ({ alpha: 0 });
  return {
    pictures,
    bones: names.map((name) => ({ name, parent: null, x: 0, y: 0, angle: 0 })),
    slots: names.map((name) => ({ name, bone: name, picture: name })),
    clips: Object.fromEntries(
      Object.entries(clips).map(([name, { duration, loop, bones, event }]) => [
        name,
        {
          duration,
          loop,
          bones: Object.fromEntries(names.map((bone) => [bone, bones[bone] ?? hidden])),
          events: event === undefined ? [] : [{ t: event, name: 'hit' }],
        },
      ]),
    ),
    height,
  };
}

const ease = (t: number) => 1 - (1 - t) ** 3;
/** 0 before `from`, 1 after `to`. */
const span = (t: number, from: number, to: number) => Math.min(Math.max((t - from) / (to - from), 0), 1);

/** Grows, and fades in the second half. */
const burst =
  (from: number, to: number, size: number, spin = 0): Motion =>
  (t) => {
    const part = span(t, from, to);
    const scale = 0.2 + size * ease(part);
    return { sx: scale, sy: scale, angle: spin * part, alpha: part === 0 ? 0 : 1 - span(part, 0.5, 1) };
  };
/** Sweeps along the lane. */
const sweep =
  (from: number, way: number, y: number, size: number): Motion =>
  (t) => {
    const part = span(t, from, from + 0.7);
    const scale = size * (0.5 + 0.5 * ease(part));
    return { x: way * ease(part), y, sx: scale, sy: scale, alpha: part === 0 ? 0 : 1 - span(part, 0.6, 1) };
  };
/** A piece that flies out and comes down again. */
const chip =
  (from: number, dx: number, height: number): Motion =>
  (t) => {
    const part = span(t, from, 1);
    const alpha = part === 0 ? 0 : 1 - span(part, 0.7, 1);
    return { x: dx * part, y: 4 * height * part * (1 - part), angle: -dx * 4 * part, sx: 0.8, sy: 0.8, alpha };
  };

const ring = (colour: string, width: number) => line(circle(0, 0, 80, 26), width, colour);
/** Light on the ground, brightest at its rim. */
const flare = fill(circle(0, 0, 78, 25), '#ffe7a0', 'opacity=".6"');
/** A gust that bulges towards the enemy. */
const gust = (height: number, width: number) =>
  fill(
    `M0 ${-height}C${width} ${-height * 0.6} ${width} ${height * 0.6} 0 ${height}C${width * 0.55} ${height * 0.45} ${width * 0.55} ${-height * 0.45} 0 ${-height}Z`,
    '#f4fcff',
    'stroke="#6fc6ee" stroke-width="5" stroke-linejoin="round"',
  );
const streak = line('M-46 0Q0 -8 46 0', 7, '#fff', 'opacity=".9"');

const stone = shape(polygon('-9 -6, 2 -10, 10 -2, 7 8, -6 8'), '#a89a8c', { ink: 3.5, dx: -3, dy: -3 });

const rock =
  fill('M-6 -34C24 -58 60 -104 96 -150C92 -92 74 -34 34 4Z', '#ffb02e') +
  fill('M0 -22C22 -40 46 -72 72 -108C68 -66 54 -26 26 0Z', '#ffe45c') +
  shape(polygon('-34 -8, -20 -32, 8 -36, 32 -16, 30 16, 8 34, -22 28', 9), '#8d6a57', { ink: 6 }) +
  fill(circle(-9, -6, 7) + circle(12, 10, 6) + circle(8, -16, 4), '#6d4c3d');
const blast = shape(star(0, 0, 52, 32, 10, -80, 4), '#ff8a2a', { ink: 5, flat: true }) + hitStar(34);
const FALL = 0.42;

const straw = '#f2cf63';
const dollBody =
  line('M0 0V-92', 9, '#8a5f3c') +
  line('M-42 -70H42', 9, '#8a5f3c') +
  line('M-50 -74L-38 -68M-52 -64L-40 -66M50 -74L38 -68M52 -64L40 -66', 5, straw) +
  shape(polygon('-26 -80, 26 -80, 30 -26, -30 -26', 8), '#c5623f', { ink: 5 }) +
  fill('M-6 -60h13v13h-13Z', '#ffd36b') +
  line('M-20 -24L-24 -14M-8 -24V-12M8 -24V-12M20 -24L24 -14', 5, straw);
const dollHead =
  shape(circle(0, -24, 27, 25), '#f7dba0', { ink: 5 }) +
  line('M-14 -32L-6 -24M-6 -32L-14 -24M6 -32L14 -24M14 -32L6 -24', 4) +
  line('M-10 -12Q0 -5 10 -12', 4) +
  shape('M-38 -42Q0 -32 38 -42Q26 -50 20 -50L12 -82Q0 -92 -10 -80L-20 -50Q-28 -50 -38 -42Z', '#b98a4a', { ink: 5 });

const head = (t: number, turn: number): BonePose => ({ y: 84, angle: turn * Math.sin(t * 2 * Math.PI) });

/** Swells up to its size and settles. */
const hop =
  (from: number, size: number): Motion =>
  (t) => {
    const part = span(t, from, 1);
    const scale = size * (part < 0.6 ? ease(part / 0.6) * 1.12 : 1.12 - 0.12 * ease((part - 0.6) / 0.4));
    return { sx: scale, sy: scale, alpha: part === 0 ? 0 : 1 };
  };
const shrink =
  (size: number): Motion =>
  (t) => ({ sx: size * (1 - t * t), sy: size * (1 - t * t), alpha: 1 - span(t, 0.6, 1) });

const banner: Puppet = show(
  {
    rays: { svg: fill(wedges(0, 0, 165, 12), '#ffe98a', 'opacity=".8"') },
    cog: {
      svg: shape(gearOutline(0, { tip: 92, root: 74, rootWidth: 17, tipWidth: 11 }), C.gold, {
        ink: 8,
        dark: C.goldDark,
      }),
    },
    up: {
      svg: shape(polygon('0 -46, 44 -2, 20 -2, 20 34, -20 34, -20 -2, -44 -2', 7), '#fff', { ink: 7, dark: '#ffe9c0' }),
    },
  },
  {
    appear: {
      duration: 0.55,
      bones: {
        rays: (t) => ({ ...hop(0.2, 1)(t), angle: 40 * t }),
        cog: (t) => ({ ...hop(0, 1)(t), angle: -60 * (1 - ease(t)) }),
        up: hop(0.15, 1),
      },
    },
    die: { duration: 0.25, bones: { rays: shrink(1), cog: shrink(1), up: shrink(1) } },
  },
);

export default {
  /** The board has reached a new level. The words are a label, so all languages share the picture. */
  LevelUp: { ...banner, skins: { djts: {}, djts_en: {}, djts_ft: {} } },
  ImpactWave: show(
    {
      flare: { svg: flare },
      ring: { svg: ring('#ff9a3c', 17) + ring('#fff6d8', 9) },
      echo: { svg: ring('#ffc46b', 11) },
      stone1: { svg: stone },
      stone2: { svg: stone },
      stone3: { svg: stone },
      dust: { svg: dust() },
    },
    {
      skill_1: {
        duration: 0.6,
        bones: {
          flare: burst(0, 0.5, 1.1),
          ring: burst(0, 0.75, 1.2),
          echo: burst(0.2, 1, 0.95),
          stone1: chip(0.02, -62, 52),
          stone2: chip(0.08, 56, 62),
          stone3: chip(0.04, 10, 80),
          dust: burst(0, 0.7, 2),
        },
      },
    },
  ),
  Back: show(
    {
      far: { svg: gust(46, 44) },
      mid: { svg: gust(62, 58) },
      near: { svg: gust(78, 72) },
      streak1: { svg: streak },
      streak2: { svg: streak },
      dust: { svg: dust() },
    },
    {
      skill_3: {
        duration: 0.7,
        bones: {
          near: sweep(0, 190, 52, 1),
          mid: sweep(0.1, 130, 50, 1),
          far: sweep(0.2, 80, 48, 1),
          streak1: sweep(0.05, 260, 96, 1.2),
          streak2: sweep(0.15, 230, 18, 1.2),
          dust: sweep(0, 210, 6, 2.4),
        },
      },
    },
  ),
  Star: show(
    {
      crater: { svg: fill(circle(0, 0, 44, 12), '#3a2618', 'opacity=".45"') },
      flash: { svg: blast },
      smoke1: { svg: puff() },
      smoke2: { svg: puff() },
      stone1: { svg: stone },
      stone2: { svg: stone },
      rock: { svg: rock },
    },
    {
      skill_2: {
        duration: 1,
        event: FALL,
        bones: {
          rock: (t) => {
            const left = 1 - (t / FALL) ** 1.6;
            return { x: 330 * left, y: 22 + 520 * left, alpha: t < FALL ? 1 : 0 };
          },
          crater: (t) => ({ alpha: t < FALL ? 0 : 1 - span(t, 0.75, 1) }),
          flash: burst(FALL, 0.66, 2.1, 25),
          smoke1: (t) => ({ ...burst(FALL, 0.95, 2.4)(t), x: -26, y: 30 * span(t, FALL, 1) }),
          smoke2: (t) => ({ ...burst(FALL + 0.05, 1, 2)(t), x: 28, y: 46 * span(t, FALL, 1) }),
          stone1: chip(FALL, -70, 60),
          stone2: chip(FALL, 62, 76),
        },
      },
    },
  ),
  Trick: show(
    { body: { svg: dollBody }, head: { svg: dollHead } },
    {
      default: { duration: 0.6, loop: true, bones: { body: () => ({}), head: (t) => head(t, 9) } },
      die: {
        duration: 0.8,
        bones: {
          body: (t) => ({ angle: 84 * ease(span(t, 0, 0.5)) }),
          head: (t) => {
            const part = ease(span(t, 0, 0.6));
            return { x: -150 * part, y: 84 * (1 - part) + 60 * part * (1 - part) + 8 * part, angle: 260 * part };
          },
        },
      },
    },
    165,
  ),
} satisfies Record<string, Puppet>;
