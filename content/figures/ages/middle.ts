/*
 * Equips a swordsman, an archer and a mounted lancer. The shared look gives metal armour, and the
 * archer's entry replaces its top, arms and legs, while the other two keep them. The lancer's
 * `horse` collects bones and layered parts, and asks `horseFace` for the features that change with
 * mood. Some colours are listed four at a time, but a draw handles one colour per name, since it
 * passes `c.metal` or `c.t` straight to the paint helpers.
 */
import { cross, dot, moody } from '../face';
import type { Age, Draw, Look, Mood, Mount } from '../look';
import { blob, box, dark, each, ell, flat, INK, light, line, poly, put, solid } from '../paint';
import { arrow, blade, boot, bow, feather, longSleeve, plateArm, plateLeg, tunic } from '../wardrobe';

const tabard: Draw = (c) =>
  solid(blob('-20,8 -22,-16 -17,-38 0,-44 17,-38 22,-16 20,8'), c.metal, {
    inner: line('M-26 -28H26M-26 -20H26M-26 -12H26M-26 -4H26M-26 4H26', dark(c.metal, 0.4), 2),
  }) +
  solid(blob('-11,-43* 15,-42* 18,16* 4,20* -13,16*'), c.t, {
    s: 4,
    w: 4,
    inner: line('M3 -34V4M-6 -20H12', '#fff', 5.5),
  }) +
  line('M-22 -6H22', c.leather, 6);

/**
 * The metal covers the face from y -80 to 6 and has no eye opening of its own. Its wearer
 * therefore sets eyes to 'slit' along with `faceInHat`; keep those settings with this helmet.
 */
const bucketHelmet: Draw = (c) =>
  solid(blob('0,-76* -16,-84 -34,-104 -56,-100* -50,-92 -60,-84* -46,-78 -44,-66* -24,-66'), c.t, {
    inner: line('M-6 -76Q-28 -82 -48 -94', dark(c.t, 0.4), 3),
  }) +
  solid(blob('-37,-8* -36,-62* -24,-76 4,-80 30,-75 40,-62* 43,-8* 24,4 4,6 -20,2'), c.metal, {
    s: 7,
    hl: [-24, -58, 4, 9, 8],
    inner: flat(poly('16,-80 24,-80 26,10 17,10'), c.gold),
  }) +
  each(
    [
      [6, -10],
      [6, -2],
      [34, -11],
      [33, -3],
    ],
    ([x, y]) => flat(ell(x, y, 2.3), INK),
  );

const hood: Draw = (c) =>
  solid(
    blob(
      '-20,-38* -20,-14 -10,0* -34,6* -42,-14 -42,-44 -52,-64 -66,-66* -46,-82 -16,-84 20,-76 40,-52 41,-38* 24,-49 2,-51',
    ),
    c.cloth,
    { hl: [-24, -66, 9, 4.5, -25] },
  ) + feather(-14, -70, -38, c.t, 0.95);

const visor: Draw = (c) =>
  feather(-4, -72, -34, c.t, 1.15) +
  feather(-8, -72, -66, c.t, 0.9) +
  solid(blob('-37,-10* -38,-48 -24,-72 6,-80 32,-68 41,-46 42,-40* 2,-46* -8,-26 -10,2* -28,-2'), c.metal, {
    hl: [-18, -64, 8, 4.5, -30],
  }) +
  solid(blob('-20,-62* 6,-70 34,-62 42,-50* 12,-44 -8,-46 -20,-50'), light(c.metal, 0.3), {
    s: 3,
    w: 4,
    inner: line('M6 -56L36 -57M4 -50L36 -51', INK, 2.5),
  }) +
  solid(ell(-16, -52, 5), c.gold, { s: 2, w: 3.5 });

const longsword: Draw = (c) =>
  blade(c, '-8,-8 -8,-66 0,-80 8,-66 8,-8', 'M0 -12V-66') +
  solid(box(-17, -14, 34, 9, 4), c.gold, { s: 2 }) +
  solid(ell(0, 15, 6.5), c.gold, { s: 2 });

