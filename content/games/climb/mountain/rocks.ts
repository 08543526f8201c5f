import { blob, box, dark, each, ell, flat, INK, light, line, poly, put, solid, star } from '@content/figures/paint';
import { type ChunkName, SHAPES } from './shapes';

// One painter for each rock, around its middle. What is solid has an ink line; grass and snow lie on top of it.

const GREEN = '#8fd14f';
const EARTH = '#b98a5c';
const WOOD = '#c98846';
const STONE = '#c2b5a4';
const SAND = '#e6d0a0';
const SNOW = '#ffffff';
const SLATE = '#9db0cc';
const MOON = '#a391cf';
const STEEL = '#d5dfea';
const TEAM = '#3fa7ff';
const GOLD = '#ffc933';

interface Crown {
  /** What lies on top, how thick, and the colour of its lower edge. */
  top: string;
  depth: number;
  edge?: string;
  inner?: string;
  hl?: readonly number[];
  s?: number;
}

/** A rock with a cover that follows its outline. */
const crowned = (d: string, colour: string, { top, depth, edge = dark(top, 0.22), inner = '', hl, s = 10 }: Crown) =>
  solid(d, top, {
    s,
    w: 5.5,
    hl,
    inner: `<g transform="translate(0 ${depth})">${flat(d, edge)}</g><g transform="translate(0 ${depth + 7})">${flat(d, colour)}</g>${inner}`,
  });

const cracks = (d: string, colour: string) => line(d, dark(colour, 0.32), 4);
const stones = (colour: string, ...places: readonly (readonly [x: number, y: number, r: number])[]) =>
  each(
    places,
    ([x, y, r]) =>
      flat(ell(x, y, r, r * 0.7), dark(colour, 0.16)) +
      flat(ell(x - r * 0.2, y - r * 0.2, r * 0.6, r * 0.35), light(colour, 0.35)),
  );

const tuftOfGrass = (x: number, y: number, size = 1) =>
  put(
    solid(
      blob('-20,3* -24,-12 -30,-22* -14,-16 -9,-8 -7,-24 -2,-34* 5,-22 8,-8 13,-16 27,-24* 21,-10 19,3*'),
      '#7cc444',
      { s: 3, w: 4.5 },
    ),
    x,
    y,
    0,
    size,
  );
const bloom = (x: number, y: number, colour: string, size = 1) =>
  put(
    line('M0 0V-20', INK, 8) +
      line('M0 0V-20', '#57a338', 3.5) +
      each([0, 72, 144, 216, 288], (turn) => put(solid(ell(0, -8, 6, 7), colour, { s: 0, w: 4 }), 0, -26, turn)) +
      each([0, 72, 144, 216, 288], (turn) => put(flat(ell(0, -8, 5.5, 6.5), colour), 0, -26, turn)) +
      flat(ell(0, -26, 4.5), '#ffe27a'),
    x,
    y,
    0,
    size,
  );
const mushroom = (x: number, y: number, size = 1) =>
  put(
    solid(box(-6, -16, 12, 18, 5), '#fff0cf', { s: 3, w: 4 }) +
      solid(blob('-20,-14* -16,-30 0,-36 16,-30 20,-14*'), '#ff7a6b', {
        s: 4,
        w: 4.5,
        inner: flat(ell(-7, -24, 4), '#fff') + flat(ell(7, -27, 3), '#fff'),
      }),
    x,
    y,
    0,
    size,
  );
const vine = (d: string) => line(d, INK, 8) + line(d, '#6fb04c', 4);
const leaf = (x: number, y: number, turn: number) =>
  put(solid(blob('0,2* -7,-6 -5,-16 0,-20* 6,-14 7,-5'), '#7cc444', { s: 2, w: 3.5 }), x, y, turn);
const icicle = (x: number, y: number, h: number) =>
  solid(poly(`${x - 9},${y} ${x + 9},${y} ${x + 1},${y + h}`), '#c9efff', { s: 3, w: 4.5 });
const rings = (x: number, y: number, rx: number, ry: number) =>
  solid(ell(x, y, rx, ry), '#f0c98a', {
    s: 0,
    w: 4.5,
    inner: line(`${ell(x, y, rx * 0.62, ry * 0.62)}${ell(x, y, rx * 0.28, ry * 0.28)}`, '#c08a4a', 3),
  });
const bark = (d: string) => line(d, dark(WOOD, 0.4), 4);
const glint = (d: string, width = 9, opacity = 0.75) => line(d, '#ffffff', width, opacity);

