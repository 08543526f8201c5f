/*
 * Draws three fighters with blades, guns and a cannon, and lists how they are dressed. A draw
 * function takes the colours in `c` and returns shapes joined into one string, so the order of the
 * terms is the stacking order, later over earlier. The exported object gives a shared look first,
 * then army entries that replace parts of it. The third entry hands over `cannon`, which returns
 * bones, layers and art for a gun pushed from behind. Nothing is kept between calls.
 */
import type { Age, Draw, Look, Mount } from '../look';
import { blob, box, dark, each, ell, flat, INK, line, poly, put, solid, tuft } from '../paint';
import { belt, ear, feather, highBoot, longSleeve, strap, TORSO } from '../wardrobe';

const sash = (c: Look) =>
  flat(poly('-26,-32 -14,-46 28,-4 18,10'), c.t) + line('M-26 -32L18 10M-14 -46L28 -4', INK, 2.5);

/**
 * The hem rises from y 18 to 4 at x 2, which cuts a notch, and the linen front ends at that same
 * point, so move both together. The sash comes after the linen to cross it, and the collar goes on
 * last to hide the neckline.
 */
const coat: Draw = (c) =>
  solid(blob('-19,-2 -22,-18 -16,-38 0,-44 16,-38 22,-18 20,-2 28,18* 6,16 2,4* -4,17 -28,18*'), c.cloth, {
    inner: flat(poly('-2,-46 18,-46 20,4 2,4'), c.linen) + sash(c) + line('M10 -34V-2', c.gold, 3),
  }) + solid(blob('-12,-44* 4,-32 20,-42* 10,-26 2,-28'), '#fff', { s: 2, w: 3.5 });

const guardCoat: Draw = (c) =>
  solid(blob('-19,-2 -22,-18 -16,-38 0,-44 16,-38 22,-18 20,-2 24,14* -24,14*'), c.cloth, {
    inner:
      flat(poly('-24,-40 -12,-46 24,-2 14,6'), c.linen) +
      flat(poly('24,-36 14,-46 -24,-4 -14,6'), c.linen) +
      belt(c.t, c.gold),
  }) + solid(box(-13, -46, 28, 9, 4), c.t, { s: 2, w: 4 });

const stripedShirt: Draw = (c) =>
  solid(blob(TORSO), c.linen, {
    inner:
      each([-40, -27, -14, -1], (y) => flat(box(-30, y, 60, 6, 0), c.t)) + flat(box(-30, -3, 60, 12, 0), c.leather),
  });

const cavalier: Draw = (c) =>
  ear(c) +
  solid(blob('-20,-38* -16,-26 -22,-6 -34,2 -40,-10 -36,-30 -34,-42*'), c.hair) +
  feather(-8, -66, -58, c.t, 1.3) +
  solid(blob('-26,-46* -26,-70 -10,-84 16,-84 32,-72 34,-46*'), c.cloth, {
    hl: [-12, -74, 6, 4, -30],
    inner: flat(poly('-40,-62 60,-62 60,-50 -40,-50'), c.t),
  }) +
  solid(blob('-58,-50* -44,-60 -20,-52 6,-50 34,-52 52,-62* 56,-46 30,-38 0,-37 -34,-38'), c.cloth, { s: 4 });

const bearskin: Draw = (c) =>
  strap() +
  ear(c) +
  solid(
    tuft(
      '-35,-38* -40,-50 -38,-64 -42,-78 -36,-92 -30,-104 -16,-110 -4,-116 10,-112 24,-112 34,-102 40,-90 42,-76 38,-64 42,-50 40,-38* 20,-46* -6,-46*',
      0.16,
    ),
    c.accent,
    { s: 8, hl: [-20, -98, 6, 10, 15] },
  ) +
  solid(ell(18, -70, 10, 11), c.gold, { s: 3, w: 4, inner: flat(ell(18, -70, 4.5), c.t) }) +
  feather(-34, -82, -8, c.t, 0.75);

const bandana: Draw = (c) =>
  ear(c) +
  solid(blob('-34,-46* -50,-40 -60,-26* -46,-28 -48,-14* -34,-26 -28,-40*'), c.t, { s: 3, w: 4 }) +
  solid(blob('-37,-40* -34,-62 -16,-76 8,-78 32,-66 40,-44* 20,-52 -8,-51'), c.t, {
    hl: [-16, -66, 8, 4, -30],
    inner: each(
      [
        [-24, -50],
        [-6, -60],
        [14, -70],
        [12, -54],
        [30, -60],
        [-12, -74],
      ],
      ([x, y]) => flat(ell(x, y, 3.4), '#fff'),
    ),
  }) +
  solid(ell(-22, -16, 4), c.gold, { s: 0, w: 3 });

const rapier: Draw = (c) =>
  solid(poly('-3.5,-6 -3,-70 0,-80 3,-70 3.5,-6'), c.steel, { s: 0, w: 4.5 }) +
  solid(blob('-14,-4* -12,-14 0,-18 12,-14 14,-4* 0,-8'), c.gold, { s: 3 });

