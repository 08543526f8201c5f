import { ell, flat, line, put, solid, star } from '@content/figures/paint';
import { puff } from '@content/interface/draw/effects';
import type { Puppet } from '@tools/build/types';
import { SKILL_BLOWS } from '@/games/shooter/rules/skillBlows';
import { SCRAPS } from './boxes';
import { cutout, type Move, out, soft, span, type Take } from './cutout';
import { boxingGlove } from './heroes/bear';
import { pinkFire } from './heroes/dino';
import { bigCarrot, rakeHead } from './heroes/farmer';
import { firework } from './heroes/rocket';
import { bigStar } from './heroes/witch';
import { clockworkFist, dinoRocket, paw, pumpkin, sawGear, whirl } from './signs';

// What hits the serpent. Everything moves by the seconds that are left to the blow, so each game can cut its clips from
// it: one lets a thing arrive, another makes it fly for as long as it takes.

/** Seconds before the blow at which a thing sets out. */
const LEAD = 0.4;

interface Thing {
  art: string;
  /** Seconds from the blow on; null: not seen. */
  at: (s: number) => Move | null;
}
type Things = Record<string, Thing>;

const nothing: Move = { alpha: 0 };

/** Comes from x, y and is gone with the blow. */
const arrives =
  (x: number, y: number, more: (s: number) => Move = () => ({})) =>
  (s: number): Move | null => {
    if (s < -LEAD || s >= 0) return null;
    const left = (-s / LEAD) ** 0.8;
    return { x: x * left, y: y * left, ...more(s) };
  };
/** Bursts open at `from` and fades. */
const bursts =
  (size: number, from = 0, seconds = 0.5, x = 0, y = 0, turn = 20) =>
  (s: number): Move | null => {
    const t = span(s, from, from + seconds);
    if (t <= 0 || t >= 1) return null;
    return { x, y, size: size * (0.25 + 0.75 * out(t)), turn: turn * t, alpha: 1 - span(t, 0.55, 1) };
  };
/** Flies out in an arc. */
const flies =
  (x: number, y: number, from = 0, seconds = 0.7) =>
  (s: number): Move | null => {
    const t = span(s, from, from + seconds);
    if (t <= 0 || t >= 1) return null;
    return { x: x * out(t), y: y * out(t) + 160 * t * t, turn: x * 2 * t, alpha: 1 - span(t, 0.75, 1) };
  };

const crowd = (name: string, art: string, places: readonly ((s: number) => Move | null)[]): Things =>
  Object.fromEntries(places.map((at, i) => [`${name}${i + 1}`, { art, at }]));

const RING = line(ell(0, 0, 90, 40), '#fff6d8', 14);
const stars = (reach: number) =>
  crowd('star', SCRAPS.star, [
    flies(-reach, -reach * 0.7),
    flies(reach, -reach * 0.75),
    flies(-reach * 0.5, -reach * 1.1),
    flies(reach * 0.45, -reach * 1.15),
  ]);
const blast = (size: number): Things => ({
  flash: { art: SCRAPS.flash, at: bursts(size, 0, 0.45) },
  smoke1: { art: puff(), at: bursts(size * 2.4, 0.1, 0.6, -40 * size, 18) },
  smoke2: { art: puff(), at: bursts(size * 2.1, 0.14, 0.6, 42 * size, 8) },
});

