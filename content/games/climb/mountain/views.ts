import { blob, box, dark, each, ell, flat, light, line, poly, put, star } from '@content/figures/paint';
import { bricks } from '@content/scenery/building';
import { bush, cloud, cottage, pine, random, rock, shard, tree } from '@content/scenery/nature';
import { STEP } from './mountain';

// What is seen behind the climb: pale, without ink, so that nobody takes it for a hold.

/** The slope behind one flight, from its terrace to the next one. It goes on where the one before ended. */
export const SLOPE = { w: STEP.x + 120, h: 1240, foot: 40 };
const RIDGE = [
  [-60, -70],
  [0, 20],
  [70, 90],
  [180, 118],
  [380, 190],
  [600, 325],
  [800, 480],
  [950, 650],
  [1080, 850],
  [1180, 1000],
  [1260, 1040],
  [1320, 1000],
  [1380, 900],
] as const;
const LAYERS = [0, 150, 330, 560];

const heightAt = (x: number): number => {
  const i = RIDGE.findIndex(([next]) => next > x);
  const [[x0, y0], [x1, y1]] = [RIDGE[i - 1], RIDGE[i]];
  return y0 + ((y1 - y0) * (x - x0)) / (x1 - x0);
};
/** From heights above the terrace to the picture. */
const down = (y: number) => SLOPE.h - SLOPE.foot - y;

/** Things stand on the edge of a layer: kind, place, size. */
type Planted = readonly [art: (x: number, y: number, size: number) => string, x: number, layer: number, size?: number];

function slope(tones: readonly string[], things: readonly Planted[]): string {
  const layer = (i: number) => {
    const points = RIDGE.map(([x, y]) => `${x},${down(y - LAYERS[i])}`).join(' ');
    const d = blob(`${points} 1380,1500* -60,1500*`);
    const plants = things.filter(([, , on]) => on === i);
    return (
      each(plants, ([art, x, , size = 1]) => art(x, down(heightAt(x) - LAYERS[i]) + 12, size)) +
      flat(d, light(tones[i], 0.5)) +
      `<path d="${d}" fill="${tones[i]}" transform="translate(3 10)"/>`
    );
  };
  return each(LAYERS, (_, i) => layer(i));
}

const painted =
  <Colour extends string>(art: (x: number, y: number, size: number, colour: Colour) => string, colour: Colour) =>
  (x: number, y: number, size: number) =>
    art(x, y, size, colour);

const sheep = (x: number, y: number, size: number) =>
  put(
    flat(box(-12, -8, 5, 14, 2), '#b9c9a4') +
      flat(box(8, -8, 5, 14, 2), '#b9c9a4') +
      flat(blob('-24,-14 -18,-30 0,-34 18,-30 24,-14 14,-4 -14,-4'), '#fbfff0') +
      flat(ell(24, -24, 9, 8), '#cfdcb8'),
    x,
    y - 8,
    0,
    size,
  );
const [greenPine, greenTree, greenBush] = [
  painted(pine, '#a5d594'),
  (x: number, y: number, size: number) => tree(x, y, size, '#a6d68a', '#c9bb96'),
  painted(bush, '#a9d98a'),
];
const valley = slope(
  ['#cdebab', '#c0e39a', '#b4db8c', '#a8d27f'],
  [
    ...([
      [greenPine, 70, 0, 0.9],
      [greenPine, 150, 0, 0.65],
      [greenTree, 300, 0, 0.8],
      [cottage, 470, 0, 0.8],
      [greenPine, 720, 0, 0.85],
      [greenTree, 880, 0, 0.7],
      [greenPine, 1010, 0, 0.8],
      [greenBush, 560, 0, 0.9],
      [greenBush, 460, 1, 1],
      [sheep, 640, 1, 1],
      [sheep, 700, 1, 0.75],
      [greenTree, 830, 1, 0.8],
      [greenPine, 1000, 1, 0.9],
      [greenPine, 1110, 1, 0.7],
      [greenTree, 760, 2, 0.9],
      [greenBush, 900, 2, 1.1],
      [greenPine, 1060, 2, 0.9],
      [greenBush, 1010, 3, 1],
      [sheep, 1120, 3, 1],
    ] as Planted[]),
  ],
);

