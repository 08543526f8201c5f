/*
 * Builds a sword bearer, a spell caster and a dragon rider from layered drawings. `legend` holds
 * single colours and default clothing, and its army entries swap in their own draws. Colours reach
 * the shapes through `c`, so an entry's `hair`, `hide` or `accent` recolours the beard, the dragon
 * or the sceptre without touching their code. `dragon` returns a rig with its own wing poses and a
 * face that depends on mood. `wing` is drawn once around its root and then placed twice with
 * `put`.
 */
import { beastFace, moody } from '../face';
import type { Age, Draw, Look, Mount } from '../look';
import { blob, box, dark, each, ell, flat, INK, line, poly, put, solid, star, tuft } from '../paint';
import { belt, blade, boot, ear, highBoot, limb, longSleeve, plateArm, TORSO } from '../wardrobe';

/**
 * Scales are arcs 12 wide, and `row` shifts a row by 6, half a scale, so the joints of one row
 * fall over the middles of the next. For row 1 and x -24 the path is M-24 -26Q-18 -16 -12 -26. Row
 * 2 has moved by 12, a full scale, so it lines up with row 0 again.
 */
const scaleMail: Draw = (c) =>
  solid(poly('-24,0 25,0 27,16 -26,16'), c.leather, { s: 3, inner: line('M-14 0V17M-4 0V17M6 0V17M16 0V17', INK, 3) }) +
  solid(blob(TORSO), c.metal, {
    inner:
      each([-36, -26, -16], (y, row) =>
        each([-24, -12, 0, 12, 24], (x) =>
          line(`M${x - 6 + row * 6} ${y}Q${x + row * 6} ${y + 10} ${x + 6 + row * 6} ${y}`, dark(c.metal, 0.45), 2.5),
        ),
      ) + belt(c.t, c.gold),
  });

const cape: Draw = (c) =>
  solid(blob('10,-12* -10,-14 -26,10 -44,52* -26,50 -14,58 0,50 16,54*'), c.t, {
    s: 6,
    inner: line('M-8 0L-24 50M4 4L-4 52', dark(c.t, 0.4), 3),
  });

/**
 * The root lies near 0,0 and the tip at the upper left, so `put` turns and sizes the wing about
 * the place where it joins. Keep the root there when reshaping it.
 */
const wing = (c: Look) =>
  solid(blob('4,8* -14,4 -30,-12 -40,-34 -42,-52* -28,-40 -30,-56* -16,-40 -14,-52* 2,-34 12,-14'), c.linen, {
    s: 5,
    inner: line('M-2 0Q-20 -12 -30 -36M4 -6Q-10 -18 -18 -36', dark(c.linen, 0.3), 3),
  });

/**
 * The far wing is added before the metal dome and the near one after the gold rim, which puts the
 * head between them. One left-leaning drawing serves both: a turn of 62 takes the tip from -42,-52
 * to about 26,-61, so the far wing leans right. It is also smaller, 0.72 against 1.12.
 */
const wingedHelmet: Draw = (c) =>
  solid(blob('-30,-24* -46,-18 -50,6 -44,28 -34,34 -30,16 -24,-4*'), c.hair, {
    s: 5,
    inner: line('M-48 -4L-30 -8M-48 10L-30 8M-44 22L-32 20', dark(c.hair, 0.4), 3.5),
  }) +
  solid(ell(-39, 34, 8, 7), c.t, { s: 0, w: 4 }) +
  ear(c) +
  put(wing(c), 34, -62, 62, 0.72) +
  solid(blob('-36,-38* -38,-58 -22,-76 4,-88 30,-76 43,-56 42,-42* 28,-48* 20,-34* 10,-50 -6,-49 -22,-40'), c.metal, {
    s: 6,
    hl: [-20, -62, 7, 4, -32],
    inner: flat(poly('-2,-92 12,-92 16,-40 2,-44'), c.t),
  }) +
  solid(blob('-40,-34* -40,-44* 0,-56 46,-44* 46,-35* 0,-46'), c.gold, { s: 0, w: 4 }) +
  put(wing(c), -20, -56, -18, 1.12);

/** He did pull it out. Nearly. */
const swordInStone: Draw = (c) =>
  blade(c, '-7,-8 -7,-60 7,-60 7,-8', 'M0 -12V-60') +
  solid(box(-17, -14, 34, 9, 4), c.gold, { s: 2 }) +
  solid(ell(0, 15, 6.5), c.t, { s: 2, w: 4.5 }) +
  solid(tuft('-24,-44 -34,-62 -28,-84 -8,-96 16,-92 32,-74 28,-52 14,-42 -6,-40', 0.1), '#b3aebd', {
    s: 9,
    hl: [-16, -80, 7, 4, -30],
    inner:
      line('M4 -40L-2 -54L6 -64M26 -70L14 -76', dark('#b3aebd', 0.45), 3.5) +
      flat(tuft('-40,-80 -20,-84 -4,-80 14,-86 40,-74 40,-110 -40,-110', 0.3), '#8cc56a'),
  });

