/*
 * Draws the soldiers of the clockwork age as strings of vector art and bundles them, with their
 * shared colours and clothes, into one exported `Age`. Each `Draw` takes the soldier's look and
 * joins its shapes with `+`, so what comes later in a sum is painted over what came before.
 * Nothing is kept between calls: the same look gives the same drawing. `hamsterWheel` differs in
 * returning a whole `Mount`, where bones, poses and parts are tied together by their names. The
 * exported record only refers to these functions, so a drawing gets its colours when it is called
 * with a look.
 */
import { beastFace, browsOf, eyes, MOUTHS, moody, nose } from '../face';
import type { Age, Draw, Look, Mood, Mount } from '../look';
import { blob, box, cog, dark, each, ell, flat, INK, light, line, poly, put, solid, tuft } from '../paint';
import { belt, boot, ear, limb, longSleeve } from '../wardrobe';

/** A path with a round hole: the inner circle runs the other way round. */
const withHole = (outer: string, r: number, x = 0, y = 0) => outer + ell(x, y, -r, r);

/**
 * The twelve marks are each drawn upright and then turned about 4,-35, the centre of the inner
 * dial, so dial and marks must move together. `turn % 90` is 0 at 0, 90, 180 and 270, which gives
 * the long marks of 8. At 30 the remainder is 30, so that mark is 5 long.
 */
const clockHead: Draw = (c) =>
  solid(ell(2, -36, 43, 42), c.gold, { s: 7, hl: [-24, -60, 8, 4, -45] }) +
  solid(ell(4, -35, 33, 32), c.skin, {
    s: 4,
    w: 4.5,
    inner: each([0, 30, 60, 90, 120, 150, 180, 210, 240, 270, 300, 330], (turn) =>
      put(flat(box(-1.7, -30, 3.4, turn % 90 ? 5 : 8, 1), INK), 4, -35, turn),
    ),
  });

/** Two bells and a hammer. Nobody oversleeps near him. */
const alarmBells: Draw = (c) =>
  line('M3 -76V-104', INK, 6) +
  solid(box(-7, -112, 22, 13, 5), c.iron, { s: 2, w: 4.5 }) +
  each([-1, 1], (side) =>
    put(
      line('M0 0V-14', INK, 7) +
        solid(blob('-19,-8* -17,-24 0,-33 17,-24 19,-8*'), c.t, { s: 5, hl: [-8, -22, 4, 3, -30] }),
      3 + side * 29,
      -66,
      side * 34,
    ),
  );

/** His moustache shows ten to two. */
const clockFace = (c: Look, mood: Mood) =>
  eyes(c, mood) +
  line(browsOf(c, mood), INK, 4.6) +
  line('M20 -19L2 -12M20 -19L37 -14', INK, 6) +
  MOUTHS[mood === 'ko' ? 'ko' : mood === 'fight' ? 'shout' : 'none']() +
  nose(c);

/**
 * Each loop passes its centre twice, once to the outer ellipse and once to `withHole`, because the
 * hole is placed in the same coordinates and doesn't follow the ellipse by itself. The box comes
 * last to cover the place where the shaft meets both loops.
 */
const windUpKey: Draw = (c) =>
  line('M0 0H-18', INK, 12) +
  line('M0 0H-16', c.iron, 6) +
  solid(withHole(ell(-36, -15, 15, 14), 5.5, -36, -15), c.gold, { s: 3 }) +
  solid(withHole(ell(-36, 15, 15, 14), 5.5, -36, 15), c.gold, { s: 3 }) +
  solid(box(-26, -9, 12, 18, 4), c.gold, { s: 0, w: 4.5 });

/**
 * The lower band runs from -30 to 30 while the body spans -23 to 25, so it reaches both sides. The
 * hands of the little dial start at 3,-25, its centre, and have to be moved with it.
 */
const tinTunic: Draw = (c) =>
  solid(box(-23, -42, 48, 50, 13), c.metal, {
    s: 6,
    inner: flat(box(-30, -8, 60, 18, 0), c.t) + line('M-30 -8H30', INK, 3),
  }) + solid(ell(3, -25, 12), c.linen, { s: 0, w: 4, inner: line('M3 -25V-33M3 -25L9 -22', INK, 3) });