const HERO_BLOWS: Readonly<Record<number, () => Things>> = {
  1: () => ({
    ...blast(1.6),
    ...crowd(
      'saw',
      sawGear(74),
      [-1, 1].map((side) => (s: number) => {
        const t = span(s, -LEAD, 0.45);
        if (t <= 0 || t >= 1) return null;
        return { x: side * 420 * (1 - 2 * soft(t)), y: side * 14, turn: side * -900 * t };
      }),
    ),
    ...stars(190),
  }),
  4: () => ({ rocket: { art: firework(3), at: arrives(0, 620) }, ...blast(2.7), ...stars(260) }),
  6: () => ({
    whirl: {
      art: whirl(3),
      at: (s) => {
        const t = span(s, -LEAD, 0.9);
        if (t <= 0 || t >= 1) return null;
        const size = soft(span(t, 0, 0.3)) * (1 - soft(span(t, 0.8, 1)));
        return { x: 60 * Math.sin(t * 14), y: -20, size, turn: 7 * Math.sin(t * 26) };
      },
    },
    ...crowd('wish', bigStar(26), [
      flies(-230, -120, 0, 0.8),
      flies(230, -150, 0.05, 0.8),
      flies(-120, -230, 0.1),
      flies(130, -230, 0.14),
    ]),
  }),
  7: () => ({
    ring: { art: RING, at: bursts(2.4, 0, 0.5, 0, 60, 0) },
    paw: {
      art: paw(2.7),
      at: (s) => {
        if (s < -LEAD || s > 0.7) return null;
        if (s < 0) return { y: -720 * (-s / LEAD) ** 1.4 };
        const squash = Math.exp(-s * 9) * Math.cos(s * 30);
        return { y: -520 * soft(span(s, 0.35, 0.7)), size: 1 + 0.14 * squash, sy: 1 - 0.16 * squash };
      },
    },
    ...stars(220),
  }),
  8: () => ({
    ball: { art: pinkFire(2.2), at: arrives(0, 560) },
    ...crowd(
      'flame',
      put(pinkFire(2.5), 0, 10, 180),
      [-210, 200, -110, 105, 0].map((x, i) => (s: number) => {
        const t = span(s, i * 0.05, 2.3 - i * 0.06);
        if (t <= 0 || t >= 1) return null;
        const size = out(span(t, 0, 0.12)) * (1 - soft(span(t, 0.82, 1))) * (i > 2 ? 1.15 : 0.9);
        return {
          x,
          y: -34 * size,
          size: size * (1 + 0.05 * Math.sin(s * 21 + i)),
          sy: size * (1 + 0.14 * Math.sin(s * 17 + i * 2)),
        };
      }),
    ),
  }),
  11: () => ({
    ...crowd('carrot', put(bigCarrot(2), 0, 0, 180), [arrives(-150, -520), arrives(150, -560), arrives(0, -600)]),
    rake: {
      art: put(rakeHead, 0, 0, 180, 4.2),
      at: (s) => {
        const t = span(s, -LEAD / 2, 0.75);
        if (t <= 0 || t >= 1) return null;
        return { x: 300 - 600 * soft(t), y: -70, turn: 16 * Math.sin(t * 9), alpha: 1 - span(t, 0.85, 1) };
      },
    },
    ...crowd('clod', SCRAPS.splinter, [
      flies(-220, -130),
      flies(220, -140, 0.1),
      flies(-80, -210, 0.2),
      flies(90, -200, 0.3),
    ]),
  }),
};

const glove =
  (turn: number, wait: number) =>
  (s: number): Move | null => {
    const t = span(s, wait, wait + 0.4);
    if (t <= 0 || t >= 1) return null;
    const reach = 70 + 210 * Math.sin(t * Math.PI);
    const a = (turn * Math.PI) / 180;
    return { x: reach * Math.sin(a), y: -reach * Math.cos(a), turn, alpha: 1 - span(t, 0.9, 1) };
  };
const TEAM_BLOWS: Readonly<Record<number, () => Things>> = {
  1: () => ({
    ...crowd(
      'glove',
      boxingGlove(2),
      [-100, 70, -40, 110, 20, -75].map((turn, i) => glove(turn, i * 0.09)),
    ),
    fist: {
      art: clockworkFist(2.6),
      at: (s) =>
        s < -LEAD || s > 0.9
          ? null
          : { size: soft(span(s, -LEAD, -0.1)) * (1 - soft(span(s, 0.75, 0.9))), turn: 10 * Math.sin(s * 40) },
    },
  }),
  2: () => ({ rocket: { art: dinoRocket(3.4), at: arrives(0, 760) }, ...blast(3.4), ...stars(300) }),
  3: () => ({
    ring: { art: RING, at: bursts(2.8, 0, 0.6, 0, 90, 0) },
    pumpkin: {
      art: pumpkin(3.3),
      at: (s) => {
        if (s < -LEAD || s > 1.1) return null;
        if (s < 0) return { y: -800 * (-s / LEAD) ** 1.4, turn: 40 * s };
        const squash = Math.exp(-s * 6) * Math.cos(s * 22);
        return {
          size: (1 + 0.16 * squash) * (1 - soft(span(s, 0.9, 1.1))),
          sy: (1 - 0.2 * squash) * (1 - soft(span(s, 0.9, 1.1))),
        };
      },
    },
    ...stars(280),
  }),
};

