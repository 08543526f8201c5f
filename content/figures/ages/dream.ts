/*
 * Draws the sleepers of the dream age with their bedroom weapons and a bed that walks, and exports
 * them as one `Age`. Each drawing is a pure function of the look and paints from back to front, so
 * the order of the sums matters. Repeated pieces such as stripes, curlers and patches come from
 * `each` over a list of places, often with `put` to move and turn a shape drawn round its own
 * origin. `walkingBed` returns a `Mount` whose poses and parts refer to its bones by name. The
 * exported record hands all of these over uncalled, together with their colours.
 */
import type { Age, Draw, Look, Mount } from '../look';
import { blob, box, dark, each, ell, flat, flip, INK, line, poly, put, solid, star, tuft } from '../paint';
import { croppedHair, ear, limb } from '../wardrobe';

/**
 * Each stripe is 5 wide and centred on its x, so the one at -18 covers -20.5 to -15.5. They run
 * from y -50 to 20, past the body's own -44 and 15, so they fill it from neck to hem. Collar and
 * buttons follow and lie over them.
 */
const pyjamas: Draw = (c) =>
  solid(blob('-19,4 -22,-18 -16,-38 0,-44 16,-38 22,-18 20,4 24,12* 0,15 -23,12*'), c.cloth, {
    inner: each([-18, -6, 6, 18], (x) => flat(box(x - 2.5, -50, 5, 70, 0), c.t)),
  }) +
  solid(blob('-15,-42* 0,-30* 15,-42* 6,-48 -8,-48'), c.linen, { s: 2, w: 4 }) +
  each([-20, -8], (y) => solid(ell(2, y, 3.4), c.gold, { s: 0, w: 2.5 }));

/**
 * The trouser leg reaches y 21 and the slipper begins at 16, so the slipper hides its end. The
 * slipper takes `c.accent`, the colour that `teddy` and `curlers` use as well: changing a
 * soldier's accent recolours them all.
 */
const slipper: Draw = (c) =>
  solid(box(-8, -4, 16, 25, 7), c.cloth, { s: 4, inner: flat(box(-2, -6, 5, 30, 0), c.t) }) +
  solid(blob('-11,32* -11,20 2,16 13,20 18,32*'), c.accent, { s: 4 }) +
  solid(ell(11, 19, 5.5), c.linen, { s: 0, w: 3.5 });

/**
 * The cuffs use `c.t`, the same colour as the stripes of `pyjamas`, so sleeve and top match for
 * every look.
 */
const pyjamaArm: Draw = (c) => limb(c, { cuff: c.t });

/** As long as the night. */
const nightcap: Draw = (c) =>
  ear(c) +
  solid(
    blob(
      '-36,-48* -34,-70 -14,-86 -2,-104 -24,-118 -52,-112 -66,-92 -68,-78* -80,-78* -84,-104 -62,-130 -22,-138 20,-124 36,-96 40,-48*',
    ),
    c.t,
    {
      s: 7,
      hl: [-6, -118, 12, 5, 10],
      inner: each(
        [
          [8, -66],
          [22, -84],
          [-14, -72],
          [8, -108],
          [-22, -128],
          [-56, -120],
          [-76, -94],
        ],
        ([x, y]) => flat(star(5, 7, 3.4, x, y), '#fff'),
      ),
    },
  ) +
  solid(tuft('-68,-58 -82,-60 -86,-72 -78,-82 -64,-80 -58,-68', 0.3), c.linen, { s: 3 }) +
  solid(tuft('-40,-40 -44,-50 -34,-58 -18,-58 0,-62 18,-60 36,-58 46,-48 40,-38 20,-48 0,-46 -22,-46', 0.3), c.linen, {
    s: 4,
  });

/** Loaded with feathers. */
const pillow: Draw = (c) =>
  solid(
    blob('-6,10* -18,8 -34,-6* -24,-30 -25,-56 -36,-82* -8,-76 8,-76 36,-82* 25,-56 24,-30 34,-6* 16,8 6,10*'),
    c.linen,
    {
      s: 8,
      hl: [-14, -62, 4, 9, 8],
      inner:
        line('M-30 -30Q0 -24 30 -30M-30 -42Q0 -36 30 -42', c.t, 6) +
        line('M-14 -4Q-8 -12 -8 -18M14 -4Q10 -10 9 -16', dark(c.linen, 0.35), 3),
    },
  );

