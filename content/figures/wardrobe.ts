/** What people of several ages wear. Hats sit on the neck (the head is 66 high), tops on the hip, limbs hang down. */
import type { Draw, Look } from './look';
import { blob, box, dark, ell, flat, INK, line, poly, put, solid, tuft } from './paint';

// Heads and hair

export const humanHead: Draw = (c) =>
  solid(blob('-33,-32 -26,-57 3,-66 31,-56 37,-31 32,-9 6,0 -23,-8'), c.skin, { s: 6, hl: [-14, -52, 7, 4, -30] });

export const ear: Draw = (c) =>
  solid(ell(-17, -25, 7, 8.5), c.skin, { s: 2, w: 4, inner: flat(ell(-15, -24, 3, 4.5), dark(c.skin, 0.3)) });

export const feather = (x: number, y: number, turn: number, colour: string, scale = 1) =>
  put(
    solid(blob('0,4* -9,-12 -10,-32 -2,-50* 8,-34 8,-14'), colour, {
      s: 3,
      w: 4,
      inner: line('M0 4L-1 -40', dark(colour, 0.35), 2.5),
    }),
    x,
    y,
    turn,
    scale,
  );

export const shaggyHair: Draw = (c) =>
  ear(c) +
  solid(
    tuft(
      '-20,-36 -25,-16 -38,-10 -37,-22 -47,-26 -40,-38 -50,-46 -40,-55 -43,-68 -29,-68 -25,-81 -12,-75 -1,-87 8,-76 22,-80 25,-69 39,-66 36,-55 44,-44 33,-46 26,-52 19,-45 9,-52 0,-44 -9,-50',
      0.16,
    ),
    c.hair,
    { hl: [-22, -60, 8, 4, -35] },
  );

export const croppedHair: Draw = (c) =>
  ear(c) +
  solid(
    blob('-23,-16* -36,-24 -39,-48 -24,-70 4,-77 30,-68 41,-48 37,-39* 26,-48 12,-50 -2,-47* -10,-38 -15,-30'),
    c.hair,
    { hl: [-18, -62, 8, 4, -32] },
  );

/** The band that ties wild hair, in the team's colour. */
export const headband: Draw = (c) => line('M-35 -44Q-10 -60 37 -54', INK, 13) + line('M-35 -44Q-10 -60 37 -54', c.t, 8);

export const strap = () => line('M-24 -40Q-22 -10 2 -1', INK, 4);

// Tops

export const TORSO = '-19,6 -22,-16 -16,-38 0,-44 16,-38 22,-16 19,6';

export const belt = (colour: string, buckle: string) =>
  flat(box(-30, -12, 60, 9, 0), colour) +
  line('M-30 -12H30M-30 -3H30', INK, 2.5) +
  solid(box(2, -15, 13, 14, 3), buckle, { s: 0, w: 3 });

export const tunic: Draw = (c) =>
  solid(blob('-19,-2 -22,-18 -16,-38 0,-44 16,-38 22,-18 20,-2 26,14* 0,17 -25,14*'), c.cloth, {
    inner: belt(c.leather, c.gold),
  }) + solid(blob('-15,-42* 0,-30* 15,-42* 6,-48 -8,-48'), c.t, { s: 2, w: 4 });

export const kilt: Draw = (c) =>
  solid(blob(TORSO), c.skin) +
  solid(blob('-21,-10* 22,-10* 27,16* 0,18 -26,16*'), c.linen, {
    s: 4,
    inner: flat(poly('2,-10 16,-10 18,20 6,20'), c.t) + line('M-8 -8L-12 18M-16 -8L-20 18', dark(c.linen, 0.3), 2.5),
  }) +
  solid(blob('-20,-36* 0,-26 20,-36* 12,-46 -12,-46'), c.gold, {
    s: 3,
    w: 4,
    inner: line('M-12 -36Q0 -28 14 -38', c.t, 4),
  });

// Arms: 30 from the shoulder to the hand

interface ArmStyle {
  upper?: string;
  cuff?: string;
  hand?: string;
}
export const limb = (c: Look, { upper = c.sleeve, cuff, hand = c.skin }: ArmStyle = {}) =>
  solid(blob('-8,-2 0,-8 8,-2 7.5,20 6,26 -6,26 -7.5,20'), upper, {
    s: 4,
    inner: cuff ? flat(box(-12, 16, 24, 14, 0), cuff) + line('M-12 16H12', INK, 2.5) : '',
  }) + solid(ell(0, 30, 9.5, 9), hand, { s: 3, inner: line('M2 28Q7 29 9 33', dark(hand, 0.5), 2.5) });

