import {
  blob,
  box,
  dark,
  each,
  ell,
  flat,
  INK,
  light,
  line,
  poly,
  put,
  solid,
  star,
  tuft,
} from '@content/figures/paint';
import { face, shadow, sparkle, speed, steam } from './pieces';

const WOOD = '#c98846';
const STEEL = '#cdd8e2';
const GOLD = '#ffc933';

/** Helmet in the morning, lunch at noon. */
const soupHelmet = () =>
  solid(blob('-46,58* -56,44 -52,24 -42,36* -40,18 -20,30 20,30 40,18 42,36* 52,24 56,44 46,58*'), '#ff8a3c', {
    s: 4,
    inner: flat(blob('-36,62 -32,46 -14,52 0,46 14,52 32,46 36,62'), '#ffe45e'),
  }) +
  steam(-22, -30) +
  steam(4, -34, 24) +
  put(solid(box(-4, -44, 8, 48, 3), WOOD, { s: 2, w: 4.5 }), 32, -18, 28) +
  solid(blob('-46,-14* 46,-14* 46,14 32,38 0,44 -32,38 -46,14'), STEEL, {
    s: 9,
    hl: [-32, 2, 4, 9, 10],
    inner: flat(box(-5, -20, 10, 70, 0), GOLD),
  }) +
  solid(box(-34, 4, 68, 12, 5), INK, { s: 0, w: 0 }) +
  each([-14, 15], (x) => flat(ell(x, 10, 4, 4.4), '#fff')) +
  solid(ell(0, -14, 46, 11), '#ff9f5c', { s: 0 }) +
  solid(ell(-16, -15, 9, 5), '#ffd08a', { s: 0, w: 3.5 }) +
  solid(poly('8,-20 26,-16 10,-9'), '#8fd07a', { s: 0, w: 3.5 }) +
  line('M-50 -2H-60V12H-48M50 -2H60V12H48', INK, 6);

/** Swords on Monday, heels on Sunday. */
const grindstone = () =>
  shadow(0, 58, 46) +
  line('M-24 56L0 22L24 56', INK, 14) +
  line('M-24 56L0 22L24 56', WOOD, 6) +
  solid(ell(0, 20, 33), '#b9b4c0', { s: 8, inner: line(ell(0, 20, 21), dark('#b9b4c0', 0.25), 4) }) +
  solid(ell(0, 20, 7), '#7f8b98', { s: 0, w: 4.5 }) +
  solid(blob('-24,-66* 2,-66* 4,-42 24,-34 40,-28 44,-18 38,-12* -18,-12* -28,-18 -26,-34'), '#ffd2a3', {
    s: 6,
    hl: [10, -32, 8, 2.5, 20],
  }) +
  each(
    [
      [20, -15, 5],
      [30, -15, 5.5],
      [42, -17, 7.5],
    ],
    ([x, y, r]) => solid(ell(x, y, r), '#ffd2a3', { s: 0, w: 4 }),
  ) +
  solid(blob('-32,-70* 10,-70* 8,-48* -10,-52 -30,-48*'), '#7f6fc0', { s: 5 }) +
  each(
    [
      [-40, -8, 12],
      [-46, -30, 9],
      [-56, 6, 8],
    ],
    ([x, y, r]) => solid(star(5, r, r * 0.46, x, y), '#ffe45e', { s: 0, w: 3.5 }),
  );

/** Enemy to the left, lunch to the right. */
const telescope = () =>
  put(
    solid(box(-58, -11, 30, 22, 4), WOOD, { s: 5 }) +
      solid(box(-32, -15, 32, 30, 4), GOLD, { s: 6, hl: [-22, -8, 7, 2.5, 0] }) +
      solid(box(-6, -20, 32, 40, 5), WOOD, { s: 7, inner: line('M4 -20V20M16 -20V20', '#f3dcb0', 4) }),
    4,
    14,
    -24,
  ) +
  solid(ell(32, 0, 27), GOLD, { s: 5 }) +
  solid(ell(32, 0, 20), '#a9e6ff', { s: 0, w: 4.5, inner: flat(ell(32, 16, 24, 12), '#8fd14f') }) +
  put(
    line('M6 8L15 17', INK, 10) +
      line('M6 8L15 17', '#fffaf0', 5) +
      solid(blob('-12,-8 0,-14 10,-4 8,8 -4,8 -13,2'), '#d98a4f', { s: 3, w: 4 }),
    30,
    -1,
    0,
    0.9,
  ) +
  line('M18 -12Q22 -18 28 -19', '#fff', 4) +
  line('M-26 34L-40 56M-14 32L0 54', INK, 9) +
  line('M-26 34L-40 56M-14 32L0 54', WOOD, 4);