/**
 * The shin ends at y 22 and the boot starts at 18. Those four units of overlap, with the boot
 * painted second, hide the joint.
 */
const tinLeg: Draw = (c) =>
  solid(box(-7, -4, 14, 26, 5), c.metal, { s: 4 }) + solid(blob('-10,32* -10,18* 10,18* 15,25 15,32*'), c.t, { s: 4 });

/**
 * The outline is mirrored about x 0, down to the notch between the jaws at 0,-56. A point changed
 * on one side needs its twin changed too.
 */
const spanner: Draw = (c) =>
  solid(poly('-6,16 -6,-38 -19,-48 -21,-68 -9,-78 -8,-62 0,-56 8,-62 9,-78 21,-68 19,-48 6,-38 6,16'), c.steel, {
    s: 5,
    inner: line('M0 8V-32', dark(c.steel, 0.35), 4),
  });

/**
 * Three discs share the centre 0,0 and go from large to small. In any other order a bigger one
 * would cover a smaller one.
 */
const cogShield: Draw = (c) =>
  solid(cog(9, 33, 9), c.gold, { s: 6, hl: [-12, -13, 5, 3, -40] }) +
  solid(ell(0, 0, 14), c.t, { s: 3, w: 4.5 }) +
  solid(ell(0, 0, 5), c.linen, { s: 0, w: 3.5 });

/**
 * The belt is added after the leather panel and its seams, so it crosses them. The bow tie is a
 * separate shape on top, and reaches down to -30 to cover the panel's upper edge at -34.
 */
const apron: Draw = (c) =>
  solid(blob('-19,-2 -22,-18 -16,-38 0,-44 16,-38 22,-18 20,-2 26,14* 0,17 -25,14*'), c.cloth, {
    inner:
      flat(blob('-10,-34* 16,-34* 20,20* -14,20*'), c.leather) +
      line('M-10 -34L-14 20M16 -34L20 20', INK, 3) +
      belt(c.t, c.gold),
  }) + solid(poly('2,-38 -12,-46 -12,-30 2,-36 16,-30 16,-46'), c.t, { s: 0, w: 4 });

/** A stove pipe, elbow and all. */
const stovePipe: Draw = (c) =>
  ear(c) +
  solid(blob('-24,-14* -38,-18 -44,-32 -36,-50* -20,-46'), c.hair, { s: 3 }) +
  flat(tuft('-66,-116 -80,-118 -84,-132 -72,-142 -58,-138 -50,-146 -40,-136 -44,-122', 0.3), '#fff', 0.85) +
  solid(blob('-22,-52* -22,-96 -34,-100 -48,-100* -48,-128* -20,-128 12,-112 18,-88 20,-52*'), c.iron, {
    s: 8,
    hl: [-8, -112, 12, 4, 24],
    inner:
      line('M-30 -134L-32 -94M-24 -84H26', dark(c.iron, 0.5), 3.5) +
      flat(box(-40, -68, 80, 14, 0), c.t) +
      line('M-40 -68H40', INK, 3),
  }) +
  solid(box(-57, -133, 13, 38, 5), c.gold, { s: 3, w: 4.5 }) +
  solid(blob('-40,-46* -40,-55* 0,-60 40,-55* 42,-46* 0,-50'), c.iron, { s: 2, w: 4.5 });

/** A cuckoo clock that doesn't only tell the time. */
const cuckooGun: Draw = (c) =>
  line('M6 14V28M20 14V34', INK, 3) +
  solid(blob('1,26 6,22 11,26 9,38 3,38'), c.gold, { s: 0, w: 3.5 }) +
  solid(blob('15,32 20,28 25,32 23,46 17,46'), c.gold, { s: 0, w: 3.5 }) +
  solid(box(-12, -18, 42, 34, 4), c.wood, {
    s: 6,
    inner: solid(ell(17, 3, 9), c.linen, { s: 0, w: 3.5, inner: line('M17 3V-3M17 3L21 5', INK, 2.5) }),
  }) +
  solid(poly('-22,-12 8,-32 42,-12 36,-6 8,-22 -16,-6'), c.t, { s: 3, w: 4.5 });

