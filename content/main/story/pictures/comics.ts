import { ogre } from '@content/figures/bosses/ogre';
import { soldier } from '@content/figures/Figure';
import {
  blob,
  box,
  dark,
  each,
  ell,
  flat,
  INK,
  line,
  poly,
  put,
  solid,
  star,
  tuft,
  cog as wheel,
} from '@content/figures/paint';
import type { Picture } from '@tools/build/types';
import { act, balloon, cog, exclamation, grandma, HEIGHT, panel, place, question, tick, ugg, WIDTH } from '../panels';

const GOLD = '#ffc933';
const WOOD = '#c98846';
const grumm = ogre('red');

const LEFT = '8,8 306,8 274,312 8,312';
const RIGHT = '322,8 592,8 592,312 290,312';
const WHOLE = '8,8 592,8 592,312 8,312';

const meat =
  line('M-24 0H24', INK, 15) +
  line('M-24 0H24', '#fff6e2', 7) +
  solid(blob('-16,-16 4,-19 18,-8 16,12 -4,18 -18,8'), '#d9704f', { s: 4, w: 4.5, hl: [-6, -9, 5, 3, -20] });

/** Only the bones are left, and a smell of bath salts. */
const emptyPlate =
  solid(box(-46, -26, 92, 30, 8), WOOD, { s: 6, inner: line('M-30 -14H-6M8 -6H30', dark(WOOD, 0.3), 4) }) +
  solid(ell(0, -28, 50, 13), '#e2ad68', { s: 0 }) +
  solid(ell(0, -32, 34, 9), '#fffaf0', { s: 0, w: 4.5 }) +
  put(line('M-12 0H12', INK, 9) + line('M-12 0H12', '#fff6e2', 4), 2, -34, -12) +
  flat(ell(-16, -31, 2.6), '#b98a5c') +
  flat(ell(18, -33, 2), '#b98a5c');

const footprint = (x: number, y: number, size: number) =>
  put(
    flat(ell(0, 0, 16, 9), '#8a5fd0') +
      each([-14, -5, 4, 13], (dx, i) => flat(ell(dx, -13 + Math.abs(i - 1.5), 4, 3), '#8a5fd0')),
    x,
    y,
    0,
    size,
  );

const vortex = (x: number, y: number, size: number) =>
  put(
    solid(ell(0, 0, 62, 74), '#5f46b8', { s: 0 }) +
      flat(ell(0, 0, 48, 58), '#8a6fe0') +
      flat(ell(0, 0, 32, 40), '#b9a0f7') +
      flat(ell(0, 0, 16, 21), '#f3eaff') +
      line('M-40 -40Q0 -76 38 -34M44 30Q10 72 -36 44', '#e0d0ff', 5) +
      each([0, 30, 60, 90, 120, 150, 180, 210, 240, 270, 300, 330], (turn) =>
        put(flat(box(-2.5, -66, 5, 9, 1), GOLD), 0, 0, turn),
      ),
    x,
    y,
    0,
    size,
  );

const lunchStolen =
  panel(
    LEFT,
    place(1, 0, 310) +
      put(emptyPlate, 206, 284) +
      act(ugg, { x: 96, size: 1.15, clip: 'attack', t: 0.3 }) +
      balloon(216, 74, 56, 38, '176,96 148,126 198,108', put(meat, -16, 2, -14, 0.8) + put(question, 32, 0)),
  ) +
  panel(
    RIGHT,
    place(1, 286, 310) +
      footprint(352, 296, 1) +
      footprint(398, 278, 0.9) +
      footprint(440, 290, 0.8) +
      footprint(474, 270, 0.7) +
      vortex(540, 190, 1.05) +
      act(cog, { x: 386, size: 1, clip: 'idle', t: 0.2 }) +
      put(
        line('M0 0L-14 26', INK, 12) +
          line('M0 0L-14 26', WOOD, 5) +
          solid(ell(8, -16, 19), '#c9f0ff', { s: 0, w: 6, hl: [2, -22, 5, 3, -30] }),
        424,
        232,
      ),
  );