/**
 * Four linen wedges start at the centre 2,0 and fill every other eighth of the disc, leaving `c.t`
 * between them. Their outer points lie beyond the radius of 30, so no gap is left at the edge. The
 * boss comes last and covers the point where they meet.
 */
const roundShield: Draw = (c) =>
  solid(ell(2, 0, 29, 30), c.t, {
    s: 6,
    inner:
      flat(poly('2,0 -40,-40 2,-44'), c.linen) +
      flat(poly('2,0 44,40 2,44'), c.linen) +
      flat(poly('2,0 40,-40 50,0'), c.linen) +
      flat(poly('2,0 -40,40 -50,0'), c.linen),
    hl: [-12, -16, 5, 3, -40],
  }) +
  line(ell(2, 0, 25, 26), c.gold, 4) +
  solid(ell(2, 0, 9), c.gold, { s: 2, w: 4.5 });

const robe: Draw = (c) =>
  solid(blob('-18,-36 0,-44 16,-38 22,-10 29,27* 0,33 -29,27* -23,-10'), c.cloth, {
    s: 7,
    inner:
      each(
        [
          [-14, 16],
          [14, 20],
          [-10, -14],
        ],
        ([x, y]) => flat(star(5, 7, 3.2, x, y), c.gold),
      ) +
      flat(box(-34, -6, 68, 9, 0), c.t) +
      line('M-34 -6H34M-34 3H34', INK, 2.5),
  });

/**
 * Used as the leg draw, yet it paints a shoe alone, between y 20 and 32. It needs a top as long as
 * `robe`; under a short coat nothing would fill the space above the shoe.
 */
const hiddenFoot: Draw = (c) => solid(blob('-9,32* -9,23 2,20 11,23 15,32*'), c.shoes, { s: 3 });

/** It has been sat on. By giants. */
const wizardHat: Draw = (c) =>
  ear(c) +
  solid(
    blob('-30,-50* -24,-84 -14,-112 -30,-128 -54,-124 -66,-112* -62,-138 -34,-152 -2,-140 14,-112 30,-80 38,-50*'),
    c.t,
    {
      s: 8,
      hl: [-8, -120, 4, 10, -14],
      inner:
        each(
          [
            [8, -78, 9],
            [-10, -96, 6],
            [-34, -138, 6],
          ],
          ([x, y, r]) => flat(star(5, r, r * 0.45, x, y), '#ffe071'),
        ) + line('M-18 -110Q-4 -104 10 -112', dark(c.t, 0.45), 3.5),
    },
  ) +
  solid(box(-34, -62, 72, 13, 5), c.gold, { s: 3, w: 4.5 }) +
  solid(blob('-64,-42* -48,-54 -20,-54 6,-52 36,-54 58,-58* 64,-46 36,-37 0,-36 -36,-34'), c.t, { s: 4 });

const longBeard: Draw = (c) =>
  solid(
    tuft('-24,-30 -16,-20 2,-14 20,-17 36,-20 38,-6 32,10 28,26 18,40 10,52 2,38 -8,24 -16,12 -26,0 -28,-16', 0.18),
    c.hair,
    {
      s: 6,
      w: 4.5,
      inner: line('M2 4Q8 18 8 34M18 4Q16 18 14 30', dark(c.hair, 0.25), 3),
    },
  );

/** The frog knows the spells. */
const frogStaff: Draw = (c) =>
  solid(box(-4.5, -56, 9, 100, 4), c.wood, { s: 2 }) +
  solid(blob('-24,-56* -22,-66 0,-60 22,-66 24,-56* 0,-46'), c.wood, { s: 2, w: 4.5 }) +
  solid(blob('-27,-60 -28,-78 -16,-90 14,-90 27,-78 26,-60 10,-54 -12,-54'), '#7ccf5a', {
    s: 6,
    hl: [-16, -80, 5, 3, -30],
  }) +
  each(
    [-13, 13],
    (x) =>
      solid(ell(x, -91, 8.5), '#7ccf5a', { s: 0, w: 4 }) +
      flat(ell(x + 1, -92, 4.6, 5), '#fff') +
      flat(ell(x + 2, -91.5, 2.4, 3), INK),
  ) +
  line('M-17 -70Q0 -60 17 -70', INK, 3.5) +
  solid(poly('-11,-98 -14,-113 -6,-106 0,-116 6,-106 14,-113 11,-98'), c.gold, { s: 2, w: 4 });