/**
 * The spring is one zigzag stroked twice: ink at 7, then steel at 3, which leaves 2 of ink on
 * either side. Both strokes need the same path. Spring and beak come before the body, so their
 * inner ends vanish beneath it.
 */
const cuckoo: Draw = (c) =>
  line('M-26 0L-21 -7L-15 7L-9 -7L-3 5', INK, 7) +
  line('M-26 0L-21 -7L-15 7L-9 -7L-3 5', c.steel, 3) +
  solid(blob('22,-4* 36,2* 22,8*'), '#ff9d3c', { s: 0, w: 4 }) +
  solid(blob('-10,2 -4,-12 10,-16 22,-10 25,2 16,13 0,13'), '#ffe071', { s: 4, w: 4.5, hl: [4, -10, 4, 2, -20] }) +
  flat(ell(16, -4, 3, 4), INK) +
  solid(blob('-6,0 6,-4 10,4 0,10'), '#ffb84a', { s: 0, w: 3.5 });

/**
 * The peak starts at x 22, well inside the cap, whose edge is near 41, so no gap can open between
 * them. The button sits at y -83, level with the crown.
 */
const jockeyCap: Draw = (c) =>
  ear(c) +
  solid(blob('-36,-38* -38,-62 -18,-80 8,-83 32,-72 41,-50 40,-44* 20,-51 -4,-50 -22,-40'), c.t, {
    hl: [-16, -68, 8, 4, -30],
    inner: flat(poly('-4,-90 14,-90 18,-40 -8,-40'), c.linen),
  }) +
  solid(blob('22,-52* 44,-54 62,-46 64,-39* 42,-41 22,-44*'), c.t, { s: 2, w: 4.5 }) +
  solid(ell(4, -83, 6), c.gold, { s: 0, w: 4 });