const heater: Draw = (c) =>
  solid(blob('-22,-26* 0,-30 24,-26* 24,4 14,24 2,36* -12,24 -22,4'), c.t, {
    s: 6,
    inner: flat(box(-4, -40, 11, 90, 0), c.linen) + flat(box(-30, -12, 70, 11, 0), c.linen),
    hl: [-14, -19, 4, 3, -30],
  });

/**
 * Stripes come every 22 units and are 11 high, so colour and linen are equal. The lowest runs from
 * -12 to -1 on its left side, which leaves the grip below the guard plain. The guard is added
 * last, over the pole.
 */
const lance: Draw = (c) =>
  solid(blob('4,-122* 24,-120 44,-112* 30,-104 42,-92* 22,-94 4,-96*'), c.t, { s: 3, w: 4.5 }) +
  solid(poly('-6,30 -6,-10 -4,-120 0,-128 4,-120 6,-10 6,30'), c.linen, {
    s: 3,
    inner: each([-12, -34, -56, -78, -100, -122], (y) =>
      flat(poly(`-10,${y} 10,${y - 8} 10,${y + 3} -10,${y + 11}`), c.t),
    ),
  }) +
  solid(blob('-17,-2* 0,-18 17,-2* 0,2'), c.gold, { s: 3 });

const longbow: Draw = (c) => put(bow(c), 0, 0, 0, 1.22);
const clothyard: Draw = (c) => put(arrow(c), 0, 0, 0, 1.15);

function horseFace(c: Look, mood: Mood): string {
  const nostril = flat(ell(53, -18, 2.2, 3.2), INK);
  // A knocked-out horse leaves early: the cross takes the eye's place at 23,-29 and the tongue
  // replaces the mouth line, so neither lid nor mouth is wanted.
  if (mood === 'ko')
    return cross(23, -29, 5.5) + nostril + solid(blob('46,-6* 56,-8* 56,4 49,5'), '#ff8f8f', { s: 0, w: 3.5 });
  // Outside a fight the lid is two strokes. The first, in `c.hide`, hides the top of the eye,
  // which reaches about -35.6, and the ink one sits 2 lower as the lid's edge. The head must stay
  // in `c.hide` as well, or the first stroke would show.
  const lid =
    mood === 'fight'
      ? line('M13 -40L30 -34', INK, 4.5)
      : line('M15 -35Q22 -40 30 -34', c.hide, 4) + line('M15 -33Q22 -38 30 -32', INK, 4);
  // The lid follows the dot because it has to cover it; a blink is one curve and takes no lid.
  const eye = mood === 'blink' ? line('M17 -29Q23 -24 29 -29', INK, 4) : dot(23, -29, 5, 6.6) + lid;
  return eye + nostril + line('M42 -7Q50 -4 56 -9', INK, 3);
}

