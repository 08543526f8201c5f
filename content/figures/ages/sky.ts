/*
 * Dresses an umbrella fighter, a bolt thrower and a balloon rider, and rigs the balloon itself.
 * Clothes, hats and weapons are functions from colours to a string of shapes, and `sky` names them
 * in a shared look or in an army entry that overrides it. `henBalloon` ties basket, ropes and hen
 * to one floating bone, gives poses for walking, striking and falling, and gets its changing face
 * from `henFace`. The thrown bolt reuses the held one, shifted and turned.
 */
import { cross, dot, moody } from '../face';
import type { Age, Draw, Look, Mount } from '../look';
import { blob, box, cord, dark, each, ell, flat, INK, line, poly, put, solid, tuft } from '../paint';
import { boot, croppedHair, ear, longSleeve, sandal, shortSleeve } from '../wardrobe';

const windJacket: Draw = (c) =>
  solid(blob('-21,7 -24,-16 -18,-38 0,-44 18,-38 24,-16 21,7'), c.cloth, {
    inner: line('M-30 -30H30M-30 -17H30M-30 -4H30', dark(c.cloth, 0.3), 3) + line('M8 -44V10', c.gold, 3.5),
  }) +
  solid(blob('-14,-44* -34,-40 -52,-50* -50,-34 -58,-26* -34,-26 -8,-34*'), c.t, { s: 3, w: 4 }) +
  solid(blob('-19,-38 0,-30 22,-40 16,-50 -12,-50'), c.t, { s: 3, w: 4 });

/**
 * Hair goes in first, under the cap. Both blades begin at 3,-102 and the gold hub is centred
 * there, so it must stay last to hide the join.
 */
const propellerCap: Draw = (c) =>
  croppedHair(c) +
  solid(blob('-36,-46* -30,-72 4,-86 32,-74 42,-48* 20,-56 0,-57 -18,-54'), c.t, {
    hl: [-18, -70, 7, 4, -32],
    inner: flat(poly('-6,-90 12,-90 20,-40 -14,-40'), c.gold) + line('M-6 -90L-14 -40M12 -90L20 -40', INK, 2.5),
  }) +
  line('M3 -86V-100', INK, 6) +
  solid(blob('3,-102 -20,-113 -50,-112 -54,-102 -26,-96'), c.linen, { s: 3, w: 4.5 }) +
  solid(blob('3,-102 26,-109 56,-104 58,-94 28,-93'), c.linen, { s: 3, w: 4.5 }) +
  solid(ell(3, -102, 6), c.gold, { s: 0, w: 4 });

const umbrella: Draw = (c) =>
  cord('M0 -10V16Q0 27 -9 27Q-17 26 -16 18', c.wood, 5, 6) +
  line('M0 -76V-92', INK, 6) +
  solid(blob('-5,-4* -15,-14* -12,-40 -3,-80* 3,-80* 12,-40 15,-14* 5,-4*'), c.t, {
    inner: flat(poly('-3,-82 3,-82 5,-2 -5,-2'), c.linen) + line('M-3 -82L-5 -2M3 -82L5 -2', INK, 2.5),
  }) +
  solid(box(-13, -30, 26, 7, 3), c.gold, { s: 0, w: 3.5 });

/** A kite shield. */
const kite: Draw = (c) =>
  line('M2 34Q14 42 26 34Q36 28 46 34', INK, 4) +
  each(
    [
      [17, 38, 60],
      [40, 31, 110],
    ],
    ([x, y, turn]) => put(solid(poly('-10,-6 0,0 10,-6 10,6 0,0 -10,6'), c.gold, { s: 0, w: 3.5 }), x, y, turn),
  ) +
  solid(poly('2,-42 28,-8 2,38 -24,-8'), c.t, {
    s: 6,
    inner:
      flat(poly('2,-42 28,-8 2,-8'), c.linen) +
      flat(poly('2,-8 2,38 -24,-8'), c.linen) +
      line('M2 -42V38M-24 -8H28', INK, 3.5),
  });

/**
 * The `c.t` border is a stroke 8 wide that follows the hem, from y 14 at the sides to 17 in the
 * middle, so a new hem needs a new curve. The shoulder sash is a separate shape added afterwards
 * and crosses the folds.
 */
