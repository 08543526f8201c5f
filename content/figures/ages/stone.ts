/*
 * Draws the furs, hair, weapons and dinosaur of one army and exports them as a table. The figures'
 * pictures are strings joined from back to front, so the order of the terms decides what is
 * hidden. Shades such as spots and cracks are derived from the base colour with dark, which keeps
 * them matched when that colour changes. The dinosaur is a rig instead: a set of bones with a
 * picture hung on them, plus a face that is redrawn for a mood.
 */
import { beastFace, moody } from '../face';
import type { Age, Draw, Look, Mount } from '../look';
import { blob, box, cord, dark, each, ell, flat, INK, line, poly, put, solid, tuft } from '../paint';
import { bareArm, bareFoot, ear, feather, headband, shaggyHair, TORSO } from '../wardrobe';

/**
 * Skin comes first because the fur leaves one shoulder bare. The belt fills y -15 to -5 and its
 * two ink lines run along exactly those edges, so shift the three numbers together. The spots keep
 * clear of it: the nearest one above ends at -20 + 4 * 0.8 = -16.8.
 */
const furDress: Draw = (c) =>
  solid(blob(TORSO), c.skin) +
  solid(blob('-19,-32* -11,-44* 7,-28* 22,-16* 26,12* 15,3* 3,13* -10,3* -25,12* -23,-14*'), c.cloth, {
    inner:
      each(
        [
          [-9, -25, 4.5],
          [6, -20, 4],
          [-15, 2, 4],
          [17, 1, 4],
          [2, 4, 3.5],
        ],
        ([x, y, r]) => flat(ell(x, y, r, r * 0.8), dark(c.cloth, 0.5)),
      ) +
      flat(box(-30, -15, 60, 10, 0), c.t) +
      line('M-30 -15H30M-30 -5H30', INK, 3),
  });

/** A bone tied into wild hair. */
const boneHair: Draw = (c) =>
  shaggyHair(c) +
  headband(c) +
  put(
    solid(
      tuft('-26,-4 -32,-11 -25,-14 -20,-6* 20,-6 25,-14 32,-11 26,-4 32,3 25,8 20,1* -20,1 -25,8 -32,3', 0.35),
      c.bone,
      { s: 3, w: 4 },
    ),
    0,
    -74,
    -12,
    0.92,
  );

/**
 * The feather comes before the hair so that its lower end is tucked in, and the headband goes over
 * both.
 */
const featherHair: Draw = (c) => feather(-20, -66, -26, c.t, 1.05) + shaggyHair(c) + headband(c);

/**
 * Built from the back forwards: knot, bone pin, ear, front hair, ribbon. The front hair has to
 * follow the ear and the pin, as it overlaps them. The pin is drawn around its own middle, so
 * turning it by -14 tilts it in place.
 */
const bun: Draw = (c) =>
  solid(ell(16, -84, 17, 15), c.hair, { hl: [10, -90, 5, 3, -30] }) +
  put(solid(box(-26, -3, 52, 7, 3.5), c.bone, { s: 2, w: 4 }), 15, -73, -14) +
  ear(c) +
  solid(
    blob('-24,-12* -38,-22 -39,-48 -22,-69 6,-75 32,-64 40,-42 38,-34* 22,-42 10,-56* 0,-44 -14,-38 -20,-26'),
    c.hair,
    { hl: [-20, -58, 8, 4, -35] },
  ) +
  cord('M-36 -42Q-16 -60 12 -62Q30 -60 39 -50', c.t, 6);

/**
 * A spike is drawn with the middle of its base at 0,0, so x and y name the spot where it grows
 * from the wood and turn swings its tip around that spot. With a turn of 80 the spike at 15,-34
 * points right, its tip near 27,-36.
 */