const horse = (c: Look): Mount => {
  // The leg ends at 30 and its bones sit at -30, so the hooves meet y 0. The hoof box starts at 18
  // and runs to 32, past the sole, to leave no strip of hide below it.
  const leg = solid(blob('-9,-14 9,-14 8,10 10,30* -10,30* -8,10'), c.hide, {
    s: 4,
    inner: flat(box(-14, 18, 28, 14, 0), dark(c.accent, 0.35)),
  });
  const diamonds = [
    [-40, 0],
    [-16, 12],
    [8, 0],
    [32, 12],
    [-40, 24],
    [8, 26],
    [34, -14],
  ];
  // Follows the scalloped lower edge of the cloth 3 or 4 units higher: at x 8 the edge is at 32
  // and the hem at 28, and at x -42 it is 25 against 22. Redraw both when one changes.
  const hem = 'M-60 27Q-50 30 -42 22Q-34 26 -24 28Q-14 28 -8 21Q0 26 8 28Q16 26 24 20Q34 26 40 26Q50 24 60 18';
  // The cloth-covered body at layer 5 lies over the legs at 1 and 4, so it hides their tops. The
  // seat hangs on `mount`, so the rider moves with the body. No hold is named here; the lancer's
  // entry gives 'lance'.
  return {
    gait: 'beast',
    seat: { bone: 'mount', x: -12, y: -26, scale: 0.88 },
    legs: 'ride',
    bones: {
      mount: { parent: 'root', x: -10, y: -62 },
      tail: { parent: 'mount', x: -52, y: -10 },
      mhead: { parent: 'mount', x: 42, y: -18 },
      m1: { parent: 'root', x: -28, y: -30 },
      m2: { parent: 'root', x: 32, y: -30 },
      m3: { parent: 'root', x: -46, y: -30 },
      m4: { parent: 'root', x: 14, y: -30 },
    },
    parts: {
      m1: { layer: 1, art: leg },
      m2: { layer: 1, art: leg },
      m3: { layer: 4, art: leg },
      m4: { layer: 4, art: leg },
      tail: { layer: 3, art: solid(blob('6,-8 -12,-16 -26,-4 -30,22 -38,36* -14,34 -6,14 8,8'), c.accent, { s: 4 }) },
      mount: {
        layer: 5,
        art: solid(
          blob('-56,-8 -44,-30 -6,-26 34,-34 52,-14 56,22* 40,30 24,24 8,32 -8,25 -24,32 -42,25 -58,30*'),
          c.t,
          {
            s: 8,
            inner:
              each(diamonds, ([x, y]) => put(flat(poly('0,-8 6,0 0,8 -6,0'), c.linen), x, y)) + line(hem, c.gold, 6),
          },
        ),
      },
      mhead: {
        layer: 44,
        art:
          solid(blob('-22,18* -14,-14 2,-44 22,-48 24,-20 22,22* 0,30'), c.t, {
            inner: line('M-24 8L30 14', c.gold, 6),
          }) +
          solid(blob('-4,-48* -17,-42 -23,-20 -28,-6* -15,-10 -6,-28'), c.accent, { s: 3 }) +
          solid(blob('2,-48* 2,-68* 14,-54*'), c.hide, { s: 2 }) +
          solid(blob('-4,-36 8,-56 26,-54 44,-36 60,-26 61,-8 46,-2 26,-10 6,-14'), c.hide, {
            inner: flat(blob('46,-40* 68,-30 68,6* 48,2 45,-18'), '#ffc9b0'),
          }) +
          solid(blob('8,-57* 26,-56* 44,-40* 34,-37 20,-42'), c.metal, { s: 3, w: 4.5 }) +
          solid(blob('14,-58* 4,-72 8,-86* 20,-78 22,-58*'), c.t, { s: 2, w: 4 }),
      },
      mface: moody(44.1, (mood) => horseFace(c, mood), 'mhead'),
    },
  };
};

export const middle: Age = {
  name: 'middle',
  look: {
    cloth: ['#6fb04c', '#d98f3c', '#8f7fc0', '#e0bf55'],
    metal: ['#c6d2de', '#e0b183', '#8f9ab8', '#efe3c0'],
    top: tabard,
    arms: plateArm,
    legs: plateLeg,
    hair: ['#c9772e', '#4a2f33', '#e8c27a', '#7a3f22'],
  },
  army: [
    { skin: 'light', bulk: 1.1, hat: bucketHelmet, eyes: 'slit', faceInHat: true, weapon: longsword, shield: heater },
    {
      skin: 'light',
      bulk: 0.94,
      hat: hood,
      top: tunic,
      arms: longSleeve,
      legs: boot,
      trousers: '#8a5f3c',
      shoes: '#7a5236',
      eyes: 'wink',
      weapon: longbow,
      hold: 'bow',
      bullet: clothyard,
      loaded: [0, 0],
    },
    {
      skin: 'tan',
      hat: visor,
      stache: true,
      weapon: lance,
      hold: 'lance',
      mount: horse,
      hide: ['#f3e6d2', '#b98255', '#7f88a3', '#f7f2e4'],
      accent: ['#7a5240', '#f0d9a8', '#3f4158', '#d9a441'],
    },
  ],
};