const SAND = '#efdcb0';
const wallOf = (w: number, h: number) => (x: number, y: number, size: number) =>
  put(
    flat(box(0, -h, w, h + 60, 0), SAND) +
      flat(box(w - 14, -h, 14, h + 60, 0), dark(SAND, 0.08)) +
      bricks(8, 16 - h, w - 24, h, light(SAND, 0.1), 40, 24) +
      flat(
        blob(
          `${w / 2 - 30},70* ${w / 2 - 30},-${h * 0.4} ${w / 2},-${h * 0.4 + 30} ${w / 2 + 30},-${h * 0.4} ${w / 2 + 30},70*`,
        ),
        '#dcc28e',
      ),
    x,
    y,
    0,
    size,
  );
const pillar = (x: number, y: number, size: number) =>
  put(
    flat(box(-16, -130, 32, 190, 0), SAND) +
      flat(box(-26, -146, 52, 18, 3), light(SAND, 0.3)) +
      line('M-6 -126V60M6 -126V60', dark(SAND, 0.08), 4),
    x,
    y,
    0,
    size,
  );
/** What the people of old painted on the rock: the first wheel, and somebody under it. */
const painting = (x: number, y: number, size: number) =>
  put(
    line(ell(0, 110, 30), '#d8aa7c', 7) +
      line('M0 80V140M-30 110H30M-21 89L21 131M21 89L-21 131', '#d8aa7c', 5) +
      line('M70 120V154L58 178M70 154L84 178M70 130L46 116M70 130L92 140', '#d8aa7c', 7) +
      flat(ell(70, 108, 10), '#d8aa7c'),
    x,
    y,
    0,
    size,
  );
const [dryBush, dryTree, sandRock] = [
  painted(bush, '#d2dba0'),
  (x: number, y: number, size: number) => tree(x, y, size, '#cfd99c', '#d8c294'),
  painted(rock, '#e6d0a2'),
];
const ruins =
  slope(
    ['#f6e7c4', '#eedcb2', '#e6d1a1', '#ddc591'],
    [
      [pillar, 90, 0, 0.8],
      [pillar, 190, 0, 0.6],
      [dryTree, 330, 0, 0.8],
      [wallOf(190, 90), 430, 0, 0.9],
      [pillar, 720, 0, 0.8],
      [dryBush, 820, 0, 0.9],
      [wallOf(130, 110), 890, 0, 0.8],
      [pillar, 1120, 0, 0.7],
      [dryBush, 440, 1, 1],
      [sandRock, 600, 1, 1.3],
      [wallOf(150, 100), 690, 1, 0.9],
      [dryTree, 920, 1, 0.8],
      [sandRock, 1060, 1, 1.2],
      [dryBush, 780, 2, 1],
      [wallOf(140, 90), 860, 2, 0.9],
      [sandRock, 1080, 2, 1.4],
      [dryTree, 1010, 3, 0.8],
    ],
  ) +
  painting(620, down(150), 1) +
  painting(1010, down(420), 0.8);

const FROST = '#cbe1f4';
/** Somebody who stayed too long. */
const frozen = (x: number, y: number, size: number) =>
  put(
    flat(poly('-110,60 -120,-90 -60,-150 70,-150 130,-80 116,60'), '#d9f0fb') +
      flat(poly('-120,-90 -60,-150 -20,-150 -90,-60'), '#ecf9ff') +
      flat(blob('-66,50* -72,-40 -50,-86 -6,-104 44,-92 66,-50 62,50* 34,50* 30,0 -20,0 -26,50*'), '#aecde6') +
      flat(ell(30, -68, 6), '#ecf9ff') +
      line('M58 -40Q100 -30 92 -76', '#ecf9ff', 9) +
      line('M-66 -30Q-92 -10 -84 20', '#aecde6', 7),
    x,
    y,
    0,
    size,
  );
const [snowPine, frostRock] = [painted(pine, '#bfd9ea'), painted(rock, FROST)];
const snows = slope(
  ['#edf6fd', '#e0eefa', '#d3e6f5', '#c6ddf0'],
  [
    [snowPine, 60, 0, 0.95],
    [snowPine, 150, 0, 0.7],
    [frostRock, 320, 0, 1.2],
    [snowPine, 520, 0, 0.9],
    [frozen, 700, 0, 0.7],
    [snowPine, 870, 0, 0.8],
    [frostRock, 1010, 0, 1.2],
    [snowPine, 470, 1, 0.9],
    [snowPine, 560, 1, 0.65],
    [frostRock, 760, 1, 1.4],
    [snowPine, 930, 1, 0.9],
    [snowPine, 1090, 1, 0.7],
    [frozen, 830, 2, 0.65],
    [snowPine, 1020, 2, 0.9],
    [frostRock, 1040, 3, 1.3],
  ],
);

