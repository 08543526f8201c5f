import { beastFace, moody } from '../face';
import type { Age, Draw, Look, Mount } from '../look';
import { blob, box, dark, each, ell, flat, INK, light, line, poly, solid, tuft } from '../paint';
import { arrow, bareArm, blade, bow, ear, feather, kilt, sandal, shortSleeve, TORSO } from '../wardrobe';

const breastplate: Draw = (c) =>
  solid(poly('-23,0 24,0 25,15 -24,15'), c.leather, { s: 3, inner: line('M-14 0V16M-5 0V16M5 0V16M14 0V16', INK, 3) }) +
  solid(blob(TORSO), c.metal, {
    inner:
      line('M-30 -30Q0 -22 30 -30M-30 -20Q0 -12 30 -20M-30 -10Q0 -2 30 -10', dark(c.metal, 0.55), 3) +
      flat(box(-30, -4, 60, 12, 0), c.t) +
      line('M-30 -4H30', INK, 2.5),
  });

/** A brush for sweeping roads, worn with dignity. */
const crestedHelmet: Draw = (c) =>
  solid(
    tuft(
      '24,-74* 34,-92 20,-100 8,-105 -6,-106 -20,-102 -34,-94 -46,-82 -54,-66 -57,-48 -54,-30 -40,-34* -38,-60* -20,-78* 4,-84*',
      0.12,
    ),
    c.t,
    {
      s: 6,
      inner: line(
        'M8 -80L12 -108M-8 -80L-10 -110M-22 -74L-32 -100M-32 -64L-50 -84M-38 -50L-62 -60M-38 -40L-62 -38',
        dark(c.t, 0.45),
        3,
      ),
    },
  ) +
  solid(blob('-17,-44* 0,-46* 2,-26 -4,-8* -20,-16 -22,-30'), c.metal, { s: 4 }) +
  solid(blob('-37,-22* -46,-16* -40,-50 -22,-72 6,-78 32,-66 41,-42* 24,-47 4,-48 -14,-44 -28,-36'), c.metal, {
    hl: [-16, -64, 9, 4.5, -30],
  }) +
  solid(blob('-18,-40* 2,-47 24,-47 44,-40* 43,-49* 24,-56 0,-56 -20,-48*'), light(c.metal, 0.45), { s: 0, w: 4 });

const nemes: Draw = (c) =>
  solid(blob('-20,-42* -18,-10 -14,10* -38,14* -52,2 -44,-40 -24,-68 6,-76 34,-66 42,-42* 20,-50 -4,-49'), c.metal, {
    inner: each([0, 1, 2, 3, 4, 5, 6, 7, 8], (i) => line(`M${-60 + i * 15} 14L${-36 + i * 12} -84`, c.t, 6)),
    hl: [-18, -62, 7, 4, -30],
  }) +
  solid(blob('-20,-40* 4,-48 24,-48 43,-41* 42,-51* 24,-57 2,-57 -22,-49*'), light(c.metal, 0.2), { s: 0, w: 4 }) +
  solid(blob('26,-54* 24,-66 30,-74 38,-68 35,-60 36,-53*'), '#4fc08d', { s: 2, w: 4 });

const turban: Draw = (c) =>
  ear(c) +
  solid(blob('-36,-40* -40,-60 -24,-80 6,-86 34,-76 44,-56 40,-42* 20,-50 0,-50 -20,-44'), c.linen, {
    hl: [-18, -72, 8, 4, -30],
    inner: line('M-42 -54Q0 -92 44 -58M-40 -44Q-6 -78 30 -84M-10 -46Q20 -60 44 -66', dark(c.linen, 0.4), 3),
  }) +
  solid(ell(20, -64, 8), c.t, { s: 3, w: 4, hl: [17, -67, 2.5, 2] }) +
  feather(20, -72, 10, c.t, 0.7);

const gladius: Draw = (c) =>
  blade(c, '-7,-8 -8,-48 0,-62 8,-48 7,-8', 'M0 -12V-50') +
  solid(box(-13, -13, 26, 8, 4), c.gold, { s: 2 }) +
  solid(ell(0, 14, 6), c.gold, { s: 2 });

const scutum: Draw = (c) =>
  solid(blob('-18,-30* 2,-35 22,-30* 25,0 22,32* 2,37 -18,32* -21,0'), c.t, {
    s: 6,
    hl: [-10, -20, 3, 8, 4],
    inner: line('M-30 -40L34 42M34 -40L-30 42', c.gold, 4) + line('M-18 -28Q2 -32 22 -28M-18 30Q2 34 22 30', c.gold, 5),
  }) + solid(ell(2, 1, 9, 10), c.gold, { s: 3, w: 4, hl: [-1, -3, 3, 2] });

const goad: Draw = (c) =>
  solid(box(-3.5, -50, 7, 66, 3), c.wood, { s: 2, w: 4.5 }) + solid(poly('-4,-50 30,-44 -4,-32'), c.t, { s: 2, w: 4 });