/** A teddy takes all the blows. */
const teddy: Draw = (c) =>
  each([-15, 19], (x) => solid(ell(x, -31, 9), c.accent, { s: 2, w: 4.5 })) +
  each([-17, 21], (x) => solid(ell(x, 6, 9, 8), c.accent, { s: 2, w: 4.5 })) +
  each([-9, 13], (x) => solid(ell(x, 27, 10, 9), c.accent, { s: 3, w: 4.5, inner: flat(ell(x + 1, 28, 5), c.linen) })) +
  solid(ell(2, 11, 17, 18), c.accent, { s: 4, w: 4.5 }) +
  solid(ell(2, -16, 22, 19), c.accent, { s: 5, w: 4.5, hl: [-9, -25, 5, 3, -30] }) +
  solid(ell(5, -10, 10, 8), c.linen, { s: 0, w: 3 }) +
  flat(ell(5, -14, 4, 3), INK) +
  flat(ell(-6, -19, 2.8, 3.6), INK) +
  line('M10 -24L17 -17M17 -24L10 -17', INK, 3.5) +
  solid(poly('2,3 -12,-3 -12,10 2,5 16,10 16,-3'), c.t, { s: 0, w: 3.5 });

/**
 * The tail is painted first and reaches in to x -22, past the body's edge at -25, so it seems to
 * grow from behind. It stays white whatever the cloth. The bow and the belly patch are both
 * centred on x 6 and should be shifted together.
 */
const bunnySuit: Draw = (c) =>
  solid(tuft('-34,2 -40,-8 -34,-16 -24,-14 -22,-2', 0.3), '#fff', { s: 3 }) +
  solid(blob('-21,8 -25,-14 -18,-38 0,-44 18,-38 25,-14 21,8'), c.cloth, {
    inner: flat(ell(6, -12, 14, 20), c.linen),
  }) +
  solid(poly('6,-38 -10,-46 -10,-30 6,-36 22,-30 22,-46'), c.t, { s: 0, w: 4 });

/**
 * Each ear is drawn upright with its root near 0,0, so `put` tilts it about the root: -16 for one,
 * 12 for the other, which spreads the tips apart. They come before the hood, whose crown at y -80
 * covers the roots at about -64 and -68. The small bow comes last, since it sits over the base of
 * the first ear.
 */
const bunnyHood: Draw = (c) =>
  each(
    [
      [-18, -64, -16],
      [12, -68, 12],
    ],
    ([x, y, turn]) =>
      put(
        solid(blob('-12,4* -14,-26 -9,-56 2,-66 12,-54 14,-26 12,4*'), c.cloth, {
          s: 5,
          inner: flat(blob('-5,4 -7,-26 -3,-48 2,-54 6,-46 7,-26 5,4'), c.t),
        }),
        x,
        y,
        turn,
      ),
  ) +
  solid(
    blob('-18,-38* -20,-16 -8,2* -34,4* -43,-16 -42,-46 -26,-72 4,-80 34,-70 43,-46 41,-36* 24,-50 0,-50'),
    c.cloth,
    {
      hl: [-24, -62, 8, 4.5, -35],
    },
  ) +
  put(solid(poly('0,0 -14,-8 -14,8 0,2 14,8 14,-8'), c.t, { s: 0, w: 4 }), -16, -70, -20);

/** Number 4,812. */
const sheep: Draw = () =>
  each([-44, -30, -8, 6], (x) => solid(box(x - 4, -12, 8, 20, 3), '#5a4a55', { s: 0, w: 4 })) +
  solid(
    tuft('-50,-6 -60,-16 -58,-30 -50,-42 -34,-46 -20,-50 -4,-46 10,-40 16,-28 14,-14 4,-4 -12,0 -30,0', 0.3),
    '#fffaf0',
    {
      s: 8,
      hl: [-38, -36, 7, 4, -30],
    },
  ) +
  solid(blob('-56,-44 -40,-50 -32,-36 -36,-18 -50,-14 -62,-26'), '#5a4a55', { s: 4, w: 4.5 }) +
  solid(blob('-40,-46 -28,-50 -24,-42 -34,-38'), '#5a4a55', { s: 0, w: 4 }) +
  each([-55, -43], (x) => flat(ell(x, -32, 4, 4.6), '#fff') + flat(ell(x - 0.5, -31, 2, 2.6), INK));