function cut(
  things: Things,
  takes: Record<string, { from: number; to: number; loop?: boolean; blow?: boolean }>,
): Puppet {
  const clips = Object.entries(takes).map(([name, { from, to, loop, blow }]): [string, Take] => {
    const seconds = to - from;
    const moves = Object.entries(things).map(([thing, { at }]) => [
      thing,
      (t: number) => at(from + t * seconds) ?? nothing,
    ]);
    return [
      name,
      { seconds, loop, moves: Object.fromEntries(moves), events: blow ? [['attack', -from / seconds]] : [] },
    ];
  });
  return cutout(
    Object.fromEntries(Object.entries(things).map(([name, { art }]) => [name, { art }])),
    Object.fromEntries(clips),
  );
}

/**
 * For games in which a hero's skill strikes where it stands: `after` are the seconds from the blow to the end of the clip,
 * by which those games find the blow.
 */
export const standingBlow = (hero: number, after: number, clip = 'animation'): Puppet =>
  cut(HERO_BLOWS[hero]!(), { [clip]: { from: -LEAD, to: after } });
/** All heroes' skills for such a game, as "skills/" and the hero's number. */
export const standingBlows = (): Record<string, Puppet> =>
  Object.fromEntries(
    Object.entries(SKILL_BLOWS).map(([hero, after]) => [
      `skills/${hero}`,
      standingBlow(Number(hero), after, hero === '4' ? 'attack' : 'animation'),
    ]),
  );
/** For games in which it flies there first. */
export const flyingBlow = (hero: number): Puppet =>
  cut(HERO_BLOWS[hero]!(), { animation: { from: -0.06, to: -0.001, loop: true }, hit: { from: 0, to: 1 } });
export const teamBlow = (team: number): Puppet =>
  cut(TEAM_BLOWS[team]!(), { attack: { from: -LEAD, to: 1.2, blow: true } });

/** A piece of the serpent is gone. */
export const pieceGone = (): Puppet =>
  cut(
    {
      flash: { art: SCRAPS.flash, at: bursts(1.15, 0, 0.3) },
      smoke: { art: puff(), at: bursts(3, 0.05, 0.42) },
      ...crowd('splinter', SCRAPS.splinter, [flies(-90, -80, 0, 0.5), flies(80, -95, 0, 0.5)]),
      bolt: { art: SCRAPS.bolt, at: flies(-30, -130, 0, 0.5) },
      scale: { art: SCRAPS.scale, at: flies(45, -125, 0, 0.5) },
      star: { art: SCRAPS.star, at: flies(100, -40, 0, 0.5) },
    },
    { animation: { from: 0, to: 0.5 } },
  );

const spark = solid(star(8, 30, 14), '#fff', { s: 0, w: 4.5, inner: flat(star(8, 18, 8), '#ffe04a') });
/** A bullet strikes. */
export const bulletHit = (): Puppet =>
  cut({ spark: { art: spark, at: bursts(1, 0, 0.2) } }, { animation: { from: 0, to: 0.2 } });

const ARROW = solid('M0 -18L16 0H7V14H-7V0H-16Z', '#6ad13c', { s: 0, w: 4.5 });
/** Light behind a hero: a skill goes off, a boost arrives, a team is ready. */
export const glow = (clips: readonly string[], sign = ARROW): Puppet =>
  cut(
    {
      ring: { art: line(ell(0, 0, 60, 60), '#fff3b0', 10), at: bursts(1.5, 0, 0.5, 0, 0, 0) },
      ...crowd(
        'up',
        sign,
        [-36, 2, 38].map((x, i) => (s: number) => {
          const t = span(s, i * 0.07, 0.5 + i * 0.07);
          return t <= 0 || t >= 1 ? null : { x, y: 40 - 100 * out(t), alpha: 1 - span(t, 0.6, 1) };
        }),
      ),
    },
    Object.fromEntries(clips.map((clip) => [clip, { from: 0, to: 0.65 }])),
  );