const LILAC = '#cdbdee';
const crater = (x: number, y: number, size: number) =>
  put(flat(ell(0, 60, 54, 17), dark(LILAC, 0.1)) + flat(ell(0, 66, 44, 11), light(LILAC, 0.3)), x, y, 0, size);
/** The neighbours have come to watch. */
const saucer = (x: number, y: number, size: number) =>
  put(
    line('M-40 10L-56 40M40 10L56 40', '#c0b0e4', 7) +
      flat(ell(0, -16, 34, 28), '#e9f7ff', 0.9) +
      flat(ell(4, -18, 12, 13), '#b8e0a8') +
      flat(ell(0, -20, 3), '#6d8f6a') +
      flat(ell(9, -20, 3), '#6d8f6a') +
      flat(ell(0, 0, 78, 20), '#ddd0f6') +
      each([-44, -15, 15, 44], (dx) => flat(ell(dx, 3, 6, 5), '#fff2b8')),
    x,
    y - 24,
    0,
    size,
  );
const [lilacShard, lilacRock] = [
  (x: number, y: number, size: number) => shard(x, y + 10, size, '#c3aee9'),
  painted(rock, '#d6c8f2'),
];
const heights = slope(
  ['#ddd2f5', '#d0c2ef', '#c3b2e8', '#b6a2e0'],
  [
    [lilacShard, 80, 0, 1.1],
    [lilacShard, 140, 0, 0.7],
    [lilacRock, 320, 0, 1.2],
    [saucer, 560, 0, 0.9],
    [lilacShard, 760, 0, 1],
    [lilacShard, 960, 0, 1.2],
    [lilacRock, 1060, 0, 1],
    [crater, 480, 1, 1],
    [lilacRock, 640, 1, 1.3],
    [lilacShard, 820, 1, 1],
    [crater, 960, 1, 0.8],
    [lilacRock, 1090, 1, 1],
    [lilacShard, 790, 2, 1],
    [crater, 900, 2, 1],
    [saucer, 1060, 2, 0.7],
    [crater, 1060, 3, 1],
  ],
);

export const SLOPES = { valley, ruins, snows, heights };

/** The inside of the mountain, where the ground ends: it repeats in both directions, and a little more, so that no gap shows. */
export const INSIDE = { w: STEP.x + 4, h: STEP.y + 4 };
const r = random(5);
/** Twice, so that what is cut off at one edge goes on at the other. */
const wrapped = (art: string, x: number, y: number) =>
  each([0, STEP.x], (dx) =>
    each([0, STEP.y], (dy) => put(art, x < STEP.x / 2 ? x + dx : x - dx, y < STEP.y / 2 ? y + dy : y - dy)),
  );
const stones = (colour: string, count: number) =>
  each(Array.from({ length: count }), () => {
    const size = 14 + r() * 26;
    const stone =
      flat(ell(0, 0, size, size * 0.7), dark(colour, 0.16)) +
      flat(ell(-size * 0.2, -size * 0.2, size * 0.6, size * 0.32), light(colour, 0.16));
    return wrapped(stone, Math.round(r() * INSIDE.w), Math.round(r() * INSIDE.h));
  });
/** Layers of the ground: each goes on where it ends, and the last one's colour is that of the first. */
const strata = (colour: string) =>
  each([0.07, 0.14, 0.07], (tone, i) => {
    const y = 150 + 270 * i;
    const edge = Array.from({ length: 25 }, (_, n) => {
      const turn = (n / 24) * 2 * Math.PI;
      return `${(n / 24) * INSIDE.w},${Math.round(y + 22 * Math.sin(turn + 2 * i) + 9 * Math.sin(3 * turn))}`;
    });
    return flat(`M${edge.join('L')}V${y + 270}H0Z`, dark(colour, tone));
  }) + flat(box(0, 960, INSIDE.w, INSIDE.h - 960, 0), colour);
const inside = (colour: string, ...finds: string[]) =>
  flat(box(0, 0, INSIDE.w, INSIDE.h, 0), colour) + strata(colour) + stones(colour, 26) + finds.join('');