const elephant = (c: Look): Mount => {
  const leg = solid(blob('-15,-12 15,-12 15,20 16,34* -16,34* -15,18'), c.hide, {
    inner: each([-9, 1, 11], (x) => flat(ell(x, 34, 5, 5), c.bone)),
  });
  const blanket = blob('-40,-40* 22,-42* 28,-8 24,14* -44,14* -48,-8');
  return {
    gait: 'beast',
    seat: { bone: 'mount', x: -24, y: -42, scale: 0.84 },
    legs: 'none',
    bones: {
      mount: { parent: 'root', x: -18, y: -66 },
      tail: { parent: 'mount', x: -52, y: -6 },
      mhead: { parent: 'mount', x: 56, y: -12 },
      m1: { parent: 'root', x: -32, y: -34 },
      m2: { parent: 'root', x: 28, y: -34 },
      m3: { parent: 'root', x: -54, y: -34 },
      m4: { parent: 'root', x: 8, y: -34 },
    },
    parts: {
      m1: { layer: 1, art: leg },
      m2: { layer: 1, art: leg },
      m3: { layer: 6, art: leg },
      m4: { layer: 6, art: leg },
      tail: {
        layer: 3,
        art:
          line('M4 0Q-12 8 -10 28', INK, 11) +
          line('M4 0Q-12 8 -10 28', c.hide, 5) +
          solid(ell(-10, 32, 6, 8), dark(c.hide, 0.5), { s: 0, w: 4 }),
      },
      mount: {
        layer: 5,
        art:
          solid(blob('-58,4 -48,-30 -8,-40 36,-34 54,-4 44,28 0,36 -46,30'), c.hide, { s: 9 }) +
          solid(blanket, c.t, { inner: line(blanket, c.gold, 12) }),
      },
      basket: {
        layer: 45,
        art:
          solid(blob('-56,-50* 10,-50* 4,-20* -50,-20*'), c.wood, {
            inner: line('M-60 -34H20M-40 -50V-20M-24 -50V-20M-8 -50V-20', dark(c.wood, 0.4), 3),
          }) + solid(box(-61, -56, 76, 10, 5), c.gold, { s: 3, w: 4.5 }),
        bone: 'mount',
      },
      mhead: {
        layer: 44,
        art:
          solid(
            blob('6,26* 0,16 2,8 28,4 34,14 38,30 46,38 56,32 58,16* 70,18* 72,40 56,56 36,54 24,40 20,26'),
            c.hide,
            { inner: line('M24 34L36 30M30 46L40 38M46 54L48 42', dark(c.hide, 0.35), 3) },
          ) +
          solid(blob('-26,-6 -14,-32 12,-38 34,-24 38,2 28,20 4,24 -18,16'), c.hide, { s: 7 }) +
          solid(blob('2,-34* 24,-39* 39,-22* 24,-10* 10,-16'), c.t, {
            s: 3,
            w: 4,
            inner: line('M2 -34Q10 -16 24 -10L39 -22', c.gold, 6),
          }) +
          solid(blob('20,16* 32,18* 46,24 58,10* 54,34 34,34'), c.bone, { s: 3, w: 4.5 }) +
          solid(blob('-4,-24 -24,-36 -42,-26 -44,0 -32,20 -14,18 -2,2'), c.hide, {
            s: 6,
            inner: flat(blob('-10,-16 -24,-25 -35,-18 -35,0 -26,11 -14,7'), '#f2a9a4'),
          }),
      },
      mface: moody(44.1, (mood) => beastFace(15, 31, 3, mood), 'mhead'),
    },
  };
};

export const ancient: Age = {
  name: 'ancient',
  look: {
    cloth: ['#a8703c', '#6f8f5a', '#8a6fa8', '#d99a5b'],
    metal: ['#ffc933', '#d98a4e', '#b9c4d6', '#8fd0a4'],
    top: breastplate,
    arms: shortSleeve,
    legs: sandal,
    hair: ['#4a2f33', '#c9772e', '#2f3145', '#e8c27a'],
  },
  army: [
    { skin: 'tan', bulk: 1.08, hat: crestedHelmet, weapon: gladius, shield: scutum },
    {
      skin: 'brown',
      bulk: 0.92,
      hat: nemes,
      top: kilt,
      arms: bareArm,
      cuff: ['#ffc933', '#d98a4e', '#b9c4d6', '#8fd0a4'],
      mood: 'calm',
      weapon: bow,
      hold: 'bow',
      bullet: arrow,
      loaded: [0, 0],
    },
    {
      skin: 'deep',
      hat: turban,
      top: kilt,
      arms: bareArm,
      mood: 'calm',
      stache: true,
      weapon: goad,
      mount: elephant,
      hide: ['#a9b6d3', '#c9a58c', '#8d8fa8', '#e9e2d6'],
    },
  ],
};
