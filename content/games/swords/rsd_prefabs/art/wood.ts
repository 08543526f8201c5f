import { blob, box, dark, each, ell, flat, light, line, put, solid, tuft } from '@content/figures/paint';

// The wood at dusk. It stands back behind whoever plays in it: outlines in its own colour, no ink.

/** Of the crowns, evening by evening: the year grows old, and the last wood stands in the night. */
const LEAVES = ['#3f9a8a', '#94a548', '#d98a48', '#a8688f', '#4a68a4'] as const;
const EDGE = '#20565a';
const BARK = '#8d6a5c';
export const WOOD = '#f4cf92';
/** Pale, for each evening lays its own light over it. */
const GROUND = '#c4ccb0';
export const LIGHTS = [0xbffbff, 0xf0ffb4, 0xffd69c, 0xd8b8e0, 0x7c9cdc];

const CROWN = tuft('-30,50 -53,34 -57,4 -46,-20 -40,-46 -16,-65 12,-67 36,-50 46,-24 57,2 53,34 30,50 0,56', 0.2);
const TRUNK = blob('-12,34* 12,34* 13,72 22,90* 2,86 -22,90* -13,72');

export const TREE = { w: 128, h: 184 };
/** Its middle is that of the crown; the foot stands 85 lower. */
const tree = (leaves: string) =>
  flat(ell(2, 88, 40, 9), EDGE, 0.25) +
  solid(TRUNK, BARK, { s: 6, w: 0, inner: flat(box(-30, 30, 60, 32, 0), EDGE, 0.45) }) +
  line(TRUNK, EDGE, 5) +
  solid(CROWN, leaves, {
    s: 13,
    sy: 12,
    w: 0,
    inner:
      flat(tuft('-34,-12 -30,-40 -10,-56 14,-54 28,-34 10,-24 -8,-8', 0.2), light(leaves, 0.2)) +
      line('M-32 22Q-25 10 -16 18Q-9 8 0 16M12 34Q20 24 28 31M16 4Q24 -6 33 2', EDGE, 4, 0.45),
  }) +
  line(CROWN, EDGE, 5);
export const trees = LEAVES.map(tree);
/** Lies over the tree for the moment of a blow. */
export const whiteTree = () => flat(CROWN, '#fff') + line(CROWN, '#fff', 5) + flat(TRUNK, '#fff');

export const STUMP = { w: 76, h: 48 };
export const stump = () =>
  flat(ell(0, 11, 35, 9), EDGE, 0.25) +
  solid(blob('-20,-6* 20,-6* 21,8 30,15* 8,13 -10,16 -30,14* -21,6'), BARK, { s: 5, w: 0 }) +
  line(blob('-20,-6* 20,-6* 21,8 30,15* 8,13 -10,16 -30,14* -21,6'), EDGE, 4.5) +
  flat(ell(0, -7, 20.5, 9), WOOD) +
  line(ell(0, -7, 11, 4.4), dark(WOOD, 0.3), 2.5) +
  line(ell(0, -7, 20.5, 9), EDGE, 4.5);

/** Flies off at every blow. */
const LEAF = blob('-12,0* -3,-7.5 12,0* -3,7.5');
export const leaf = () => solid(LEAF, '#bfe6a8', { s: 2, w: 0 }) + line(LEAF, EDGE, 3.5);

/** Flies to the child; a full bar of it makes new swords. */
export const log = () =>
  put(
    solid(box(-15, -8, 28, 16, 5), '#b5784a', { s: 4, w: 4.5, inner: line('M-10 -2H0M-4 4H6', '#7d4c30', 2.5) }) +
      solid(ell(13, 0, 5.5, 8), WOOD, { s: 0, w: 4 }),
    0,
    0,
    -24,
  );

/** The end of a thick one, with room for a number. */
export const woodDisc = () =>
  solid(ell(0, 0, 33), '#b5784a', { s: 5, w: 5.5 }) +
  solid(ell(0, 0, 25), WOOD, { s: 3, w: 0, inner: line(ell(0, 0, 16), dark(WOOD, 0.22), 3) });

// ---- the ground: one window of it, and it goes on from every edge to the one across

export const GROUND_SIZE = { w: 750, h: 1334 };
const patch = (size: number) =>
  put(flat(tuft('-60,8 -40,-18 -8,-24 30,-20 58,-4 44,18 6,24 -34,22', 0.18), dark(GROUND, 0.09)), 0, 0, 0, size);
const grass = line('M-9 4Q-8 -5 -12 -10M0 5V-13M9 4Q8 -5 12 -9', dark(GROUND, 0.18), 4.5);
const flower =
  each([0, 72, 144, 216, 288], (turn) => put(flat(ell(0, -5.5, 3.6, 4.6), '#e9e2ff'), 0, 0, turn)) +
  flat(ell(0, 0, 3), '#ffd98a');
const toadstool =
  flat(box(-4, -2, 8, 14, 3), '#f5ead6') +
  flat(blob('-14,0* -11,-12 0,-17 11,-12 14,0*'), '#d98a95') +
  flat(ell(-4, -8, 2.6) + ell(5, -6, 2), '#fff');
const pebble = flat(ell(0, 2, 11, 7), dark(GROUND, 0.18)) + flat(ell(-1, 0, 10, 6), light(GROUND, 0.4));
/** Somebody else is in bed already. */
const hedgehog =
  flat(ell(0, 11, 25, 6), dark(GROUND, 0.3), 0.6) +
  flat(tuft('-22,10 -24,-2 -16,-12 -4,-16 8,-14 16,-6 18,10', 0.2), '#8d7a8c') +
  flat(blob('10,-2 22,2 28,9* 12,11'), '#e8cdb8') +
  line('M14 3Q17 5 19 3', '#6d5a6c', 2.4) +
  flat(ell(27, 8, 2.2), '#6d5a6c');
const THINGS: readonly (readonly [art: string, x: number, y: number])[] = [
  [patch(1.7), 130, 170],
  [patch(1.2), 560, 90],
  [patch(1.5), 700, 470],
  [patch(1.9), 300, 640],
  [patch(1.3), 90, 900],
  [patch(1.8), 590, 980],
  [patch(1.4), 260, 1230],
  [grass, 60, 60],
  [grass, 330, 130],
  [grass, 640, 240],
  [grass, 180, 380],
  [grass, 470, 420],
  [grass, 720, 700],
  [grass, 60, 640],
  [grass, 420, 820],
  [grass, 240, 980],
  [grass, 680, 1130],
  [grass, 470, 1290],
  [flower, 250, 250],
  [flower, 276, 268],
  [flower, 560, 620],
  [flower, 110, 1120],
  [flower, 88, 1104],
  [flower, 690, 30],
  [toadstool, 420, 300],
  [toadstool, 668, 850],
  [toadstool, 690, 862],
  [pebble, 30, 420],
  [pebble, 510, 1130],
  [pebble, 350, 490],
  [hedgehog, 180, 760],
];
export const ground = () =>
  `<rect width="750" height="1334" fill="${GROUND}"/>` +
  each(THINGS, ([art, x, y]) =>
    each([-750, 0, 750], (dx) =>
      each([-1334, 0, 1334], (dy) =>
        Math.abs(x + dx - 375) < 500 && Math.abs(y + dy - 667) < 760 ? put(art, x + dx, y + dy) : '',
      ),
    ),
  );