const toga: Draw = (c) =>
  solid(blob('-20,-2 -22,-18 -16,-38 0,-44 16,-38 22,-18 21,-2 26,15* 0,18 -25,15*'), c.linen, {
    inner: line('M-16 -40Q4 -20 26 8M-24 -24Q-6 -8 4 18', dark(c.linen, 0.3), 3) + line('M-30 14Q0 20 32 14', c.t, 8),
  }) + solid(blob('-20,-34* -8,-46 8,-46 26,-4* 12,0* 0,-26'), c.t, { s: 3, w: 4 });

/** Her own weather. */
const stormCloud: Draw = (c) =>
  ear(c) +
  each(
    [
      [-40, -30],
      [-50, -10],
      [-36, 4],
    ],
    ([x, y]) => solid(blob(`${x},${y - 10}* ${x + 5},${y + 2} ${x},${y + 6} ${x - 5},${y + 2}`), c.t, { s: 0, w: 3.5 }),
  ) +
  solid(
    tuft(
      '-30,-40 -52,-44 -60,-62 -48,-80 -34,-84 -28,-104 -4,-112 16,-102 36,-104 52,-90 50,-74 62,-60 50,-44 34,-42 14,-50 -8,-48',
      0.26,
    ),
    c.hair,
    {
      s: 9,
      hl: [-30, -74, 9, 5, -30],
      inner: flat(tuft('-66,-40 -50,-58 -24,-54 4,-64 30,-56 66,-60 66,-30 -60,-30', 0.2), dark(c.hair, 0.28)),
    },
  ) +
  line('M-18 -84Q-10 -92 0 -88M18 -78Q26 -84 34 -78', dark(c.hair, 0.35), 4);

/**
 * The shape spans x -56 to 2 and y -70 to 22, so its middle is well away from 0,0. To turn it
 * about its middle, shift it first, as the bullet does.
 */
const bolt: Draw = (c) =>
  solid(poly('-34,-70 -4,-52 -22,-34 2,-22 -34,22 -30,-10 -56,-20'), c.accent, {
    s: 5,
    inner: line('M-30 -56L-42 -24L-18 -16L-26 4', '#fff8c8', 4),
  });

/** Half an egg shell: cheap, light, and there is always a new one. */
const eggshell: Draw = (c) =>
  ear(c) +
  solid(
    blob(
      '-38,-38* -37,-62 -18,-84 6,-90 28,-82 42,-60 42,-40* 32,-50* 24,-40* 13,-52* 2,-42* -8,-52* -18,-40* -28,-48*',
    ),
    c.linen,
    {
      s: 7,
      hl: [-16, -72, 7, 5, -35],
    },
  ) +
  cord('M-34 -52Q0 -66 40 -56', c.t, 6);

