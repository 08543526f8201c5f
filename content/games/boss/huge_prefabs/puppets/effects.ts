import { steam } from '@content/figures/grumm/parts';
import { blob, box, each, ell, flat, flip, put, solid } from '@content/figures/paint';
import { glow } from '@content/games/shared/shooters/blows';
import { out, span } from '@content/games/shared/shooters/cutout';
import { hidden, type Motion, pieces } from '@content/games/shared/shooters/flipbook';
import { ICONS } from '@content/interface/draw/icons';
import type { Puppet } from '@tools/build/types';

const wave =
  '<ellipse rx="150" ry="108" fill="none" stroke="#fff" stroke-width="20" opacity=".9"/><ellipse rx="122" ry="84" fill="none" stroke="#e6b7ff" stroke-width="9"/>';
const rolling =
  (from: number): Motion =>
  (t) => {
    const part = span(t, from, from + 0.5);
    const size = 0.3 + 3 * out(part);
    return { sx: size, sy: size, alpha: part === 0 || part === 1 ? 0 : 1 - part };
  };

/** Rings from his open mouth. */
const paoxiao1 = pieces(
  { first: { art: wave }, second: { art: wave }, third: { art: wave } },
  { animation: { duration: 1.2, bones: { first: rolling(0), second: rolling(0.22), third: rolling(0.44) } } },
);

const puff =
  (side: 1 | -1, from: number): Motion =>
  (t) => {
    const part = (t + from) % 1;
    const size = 0.35 + 0.8 * part;
    return {
      x: side * 96 * out(part),
      y: 54 * part,
      sx: size,
      sy: size,
      alpha: part < 0.08 ? part / 0.08 : 1 - span(part, 0.5, 1),
    };
  };
/** Steam from both ears, for as long as he is angry. Lies around the middle of his head. */
const paoxiao2 = pieces(
  Object.fromEntries(
    [-1, 1].flatMap((side) =>
      [0, 1, 2].map((i) => [
        `${side < 0 ? 'left' : 'right'}${i}`,
        { art: side < 0 ? flip(steam) : steam, x: side * 172, y: 18 },
      ]),
    ),
  ),
  {
    animation2: {
      duration: 1.1,
      loop: true,
      bones: Object.fromEntries(
        [-1, 1].flatMap((side) =>
          [0, 1, 2].map((i) => [`${side < 0 ? 'left' : 'right'}${i}`, puff(side as 1 | -1, i / 3)]),
        ),
      ),
    },
  },
);

const crumb = (colour: string, x: number) =>
  solid(blob(`${x - 12},-6 ${x},-12 ${x + 12},-4 ${x + 8},9 ${x - 8},9`), colour, { s: 3, w: 4.5 });
const flying =
  (x: number, up: number, turn: number): Motion =>
  (t) => ({
    x: x * t,
    y: up * 4 * t * (1 - t) - 420 * t * t,
    angle: turn * t,
    sx: 0.7 + 1.5 * t,
    sy: 0.7 + 1.5 * t,
    alpha: 1 - span(t, 0.75, 1),
  });
/** What was still in his mouth. */
const paoxiao3 = pieces(
  {
    meat: { art: crumb('#d9704f', 0) },
    bread: { art: crumb('#f2cf8f', 0) },
    pea: { art: solid(ell(0, 0, 9), '#7cc444', { s: 3, w: 4.5 }) },
    bean: { art: crumb('#b5653c', 0) },
  },
  {
    animation: {
      duration: 0.9,
      bones: {
        meat: flying(-250, 120, 300),
        bread: flying(190, 160, -380),
        pea: flying(300, 70, 200),
        bean: flying(-110, 200, 420),
      },
    },
  },
);

const cloche =
  flat(ell(0, 6, 228, 34), '#b98f6a', 0.25) +
  solid(blob('-206,0* -200,-90 -140,-164 0,-196 140,-164 200,-90 206,0*'), '#dbe4ec', {
    s: 26,
    w: 8,
    hl: [-110, -104, 22, 48, 34],
  }) +
  solid(box(-222, -14, 444, 28, 13), '#ffc933', { s: 8, w: 8 }) +
  solid(ell(0, -212, 24), '#ffc933', { s: 7, w: 8, hl: [-7, -220, 6, 4, -30] });
/** The start: the cover is lifted, and dinner turns out to be armed. Stands on the party's feet. */
const start = pieces(
  {
    puffs: { art: each([-150, -50, 60, 160], (x, i) => put(steam, x, i % 2 ? -10 : 6, 0, 0.9)) },
    cover: { art: cloche },
  },
  {
    animation: {
      duration: 1.8,
      bones: {
        cover: (t) => {
          const up = span(t, 0.5, 0.85);
          return { y: 1100 * up * up, x: 3 * Math.sin(t * 60) * (t < 0.5 ? span(t, 0.2, 0.45) : 0), angle: 14 * up };
        },
        puffs: (t) =>
          t < 0.5
            ? hidden(t)
            : { y: 60 * span(t, 0.5, 1), sx: 1 + 0.5 * t, sy: 1 + 0.5 * t, alpha: 1 - span(t, 0.55, 0.95) },
      },
    },
  },
  240,
);

/** The party heals. */
const hpAdd = glow(['hit'], put(ICONS.heart(), 0, 0, 0, 0.34));

export default { hpAdd, paoxiao1, paoxiao2, paoxiao3, start } satisfies Record<string, Puppet>;
