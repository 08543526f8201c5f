import { fork } from '@content/figures/grumm/parts';
import { blob, box, cord, each, ell, flat, INK, line, poly, put, solid, star, tuft } from '@content/figures/paint';
import { allPivoted, pivoted } from '@content/figures/pivoted';
import { C } from '@content/interface/draw/colours';
import { ICONS } from '@content/interface/draw/icons';
import { circle, fill } from '@content/interface/draw/svg';

const wing = solid(blob('0,8* 8,-18 34,-34 68,-32* 60,-20 66,-14* 54,-6 56,2* 42,6 40,13* 22,16 8,14'), '#ffffff', {
  s: 6,
  w: 5,
  inner: line('M20 -14Q36 -22 52 -22M18 -2Q34 -8 46 -8', '#cfe0ee', 4),
});

/** Somebody sits in the chest and would like to join. */
const FINGERS = [-48, -20, 6, 32, 78];
const arm =
  cord('M2 4Q-8 -22 0 -48', '#4aa8f0', 24) +
  each(FINGERS, (turn) => put(cord('M0 -6V-31', '#ffd3a3', 8, 7), 0, -58, turn)) +
  solid(ell(0, -58, 18, 16), '#ffd3a3', { s: 4, w: 5 }) +
  each(FINGERS, (turn) => put(line('M0 -6V-30', '#ffd3a3', 8), 0, -58, turn));

/** A tag that hangs on the bar: its point shows the place, its disc what waits there. */
const marker = (icon: string, size: number, face: string, edge: string, down: boolean) => {
  const y = down ? -30 : 30;
  return {
    triangle: flat(poly(down ? '-11,-16 11,-16 0,0' : '-11,16 11,16 0,0'), INK),
    icon:
      fill(circle(0, 0, 25), edge, `stroke="${C.ink}" stroke-width="9"`) +
      fill(circle(0, 0, 25), edge) +
      fill(circle(0, -1.5, 22.5), face) +
      put(icon, 0, -1, 0, size),
    y,
  };
};
const chest = marker(ICONS.chest(), 0.42, '#ffe9a0', C.goldDark, false);
const heart = marker(ICONS.heart(), 0.36, '#ffffff', C.meat, true);

const crack =
  flat(
    blob('-150,4* -96,-12 -60,-2 -22,-20 10,-6 54,-22 92,-4 150,-10* 100,14 58,6 20,24 -18,8 -62,22 -100,8'),
    '#8a5f3c',
    0.9,
  ) +
  flat(blob('-120,3* -60,4 -20,-8 12,2 54,-8 120,-6* 60,4 18,12 -20,2 -62,12'), '#4a3020') +
  line('M-60 8L-84 40M-10 10L-4 44M56 4L86 32M-54 -2L-70 -28M30 -8L40 -36', '#8a5f3c', 6) +
  each(
    [
      [-104, 34, 8],
      [26, 40, 7],
      [112, 26, 6],
      [-36, -34, 6],
    ],
    ([x, y, r]) => flat(ell(x, y, r, r * 0.6), '#c98846'),
  );

/** The fork's, on the cloth. Its tines lie over the party and show on both sides of it. */
const shadow = flat(
  'M-13 -290Q0 -300 13 -290L17 -130C24 -92 148 -104 148 -34V112Q132 172 114 112V-8Q94 -34 74 -8V112Q56 172 38 112V-8' +
    'Q0 -46 -38 -8V112Q-56 172 -74 112V-8Q-94 -34 -114 -8V112Q-132 172 -148 112V-34C-148 -104 -24 -92 -17 -130Z',
  '#4b2a3c',
);
const ring = `<ellipse rx="120" ry="50" fill="none" stroke="#fff" stroke-width="16" opacity=".9"/><ellipse rx="88" ry="36" fill="none" stroke="#ffe9a0" stroke-width="9"/>`;
const pepperDust = each(
  [
    [-26, -20, 5],
    [-8, -32, 4],
    [12, -22, 5.5],
    [26, -34, 4],
    [-18, 4, 4.5],
    [4, -4, 5],
    [22, 6, 4],
    [-4, 22, 4.5],
    [14, 30, 4],
  ],
  ([x, y, r]) => flat(ell(x, y, r), '#6b4b38'),
);

const crumbs = each([0, 45, 90, 135, 180, 225, 270, 315], (turn, i) =>
  put(
    solid(poly('-9,-5 3,-10 10,0 2,9 -8,7'), i % 2 ? '#f2cf8f' : '#fff4dd', { s: 2, w: 4 }),
    Math.cos((turn * Math.PI) / 180) * 104,
    Math.sin((turn * Math.PI) / 180) * 62,
    turn,
  ),
);
const bang = solid(star(12, 92, 54), '#fff6b8', { s: 0, w: 7, inner: flat(star(12, 60, 36), '#ffb02e') });

const gust = (pepper: boolean) =>
  flat(
    tuft(
      '-130,20 -150,0 -128,-24 -96,-30 -70,-52 -24,-56 10,-46 44,-58 88,-46 112,-24 142,-16 150,6 126,24 70,30 0,34 -70,32',
      0.22,
    ),
    '#ffffff',
    0.86,
  ) +
  line('M-96 -4Q-40 -26 10 -6T104 -8M-80 14Q-30 2 20 14T90 12', '#cfe0ee', 7) +
  (pepper
    ? each(
        [
          [-70, -24],
          [-20, 20],
          [30, -30],
          [84, 4],
          [-110, 6],
          [58, 20],
        ],
        ([x, y]) => flat(ell(x, y, 4.5), '#6b4b38'),
      )
    : '');

/** What a guest stands on, until he is eaten with it. */
const biscuit =
  flat(ell(0, 6, 44, 15), '#b98f6a', 0.3) +
  solid(ell(0, 0, 41, 15), '#e8b46c', { s: 5, w: 5 }) +
  flat(ell(0, -2, 31, 9), '#f3cb8d') +
  each([-22, -8, 8, 22], (x) => flat(ell(x, -2 + Math.abs(x) / 12, 2.6, 1.8), '#b97a3c'));

/** Pale, so that the fight can tint it. */
const strip =
  flat(box(-4, -17, 8, 34, 0), '#9a9a9a') +
  flat(box(-4, -17, 8, 27, 0), '#d4d4d4') +
  flat(box(-4, -11, 8, 7, 0), '#ffffff');

export default {
  'field/biscuit': pivoted(biscuit),
  'bar/party': { svg: put(strip, 4, 17), w: 8, h: 34, trim: false },
  ...allPivoted('box', { chest: put(ICONS.chest(), 0, 0, 0, 1.15), wing, arm }),
  'marker/chest': pivoted(chest.icon),
  'marker/heart': pivoted(heart.icon),
  'marker/up': pivoted(chest.triangle),
  'marker/down': pivoted(heart.triangle),
  ...allPivoted(
    'blow',
    { shadow, ring, pepperDust, bang, crumbs, gust: gust(false), pepper: gust(true) },
    { scale: 1.25 },
  ),
  'blow/crack': pivoted(crack, { scale: 1.25 }),
  'blow/fork': pivoted(`<g transform="scale(1.05)">${fork}</g>`, { scale: 1.25 }),
};