const clock = (x: number, y: number, r: number, turn: number) =>
  put(
    solid(ell(0, 0, r), '#fff6dd', { s: r * 0.12 }) +
      each([0, 90, 180, 270], (a) => put(flat(box(-2, -r * 0.84, 4, r * 0.2, 1), INK), 0, 0, a)) +
      line(`M0 0V${-r * 0.56}M0 0L${r * 0.36} ${r * 0.12}`, INK, 5),
    x,
    y,
    turn,
  );

const chase = panel(
  WHOLE,
  flat(box(0, 0, WIDTH, HEIGHT, 0), '#6a50c4') +
    each([...Array(12).keys()], (i) =>
      put(flat(poly('0,0 450,-37 450,37'), i % 2 ? '#7c63d6' : '#5f46b8'), 440, 150, i * 30),
    ) +
    each(
      [
        [70, 60, 34, -20],
        [250, 46, 22, 30],
        [560, 268, 30, 14],
        [196, 270, 24, -34],
      ],
      ([x, y, r, turn]) => clock(x, y, r, turn),
    ) +
    each([96, 150, 262], (y) => line(`M16 ${y}h${y}`, '#fff', 5, 0.5)) +
    act(grumm, { x: 490, y: 262, size: 0.5, clip: 'move', t: 0.2, turn: -4 }) +
    put(meat, 560, 96, -30, 0.9) +
    act(soldier(3), { x: 190, y: 236, size: 1, clip: 'move', t: 0.3, armed: true, turn: -8 }) +
    act(cog, { x: 326, y: 262, size: 0.86, clip: 'move', t: 0.1, turn: -6 }) +
    act(ugg, { x: 72, y: 284, size: 0.92, clip: 'attack', t: 0.2, armed: true, turn: -8 }),
);

const dumpling = (x: number, y: number) =>
  put(
    solid(blob('-15,6* -14,-6 0,-13 14,-6 15,6* 0,9'), '#fff6e2', {
      s: 3,
      w: 4,
      inner: line('M-8 -6L-5 0M0 -10V-2M8 -6L5 0', '#d9b98a', 3),
    }),
    x,
    y,
  );

const feast = panel(
  WHOLE,
  place(2, 0, WIDTH, 770) +
    act(soldier(4), { x: 92, y: 262, size: 1.02, clip: 'attack', t: 0.2 }) +
    act(grandma, { x: 222, y: 258, size: 1.12, clip: 'attack', t: 0.25 }) +
    act(ugg, { x: 366, y: 262, size: 1.1, clip: 'attack', t: 0.35, back: true }) +
    act(soldier(5), { x: 500, y: 262, size: 1.02, back: true }) +
    solid(blob('-10,222* 610,222* 610,250* -10,250*'), '#e2ad68', { s: 0 }) +
    solid(poly('-10,238 610,238 610,330 -10,330'), '#fffaf0', {
      s: 0,
      inner:
        each([...Array(11).keys()], (i) => flat(box(i * 60 - 10, 238, 30, 100, 0), '#ffb39a')) +
        flat(box(-10, 238, 620, 9, 0), '#5a1f3f', 0.16),
    }) +
    solid(ell(290, 226, 84, 15), '#fff', { s: 0 }) +
    each(
      [
        [232, 218],
        [264, 222],
        [296, 224],
        [328, 221],
        [350, 216],
        [248, 204],
        [280, 208],
        [312, 208],
        [334, 202],
        [264, 190],
        [296, 194],
        [318, 188],
        [290, 176],
      ],
      ([x, y]) => dumpling(x, y),
    ) +
    put(line('M0 0q-8 -9 0 -18t0 -18', '#fff', 6, 0.9), 270, 160) +
    put(line('M0 0q-8 -9 0 -18t0 -18', '#fff', 6, 0.9), 312, 164) +
    put(
      solid(blob('-30,0* 30,0* 22,18 0,22 -22,18'), '#7fc9c4', { s: 5 }) + dumpling(-6, -2) + dumpling(12, -1),
      118,
      226,
    ) +
    put(solid(blob('-30,0* 30,0* 22,18 0,22 -22,18'), '#e39a6c', { s: 5 }) + dumpling(4, -2), 470, 226),
);