const magic: Draw = (c) =>
  flat(ell(-12, 0, 16, 7), '#ffe071', 0.55) +
  solid(star(5, 18, 8, 4, 0, -70), '#ffe071', { s: 0, w: 4, inner: flat(star(5, 9, 4, 4, 0, -70), '#fff') }) +
  flat(ell(-22, -7, 3), c.t) +
  flat(ell(-26, 6, 2.4), '#fff');

const gown: Draw = (c) =>
  solid(blob('-19,2 -21,-16 -15,-38 0,-44 15,-38 21,-16 21,2 30,16* 0,20 -28,16*'), c.cloth, {
    inner: flat(box(-30, -12, 60, 8, 0), c.gold) + line('M-14 -40Q0 -26 16 -40', c.t, 8),
  });

/** She has read the story and found a better part. */
const coneHat: Draw = (c) =>
  solid(blob('-58,-122* -78,-110 -84,-78 -72,-44 -78,-22* -58,-34 -48,-60 -52,-94'), c.linen, { s: 4, w: 4.5 }) +
  ear(c) +
  solid(blob('-20,-34* -18,-10 -28,10 -42,6 -44,-20 -38,-44*'), c.hair, { s: 5, hl: [-34, -18, 3, 7, 8] }) +
  solid(poly('-38,-48 -62,-132 -56,-134 36,-62 40,-48'), c.t, {
    s: 8,
    inner: line('M-60 -92L-18 -110M-50 -66L16 -84', c.gold, 6),
  }) +
  solid(blob('-40,-36* -42,-50* 0,-62 42,-52* 42,-42* 20,-48 -4,-47 -24,-38'), c.hair, { s: 3 }) +
  solid(blob('-42,-46* -42,-56* 0,-69 42,-59* 42,-49* 0,-59'), c.gold, { s: 0, w: 4.5 });

const sceptre: Draw = (c) =>
  solid(box(-4, -46, 8, 64, 4), c.gold, { s: 2, w: 4.5 }) +
  solid(star(5, 20, 9, 0, -60), c.accent, { s: 4, w: 4.5, hl: [-5, -66, 4, 2.5, -30] });

/**
 * Skin comes from `c.hide`, and the wings, spines and tail tip from `c.accent`, so the rider's
 * entry sets both.
 */
