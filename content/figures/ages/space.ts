/*
 * Draws the outfits, weapons and walking machine of one army and bundles them in an exported
 * table. The drawing functions take a look, here c, and return picture markup as a string.
 * Pictures are therefore built with +, and a later piece covers an earlier one, so swapping two
 * terms changes what hides what. Y grows downwards, which is why heads sit at negative values. The
 * table hands over the functions themselves, not finished pictures.
 */
import type { Age, Draw, Look, Mount } from '../look';
import { blob, box, cord, ell, flat, INK, line, poly, solid } from '../paint';
import { croppedHair, glove, moonBoot } from '../wardrobe';

const spacesuit: Draw = (c) =>
  solid(blob('-21,7 -24,-16 -18,-38 0,-44 18,-38 24,-16 21,7'), c.cloth, {
    inner: flat(box(-30, -2, 60, 10, 0), c.t),
  }) +
  solid(box(-7, -32, 24, 20, 5), c.metal, {
    s: 2,
    w: 4,
    inner: flat(ell(0, -26, 3), '#ff6a5a') + flat(ell(9, -26, 3), '#ffd23e') + line('M-2 -18H12', '#7dffb8', 3),
  });

/**
 * The band reaches y 6 but the body ends at -40 + 44 = 4, so only the band's upper edge, at -6,
 * needs an ink line. Move the line along with the band.
 */
const robotBody: Draw = (c) =>
  solid(box(-21, -40, 44, 44, 12), c.metal, {
    inner: flat(box(-30, -6, 60, 12, 0), c.t) + line('M-30 -6H30', INK, 2.5),
  }) + solid(ell(4, -22, 9), '#ffd23e', { s: 2, w: 4, hl: [1, -25, 3, 2] });

const televisionHead: Draw = (c) => solid(box(-40, -74, 82, 72, 18), c.metal, { s: 7, hl: [-28, -62, 7, 4, -40] });

/**
 * Fitted to televisionHead: both rods start at y -74, the top edge of that box, and the side knob
 * overlaps its left edge by 4. Resize the set and these numbers must follow.
 */
const televisionAerial: Draw = (c) =>
  line('M-12 -74L-24 -96M14 -74L22 -92', INK, 5) +
  solid(ell(-25, -98, 6), c.t, { s: 2, w: 4.5 }) +
  solid(ell(23, -95, 6), c.t, { s: 2, w: 4.5 }) +
  solid(box(-48, -48, 12, 22, 5), c.t, { s: 2 });

/**
 * Hair goes first so that the faint glass lies over it. Fill and outline use the same ellipse and
 * must change together. Its lowest point is -37 + 45 = 8, which the collar, from -4 to 9, hides.
 */
const bubble: Draw = (c) =>
  croppedHair(c) +
  flat(ell(2, -37, 47, 45), '#c8f4ff', 0.13) +
  line('M-32 -50Q-24 -70 -4 -75', '#fff', 6, 0.9) +
  line('M-37 -38L-37 -35', '#fff', 6, 0.9) +
  line(ell(2, -37, 47, 45), INK, 5) +
  solid(box(-40, -4, 84, 13, 6), c.t, { s: 3, w: 5, hl: [-24, -1, 8, 2.2] }) +
  line('M-22 -76L-30 -92', INK, 5) +
  solid(ell(-31, -96, 7), c.t, { s: 2, w: 4.5, hl: [-33, -98, 2, 1.5] });

const alienHead: Draw = (c) =>
  cord('M-10 -64Q-12 -84 -26 -92M14 -66Q20 -84 34 -90', c.skin, 4, 6) +
  solid(ell(-28, -94, 7.5), c.t, { s: 2, w: 4, hl: [-30, -96, 2, 1.5] }) +
  solid(ell(36, -92, 7.5), c.t, { s: 2, w: 4, hl: [34, -94, 2, 1.5] }) +
  solid(blob('-20,-20* -34,-18 -52,-32* -36,-38 -22,-34'), c.skin, { s: 2, w: 4.5 });

const beam: Draw = (c) =>
  flat(box(-13, -84, 26, 80, 13), c.glow, 0.45) +
  solid(box(-6.5, -78, 13, 72, 6.5), c.glow, { s: 0, w: 4, inner: flat(box(-3, -74, 6, 70, 3), '#fff') }) +
  solid(box(-7, -10, 14, 28, 5), c.iron, { s: 2, inner: flat(box(-8, 0, 16, 5, 0), c.gold) });

const forceField: Draw = (c) =>
  flat(ell(8, 0, 19, 40), c.glow, 0.62) +
  line('M8 -40V40M-8 -22L24 -8M-10 8L24 22M24 -22L-8 -6M24 6L-8 22', '#fff', 2.5, 0.7) +
  line(ell(8, 0, 19, 40), INK, 4.5) +
  line('M0 -28Q-4 -16 -5 -4', '#fff', 5);

/**
 * The rings shrink towards the muzzle: 14 - i * 3.5 gives half-heights of 14, 10.5 and 7. Without
 * join('') the array would turn into text with commas between the rings.
 */