/** The hen is full of hot air, the basket is full of hero. */
const henBalloon = (c: Look): Mount => {
  // The first choice settles the eye: cross, closed curve or open dot. The fight brow is added to
  // the open eye, not put in its place, and the cheek shows in every mood.
  const henFace = (mood: string) =>
    (mood === 'ko'
      ? cross(58, -18, 6)
      : mood === 'blink'
        ? line('M52 -18Q58 -13 64 -18', INK, 4)
        : dot(58, -18, 5, 6.6)) +
    (mood === 'fight' ? line('M48 -31L66 -25', INK, 5) : '') +
    flat(ell(48, -5, 6.5, 4.5), '#ff7f6e', 0.5);
  // Basket and hen both hang from `float`, so moving it carries the whole balloon, while `mount`
  // and `mhead` can also move by themselves. `ropes` has no bone of its own name and so names
  // `float`; the face is tied to `mhead`, and the other parts share their key with a bone. Layers
  // run from the tail at 0.4 through ropes and hen up to the basket at 82. In `keys` the tail
  // swings against the blow, 14 at windup and -14 at hit.
  return {
    gait: 'mech',
    seat: { bone: 'mount', x: 0, y: -22, scale: 0.76 },
    legs: 'none',
    hold: 'crew',
    bones: {
      float: { parent: 'root', x: 0, y: -14 },
      mount: { parent: 'float', x: 0, y: -6 },
      mhead: { parent: 'float', x: 0, y: -156 },
      tail: { parent: 'mhead', x: -58, y: -14 },
    },
    keys: {
      breath: { float: [0, 0, -5], mhead: [1, 0, -2], mount: 2, tail: 6 },
      stepA: { float: [3, 0, -2], mount: [7, 2, 0], mhead: 2, tail: 8 },
      pass: { root: 0, float: [3, 0, -8], mount: 4, mhead: 3 },
      stepB: { float: [3, 0, -2], mount: [1, -2, 0], mhead: 4, tail: -6 },
      windup: { mount: [24, -16, -4], float: [-6, -8, -4], mhead: -6, tail: 14 },
      hit: { mount: [-30, 24, -6], float: [6, 12, -4], mhead: [8, 8, 4], tail: -14 },
      hurt: { float: [-8, -6, -20], mount: 8, mhead: [-6, 0, 0] },
      dead: {
        float: [0, 0, 10],
        mount: [-10, -8, -2],
        mhead: [24, 34, 66, 1.06, 0.66],
        tail: -20,
        head: -10,
        body: -10,
      },
    },
    parts: {
      ropes: {
        layer: 2,
        art: line('M-34 -4L-48 -118M34 -4L48 -118', INK, 7) + line('M-34 -4L-48 -118M34 -4L48 -118', c.rope, 2.5),
        bone: 'float',
      },
      tail: {
        layer: 0.4,
        art: solid(blob('10,14 -8,10 -30,-2* -22,-10 -38,-22* -24,-26 -30,-44* -8,-34 12,-14'), c.t, { s: 5 }),
      },
      mhead: {
        layer: 3,
        art:
          solid(blob('28,-42* 24,-62 36,-58 42,-74 54,-62 66,-68 68,-50 76,-42*'), c.t, { s: 4 }) +
          solid(blob('76,-18* 98,-10* 76,-2*'), '#ff9d3c', { s: 3 }) +
          solid(blob('70,-2* 74,14 64,18 60,4'), c.t, { s: 2, w: 4 }) +
          solid(blob('-70,-10 -56,-38 -20,-44 24,-48 56,-52 80,-30 78,0 58,26 16,42 -16,42 -54,24'), c.linen, {
            s: 11,
            hl: [-30, -26, 14, 6, -14],
            inner: flat(poly('-12,-60 14,-60 12,60 -10,60'), c.t) + line('M-12 -60L-10 60M14 -60L12 60', INK, 3),
          }) +
          solid(blob('-46,-8* -24,-18 2,-10 8,4 -6,18 -18,14* -22,22 -34,14* -42,12'), c.linen, { s: 5, w: 4.5 }),
      },
      mface: moody(3.1, henFace, 'mhead'),
      mount: {
        layer: 82,
        art:
          solid(blob('-40,-22* 40,-22* 34,14 26,20 -26,20 -34,14'), c.wood, {
            s: 6,
            inner: line('M-44 -8H44M-44 6H44M-24 -22L-20 22M-8 -22V22M8 -22V22M24 -22L20 22', dark(c.wood, 0.4), 3),
          }) +
          solid(box(-45, -28, 90, 12, 6), c.gold, { s: 3, w: 4.5 }) +
          solid(ell(-30, 6, 9, 11), c.cloth, { s: 3, w: 4 }),
      },
    },
  };
};

/**
 * Of the draws above, `bolt` alone paints with `c.accent`, so its thrower is the entry that sets
 * it. That entry also replaces the top, arms, legs and cloth, while the other two stay with the
 * shared jacket.
 */
export const sky: Age = {
  name: 'sky',
  look: {
    cloth: '#f7b45a',
    metal: '#cdd8e2',
    top: windJacket,
    arms: longSleeve,
    legs: boot,
    hair: '#c9772e',
    trousers: '#8b7ab8',
    shoes: '#6b4b38',
  },
  army: [
    { skin: 'light', hat: propellerCap, mouth: 'gap', weapon: umbrella, shield: kite },
    {
      skin: 'deep',
      hat: stormCloud,
      hair: '#dfe3f2',
      brow: '#f4f4fa',
      mood: 'grim',
      top: toga,
      arms: shortSleeve,
      legs: sandal,
      cloth: '#fff6e2',
      accent: '#ffd23e',
      weapon: bolt,
      hold: 'throw',
      // The inner `put` moves the bolt by 28,24, which brings its middle from -27,-24 to 1,0. The
      // outer one then turns it by -68 and shrinks it to 0.8. Turned without the shift, it would
      // swing round 0,0 instead of tilting in place.
      bullet: (c) => put(put(bolt(c), 28, 24), 0, 0, -68, 0.8),
    },
    { skin: 'tan', hat: eggshell, hair: '#5a3a2a', mouth: 'grin', top: windJacket, mount: henBalloon },
  ],
};