/** Winning in tears is still winning. */
const chilliBomb = () =>
  shadow(6, 56, 40) +
  solid(blob('-36,-28* -16,-36 8,-36 26,-26* 34,-6 38,16 50,28 62,24* 62,44 42,56 14,52 -14,36 -34,8'), '#ff5a4d', {
    s: 9,
    hl: [-26, -8, 4.5, 11, 0],
  }) +
  solid(blob('-40,-22* -36,-36 -20,-44 2,-44 20,-38 30,-20* 14,-26 4,-18* -8,-27 -22,-18*'), '#6bbf4a', {
    s: 3,
    w: 4.5,
  }) +
  line('M-8 -42Q-12 -58 4 -60T26 -56', INK, 9) +
  line('M-8 -42Q-12 -58 4 -60T26 -56', '#e6c68c', 4) +
  solid(star(7, 15, 7, 36, -54), '#ffe45e', { s: 0, w: 3.5 }) +
  face(0, 0, 0.95, 'angry') +
  each([-14, 16], (x) => solid(blob(`${x},8* ${x + 6},22 ${x},28 ${x - 6},22`), '#8fe0ff', { s: 0, w: 3 }));

/** The cheapest wall there is. It even waters itself. */
const cactusGuard = () =>
  shadow(0, 54, 36) +
  line('M-18 14H-38V-10M18 4H40V-18', INK, 27) +
  line('M-18 14H-38V-10M18 4H40V-18', '#6bbf6a', 17) +
  solid(box(-23, -40, 46, 76, 22), '#6bbf6a', {
    s: 8,
    inner: line('M-12 -30V30M14 -30V30', light('#6bbf6a', 0.35), 4),
  }) +
  each(
    [
      [-17, 16],
      [0, 22],
      [16, 14],
      [-34, 2],
      [38, -8],
      [42, 4],
    ],
    ([x, y]) => line(`M${x - 3} ${y - 3}l3 4l3 -4`, dark('#6bbf6a', 0.45), 3),
  ) +
  face(1, -8, 0.9, 'angry') +
  solid(blob('-28,-26* -26,-46 -10,-56 10,-56 26,-46 28,-26* 0,-34'), '#8b98b0', { s: 5, hl: [-10, -46, 6, 3, -20] }) +
  solid(tuft('-4,-54 -8,-64 2,-68 12,-62 8,-54', 0.3), '#ff9fc0', { s: 2, w: 4 }) +
  solid(poly('-28,32 28,32 22,56 -22,56'), '#d98a5c', { s: 6 }) +
  solid(box(-32, 28, 64, 11, 3), '#e9a577', { s: 3 });

/** X marks the last picnic. */
const treasureMap = () =>
  solid(
    blob(
      '-54,-34* -36,-42 -18,-34 0,-40 18,-34 36,-42 54,-34* 50,0 54,36* 36,28 18,36 0,30 -18,36 -36,28 -54,36* -50,0',
    ),
    '#f7e0a8',
    {
      s: 6,
      inner:
        flat(blob('-60,-10 -40,-14 -30,4 -44,20 -60,18'), '#a9dc9a') +
        flat(blob('10,-50 40,-50 60,-30 40,-18 22,-26'), '#9fd9ee') +
        line('M-18 -44V40M18 -44V40', dark('#f7e0a8', 0.15), 3.5),
    },
  ) +
  line('M-42 22Q-40 -20 -20 -16T-8 6', INK, 5).replace('/>', ' stroke-dasharray="1 10"/>') +
  line('M-6 14L8 28M8 14L-6 28', INK, 11) +
  line('M-6 14L8 28M8 14L-6 28', '#ff5a4d', 5.5) +
  solid(box(10, -4, 42, 28, 5), WOOD, { s: 5, inner: line('M10 8H52M10 16H52M22 -4V24M34 -4V24', '#e9bd80', 3) }) +
  line('M16 -4Q31 -30 46 -4', INK, 9) +
  line('M16 -4Q31 -30 46 -4', WOOD, 4) +
  solid(poly('6,-6 56,-6 50,6 44,-1 37,7 31,-1 24,7 18,-1 12,6'), '#fffaf0', {
    s: 0,
    w: 4,
    inner: each([14, 28, 42], (x) => flat(box(x, -8, 7, 20, 0), '#ff8a7a')),
  });

/** Very fast forwards. Stopping is another matter. */
const springBoot = () =>
  speed([-54, -30, 16], [-58, -10, 14], [-52, 10, 12]) +
  each([0, 1, 2, 3], (i) => {
    const y = 26 + i * 9;
    return line(`M-18 ${y}Q2 ${y + 9} 22 ${y - 2}`, INK, 9) + line(`M-18 ${y}Q2 ${y + 9} 22 ${y - 2}`, '#e9eef4', 4);
  }) +
  shadow(2, 60, 30) +
  put(
    solid(blob('-20,-44* 12,-44* 12,-10 34,-2 46,12 44,24* -22,24* -24,0'), '#a5673a', {
      s: 7,
      hl: [-10, -24, 3, 10, 4],
      inner: flat(box(-30, -50, 50, 14, 0), '#fff0cf') + line('M14 -12L4 -4M20 -6L10 2M27 0L18 8', '#fff0cf', 4),
    }) + solid(box(-26, 18, 74, 10, 4), '#5a3a2a', { s: 2 }),
    0,
    -4,
    -10,
  );