const club: Draw = (c) =>
  solid(blob('-5,14 -6,-8 -14,-34 -15,-58 0,-70 15,-58 14,-34 6,-8 5,14 0,16'), c.wood, {
    s: 6,
    hl: [-7, -52, 3, 7, 8],
    inner: line('M-10 -30Q-4 -34 -6 -42M5 -22Q10 -26 9 -32', dark(c.wood, 0.5), 3),
  }) +
  each(
    [
      [-16, -44, -70],
      [15, -34, 80],
      [12, -58, 50],
      [-10, -64, -35],
    ],
    ([x, y, turn]) => put(solid(poly('-5,0 0,-12 5,0'), c.bone, { s: 0, w: 4 }), x, y, turn),
  );

/**
 * A fixed colour, because boulder takes no look: the rock is the same grey for whoever throws it.
 */
const STONE = '#bdb7ab';
/** A boulder as big as a head. */
const boulder: Draw = () =>
  solid(tuft('-28,2 -44,-16 -42,-42 -22,-60 6,-58 24,-40 24,-16 6,0', 0.1), STONE, {
    s: 9,
    hl: [-24, -44, 8, 5, -30],
    inner: line('M4 -56L-6 -42L4 -32M-42 -20L-28 -18L-24 -6', dark(STONE, 0.4), 3.5),
  });

/** Meat on a fishing rod: that is how one steers a dinosaur. */
const baitedRod: Draw = (c) =>
  cord('M-14 6L112 -36', c.wood, 5, 6) +
  line('M112 -36V-14', INK, 3) +
  put(
    solid(tuft('-22,-3 -28,-9 -33,-2 -33,2 -28,9 -22,3 22,3 28,9 33,2 33,-2 28,-9 22,-3', 0.35), c.bone, {
      s: 2,
      w: 4,
    }) +
      solid(ell(0, 0, 18, 14), '#e0693f', {
        s: 5,
        w: 4.5,
        hl: [-7, -6, 5, 2.5, -20],
        inner: line('M4 -14Q9 0 4 14', '#ffb38f', 4),
      }),
    112,
    0,
    -8,
    0.9,
  );

