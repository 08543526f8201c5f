import { blob, each, ell, flat, line, put, solid, star } from '@content/figures/paint';
import { icon } from '@content/interface/draw/icons';
import type { Puppet } from '@tools/build/types';
import { type Cut, cutout, type Move, out, soft, span } from '../cutout';

// What tool gears and new ages look like in the field.

const ICE = '#bdeaff';
const shard = (w: number, h: number) =>
  solid(blob(`${-w},0* ${-w * 0.7},${-h * 0.7} 0,${-h}* ${w * 0.8},${-h * 0.6} ${w},0*`), ICE, {
    s: 5,
    w: 5,
    inner: line(`M${-w * 0.3} ${-h * 0.2}L0 ${-h * 0.7}`, '#fff', 5),
  });

/** A frame of ice around the field: it grows, holds the serpent, and falls. */
export const freeze = (): Puppet => {
  const cuts: Record<string, Cut> = { mist: { art: flat('M-375 -520H375V380H-375Z', ICE, 0.28) } };
  const places = [
    [-350, 380, 10, 1.5],
    [-230, 390, -6, 1],
    [230, 390, 8, 1.1],
    [345, 380, -10, 1.6],
    [-375, 60, 80, 1.2],
    [375, 20, -80, 1.3],
    [-375, -260, 95, 1.4],
    [375, -300, -96, 1.2],
  ] as const;
  places.forEach(([x, y, turn, size], i) => {
    cuts[`ice${i}`] = { art: put(shard(42, 130), 0, 0, 0, size), x, y, turn };
  });
  const moves = (at: (t: number, i: number) => Move) =>
    Object.fromEntries(Object.keys(cuts).map((name, i) => [name, (t: number) => at(t, i)]));
  return cutout(cuts, {
    dj_1: {
      seconds: 0.4,
      moves: moves((t, i) => (i ? { size: 0.05 + 0.95 * out(span(t, i * 0.05, 0.6 + i * 0.05)) } : { alpha: t })),
    },
    dj_2: {
      seconds: 1.2,
      loop: true,
      moves: moves((t, i) => ({ sy: 1 + (i ? 0.02 : 0) * Math.sin(t * 2 * Math.PI + i) })),
    },
    dj_3: {
      seconds: 0.4,
      moves: moves((t, i) => ({ alpha: 1 - soft(t), y: i ? 60 * t * t : 0, turn: i % 2 ? 9 * t : -9 * t })),
    },
  });
};

/** A new age: rays, then its star. */
export const risen = (): Puppet =>
  cutout(
    {
      rays: {
        art: each([0, 30, 60, 90, 120, 150], (turn) =>
          put(flat('M-14 -190L14 -190L0 0ZM-14 190L14 190L0 0Z', '#ffe98a', 0.8), 0, 0, turn),
        ),
      },
      disc: { art: solid(star(12, 82, 68), '#ffc933', { s: 8, w: 7 }) + put(icon('up', 0, 0, 110)) },
    },
    {
      animation: {
        seconds: 1.3,
        moves: {
          rays: (t) => ({ turn: 50 * t, size: out(span(t, 0, 0.3)), alpha: 1 - soft(span(t, 0.75, 1)) }),
          disc: (t) => ({
            size: 0.1 + 0.9 * out(span(t, 0.05, 0.3)) + 0.12 * Math.sin(span(t, 0.2, 0.45) * Math.PI),
            alpha: 1 - soft(span(t, 0.8, 1)),
          }),
        },
      },
    },
  );

/** The start of a run: the serpent's shadow passes, and everybody looks up. */
export const alarm = (): Puppet =>
  cutout(
    {
      sheet: {
        art: solid('M-390 -62H390V62H-390Z', '#ff5a4d', {
          s: 0,
          w: 7,
          inner: flat('M-400 26H400V70H-400Z', '#c9302b'),
        }),
      },
      bell: {
        art:
          solid(blob('-58,40* -44,14 -40,-26 0,-58 40,-26 44,14 58,40*'), '#ffc933', {
            s: 9,
            w: 6,
            hl: [-20, -26, 6, 12, 20],
          }) +
          solid(ell(0, 48, 13, 11), '#e2920f', { s: 2, w: 5 }) +
          line('M-84 -30Q-96 0 -84 30M84 -30Q96 0 84 30', '#fff', 9),
      },
    },
    {
      animation: {
        seconds: 1.5,
        moves: {
          sheet: (t) => ({ x: 780 * (1 - out(span(t, 0, 0.2)) - soft(span(t, 0.82, 1))) }),
          bell: (t) => ({
            size: out(span(t, 0.12, 0.3)) * (1 - soft(span(t, 0.85, 1))),
            turn: 24 * Math.sin(t * 34) * (1 - span(t, 0.2, 0.8)),
          }),
        },
      },
    },
  );