export const bareArm: Draw = (c) => limb(c, { upper: c.skin, cuff: c.cuff });
export const longSleeve: Draw = (c) => limb(c, { cuff: c.t });
export const glove: Draw = (c) => limb(c, { hand: c.t });
export const shortSleeve: Draw = (c) =>
  limb(c, { upper: c.skin }) + solid(blob('-10,4* -9,-6 0,-10 9,-6 10,4* 0,7'), c.sleeve, { s: 3 });
export const plateArm: Draw = (c) =>
  limb(c, { upper: c.metal, hand: dark(c.metal, 0.18) }) +
  solid(blob('-12,3* -10,-8 0,-12 11,-8 12,3* 0,7'), c.metal, { s: 3, hl: [-4, -5, 3, 2] });

// Legs: 32 from the hip to the ground

export const bareFoot: Draw = (c) =>
  solid(box(-8, -4, 16, 27, 7), c.skin, { s: 4 }) +
  solid(blob('-9,32* -9,21 1,17 10,21 14,32*'), c.skin, { s: 3, inner: line('M5 32V27M10 32V28', INK, 2.5) });
export const sandal: Draw = (c) =>
  solid(box(-8, -4, 16, 27, 7), c.skin, { s: 4 }) +
  solid(blob('-9,31* -9,21 0,16 10,21 13,31*'), c.skin, { s: 0 }) +
  line('M-8 16H8M-8 22L10 18', c.leather, 4) +
  line('M-9 31H13', INK, 9) +
  line('M-8 30H12', c.leather, 4);
export const boot: Draw = (c) =>
  solid(box(-8, -4, 16, 24, 7), c.trousers, { s: 4 }) +
  solid(blob('-9,13* 9,13* 9,20 13,24 14,32* -9,32*'), c.shoes, {
    s: 4,
    inner: line('M-12 18H12', dark(c.shoes, 0.4), 3),
  });
export const highBoot: Draw = (c) =>
  solid(box(-8, -4, 16, 24, 7), c.trousers, { s: 4 }) +
  solid(blob('-11,4* 10,4* 8,18 13,24 14,32* -9,32*'), c.shoes, {
    s: 4,
    inner: flat(box(-14, 2, 30, 7, 0), dark(c.shoes, 0.3)),
  });
export const plateLeg: Draw = (c) =>
  solid(box(-8, -4, 16, 26, 7), c.metal, { s: 4 }) +
  solid(ell(1, 9, 8, 7), c.metal, { s: 2, w: 4 }) +
  solid(blob('-9,32* -9,21 2,18 11,23 14,32*'), c.metal, { s: 3 });
/** A thick boot in the team's colour. */
export const moonBoot: Draw = (c) =>
  solid(box(-9, -4, 18, 24, 7), c.cloth, { s: 4 }) +
  solid(blob('-10,14* 10,14* 10,20 14,24 14,32* -10,32*'), c.t, { s: 4 });

// Tools that more than one age uses. The grip is at 0,0; blades point up, guns point right.

export const bow: Draw = (c) =>
  line('M-13 -46L-30 0L-13 46', INK, 5) +
  line('M-13 -46L-30 0L-13 46', c.linen, 2) +
  solid(blob('-16,-50* -2,-42 10,-22 12,0 10,22 -2,42 -16,50* -8,36 1,20 2,0 1,-20 -8,-36'), c.wood, {
    s: 3,
    w: 4.5,
  }) +
  solid(box(1, -9, 12, 18, 4), c.t, { s: 0, w: 4 });

/** An arrow on the string: its tail is at the grip, so that it can leave the bow. */
export const arrow: Draw = (c) =>
  line('M-28 0H30', INK, 8) + line('M-28 0H30', c.rope, 3.5) + solid(poly('28,-8 44,0 28,8'), c.steel, { s: 2, w: 4 });

export const blade = (c: Look, outline: string, fuller: string) =>
  solid(poly(outline), c.steel, { s: 4, inner: line(fuller, '#fff', 3) });