/** Somebody at home who sleeps through all of it. */
const burrow = (x: number, y: number, size: number, colour: string, fur: string) =>
  put(
    flat(blob('-150,30 -128,-46 -50,-84 50,-80 130,-44 150,34 96,66 -100,68'), dark(colour, 0.42)) +
      flat(blob('-112,64 -104,42 0,34 104,42 112,64 0,74'), '#c9b07e') +
      flat(blob('-74,50 -78,4 -40,-32 16,-34 62,-10 78,34 72,52 0,58'), fur) +
      flat(blob('34,8 62,0 88,16 84,36 56,42 36,32'), light(fur, 0.24)) +
      flat(ell(88, 20, 10, 8), '#f0a6a0') +
      flat(blob('18,44 34,36 50,46 44,58 22,58'), '#f0c0a8') +
      line('M30 4Q37 11 44 5', dark(fur, 0.5), 4.5) +
      line('M74 -34H90L74 -16H90M100 -60H112L100 -46H112', '#fff3d6', 4.5, 0.8),
    x,
    y,
    0,
    size,
  );
const gem = (x: number, y: number, turn: number, colour: string) =>
  put(
    flat(poly('-20,-8 -10,-22 10,-22 20,-8 0,20'), colour) + flat(poly('-10,-22 10,-22 6,-8 -6,-8'), '#fff', 0.5),
    x,
    y,
    turn,
  );

const bone = (x: number, y: number, turn: number, size: number, colour: string) =>
  put(
    flat(blob('-34,-5 -42,-12 -48,-4 -44,2 -48,9 -40,13 -34,6* 34,6 40,13 48,9 44,2 48,-4 42,-12 34,-5*'), colour),
    x,
    y,
    turn,
    size,
  );
const wheel = (x: number, y: number, size: number, colour: string) =>
  put(
    line(ell(0, 0, 62), colour, 24) +
      line('M-84 0H-62M62 0H84M0 -84V-62M0 62V84M-60 -60L-44 -44M60 60L44 44M60 -60L44 -44M-60 60L-44 44', colour, 26),
    x,
    y,
    12,
    size,
  );
const worm = (x: number, y: number) =>
  put(line('M-40 6Q-26 -14 -10 4T22 2Q34 -8 40 -16', '#eda58e', 13) + flat(ell(40, -20, 3), '#5b4a44'), x, y);
const skull = (x: number, y: number, colour: string) =>
  put(
    flat(blob('-60,0 -40,-44 20,-50 60,-24 130,-6 136,16 60,26 20,30 10,50 -30,44 -54,30'), colour) +
      flat(ell(16, -14, 13), dark(colour, 0.4)) +
      line('M66 14L72 24M84 14L90 24M102 12L108 22', dark(colour, 0.4), 4),
    x,
    y,
    14,
  );

export const INSIDES = {
  earth: inside(
    '#a87b50',
    bone(300, 240, -20, 1.1, '#dcc59c'),
    bone(380, 280, 30, 0.8, '#dcc59c'),
    burrow(340, 460, 1, '#a87b50', '#6f5a63'),
    gem(130, 380, -14, '#7fd0e6'),
    gem(176, 402, 18, '#7fd0e6'),
    gem(620, 300, 10, '#f0a0b8'),
    skull(760, 520, '#dcc59c'),
    worm(520, 700),
    wheel(980, 230, 1, '#8d6442'),
  ),
  sandstone: inside(
    '#c2a679',
    wheel(360, 300, 1.2, '#a98c60'),
    bone(800, 640, 10, 1, '#e6d3aa'),
    line('M700 200H880V330H700ZM740 200V330M700 265H880', '#a98c60', 9),
    wheel(960, 760, 0.7, '#a98c60'),
  ),
  ice: inside(
    '#8fb4d6',
    skull(380, 360, '#c4dcef'),
    bone(840, 600, -24, 1.2, '#c4dcef'),
    put(frozen(0, 0, 0.8), 820, 260),
    bone(250, 740, 20, 0.9, '#c4dcef'),
  ),
  moonstone: inside(
    '#8f7cc0',
    wheel(380, 320, 1, '#7a67ab'),
    put(flat(star(5, 44, 20), '#ffe9a0'), 820, 260, 12),
    put(saucer(0, 0, 0.9), 760, 640),
    put(flat(star(5, 26, 12), '#ffe9a0'), 300, 720, -8),
  ),
};

/** Far away, and higher than any window: it sinks while one climbs. */
export const SKY = { w: 750, h: 2000 };
const sky = (id: string, colours: readonly string[], art: string) =>
  `<defs><linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${each(colours, (colour, i) => `<stop offset="${i / (colours.length - 1)}" stop-color="${colour}"/>`)}</linearGradient></defs>` +
  `<rect width="${SKY.w}" height="${SKY.h}" fill="url(#${id})"/>${art}`;