/** Undefeated. Nobody has ever managed to make him move. */
const champion = () =>
  line('M0 58V-10', INK, 14) +
  line('M0 58V-10', WOOD, 6) +
  line('M-48 -2H48', INK, 13) +
  line('M-48 -2H48', WOOD, 5) +
  line('M-54 -9L-46 -2L-56 4M54 -9L46 -2L56 4', '#f2cf63', 4.5) +
  solid(blob('-34,-12* 34,-12* 36,6 24,10* 26,42* -26,42* -24,10* -36,6'), '#8f9f58', {
    s: 7,
    inner: flat(box(-18, 30, 14, 12, 1), '#d9a05c'),
  }) +
  solid(box(-30, 14, 60, 14, 4), GOLD, { s: 3 }) +
  solid(star(5, 15, 8, 0, 20), GOLD, { s: 3, w: 4.5 }) +
  flat(ell(0, 21, 4), '#fff6c9') +
  solid(ell(0, -28, 22, 20), '#f7dba0', { s: 5 }) +
  line('M-14 -34L-7 -27M-7 -34L-14 -27M7 -34L14 -27M14 -34L7 -27M-8 -18Q0 -12 8 -18', INK, 4) +
  solid(blob('-32,-38* 0,-32 32,-38* 18,-46 12,-62 -8,-64 -14,-46'), '#b98a4a', {
    s: 4,
    inner: line('M-18 -46Q0 -40 18 -46', '#ff8a7a', 5),
  }) +
  solid(blob('28,-12 30,-26 40,-32 50,-28 50,-16 42,-8 32,-8'), '#5d5470', { s: 3, w: 4.5 }) +
  solid(poly('49,-26 60,-22 49,-19'), '#ffb04f', { s: 0, w: 3.5 }) +
  flat(ell(44, -24, 2.4), '#fff');

/** Too cool to fight. */
const watermelon = () =>
  shadow(0, 50, 50) +
  solid(blob('-52,-22* 52,-22* 46,14 24,38 0,44 -24,38 -46,14'), '#4faa4f', {
    s: 0,
    inner:
      flat(blob('-44,-24* 44,-24* 38,10 20,30 0,35 -20,30 -38,10'), '#e9f7c4') +
      flat(blob('-39,-24* 39,-24* 33,8 17,26 0,30 -17,26 -33,8'), '#ff6b6b') +
      each(
        [
          [-24, 6],
          [24, 8],
          [-12, 20],
          [14, 20],
          [0, 25],
        ],
        ([x, y]) => flat(ell(x, y, 2.2, 3.4), INK),
      ),
  }) +
  solid(blob('-34,-14* 34,-14* 32,2 22,6 8,4 2,-6 -4,4 -18,6 -30,2'), '#3f3a52', { s: 0, w: 4 }) +
  line('M-24 -8L-16 2M10 -8L18 2', '#9fb4e0', 4) +
  line('M-6 13Q2 19 10 12', INK, 4) +
  each(
    [
      [-40, 38, -12],
      [36, 40, 10],
    ],
    ([x, y, turn]) => put(solid(box(-13, -13, 26, 26, 6), '#bdeeff', { s: 5, hl: [-5, -6, 4, 2.5, -30] }), x, y, turn),
  ) +
  put(line('M0 0V-30L14 -36', INK, 9) + line('M0 0V-30L14 -36', '#ffe45e', 4), 22, -24, 10) +
  sparkle(-42, -42, 9);

/** Half the battle is being heard. */
const loudhailer = () =>
  put(
    solid(box(-20, 8, 13, 30, 5), WOOD, { s: 4 }) +
      solid(box(-48, -16, 18, 32, 6), '#7f8b98', { s: 4 }) +
      solid(blob('-34,-18* 22,-42* 22,42* -34,18*'), GOLD, {
        s: 8,
        hl: [-6, -18, 14, 3.5, -22],
        inner: flat(poly('-20,-50 -8,-50 -8,50 -20,50'), '#fff0cf'),
      }) +
      solid(ell(22, 0, 12, 43), '#e89a12', { s: 0 }) +
      solid(ell(23, 0, 7, 30), '#7a3f2c', { s: 0, w: 3.5 }),
    -10,
    4,
    -14,
  ) +
  line('M36 -30Q46 -14 42 8M48 -38Q62 -14 56 16', INK, 10) +
  line('M36 -30Q46 -14 42 8M48 -38Q62 -14 56 16', '#fff', 5) +
  put(
    solid(blob('-20,4* -12,-2 -10,-18 10,-18 12,-2 20,4* 0,8'), '#a87bb5', {
      s: 3,
      w: 4.5,
      inner: line('M-14 -4H14', '#ffdf9a', 4),
    }),
    32,
    -48,
    26,
    0.9,
  );

export const RARE = [
  soupHelmet,
  grindstone,
  telescope,
  chilliBomb,
  cactusGuard,
  treasureMap,
  springBoot,
  champion,
  watermelon,
  loudhailer,
];