const bricks = (x: number, w: number) =>
  flat(box(x, 0, w, HEIGHT, 0), '#a9a3b8') +
  each([...Array(8).keys()], (row) =>
    each([...Array(7).keys()], (i) => line(`M${x + i * 64 + (row % 2) * 32} ${row * 42 + 20}h40`, '#8f89a3', 5)),
  );
const fish = put(
  solid(poly('-30,0 -54,-18 -48,0 -54,18'), '#8fc3d0', { s: 3 }) +
    solid(blob('-40,0* -10,-22 24,-14 40,0* 24,12 -10,20'), '#8fc3d0', {
      s: 5,
      inner: line('M-14 -12Q-6 0 -14 12M0 -14Q8 0 0 14', '#6aa3b3', 4),
    }) +
    line('M20 -9L28 -1M28 -9L20 -1', INK, 4),
  0,
  0,
);

const prison =
  panel(
    '8,8 346,8 316,312 8,312',
    bricks(0, 350) +
      flat(box(-10, 276, 380, 50, 0), '#8b8499') +
      solid(blob('60,296* 60,120 110,60 170,44 230,60 280,120 280,296*'), '#40385a', { s: 0 }) +
      act(soldier(4), { x: 172, y: 292, size: 1.16, clip: 'idle', t: 0, without: ['hat'] }) +
      put(
        solid(tuft('-32,0 -44,-18 -34,-38 -14,-44 0,-54 18,-48 38,-42 46,-20 34,0', 0.26), '#fff', { s: 6 }) +
          solid(box(-32, -4, 66, 20, 4), '#fff', { s: 4 }),
        180,
        140,
      ) +
      each([76, 130, 222, 270], (x) => line(`M${x} 40V300`, INK, 15) + line(`M${x} 40V300`, '#8b98b0', 7)) +
      line('M58 254H284', INK, 15) +
      line('M58 254H284', '#8b98b0', 7),
  ) +
  panel(
    '362,8 592,8 592,312 332,312',
    place(3, 330, 270, 820) +
      act(grumm, { x: 486, y: 318, size: 0.62, clip: 'attack', t: 0.1, back: true }) +
      put(fish, 380, 262, -16, 0.9) +
      put(
        solid(ell(0, 0, 17), GOLD, { s: 4 }) +
          solid(ell(0, 0, 7), '#7a4a2e', { s: 0, w: 4 }) +
          solid(poly('-5,16 5,16 5,48 18,48 18,40 12,40 12,34 5,34 5,58 -5,58'), GOLD, { s: 3, w: 4.5 }),
        382,
        100,
        24,
      ),
  );

const spark = (x: number, y: number, r: number) => solid(star(6, r, r * 0.42, x, y), '#ffe45e', { s: 0, w: 4 });