/**
 * The bell widens from 13 units at x 10 to 34 at x 62. The dark mouth is centred at 62,-7 with a
 * half-height of 17, so it spans -24 to 10, exactly the bell's open end.
 */
const blunderbuss: Draw = (c) =>
  solid(blob('-30,14* -26,-2 -8,-6 20,-7 40,-7* 40,3* 10,5 -8,8 -24,20*'), c.wood, { s: 4 }) +
  solid(poly('10,-13 44,-14 62,-24 62,10 44,1 10,0'), c.gold) +
  solid(ell(62, -7, 5, 17), '#4a3a34', { s: 0 });

const ball: Draw = () => solid(ell(0, 0, 8), '#5a5a6e', { s: 3, w: 4, hl: [-3, -3, 2.4, 1.8, -30] });

const cannon = (c: Look): Mount => {
  const rim = dark(c.gold, 0.18);
  // Four bars through the centre make eight spokes. The disc is 8 smaller than `r`, so the rim
  // stays 8 wide at either size, and its edge is inked again because the bars run over it. A half
  // turn brings the spokes back onto themselves, which suits the spin of 180.
  const wheel = (r: number) =>
    solid(ell(0, 0, r), c.wood, {
      s: 0,
      inner:
        flat(ell(0, 0, r - 8), '#6b4a36') +
        each([0, 45, 90, 135], (turn) => put(flat(box(-3.5, -r, 7, 2 * r, 0), c.wood), 0, 0, turn)),
    }) +
    line(ell(0, 0, r - 8), INK, 3) +
    solid(ell(0, 0, 8), c.t, { s: 2, w: 4 });
  // `m3` hangs 27 above the root with radius 27, so it meets y 0; `m1`, the smaller far wheel at
  // layer 12, ends at -2. The wheels hang from the root and the barrel from `mount`, so moving
  // `mount` carries the barrel without the wheels. The seat is on the root too, so the pusher does
  // not move with the gun.
  return {
    gait: 'wheels',
    spin: { m1: 180, m3: 180 },
    seat: { bone: 'root', x: -58, y: 0, scale: 0.92 },
    legs: 'walk',
    hold: 'push',
    bones: {
      mount: { parent: 'root', x: 16, y: -30 },
      barrel: { parent: 'mount', x: 0, y: -18 },
      m1: { parent: 'root', x: 24, y: -24 },
      m3: { parent: 'root', x: 14, y: -27 },
    },
    parts: {
      m1: { layer: 12, art: wheel(22) },
      m3: { layer: 88, art: wheel(27) },
      mount: { layer: 42, art: solid(blob('-66,14* -62,2 -20,-14 30,-14* 30,4* -10,8 -52,22'), c.leather, { s: 4 }) },
      barrel: {
        layer: 84,
        art: put(
          solid(ell(-44, -2, 8), c.gold, { s: 2 }) +
            solid(blob('-36,-20 -20,-25 20,-20 46,-18* 46,14* 20,16 -20,21 -36,16 -42,-2'), c.gold, {
              s: 8,
              sy: 9,
              hl: [-14, -15, 14, 3.5, 4],
            }) +
            solid(box(-14, -26, 9, 48, 4), rim, { s: 2, w: 4 }) +
            solid(box(42, -25, 14, 46, 6), rim, { s: 4 }) +
            solid(ell(55, -2, 5, 16), '#4a2f26', { s: 0, w: 4 }) +
            solid(box(8, -23, 14, 42, 3), c.t, { s: 4, w: 4 }),
          0,
          0,
          -14,
        ),
      },
    },
  };
};

export const gunpowder: Age = {
  name: 'gunpowder',
  look: {
    cloth: ['#93568a', '#5f9270', '#c98a4a', '#8f8d4c'],
    metal: '#cdd8e2',
    top: coat,
    arms: longSleeve,
    legs: highBoot,
    hair: ['#7a4426', '#e9b45a', '#3b3346', '#b5552e'],
    trousers: '#fff0d6',
    shoes: ['#54405a', '#6b4a36', '#4b4f5e', '#7b5b3a'],
  },
  army: [
    { skin: 'light', hat: cavalier, stache: true, beard: 'goat', mood: 'sly', weapon: rapier },
    {
      skin: 'tan',
      hat: bearskin,
      top: guardCoat,
      cloth: ['#4fa37a', '#c59140', '#7a72a8', '#98a85a'],
      accent: ['#4a3a5c', '#7a4a33', '#dfe3ea', '#8a6a3c'],
      mood: 'grim',
      mouth: 'flat',
      weapon: blunderbuss,
      hold: 'gun',
      bullet: ball,
    },
    {
      skin: 'brown',
      bulk: 1.15,
      hat: bandana,
      top: stripedShirt,
      mouth: 'gap',
      trousers: ['#93568a', '#5f9270', '#c98a4a', '#8f8d4c'],
      mount: cannon,
      // Radius 8 becomes 12 here, still inside the cannon mouth's half-height of 16.
      bullet: (c) => put(ball(c), 0, 0, 0, 1.5),
    },
  ],
};