const dino = (c: Look): Mount => {
  // The same picture for four legs. The foot ends at y 26 and the leg bones sit at -26, which puts
  // the soles on the ground at 0.
  const leg = solid(blob('-12,-8 12,-8 12,14 13,26* -13,26* -12,12'), c.hide, {
    inner: each([-8, 0, 8], (x) => flat(ell(x, 26, 4, 5), c.bone)),
  });
  // Y grows downwards, so a middle point below the ends makes a smile: this curve dips to about
  // 18, while sad, with its middle point at 12, arches up to about 15.
  const smile = line('M24 17Q34 20 44 16', INK, 3.5);
  const sad = line('M24 18Q34 12 44 17', INK, 3.5);
  // Entries are x, y and radius; the height is squashed to 0.8 of the radius. The pale belly is
  // painted after them and would cover a spot placed too low.
  const spots = [
    [-36, -14, 7],
    [-20, 8, 5],
    [-44, 8, 4],
    [24, -16, 6],
  ];
  // Used as the cloth and again as its gold trim. A stroke is centred on its path, so of the 12
  // units about 6 lie inside the edge.
  const blanket = blob('-32,-34* 8,-36* 14,-8 10,8* -34,8* -38,-8');
  // Layers set the depth: m1 and m2 go behind the body, m3 and m4 in front of it. The face sits at
  // 46.1, just above the head at 46, and is tied to the mhead bone so that it moves along.
  return {
    gait: 'beast',
    seat: { bone: 'mount', x: -14, y: -26, scale: 0.86 },
    legs: 'ride',
    bones: {
      mount: { parent: 'root', x: -12, y: -52 },
      tail: { parent: 'mount', x: -42, y: 2 },
      mhead: { parent: 'mount', x: 44, y: -8 },
      m1: { parent: 'root', x: -26, y: -26 },
      m2: { parent: 'root', x: 28, y: -26 },
      m3: { parent: 'root', x: -48, y: -26 },
      m4: { parent: 'root', x: 10, y: -26 },
    },
    parts: {
      m1: { layer: 1, art: leg },
      m2: { layer: 1, art: leg },
      m3: { layer: 6, art: leg },
      m4: { layer: 6, art: leg },
      tail: {
        layer: 3,
        art: solid(blob('8,-20 -20,-14 -36,-26 -48,-46* -48,-16 -32,6 -8,18 10,16'), c.hide),
      },
      mount: {
        layer: 5,
        art:
          solid(blob('-54,0 -42,-26 -6,-33 34,-28 52,-2 42,24 2,30 -42,24'), c.hide, {
            s: 8,
            inner:
              each(spots, ([x, y, r]) => flat(ell(x, y, r, r * 0.8), dark(c.hide, 0.3))) +
              flat(blob('-50,22 0,8 50,18 50,50* -50,50*'), '#e9f5c8'),
          }) + solid(blanket, c.t, { inner: line(blanket, c.gold, 12) }),
      },
      mhead: {
        layer: 46,
        art:
          solid(tuft('-22,22 -38,8 -38,-14 -28,-32 -8,-42 12,-36 22,-22 10,10', 0.3), c.accent, {
            s: 6,
            inner: each(
              [
                [-26, -8],
                [-16, -26],
                [2, -32],
                [-24, 10],
              ],
              ([x, y]) => flat(ell(x, y, 4), '#ffe08a'),
            ),
          }) +
          solid(blob('-18,4 -12,-18 10,-24 32,-14 46,4 52,14* 44,24 16,28 -8,24'), c.hide, {
            s: 6,
            inner: flat(blob('38,-14* 60,-10 60,34* 42,32* 43,10'), c.bone),
            hl: [2, -14, 7, 3.5, -20],
          }) +
          solid(blob('-2,-16* 7,-20* 16,-44 20,-48* 19,-30 16,-16*'), c.bone, { s: 3 }) +
          solid(blob('30,-10* 34,-22* 43,-2*'), c.bone, { s: 2, w: 4.5 }),
      },
      mface: moody(46.1, (mood) => beastFace(14, 31, 0, mood, mood === 'ko' ? sad : smile), 'mhead'),
    },
  };
};

/**
 * The dinosaur paints with hide and accent, which are set on the rider's entry and not in look.
 * Give the mount to another entry and these two lists have to go with it.
 */
export const stone: Age = {
  name: 'stone',
  look: {
    cloth: ['#ffae3d', '#8fb84e', '#f1c9a0', '#b98ae0'],
    metal: '#b9b4a7',
    top: furDress,
    arms: bareArm,
    legs: bareFoot,
    hair: ['#7a3f22', '#e9a23c', '#4b3a55', '#f2ead8'],
  },
  army: [
    { skin: 'tan', bulk: 1.2, hat: boneHair, beard: 'full', mouth: 'gap', weapon: club },
    {
      skin: 'light',
      hat: bun,
      hair: ['#e2622e', '#4a2f33', '#b7764a', '#f0c04a'],
      cloth: ['#ffd257', '#c98ad0', '#9ccf8a', '#f3a46b'],
      weapon: boulder,
      hold: 'throw',
      // The boulder is drawn to sit above the hand, with its middle near -10,-29. Scaled by 0.72
      // that is -7.2,-20.9, and the shift by 7,21 brings it to about 0,0, so the flying stone is
      // centred on its own position.
      bullet: (c) => put(boulder(c), 7, 21, 0, 0.72),
    },
    {
      skin: 'brown',
      hat: featherHair,
      hair: ['#4a3238', '#c9772e', '#2f3145', '#8a5fe0'],
      mouth: 'grin',
      weapon: baitedRod,
      hold: 'bait',
      mount: dino,
      hide: ['#63c7a0', '#e8a35a', '#a58be0', '#d9cf6a'],
      accent: ['#ff9d5c', '#6fb36a', '#ffcf66', '#f08fb0'],
    },
  ],
};