const dragon = (c: Look): Mount => {
  const skin = c.hide;
  const belly = '#ffe9a8';
  // One string serves four legs, since the bones alone set where it lands. The foot ends at 28 and
  // the leg bones sit at -28, so the soles meet y 0; change both numbers together.
  const leg = solid(blob('-13,-10 14,-10 14,12 18,28* -14,28* -13,12'), skin, {
    inner: each([-7, 3, 13], (x) => flat(ell(x, 28, 4.5, 5), c.bone)),
  });
  // The far wing is given a darker accent than the near one, hence the `shade` argument, and the
  // ribs darken whatever shade came in. The shoulder is near 0,0, so a turning wing bone swings
  // the wing from there.
  const bat = (shade: string) =>
    solid(blob('8,10* -4,-20 -30,-52 -58,-58* -52,-42 -62,-30* -46,-26 -48,-10* -30,-10 -24,6* -8,2'), shade, {
      s: 6,
      inner: line('M4 4Q-20 -28 -56 -56M2 6Q-22 -12 -60 -30M0 8Q-20 0 -46 -10', dark(shade, 0.4), 4),
    });
  // The far wing at 0.5 and far legs at 1 are behind the body at 5, while the near legs at 6 pass
  // over its flank. `mface` at 46.1 sits just above the head and hangs on `mhead`, so it moves
  // with it; the fight mood breathes flame and the others show a tooth. `keys` poses nothing but
  // the wings: -18, 22, -18 over a stride gives them a beat, and windup to hit throws them from 34
  // to -34.
  return {
    gait: 'beast',
    seat: { bone: 'mount', x: -6, y: -30, scale: 0.8 },
    legs: 'ride',
    hold: 'swing',
    bones: {
      mount: { parent: 'root', x: -16, y: -58 },
      tail: { parent: 'mount', x: -40, y: 10 },
      wingF: { parent: 'mount', x: -34, y: -18 },
      wingB: { parent: 'mount', x: -14, y: -24 },
      mhead: { parent: 'mount', x: 50, y: -22 },
      m1: { parent: 'root', x: -28, y: -28 },
      m2: { parent: 'root', x: 26, y: -28 },
      m3: { parent: 'root', x: -48, y: -28 },
      m4: { parent: 'root', x: 6, y: -28 },
    },
    keys: {
      breath: { wingF: 10, wingB: 10 },
      stepA: { wingF: -18, wingB: -14 },
      pass: { wingF: 22, wingB: 20 },
      stepB: { wingF: -18, wingB: -14 },
      windup: { wingF: 34, wingB: 34 },
      hit: { wingF: -34, wingB: -34 },
      hurt: { wingF: 30, wingB: 20 },
      dead: { wingF: -60, wingB: -50 },
    },
    parts: {
      wingB: { layer: 0.5, art: bat(dark(c.accent, 0.2)) },
      m1: { layer: 1, art: leg },
      m2: { layer: 1, art: leg },
      tail: {
        layer: 3,
        art:
          solid(poly('-66,-42 -84,-58 -54,-62'), c.accent, { s: 2, w: 4.5 }) +
          solid(blob('10,-18 -16,-8 -38,-10 -52,-28 -60,-50* -72,-34 -68,-4 -40,16 8,16'), skin, { s: 6 }),
      },
      m3: { layer: 6, art: leg },
      m4: { layer: 6, art: leg },
      mount: {
        layer: 5,
        art:
          solid(blob('-52,4 -44,-26 -8,-34 34,-34 54,-8 46,24 6,34 -40,28'), skin, {
            s: 9,
            inner:
              flat(blob('60,-20 30,-4 14,22 -10,40 60,50'), belly) +
              line('M26 -2L60 4M18 12L56 20M8 26L44 34', dark(belly, 0.35), 3),
          }) +
          solid(blob('-28,-36* 20,-38* 24,-12 18,6* -24,6* -32,-12'), c.t, {
            s: 5,
            inner: line('M-28 3H22', c.gold, 7),
          }),
      },
      wingF: { layer: 42, art: bat(c.accent) },
      mhead: {
        layer: 46,
        art:
          solid(blob('-28,34* -22,8 -10,-16 14,-16 16,14 4,38*'), skin, { s: 5 }) +
          each(
            [
              [-24, 14, -60],
              [-17, -6, -50],
              [-8, -28, -36],
            ],
            ([x, y, turn]) => put(solid(poly('-8,3 0,-14 8,3'), c.accent, { s: 0, w: 4.5 }), x, y, turn),
          ) +
          solid(blob('2,-34* -4,-54 -18,-62* -2,-70 14,-58 14,-38*'), c.bone, { s: 3, w: 4.5 }) +
          solid(blob('-12,-14 -8,-36 12,-44 30,-34 44,-24 60,-22 66,-8 54,4 24,6 0,2'), skin, {
            s: 6,
            hl: [4, -34, 7, 3.5, -20],
          }) +
          solid(blob('20,-34* 18,-56 8,-64* 26,-68 36,-54 32,-34*'), c.bone, { s: 3, w: 4.5 }),
      },
      mface: moody(
        46.1,
        (mood) =>
          beastFace(16, 33, -22, mood) +
          flat(ell(56, -14, 2.6, 3), INK) +
          line(mood === 'ko' ? 'M32 0Q44 -8 56 -1' : 'M30 -5Q44 4 60 -4', INK, 3.5) +
          (mood === 'fight'
            ? solid(blob('62,-8* 78,-20 84,-10 98,-14* 92,0 100,8* 82,8 74,12'), '#ff9d3c', {
                s: 0,
                w: 4,
                inner: flat(blob('62,-6 78,-8 84,0 72,4'), '#ffe45e'),
              })
            : solid(poly('40,0 44,9 49,0'), c.bone, { s: 0, w: 3 })),
        'mhead',
      ),
    },
  };
};

export const legend: Age = {
  name: 'legend',
  look: {
    cloth: '#7a62b0',
    metal: '#e2c27a',
    top: scaleMail,
    arms: plateArm,
    legs: highBoot,
    hair: '#f0b64a',
    trousers: '#8a5f3c',
    shoes: '#6b4b38',
  },
  army: [
    { skin: 'light', bulk: 1.08, hat: wingedHelmet, back: cape, weapon: swordInStone, shield: roundShield },
    {
      skin: 'light',
      hat: wizardHat,
      hair: '#f2f0ea',
      beard: longBeard,
      stache: true,
      mood: 'calm',
      top: robe,
      arms: longSleeve,
      legs: hiddenFoot,
      weapon: frogStaff,
      hold: 'staff',
      // The star's radius of 18 grows to about 23. Its centre shifts too, from x 4 to 5.2, as
      // scaling works from 0,0.
      bullet: (c) => put(magic(c), 0, 0, 0, 1.3),
    },
    {
      skin: 'brown',
      hat: coneHat,
      hair: '#5a3a2a',
      mouth: 'grin',
      top: gown,
      cloth: '#f0a8c8',
      // `limb` takes options besides the colours, so it is wrapped to fit the one-argument draw.
      // The cuff uses `c.t`, the colour of the gown's neckline.
      arms: (c) => limb(c, { cuff: c.t }),
      legs: boot,
      weapon: sceptre,
      mount: dragon,
      hide: '#6cc48a',
      accent: '#ffb04a',
    },
  ],
};