/** Curlers and a sleeping mask. The enemy has woken the wrong person. */
const curlers: Draw = (c) =>
  croppedHair(c) +
  each(
    [
      [-32, -52, -50],
      [-16, -72, -22],
      [8, -80, 6],
      [30, -70, 30],
    ],
    ([x, y, turn]) =>
      put(
        solid(box(-13, -9, 26, 18, 8), c.accent, {
          s: 3,
          w: 4.5,
          inner: line('M-5 -10V10M5 -10V10', dark(c.accent, 0.35), 3),
        }),
        x,
        y,
        turn,
      ),
  ) +
  line('M-38 -42Q-10 -58 40 -50', INK, 8) +
  solid(blob('-8,-58 12,-62 20,-57 30,-61 42,-54 40,-44 28,-43 20,-48 10,-42 -4,-45'), c.t, {
    s: 3,
    w: 4.5,
    hl: [2, -56, 5, 2, -8],
  });

/**
 * The seams on the sole end at y -26, short of the strap, whose lower edge lies between -36 and
 * -42. The pompom is painted last so that it sits on the strap.
 */
const angrySlipper: Draw = (c) =>
  solid(blob('-12,10* -15,-12 -11,-34 -15,-60 0,-74 17,-60 13,-34 14,-12 12,10* 0,15'), c.accent, {
    s: 5,
    inner: line('M-8 2V-24M0 4V-26M8 2V-24', dark(c.accent, 0.3), 3),
  }) +
  solid(blob('-18,-36* -18,-62 0,-78 20,-62 17,-36* 0,-42'), c.t, { s: 5, hl: [-8, -60, 4, 6, 20] }) +
  solid(tuft('-10,-44 -12,-54 -2,-60 8,-56 11,-46 2,-38', 0.3), '#fff', { s: 2, w: 4 });