/** Smooth rock with an edge towards the climb; on the other side it goes over into the mountain. */
const wetWall = (edge: string, inner: string, [colour, deep]: readonly string[], draw: (points: string) => string) =>
  flat(`${edge}L${inner.replaceAll(' ', 'L').replaceAll(',', ' ')}Z`, colour) +
  flat(draw(`${inner} 0,-270* -20,-140 6,0 -24,140 0,270*`), deep) +
  line(edge, INK, 6);

/** Polished by all who came down here before. */
const slide = (d: string, [shine, colour, deep]: readonly string[]) =>
  solid(d, colour, {
    s: 0,
    w: 6,
    inner:
      `<g transform="translate(10 34)">${flat(d, shine)}</g><g transform="translate(14 52)">${flat(d, colour)}</g><g transform="translate(30 130)">${flat(d, deep)}</g>` +
      glint('M-330 158Q-250 146 -190 126M-20 66L40 36M200 -46L250 -72M400 -146L430 -162', 10, 0.8),
  });

const PAINTERS: Record<ChunkName, (d: string) => string> = {
  meadow: (d) =>
    each([-470, -250, 60, 330, 560], (x, i) => tuftOfGrass(x, -50, 0.75 + (i % 3) * 0.14)) +
    crowned(d, EARTH, {
      top: GREEN,
      depth: 24,
      hl: [-560, -43, 16, 5, -8],
      inner:
        stones(
          EARTH,
          [-520, 18, 20],
          [-350, 42, 15],
          [-170, 16, 24],
          [20, 40, 18],
          [190, 12, 14],
          [330, 36, 22],
          [500, 14, 16],
          [600, 40, 20],
        ) + cracks('M-430 -10L-414 8L-426 24M-80 22L-60 36M110 6L128 24M420 20L436 34', EARTH),
    }) +
    bloom(-400, -47, '#ffa3cb', 0.9) +
    bloom(-20, -50, '#ffffff', 0.8) +
    bloom(250, -46, '#ffd257', 0.85) +
    bloom(480, -50, '#ffa3cb', 0.75),
  knoll: (d) =>
    tuftOfGrass(60, -82, 0.9) +
    crowned(d, EARTH, {
      top: GREEN,
      depth: 30,
      hl: [-96, -58, 14, 6, -32],
      inner: stones(EARTH, [-60, 20, 20], [50, 4, 26], [10, 60, 16]) + cracks('M-110 10L-96 30M96 34L80 52', EARTH),
    }) +
    bloom(-34, -84, '#ffffff', 0.85),
  tuffet: (d) =>
    crowned(d, EARTH, {
      top: GREEN,
      depth: 20,
      hl: [-66, -32, 11, 4, -20],
      s: 7,
      inner: stones(EARTH, [-24, 12, 13], [30, 4, 16]),
    }) + tuftOfGrass(56, -38, 0.75),
  log: (d) =>
    solid(d, WOOD, { s: 9, w: 5.5, hl: [-66, -18, 20, 4], inner: bark('M-80 4H-30M-10 -8H40M-50 18H10') }) +
    rings(90, 0, 16, 27) +
    solid(box(-20, -46, 20, 24, 6), WOOD, { s: 4 }) +
    mushroom(-66, -28, 0.85),
  stump: (d) =>
    solid(d, WOOD, { s: 9, w: 5.5, inner: bark('M-24 -20L-28 40M8 -10L10 50M32 -24L36 20') }) +
    rings(0, -62, 50, 13) +
    mushroom(56, 62, 0.85) +
    leaf(-46, -20, -70),
  trunk: (d) =>
    solid(d, WOOD, {
      s: 10,
      w: 5.5,
      hl: [-22, -150, 5, 22],
      inner:
        bark('M-12 -130L-14 -60M12 -160L14 -110M-10 90L-16 170M14 20L18 100') +
        flat(ell(4, -20, 13, 20), dark(WOOD, 0.55)) +
        flat(ell(1, -24, 4), '#fff') +
        flat(ell(9, -24, 4), '#fff') +
        flat(ell(2, -23, 2), INK) +
        flat(ell(10, -23, 2), INK),
    }) +
    leaf(112, -120, 40) +
    leaf(104, -124, -14) +
    leaf(-110, 24, -50),
  slab: (d) =>
    crowned(d, STONE, {
      top: light(STONE, 0.5),
      depth: 14,
      edge: dark(STONE, 0.12),
      hl: [-80, -32, 12, 4, -6],
      s: 8,
      inner: cracks('M-40 -16L-26 4L-36 22M50 -18L64 -2', STONE) + flat(ell(84, -38, 34, 12), '#a9c96a'),
    }),
  shelf: (d) =>
    crowned(d, STONE, {
      top: light(STONE, 0.5),
      depth: 12,
      edge: dark(STONE, 0.12),
      s: 6,
      hl: [-60, -27, 9, 3],
      inner: cracks('M14 -16L24 0', STONE) + flat(ell(-70, -32, 22, 10), '#a9c96a'),
    }),
  frost: (d) =>
    crowned(d, SLATE, { top: SNOW, depth: 22, edge: '#cfe6f6', s: 6, inner: cracks('M14 -4L24 10', SLATE) }) +
    icicle(-40, 24, 18) +
    icicle(30, 30, 14),
  moonstep: (d) =>
    crowned(d, MOON, {
      top: '#e6dcfa',
      depth: 13,
      edge: '#c3b2e8',
      s: 6,
      hl: [-60, -27, 9, 3],
      inner: stones(MOON, [-20, 10, 10], [34, 2, 7]),
    }),
  chute: (d) => slide(d, ['#8fb6cb', '#6f93a8', '#5f8299']),
  icechute: (d) => slide(d, ['#c9f0fd', '#a6e0f6', '#86cbe9']),
  plank: (d) =>
    solid(d, WOOD, { s: 5, w: 5, hl: [-70, -12, 12, 3], inner: bark('M-60 0H-10M14 -4H70M-30 9H20') }) +
    each([-84, 84], (x) => flat(ell(x, -3, 4), dark(WOOD, 0.5))),
  tile: (d) =>
    solid(d, SAND, {
      s: 5,
      w: 5,
      hl: [-74, -12, 12, 3],
      inner: line('M-52 -30V30M0 -30V30M52 -30V30', dark(SAND, 0.26), 4),
    }) + leaf(-92, -14, -30),
  icepane: (d) =>
    solid(d, '#a8e2f8', {
      s: 5,
      w: 5,
      inner: flat(box(-120, -30, 240, 19, 0), SNOW) + glint('M-40 4L-52 14M30 2L16 16', 6),
    }),
  moonpane: (d) => crowned(d, MOON, { top: '#e6dcfa', depth: 10, edge: '#c3b2e8', s: 4, hl: [-70, -13, 10, 3] }),
  nose: (d) =>
    crowned(d, STONE, {
      top: light(STONE, 0.5),
      depth: 15,
      edge: dark(STONE, 0.12),
      hl: [-86, -74, 13, 4, -8],
      inner:
        cracks('M-60 -30L-44 -8L-58 16M-20 40L-4 54M-90 60L-72 72', STONE) + flat(ell(-120, -84, 40, 16), '#a9c96a'),
    }),
  icespire: (d) =>
    solid(d, '#a8e2f8', {
      s: 9,
      w: 5.5,
      inner:
        flat(poly('-80,-150 80,-150 70,-100 24,-84 -18,-104 -80,-90'), SNOW) +
        flat(poly('-80,-84 -22,-96 -10,150 -80,150'), '#d6f4ff') +
        glint('M24 -60L18 20M30 50L36 100', 7),
    }),
  moonspire: (d) =>
    crowned(d, MOON, {
      top: '#e6dcfa',
      depth: 16,
      edge: '#c3b2e8',
      hl: [-27, -86, 5, 18],
      inner: stones(MOON, [10, -60, 12], [-14, 20, 10], [16, 80, 14]),
    }) + put(flat(star(4, 13, 4), '#fff'), -12, 56),
  arch: (d) =>
    crowned(d, STONE, {
      top: light(STONE, 0.5),
      depth: 15,
      edge: dark(STONE, 0.12),
      hl: [-150, -92, 16, 6, -34],
      inner: cracks('M-180 0L-160 16L-172 40M60 -90L76 -70M180 20L164 44M-20 -100L-34 -80', STONE),
    }) +
    vine('M-60 -28Q-64 10 -54 36M10 -34Q16 0 8 20') +
    leaf(-54, 34, 150) +
    leaf(8, 18, 200),
  plateau: (d) =>
    crowned(d, STONE, {
      top: light(SAND, 0.3),
      depth: 18,
      edge: dark(SAND, 0.28),
      hl: [-570, -44, 16, 4],
      inner:
        line(
          'M-540 -62V-30M-440 -62V-30M-350 -62V-30M-200 -62V-26M-90 -62V-26M130 -62V-30M230 -62V-30M340 -62V-30M500 -62V-30M590 -62V-30',
          dark(SAND, 0.3),
          4,
        ) +
        cracks('M-500 0L-482 18L-496 32M-240 0L-222 20M0 4L-16 22M200 -10L216 8M420 6L404 26M560 0L576 16', STONE) +
        flat(ell(-640, -32, 60, 30), '#a9c96a') +
        flat(ell(80, -60, 60, 16), '#a9c96a'),
    }) +
    tuftOfGrass(-586, -50, 0.8) +
    tuftOfGrass(90, -50, 0.7),
  drum: (d) =>
    solid(d, SAND, {
      s: 9,
      w: 5.5,
      hl: [-42, -34, 8, 4],
      inner: line('M-40 -60V60M-14 -60V60M12 -60V60M38 -60V60', dark(SAND, 0.26), 5),
    }),
  lintel: (d) =>
    solid(d, SAND, {
      s: 8,
      w: 5.5,
      hl: [-92, -27, 14, 4],
      inner:
        line('M-140 -15H140', dark(SAND, 0.3), 4) +
        each([-80, -27, 27, 80], (x, i) => put(flat(i % 2 ? star(8, 12, 8) : ell(0, 0, 10), dark(SAND, 0.22)), x, 7)),
    }) +
    leaf(-114, -34, -20) +
    leaf(-100, -38, 24),
  idol: (d) =>
    solid(d, STONE, {
      s: 14,
      w: 5.5,
      hl: [-60, -140, 14, 8, -34],
      inner:
        flat(blob('-130,-200* 130,-200* 112,-112 0,-124 -124,-104*'), '#a9c96a') +
        line('M10 -84Q48 -104 100 -84', dark(STONE, 0.5), 13) +
        line('M-96 -86Q-60 -102 -30 -86', dark(STONE, 0.5), 13) +
        solid(ell(60, -50, 16, 14), '#5b4a44', { s: 0, w: 4.5 }) +
        solid(ell(-46, -50, 17, 14), '#5b4a44', { s: 0, w: 4.5 }) +
        flat(ell(64, -54, 5), '#fff') +
        flat(ell(-42, -54, 5), '#fff') +
        line('M-40 84Q30 70 112 74', dark(STONE, 0.55), 10) +
        cracks('M-90 0L-76 22L-90 44M-20 130L-6 150', STONE),
    }) +
    solid(blob('86,-66* 124,-52 144,-14 122,12 84,12 66,-14'), light(STONE, 0.25), {
      s: 8,
      w: 5.5,
      hl: [104, -34, 9, 5, -30],
    }) +
    bloom(-20, -176, '#ffa3cb'),
  cogstone: (d) =>
    solid(d, STONE, {
      s: 14,
      w: 5.5,
      hl: [-66, -72, 14, 8, -40],
      inner:
        line(ell(0, 0, 84), dark(STONE, 0.26), 7) +
        cracks('M-70 40L-50 54M60 -60L76 -44L66 -26', STONE) +
        flat(ell(-60, -128, 50, 20), '#a9c96a'),
    }) + solid(ell(0, 0, 34), '#7d6f68', { s: 0, w: 5.5, inner: flat(ell(6, 8, 26), '#5b4a44') }),
  drift: (d) =>
    crowned(d, SLATE, {
      top: SNOW,
      depth: 28,
      edge: '#cfe6f6',
      hl: undefined,
      s: 8,
      inner: cracks('M-50 12L-36 26M30 8L46 24', SLATE),
    }),
  snowfield: (d) =>
    each(
      [
        [-470, 30],
        [-440, 20],
        [-130, 26],
        [120, 30],
        [150, 18],
      ],
      ([x, h]) => icicle(x, 70, h),
    ) +
    crowned(d, SLATE, {
      top: SNOW,
      depth: 34,
      edge: '#cfe6f6',
      s: 9,
      inner: cracks('M-520 2L-500 20M-260 8L-238 26M-20 -4L-36 16M220 6L240 22M460 0L444 20', SLATE),
    }),
  moonfield: (d) =>
    crowned(d, MOON, {
      top: '#e6dcfa',
      depth: 22,
      edge: '#c3b2e8',
      s: 9,
      hl: [-570, -43, 14, 4],
      inner:
        stones(MOON, [-480, 20, 18], [-260, 36, 14], [-60, 14, 22], [160, 40, 16], [360, 12, 20], [560, 34, 15]) +
        cracks('M-400 0L-380 18M80 6L98 24M470 0L454 20', MOON),
    }) +
    put(flat(star(4, 15, 4.5), '#fff'), -420, 10) +
    put(flat(star(4, 12, 4), '#fff'), 260, 18),
  cornice: (d) =>
    icicle(92, -14, 36) +
    icicle(66, -14, 24) +
    crowned(d, SLATE, {
      top: SNOW,
      depth: 34,
      edge: '#cfe6f6',
      s: 9,
      inner: cracks('M-90 10L-72 30L-84 54M-40 0L-26 18', SLATE),
    }),
  hut: (d) =>
    solid(d, WOOD, { s: 10, w: 5.5, inner: line('M-140 46H140M-140 72H140M-140 98H140', dark(WOOD, 0.36), 4) }) +
    solid(box(-100, 46, 56, 50, 6), '#ffe27a', { s: 4, inner: line('M-72 40V100M-104 70H-40', INK, 4.5) }) +
    solid(blob('30,128* 30,60 54,44 78,60 78,128*'), '#9d6248', { s: 4, inner: flat(ell(66, 92, 4), GOLD) }) +
    solid(box(-64, -116, 44, 50, 3), '#b5604c', { s: 5, w: 5.5 }) +
    solid(
      blob(
        '-182,18* -174,2 -96,-78 -40,-84 40,-82 96,-78 176,2* 184,22* 150,34 120,18 90,34 56,18 20,32 -20,18 -56,34 -96,18 -130,34 -156,20*',
      ),
      SNOW,
      { s: 9, w: 5.5 },
    ) +
    solid(blob('-68,-110* -66,-126 -42,-130 -18,-126 -16,-110*'), SNOW, { s: 3 }) +
    icicle(108, 24, 24) +
    icicle(-118, 24, 30),
  crystal: (d) =>
    solid(d, '#c39bf0', {
      s: 9,
      w: 5.5,
      inner:
        flat(poly('-100,-18 -66,-50 -74,128 -114,128'), '#e2ccff') +
        flat(poly('-34,-104 6,-122 0,128 -42,128'), '#e2ccff') +
        flat(poly('54,-16 86,-40 80,128 50,128'), '#e2ccff') +
        line('M-40 -20L-44 128M54 -16L50 128', dark('#c39bf0', 0.4), 4),
    }) + put(flat(star(4, 17, 5), '#fff'), 24, -66),
  rocket: (d) =>
    solid(d, STEEL, {
      s: 11,
      w: 5.5,
      hl: [-30, -110, 6, 24, 8],
      inner:
        flat(blob('-70,-130* -38,-170 0,-210* 38,-170 70,-130* 0,-118'), '#ff7a6b') +
        flat('M-130 66H-62V210H-130ZM62 66H130V210H62Z', '#ff7a6b') +
        line('M-62 56V176M62 56V176', INK, 4.5) +
        flat(box(-70, 110, 140, 18, 0), GOLD) +
        cracks('M20 20L6 44L22 62', STEEL),
    }) +
    solid(ell(0, -54, 28), TEAM, { s: 6, w: 5.5, hl: [-9, -64, 7, 4, -30] }) +
    line(ell(0, -54, 34), dark(STEEL, 0.3), 4),
  dish: (d) =>
    solid(d, STEEL, {
      s: 9,
      w: 5.5,
      inner:
        flat(blob('-116,-52* -60,-30 0,-24 60,-30 116,-52* 88,-4 0,14 -88,-4'), '#f4f7fb') +
        flat(box(-50, 56, 100, 15, 0), TEAM) +
        line('M-50 32H50', dark(STEEL, 0.4), 4),
    }),
  bluff: () =>
    wetWall(
      blob('-80,-260 -80,-250 -126,-190 -100,-90 -140,0 -106,110 -134,190 -80,250 -80,260', false),
      '30,270 66,180 34,90 74,0 40,-100 70,-190 30,-270',
      ['#6f93a8', '#5f8299'],
      blob,
    ) +
    glint('M-84 -200Q-92 -170 -84 -140M-108 -20Q-110 20 -96 56M-100 170Q-98 200 -80 226', 12) +
    glint('M-50 -180V-146M-66 -10V24M-60 172V196', 8, 0.5) +
    each(
      [
        [-30, -110],
        [-44, 100],
      ],
      ([x, y]) => put(flat(blob('0,-20* 9,0 0,10 -9,0'), '#bfe9f7'), x, y),
    ),
  glacier: () =>
    wetWall(
      `M-80 -260V-250L-128 -160L-96 -40L-138 90L-102 180L-80 250V260`,
      '34,270 70,150 30,40 74,-80 40,-190 34,-270',
      ['#a6e0f6', '#86cbe9'],
      poly,
    ) +
    flat(poly('-80,-250 -128,-160 -96,-40 -56,-150'), '#d6f4ff') +
    flat(poly('-138,90 -102,180 -62,100'), '#d6f4ff') +
    glint('M-66 -210L-80 -160M-84 40L-100 90M-74 196L-62 236', 11),
};

export const rock = (name: ChunkName): string => PAINTERS[name](SHAPES[name].solid);