/** The manual is under the short leg. */
const timeMachine = put(
  line('M-70 0L-60 -30M70 0L60 -30', INK, 16) +
    line('M-70 0L-60 -30M70 0L60 -30', '#b98a4a', 7) +
    solid(box(-82, -7, 28, 9, 2), '#ff8a7a', { s: 0, w: 4 }) +
    solid(ell(0, -112, 92), '#e3b25c', { s: 12 }) +
    solid(ell(0, -112, 68), '#4a3f8f', {
      s: 0,
      inner: flat(ell(0, -112, 52), '#6f5fc4') + flat(ell(0, -112, 34), '#a38ff0') + flat(ell(0, -112, 16), '#efe6ff'),
    }) +
    each([0, 45, 90, 135, 180, 225, 270, 315], (turn) =>
      put(solid(ell(0, -80, 6), '#fff3c4', { s: 0, w: 3.5 }), 0, -112, turn),
    ) +
    put(solid(wheel(10, 32, 8), '#d98a5c', { s: 5 }) + solid(ell(0, 0, 10), '#7a4a2e', { s: 0, w: 4 }), -84, -44) +
    put(solid(wheel(9, 24, 6), '#8fb5a5', { s: 4 }) + solid(ell(0, 0, 8), '#4f6f66', { s: 0, w: 4 }), 84, -178) +
    line('M-30 -204V-232Q-30 -246 -14 -246', INK, 14) +
    line('M-30 -204V-232Q-30 -246 -14 -246', '#b98a4a', 6) +
    solid(box(-46, -42, 92, 46, 8), '#c98846', { s: 7 }) +
    solid(ell(0, -44, 20, 12), '#ff5a4d', { s: 4, hl: [-7, -49, 6, 3, -14] }),
  0,
  0,
);

const machine = panel(
  WHOLE,
  place(9, 0, WIDTH, 790) +
    put(timeMachine, 326, 292, 0, 1.02) +
    spark(224, 82, 24) +
    spark(448, 66, 18) +
    spark(470, 190, 14) +
    act(tick, { x: 168, size: 1.2, clip: 'attack', t: 0.45 }) +
    act(ugg, { x: 516, size: 1.08, clip: 'idle', back: true, armed: false }) +
    balloon(78, 66, 46, 36, '96,92 132,120 118,86', put(exclamation, -12, 0) + put(exclamation, 12, 0)) +
    balloon(532, 62, 40, 32, '514,84 520,116 538,90', put(question, -2, 0, 0, 0.9)),
);

const CONFETTI = ['#ffc933', '#ff9fc0', '#8fe6a8', '#8fc9f2', '#ffffff'];
const lantern = (x: number, y: number, colour: string) =>
  solid(ell(x, y + 16, 14, 16), colour, { s: 4, w: 4.5, hl: [x - 5, y + 10, 3, 5, 20] }) +
  solid(box(x - 7, y - 2, 14, 6, 2), '#7a4a2e', { s: 0, w: 3.5 });

const party = panel(
  WHOLE,
  place(12, 0, WIDTH, 790) +
    line('M-10 22Q150 92 300 40Q450 92 610 26', INK, 4.5) +
    each(
      [
        [69, 50, GOLD],
        [147, 62, '#ff9fc0'],
        [224, 59, '#8fe6a8'],
        [376, 59, '#8fc9f2'],
        [452, 63, GOLD],
        [530, 52, '#ff9fc0'],
      ] as const,
      ([x, y, colour]) => lantern(x, y, colour),
    ) +
    act(grumm, { x: 452, y: 300, size: 0.56, clip: 'idle', back: true }) +
    act(tick, { x: 70, y: 272, size: 0.98, clip: 'move', t: 0.2 }) +
    act(grandma, { x: 166, y: 286, size: 1, clip: 'attack', t: 0.2 }) +
    act(ugg, { x: 272, y: 292, size: 1.14, clip: 'attack', t: 0.3 }) +
    act(cog, { x: 560, y: 292, size: 0.98, clip: 'attack', t: 0.25, back: true }) +
    put(meat, 354, 206, -20, 1.15) +
    each([...Array(44).keys()], (i) =>
      put(flat(box(-5, -3, 10, 6, 1.5), CONFETTI[i % CONFETTI.length]), (i * 137) % 590, 20 + ((i * 89) % 240), i * 47),
    ),
);

const comics: readonly string[] = [lunchStolen, chase, feast, prison, machine, party];

/** Strips for the missions of the story. */
export default Object.fromEntries(
  comics.map((svg, i): [string, Picture] => [`comic${i + 1}`, { svg, w: WIDTH, h: HEIGHT, scale: 1.3, alone: true }]),
);