/** It got up, she didn't. */
const walkingBed = (c: Look): Mount => {
  // One drawing is shared by all four legs. It ends at y 30 and the leg bones sit at -30 or -29,
  // so the feet stand at root level, give or take 1.
  const leg =
    solid(box(-6, -8, 12, 26, 3), c.wood, { s: 3, w: 4.5 }) +
    solid(blob('-12,30* -12,17 0,13 12,16 18,30*'), c.t, { s: 3, w: 4.5 }) +
    solid(ell(12, 15, 5), '#fff', { s: 0, w: 3.5 });
  // The lower edge swings between y 24 and 16 to look like hanging cloth. It falls over the bed
  // frame, which spans 2 to 24, so the wood shows through in the scallops.
  const quilt = blob('-34,-34* -10,-44 40,-40 74,-32* 80,0 78,16* 62,24 46,16 30,24 14,16 -2,24 -18,16 -34,22*');
  // The patches form 6 columns and 2 rows. Adding the row, `Math.floor(i / 6)`, to `i` shifts the
  // second row by one: 1 is odd and painted, while 7 below it gives 8 and stays blank. Without it
  // both rows would match and make stripes. The seams follow the same grid, x -40 plus steps of 21
  // and y -16, so resize both together. Layers put `m1` and `m2` behind the bed and `m3` and `m4`
  // in front of the frame. `headboard` and `pillow` are no bones and name `mount` themselves.
  // `mhead`, the footboard, is held at 0 until `dead` tips it.
  return {
    gait: 'beast',
    seat: { bone: 'mount', x: -30, y: -32, scale: 0.84 },
    legs: 'none',
    hold: 'swing',
    bones: {
      mount: { parent: 'root', x: 0, y: -48 },
      mhead: { parent: 'mount', x: 78, y: 0 },
      m1: { parent: 'root', x: -58, y: -30 },
      m2: { parent: 'root', x: 72, y: -30 },
      m3: { parent: 'root', x: -72, y: -29 },
      m4: { parent: 'root', x: 56, y: -29 },
    },
    keys: {
      breath: { mhead: 0, mount: [0, 0, 1.5] },
      stepA: { mhead: 0 },
      pass: { mhead: 0 },
      stepB: { mhead: 0 },
      windup: { mhead: 0, root: [-14, -10, -4] },
      hit: { mhead: 0, root: [9, 16, -4] },
      hurt: { mhead: 0 },
      dead: { mhead: [24, 4, 2], mount: [-3, 0, 20] },
    },
    parts: {
      m1: { layer: 1, art: leg },
      m2: { layer: 1, art: leg },
      headboard: {
        layer: 2,
        art:
          solid(blob('-92,22* -92,-62 -84,-84 -64,-90 -50,-80 -48,-60 -48,22*'), c.wood, {
            s: 7,
            hl: [-78, -72, 5, 4, -30],
            inner: solid(blob('-70,-62 -60,-72* -56,-56 -70,-42 -84,-56 -80,-72*'), c.t, { s: 0, w: 4 }),
          }) + solid(ell(-70, -92, 8), c.gold, { s: 2, w: 4.5 }),
        bone: 'mount',
      },
      pillow: {
        layer: 3,
        art: solid(blob('-64,-52 -44,-60 -16,-56 -6,-40 -12,-22 -58,-20'), '#fff', { s: 6 }),
        bone: 'mount',
      },
      mount: {
        layer: 82,
        art:
          solid(box(-88, 2, 172, 22, 8), c.wood, { s: 5 }) +
          solid(quilt, c.accent, {
            s: 9,
            inner:
              each([0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11], (i) =>
                (i + Math.floor(i / 6)) % 2
                  ? flat(box(-40 + (i % 6) * 21, -48 + Math.floor(i / 6) * 32, 21, 32, 0), c.t)
                  : '',
              ) + line('M-40 -16H84M-19 -50V30M2 -50V30M23 -50V30M44 -50V30M65 -50V30', dark(c.accent, 0.4), 2.5),
          }) +
          solid(blob('-40,-36* -12,-46 34,-44 42,-34 -8,-32 -38,-20*'), '#fff', { s: 4, w: 4.5 }),
      },
      m3: { layer: 83, art: leg },
      m4: { layer: 83, art: leg },
      mhead: {
        layer: 84,
        art:
          solid(box(-8, -34, 20, 58, 7), c.wood, { s: 5 }) +
          solid(ell(2, -39, 9), c.gold, { s: 2, w: 4.5, hl: [-1, -42, 2.5, 2] }),
      },
    },
  };
};

/**
 * The `accent` in `look` colours the first soldier's `teddy` and the slippers. The third replaces
 * it with a yellow, which reaches her curlers, her weapon and the quilt of `walkingBed` at once.
 * The second swaps only her top for `bunnySuit` and names no arms or legs of her own, so
 * `pyjamaArm` and `slipper` have to suit her pink `cloth` too.
 */
export const dream: Age = {
  name: 'dream',
  look: {
    cloth: '#fff3dc',
    metal: '#e9c3f0',
    top: pyjamas,
    arms: pyjamaArm,
    legs: slipper,
    hair: '#7a4a2c',
    accent: '#d59a5f',
  },
  army: [
    { skin: 'light', bulk: 1.05, hat: nightcap, weapon: pillow, shield: teddy },
    {
      skin: 'brown',
      hat: bunnyHood,
      cloth: '#f3b6cf',
      mouth: 'grin',
      top: bunnySuit,
      weapon: sheep,
      hold: 'throw',
      // The sheep is drawn facing left, from about x -62 to 16 and y -50 to 8, so it is flipped to
      // fly head first and then centred. Its middle, -23,-21, becomes 23,-21 when mirrored and
      // roughly 16.6,-15.1 at a scale of 0.72; the shift of -16,16 brings that close to 0,0.
      // Change the scale and the shift must change with it. `sheep` ignores its argument, but its
      // type `Draw` still asks for one.
      bullet: (c) => put(flip(sheep(c)), -16, 16, 0, 0.72),
    },
    {
      skin: 'light',
      hat: curlers,
      hair: '#e08a3c',
      mood: 'grim',
      mouth: 'flat',
      weapon: angrySlipper,
      mount: walkingBed,
      accent: '#ffd98a',
    },
  ],
};