const hills = (colour: string, points: string) => flat(blob(`${points} 900,2100* -150,2100*`), colour);
const sun = (x: number, y: number, size: number) =>
  flat(ell(x, y, size * 1.9), '#fffbe0', 0.25) +
  flat(ell(x, y, size * 1.4), '#fffbe0', 0.35) +
  flat(ell(x, y, size), '#fff3c0');
const mesa = (x: number, y: number, w: number, h: number, colour: string) =>
  flat(
    blob(
      `${x - w * 0.7},${y + 200}* ${x - w / 2},${y} ${x - w * 0.4},${y - h}* ${x + w * 0.4},${y - h}* ${x + w / 2},${y} ${x + w * 0.7},${y + 200}*`,
    ),
    colour,
  );
const stars = random(23);

export const SKIES = {
  valley: sky(
    'sky1',
    ['#7cccf6', '#a9e0fb', '#d9f3fd', '#eefad8'],
    sun(580, 420, 70) +
      cloud(190, 300, 1.3) +
      cloud(600, 720, 1) +
      cloud(110, 980, 0.9) +
      cloud(430, 1180, 1.2) +
      hills('#cdeccb', '-150,1650 60,1560 240,1630 430,1520 620,1610 900,1540') +
      hills('#bde4b0', '-150,1760 120,1690 330,1760 560,1680 900,1780') +
      cottage(300, 1765, 0.5) +
      cottage(360, 1770, 0.4) +
      hills('#aedb9b', '-150,1880 200,1820 480,1890 900,1830'),
  ),
  ruins: sky(
    'sky2',
    ['#84cdea', '#b5e4ee', '#fbeccb', '#fbdcae'],
    sun(170, 560, 80) +
      cloud(520, 260, 1.2, 0.9, '#fffaf0', '#fbe3c8') +
      cloud(180, 840, 1, 0.9, '#fffaf0', '#fbe3c8') +
      cloud(620, 1060, 1.1, 0.9, '#fffaf0', '#fbe3c8') +
      mesa(150, 1700, 230, 190, '#f3cfa4') +
      mesa(560, 1720, 300, 280, '#f3cfa4') +
      hills('#ecc394', '-150,1760 160,1730 420,1790 900,1720') +
      hills('#e4b684', '-150,1890 260,1830 900,1900'),
  ),
  snows: sky(
    'sky3',
    ['#8db8ea', '#b9d7f5', '#e3f1fc', '#f6fbff'],
    sun(600, 480, 56) +
      cloud(180, 420, 1.1, 0.9, '#ffffff', '#d6e6f8') +
      cloud(560, 900, 1.4, 0.9, '#ffffff', '#d6e6f8') +
      flat(poly('-60,1900 110,1480 190,1560 330,1340 470,1590 560,1500 810,1900'), '#c9def3') +
      flat(poly('330,1340 400,1465 350,1450 320,1500 290,1440 262,1450'), '#ffffff') +
      flat(poly('110,1480 160,1590 110,1560 78,1570'), '#ffffff') +
      cloud(120, 1760, 2, 0.95, '#ffffff', '#dcebfa') +
      cloud(480, 1800, 2.4, 0.95, '#ffffff', '#dcebfa') +
      cloud(760, 1740, 1.8, 0.95, '#ffffff', '#dcebfa') +
      flat(box(0, 1850, 750, 160, 0), '#f6fbff'),
  ),
  heights: sky(
    'sky4',
    ['#4b3f92', '#7a62bd', '#b993dc', '#ffd3de'],
    each(Array.from({ length: 70 }), () =>
      flat(star(4, 7 + stars() * 8, 2.4), '#fffbe8', 0.5 + stars() * 0.4).replace(
        '<path',
        `<path transform="translate(${Math.round(stars() * 750)} ${Math.round(stars() * 1300)})"`,
      ),
    ) +
      flat(ell(560, 470, 120), '#fff3cf', 0.22) +
      flat(ell(560, 470, 92), '#fff3cf') +
      flat(ell(526, 440, 16, 13), '#efdcb2') +
      flat(ell(590, 500, 22, 17), '#efdcb2') +
      flat(ell(600, 426, 10, 8), '#efdcb2') +
      cloud(120, 1560, 1.6, 0.85, '#fff0f4', '#efc8e0') +
      cloud(480, 1640, 2.2, 0.9, '#fff0f4', '#efc8e0') +
      cloud(760, 1560, 1.5, 0.9, '#fff0f4', '#efc8e0') +
      flat(blob('-100,1750 200,1690 500,1740 850,1690 850,2100* -100,2100*'), '#ffe6ea'),
  ),
};
