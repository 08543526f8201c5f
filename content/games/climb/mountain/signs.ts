import { blob, box, cord, each, ell, flat, INK, line, poly, put, solid, star } from '@content/figures/paint';
import { AGES, body, face } from './climber';

// What stands on the ground without being in the way: the foot is at 0,0, y down.

const WOOD = '#c98846';
const PAPER = '#fff3d6';
const TEAM = '#3fa7ff';
const GOLD = '#ffc933';

const pole = (x: number, height: number, width = 9) => cord(`M${x} 4V${-height}`, WOOD, width, 8);
const stones = solid(blob('-34,6* -32,-8 -18,-16 -4,-10 8,-18 26,-12 34,6*'), '#c2b5a4', { s: 4, w: 4.5 });

/** A board that shows how it is done, without a word. */
const board = (art: string) =>
  pole(-52, 90) +
  pole(52, 90) +
  solid(box(-86, -196, 172, 120, 12), WOOD, { s: 6, w: 5.5, inner: '' }) +
  solid(box(-74, -184, 148, 96, 8), PAPER, { s: 0, w: 4 }) +
  put(art, 0, -136);

const finger = (x: number, y: number) =>
  put(
    solid(blob('-6,-20 0,-25 6,-20 7,-2 16,1 22,8 20,24 12,34* -10,34* -16,20 -20,10 -13,6 -7,11*'), '#ffd2a3', {
      s: 3,
      w: 4.5,
    }),
    x,
    y,
    0,
    0.9,
  );
const arrow = (d: string, x: number, y: number, turn: number, colour = TEAM) =>
  line(d, INK, 13) + line(d, colour, 7) + put(solid(poly('-10,-11 12,0 -10,11'), colour, { s: 0, w: 4 }), x, y, turn);
const hammer = (x: number, y: number, turn: number, size = 0.42) => put(AGES[0].tool, x, y, turn, size);
const ledge = (x: number, y: number) =>
  solid(
    blob(`${x - 26},${y - 6}* ${x + 26},${y - 6}* ${x + 22},${y + 8} ${x},${y + 13} ${x - 22},${y + 8}`),
    '#8fd14f',
    { s: 3, w: 4 },
  );

export const SIGNS = {
  /** Drag, and the hammer turns. */
  signSwing: {
    w: 190,
    h: 210,
    art: board(hammer(26, -18, -38) + arrow('M-50 22Q-52 -20 -14 -32', -8, -34, -14) + finger(-42, 12)),
  },
  /** Hook it, drag down, and up you go. */
  signPull: {
    w: 190,
    h: 210,
    art: board(
      ledge(50, -16) +
        put(body(AGES[0]) + face(0.6, 0.8), 10, 18, 0, 0.4) +
        hammer(38, -30, -50, 0.4) +
        arrow('M-54 -34V6', -54, 14, 90) +
        finger(-34, 14) +
        arrow('M50 36V24', 50, 16, -90, '#6ad13c'),
    ),
  },
  /** What shines bears no hammer. */
  signSlick: {
    w: 190,
    h: 210,
    art: board(
      solid(blob('14,-48* 74,-48* 74,48* 24,48* 14,24 26,0 12,-24'), '#6f93a8', {
        s: 0,
        w: 4,
        inner: line('M30 -34V-14M34 8V30', '#fff', 6, 0.8),
      }) +
        hammer(-6, -6, -10) +
        line('M-44 -26L-8 26M-8 -26L-44 26', INK, 13) +
        line('M-44 -26L-8 26M-8 -26L-44 26', '#ff5a4d', 7),
    ),
  },
} as const;

/** The clothes of the next land, as they hang on a rack. */
const clothes = (age: number) =>
  put(AGES[age].tool, 46, -78, -80, 0.66) +
  put(AGES[age].clothes, 0, -128, 0, 0.82) +
  put((AGES[age].back ?? '') + AGES[age].hat, 0, -152, 0, 0.82);

const campfire =
  each([-1, 1], (side) => put(solid(box(-30, -6, 60, 12, 6), WOOD, { s: 3, w: 4.5 }), 0, -4, side * 14)) +
  solid(blob('0,-62* 12,-40 26,-26 20,-8 0,-2 -20,-8 -24,-24 -10,-36'), '#ff9d45', { s: 0, w: 5 }) +
  flat(blob('2,-40* 12,-22 8,-8 -6,-7 -12,-18 -4,-26'), '#ffe27a');

export const FLAGS = {
  checkPoint1: { w: 130, h: 110, art: campfire },
  rack: { w: 190, h: 200, art: stones + pole(0, 168) + cord('M-46 -150H46', WOOD, 7, 8) },
  checkPoint2: { w: 190, h: 290, art: clothes(1) },
  checkPoint3: { w: 190, h: 260, art: clothes(2) },
  checkPoint4: { w: 190, h: 260, art: clothes(3) },
  /** The top: a flag in the sun's light. */
  checkPointWin: {
    w: 370,
    h: 420,
    art:
      flat(star(14, 150, 110, 30, -250), '#ffd84d', 0.8) +
      solid(blob('-76,6* -74,-22 -50,-48 -18,-44 0,-64 26,-48 56,-42 74,-16 78,6*'), '#fdfdff', { s: 8, w: 5.5 }) +
      pole(0, 360, 11) +
      solid(ell(0, -368, 12), GOLD, { s: 3, w: 5 }) +
      solid(blob('8,-352* 60,-362 112,-346 150,-352* 136,-312 150,-262* 104,-256 60,-272 8,-260*'), TEAM, {
        s: 8,
        w: 5.5,
        hl: [36, -338, 14, 6, -8],
      }) +
      put(solid(star(5, 36, 17), GOLD, { s: 4, w: 5 }), 76, -306),
  },
} as const;