const rayGun: Draw = (c) =>
  solid(blob('-8,14* -10,-4 -4,-14 24,-16 34,-10 34,2 22,6 6,6 4,16*'), c.t, { s: 4, hl: [8, -11, 8, 2.4] }) +
  [36, 45, 53].map((x, i) => solid(ell(x, -4, 4, 14 - i * 3.5), c.gold, { s: 0, w: 4 })).join('') +
  solid(ell(62, -4, 6), c.glow, { s: 0, w: 4, hl: [60, -6, 2, 2] });

const ray: Draw = (c) =>
  flat(box(-24, -9, 48, 18, 9), c.glow, 0.5) +
  solid(box(-18, -5, 36, 10, 5), c.glow, { s: 0, w: 3.5 }) +
  line('M-10 -1H8', '#fff', 3);

/**
 * Parts find their bone by having the same key; glass has no bone of its own and so names mount.
 */
const mech = (c: Look): Mount => {
  // One string serves both legs. The sole is at y 46 and the leg bones sit at -46, so the feet
  // meet the ground at 0. A longer leg needs higher bones.
  const leg =
    solid(box(-8, -6, 16, 34, 8), c.iron, { s: 4 }) +
    solid(ell(0, 14, 10), c.metal, { s: 3, w: 4 }) +
    solid(blob('-20,46* -18,32 -4,26 12,30 23,46*'), c.t, { hl: [-8, 33, 5, 2.5] });
  // Shared by the tint and the outline of the glass, so that the two can't drift apart. Its flat
  // base at y -34 meets the top of the iron strip on the hull, which lies one layer higher.
  const dome = blob('-48,-34* -44,-74 -20,-98 8,-102 36,-90 50,-62 50,-34*');
  return {
    gait: 'mech',
    seat: { bone: 'mount', x: -4, y: -8, scale: 0.74 },
    legs: 'none',
    hold: 'crew',
    bones: {
      mount: { parent: 'root', x: 0, y: -82 },
      m1: { parent: 'root', x: 19, y: -46 },
      m3: { parent: 'root', x: -20, y: -46 },
      claw: { parent: 'mount', x: 36, y: 2 },
      barrel: { parent: 'mount', x: -22, y: 4 },
    },
    parts: {
      m1: { layer: 2, art: leg },
      m3: { layer: 3, art: leg },
      claw: {
        layer: 4,
        art:
          solid(box(-8, -8, 34, 16, 8), c.iron, { s: 4 }) +
          solid(blob('20,-14* 40,-18 52,-6* 38,-4 38,4 52,8* 40,18 20,14*'), c.t, { s: 4 }),
      },
      mount: {
        layer: 82,
        art:
          solid(blob('-52,-26* 52,-26* 52,8 30,36 -2,42 -34,36 -52,8'), c.metal, {
            s: 10,
            hl: [-36, -8, 4, 9, 8],
            inner: flat(poly('-70,8 70,8 70,20 -70,20'), c.t) + line('M-60 8H60M-60 20H60', INK, 3),
          }) +
          solid(box(-58, -34, 116, 14, 7), c.iron, { s: 3 }) +
          flat(ell(34, -6, 4), '#ff6a5a') +
          flat(ell(22, -6, 4), '#ffd23e'),
      },
      glass: {
        layer: 81,
        art:
          flat(dome, '#bdf0ff', 0.16) +
          line('M-34 -62Q-28 -80 -10 -88', '#fff', 7, 0.85) +
          line(dome, INK, 5) +
          line('M2 -102V-118', INK, 5) +
          solid(ell(2, -122, 7), c.t, { s: 2, w: 4.5 }),
        bone: 'mount',
      },
      barrel: {
        layer: 90,
        art:
          solid(ell(0, 0, 17), c.metal, { s: 4, hl: [-5, -7, 4, 3] }) +
          solid(box(6, -12, 52, 24, 8), c.iron, { s: 6, hl: [24, -7, 12, 2.5] }) +
          solid(box(52, -16, 12, 32, 5), c.t, { s: 3 }) +
          solid(ell(66, 0, 5, 9), c.glow, { s: 0, w: 4 }),
      },
    },
  };
};

/**
 * Values in look are meant for the whole army; an entry states what is its own, as the robot does
 * with its top. The robot's hat is drawn to fit its head, so those two belong together.
 */
export const space: Age = {
  name: 'space',
  look: {
    cloth: ['#f4f7fb', '#f3d7a6', '#7e86a6', '#cfeedd'],
    metal: ['#d5dfea', '#e8bd8c', '#a7aecb', '#f4ead0'],
    top: spacesuit,
    arms: glove,
    legs: moonBoot,
    hair: ['#8a5fe0', '#f08f3c', '#58c08a', '#e070b8'],
  },
  army: [
    { skin: 'light', hat: bubble, weapon: beam, shield: forceField },
    {
      skin: 'robot',
      head: televisionHead,
      hat: televisionAerial,
      eyes: 'screen',
      top: robotBody,
      weapon: rayGun,
      hold: 'gun',
      bullet: ray,
    },
    { skin: 'alien', hat: alienHead, mouth: 'grin', mount: mech },
  ],
};