/** One hamster power. */
const hamsterWheel = (c: Look): Mount => {
  // The fur colour comes from the soldier's `hide`, which the last entry of `army` sets.
  const fur = c.hide;
  // One drawing serves both front paws, `m1` and `m2`. Only their bones and layers tell them
  // apart.
  const paw = solid(blob('-6,-4 6,-4 8,9 -5,10'), light(fur, 0.4), { s: 0, w: 4 });
  // The wheel's radius of 66 matches the mount's height of -66, so its rim rests at root level,
  // and the saddle, another 66 up, sits on top. The hamster hangs from `mount` and not from
  // `wheel`, or it would go round with it. In the poses the first number is a turn, then come x
  // and y: `windup` moves the root to -14 with the wheel at -40, `hit` to 22 with 50, so it rolls
  // the way it travels. `stepA` and `stepB` swap the paws' swing. The face's 3.1 keeps it just
  // above the head at 3 and below the near paw at 4.
  return {
    gait: 'wheels',
    seat: { bone: 'saddle', x: 2, y: -18, scale: 0.74 },
    legs: 'ride',
    hold: 'reins',
    spin: { wheel: 90 },
    bones: {
      mount: { parent: 'root', x: 0, y: -66 },
      wheel: { parent: 'mount', x: 0, y: 0 },
      saddle: { parent: 'mount', x: -2, y: -66 },
      mhead: { parent: 'mount', x: -2, y: 15, scale: 1.06 },
      m1: { parent: 'mhead', x: 14, y: 18 },
      m2: { parent: 'mhead', x: -14, y: 18 },
    },
    keys: {
      breath: { mount: 0, mhead: [0, 0, 0, 1.03, 0.97], saddle: [0, 0, 1] },
      stepA: { mount: 0, mhead: [-6, 4, -3], m1: [-40, 4, 0], m2: [40, -4, 0], saddle: [2, 0, -1], head: 5 },
      pass: { mount: 0, mhead: [-4, 6, -6], saddle: [0, 0, -2] },
      stepB: { mount: 0, mhead: [-6, 4, -3], m1: [40, 0, 0], m2: [-40, 0, 0], saddle: [-2, 0, -1], head: -5 },
      windup: { root: [0, -14, 0], wheel: -40, mhead: [10, -8, 0], body: 12, head: -8 },
      hit: { root: [0, 22, 0], wheel: 50, mhead: [-14, 12, -4], body: -14, head: 10 },
      hurt: { root: [-6, -10, -6], mhead: 30, body: -20 },
      dead: { wheel: 20, mhead: [176, 0, 4], saddle: [-16, -14, 8], body: -30, head: -14, mount: 0 },
    },
    parts: {
      wheel: {
        layer: 1,
        art: solid(withHole(cog(12, 66, 10), 43), c.gold, {
          s: 8,
          sy: 6,
          hl: [-30, -39, 8, 3.5, -45],
          inner: each([0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11], (i) =>
            put(flat(ell(49.5, 0, 2.8), dark(c.gold, 0.5)), 0, 0, i * 30 + 15),
          ),
        }),
      },
      m2: { layer: 2, art: paw },
      mhead: {
        layer: 3,
        art:
          solid(ell(-6, -20, 9, 9), fur, { s: 0, inner: flat(ell(-5, -19, 4.5), '#ffb0a0') }) +
          solid(blob('-36,8 -30,-12 -8,-22 18,-22 34,-8 36,8 24,22 -22,22'), fur, {
            s: 7,
            hl: [-12, -13, 6, 3, -20],
            inner: flat(blob('-20,30 -8,8 20,2 44,10 30,40'), '#fff4de'),
          }) +
          solid(ell(9, -21, 8, 8.5), fur, { s: 0, inner: flat(ell(10, -20, 4.5), '#ffb0a0') }),
      },
      mface: moody(
        3.1,
        (mood) =>
          beastFace(
            12,
            27,
            -3,
            mood,
            solid(ell(22, 4, 4, 3), '#ff8f7a', { s: 0, w: 0 }) + solid(box(18, 8, 8, 7, 1), '#fff', { s: 0, w: 2.5 }),
          ),
        'mhead',
      ),
      m1: { layer: 4, art: paw },
      saddle: {
        layer: 5,
        art:
          each([-24, 24], (x) => solid(ell(x, 4, 9), c.iron, { s: 2, w: 4.5 })) +
          solid(blob('-40,4* -44,-30 -34,-42 -24,-34 -18,-15* 32,-15* 38,-8 34,4*'), c.wood, { s: 5 }) +
          solid(box(-16, -20, 46, 10, 5), c.t, { s: 2, w: 4.5 }),
      },
    },
  };
};

/**
 * `look` holds what the age has in common, and each entry of `army` lists what sets that soldier
 * apart. The first one brings his own head, face, top, arms and legs. `cuckooGun` and `cuckoo`
 * belong together as weapon and bullet, and `hamsterWheel` needs the `hide` given beside it.
 * `c.gold`, `c.iron` and `c.steel` are read by the drawings but set nowhere in this record, so
 * editing `look` won't change them.
 */
export const clockwork: Age = {
  name: 'clockwork',
  look: {
    cloth: '#8c7a4a',
    metal: '#d9a45c',
    top: apron,
    arms: longSleeve,
    legs: boot,
    hair: '#c9772e',
    trousers: '#6d5a6e',
    shoes: '#54405a',
  },
  army: [
    {
      skin: 'light',
      head: clockHead,
      hat: alarmBells,
      face: clockFace,
      back: windUpKey,
      top: tinTunic,
      // A function and not a ready drawing, since the colours are known only once a look is passed
      // in. The upper arm takes `c.metal` to match `tinTunic` and `tinLeg`.
      arms: (c) => limb(c, { upper: c.metal, hand: c.t }),
      legs: tinLeg,
      weapon: spanner,
      shield: cogShield,
    },
    {
      skin: 'light',
      bulk: 0.94,
      hat: stovePipe,
      mood: 'sly',
      stache: true,
      weapon: cuckooGun,
      hold: 'gun',
      bullet: cuckoo,
      loaded: [60, 2],
    },
    { skin: 'brown', bulk: 0.9, hat: jockeyCap, mouth: 'gap', cloth: '#fff3dc', mount: hamsterWheel, hide: '#e8a254' },
  ],
};
