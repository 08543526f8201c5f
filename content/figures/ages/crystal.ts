/*
 * Draws the miners of the crystal age, their tools and the golem that carries one of them, and
 * exports them as one `Age`. The parts are pure functions from a look to a string of art, joined
 * back to front. `gem` cuts a single stone and `cluster` sets several by place, turn and size; the
 * golem grows its crystals through these two. Its `Mount` links bones, poses and parts by name, so
 * renaming a bone means renaming it in all three. The record at the end pairs the drawings with
 * the colours they read, some shared and some given per soldier.
 */
import { beastFace, moody } from '../face';
import type { Age, Draw, Look, Mount } from '../look';
import { blob, box, cord, dark, each, ell, flat, INK, light, line, poly, put, solid, tuft } from '../paint';
import { bareArm, belt, boot, croppedHair, ear, longSleeve } from '../wardrobe';

/** A cut stone that points up, with its lit facet. */
const gem = (colour: string, w: number, h: number) =>
  solid(poly(`${-w},4 ${-w},${-h * 0.66} 0,${-h} ${w},${-h * 0.6} ${w},4`), colour, {
    s: 0,
    w: 4.5,
    inner:
      flat(poly(`${-w},4 ${-w},${-h * 0.66} 0,${-h} ${-w * 0.15},${-h * 0.5} ${-w * 0.15},4`), light(colour, 0.5)) +
      flat(poly(`${w * 0.5},4 ${w * 0.4},${-h * 0.45} ${w},${-h * 0.6} ${w},4`), dark(colour, 0.3)),
  });

/** Crystals, set by place, turn and size. */
const cluster = (colour: string, stones: readonly (readonly [number, number, number, number, number])[]) =>
  each(stones, ([x, y, turn, w, h]) => put(gem(colour, w, h), x, y, turn));

/**
 * The collar is painted after the coat and dips to 0,-30, so it covers the neckline. The belt goes
 * into the coat's `inner`, which puts it on the cloth and beneath the collar.
 */
const minerCoat: Draw = (c) =>
  solid(blob('-22,-2 -25,-18 -18,-38 0,-44 18,-38 25,-18 22,-2 28,13* 0,16 -27,13*'), c.cloth, {
    inner: belt(c.t, c.gold),
  }) + solid(blob('-15,-42* 0,-30* 15,-42* 6,-48 -8,-48'), c.t, { s: 2, w: 4 });

/** The candle has burnt on this helmet for a hundred years. */
const candleHelmet: Draw = (c) =>
  ear(c) +
  solid(blob('10,-122* 20,-108 16,-98 4,-98 2,-108'), '#ffb13c', {
    s: 0,
    w: 4.5,
    inner: flat(ell(10, -101, 4, 6), '#fff3a8'),
  }) +
  solid(blob('-2,-98* 20,-98* 21,-84 26,-70 18,-72 10,-66 2,-72 -6,-68 -2,-84'), c.linen, { s: 4, w: 4.5 }) +
  solid(blob('-36,-40* -38,-60 -22,-76 6,-82 32,-74 43,-56 42,-42* 20,-50 -4,-49 -22,-42'), c.metal, {
    hl: [-20, -64, 7, 4, -32],
    inner: line('M4 -90Q-2 -66 -4 -46', dark(c.metal, 0.4), 4),
  }) +
  solid(blob('-46,-36* -46,-45* 0,-56 50,-45* 52,-36* 20,-45 -18,-45'), c.t, { s: 2, w: 4.5 });

/**
 * The pale facets reuse corners of the outline: the left one takes -26,-30, -14,-20, -18,0 and
 * -32,-4 straight from it. Move such a corner and the facet has to follow, or the cut edge no
 * longer lines up.
 */
const crystalBeard: Draw = (c) =>
  solid(
    poly(
      '-26,-30 -14,-20 4,-15 20,-18 37,-24 42,-10 34,-4 38,10 24,6 22,24 9,10 2,26 -6,8 -18,16 -18,0 -32,-4 -24,-14',
    ),
    c.hair,
    {
      s: 5,
      w: 4.5,
      inner:
        flat(poly('4,-15 9,10 2,26 -6,8 -4,-8'), light(c.hair, 0.5)) +
        flat(poly('-26,-30 -14,-20 -18,0 -32,-4'), light(c.hair, 0.4)) +
        flat(poly('24,-18 24,6 22,24 16,2'), light(c.hair, 0.4)),
    },
  );

/**
 * The shaft ends at y -70, underneath the iron head, whose middle spans -82 to -64. The binding
 * comes last, from -84 to -60, and covers the crossing.
 */
const pickaxe: Draw = (c) =>
  solid(box(-4.5, -70, 9, 88, 4), c.wood, { s: 2 }) +
  solid(blob('0,-82* 26,-76 46,-50* 22,-62 0,-64 -22,-62 -46,-50* -26,-76'), c.iron, {
    s: 5,
    hl: [-14, -75, 8, 2.5, -12],
  }) +
  solid(box(-8, -84, 16, 24, 4), c.t, { s: 2, w: 4.5 });

/**
 * The necklace is one curve stroked twice, ink at 9 and gold at 4.5, leaving 2.25 of ink on each
 * side. A curve from y -38 to -38 with its control point at -20 sinks only halfway, to -29, near x
 * 2. The pendant's top corner at 2,-32 therefore overlaps the chain; a deeper curve needs a lower
 * pendant.
 */
const jewelledDress: Draw = (c) =>
  solid(blob('-19,-2 -21,-18 -15,-38 0,-44 15,-38 21,-18 20,-2 27,14* 0,18 -26,14*'), c.cloth, {
    inner: belt(c.t, c.gold) + line('M-30 13Q0 19 30 13', c.gold, 5),
  }) +
  line('M-15 -38Q2 -20 18 -38', INK, 9) +
  line('M-15 -38Q2 -20 18 -38', c.gold, 4.5) +
  solid(poly('2,-32 9,-26 2,-16 -5,-26'), c.t, { s: 0, w: 3.5 });

/** Somebody proposed to her. Somebody big. */
const engagementRing: Draw = (c) =>
  ear(c) +
  solid(
    tuft(
      '-20,-34 -24,-12 -38,-8 -48,-22 -50,-40 -44,-58 -30,-70 -12,-76 10,-77 30,-70 42,-56 41,-42* 26,-51 10,-48 -8,-46',
      0.2,
    ),
    c.hair,
    { s: 7 },
  ) +
  cord('M-41 -46Q-14 -68 10 -68Q32 -66 43 -53', c.gold, 8, 6) +
  solid(poly('-12,-68 -20,-86 32,-88 24,-68'), c.gold, { s: 3, w: 4.5 }) +
  solid(poly('6,-72 -46,-112 -30,-138 40,-138 58,-112'), c.t, {
    s: 0,
    inner:
      flat(poly('-46,-112 -18,-112 6,-72'), light(c.t, 0.35)) +
      flat(poly('-18,-112 28,-112 6,-72'), light(c.t, 0.65)) +
      flat(poly('28,-112 58,-112 6,-72'), dark(c.t, 0.22)) +
      flat(poly('-30,-138 -18,-112 -46,-112'), light(c.t, 0.6)) +
      flat(poly('-18,-112 4,-138 28,-112'), light(c.t, 0.4)) +
      line('M-46 -112H58M-18 -112L6 -72L28 -112M-30 -138L-18 -112L4 -138L28 -112L40 -138', INK, 2.5),
  });

/** On a sunny day it lights more than pipes. */
const burningGlass: Draw = (c) =>
  solid(box(-10, -6, 34, 11, 5), c.wood, { s: 3 }) +
  flat(ell(50, -2, 27), '#dff6ff', 0.55) +
  flat(poly('34,-18 46,-26 62,18 48,24'), '#fff', 0.6) +
  solid(ell(50, -2, 30) + ell(50, -2, -21, 21), c.gold, { s: 4, w: 4.5 }) +
  solid(box(18, -9, 8, 15, 3), c.t, { s: 0, w: 4 });

/**
 * Takes no look because its colours are fixed, and a function with fewer parameters still fits
 * `Draw`. The star is laid out round 0,0, with its longer points along x.
 */
const sunbeam: Draw = () =>
  solid(poly('-24,0 -6,-6 0,-20 6,-6 26,0 6,6 0,20 -6,6'), '#ffe45e', {
    s: 0,
    w: 4,
    inner: flat(ell(0, 0, 6), '#fff'),
  });

/**
 * The strap passes behind the lamp, so it has to come before it. The lens is set 2 further along x
 * than its gold ring, which leaves the rim thicker on the other side.
 */
const headlamp: Draw = (c) =>
  croppedHair(c) +
  cord('M-36 -46Q-10 -62 37 -54', c.t, 7) +
  solid(ell(22, -60, 12, 11), c.gold, { s: 2, w: 4.5 }) +
  solid(ell(24, -60, 7, 6.5), '#fff3a8', { s: 0, w: 3 });

/** The golem takes the little one along to work. */
const golem = (c: Look): Mount => {
  // The stone colour is the soldier's `hide`; the crystals use his `accent`. Both are set on the
  // last entry of `army`.
  const rock = c.hide;
  // The shade is a parameter because the two arms differ: `claw` is darkened by 0.12 and lies at
  // the back, `barrel` has the plain rock colour and lies in front. The crystals come first so
  // that the rock hides their roots. For the stone `[-14, 0, -40, 8, 34]`, `gem` draws a half
  // width of 8 and a tip at -34, with shoulders at -22.44 and -20.4, and `put` then turns it by
  // -40.
  const fist = (shade: string) =>
    cluster(c.accent, [
      [-14, 0, -40, 8, 34],
      [4, -8, 4, 9, 38],
    ]) +
    solid(poly('-22,-12 2,-22 24,-8 26,26 18,44 -16,44 -24,20'), shade, { s: 6 }) +
    solid(poly('-28,42 -14,32 18,32 32,44 34,70 20,82 -18,82 -30,68'), shade, {
      s: 8,
      hl: [-14, 46, 6, 4, -30],
      inner: line('M2 84V64M16 84V62', dark(shade, 0.45), 4),
    });
  // The sole is at y 30 and both leg bones sit at -30, so the feet land at root level. A longer
  // leg needs its bones raised by the same amount.
  const leg = solid(poly('-18,-14 18,-14 22,14 26,30 -22,30 -20,10'), rock, { s: 6 });
  // The legs hang from `root`, while head and arms hang from `mount`, so the body can sway over
  // planted feet. `stepA` and `stepB` trade the legs' values exactly, `[-22, 6, -8]` against `[14,
  // 0, 0]`, and flip the sign of the arms; change them as a pair. From `windup` to `hit` the arms
  // swing in from opposite sides, `barrel` from 120 to -84 and `claw` from -150 to -70. `sling` is
  // not a bone, hence its explicit `bone: 'mount'`. When the mood is `ko`, the face gets a curved
  // mouth and loses its brow.
  return {
    gait: 'mech',
    seat: { bone: 'mount', x: 8, y: 14, scale: 0.62 },
    legs: 'none',
    hold: 'crew',
    bones: {
      mount: { parent: 'root', x: 0, y: -86 },
      mhead: { parent: 'mount', x: 20, y: -62 },
      m1: { parent: 'root', x: 26, y: -30 },
      m3: { parent: 'root', x: -28, y: -30 },
      claw: { parent: 'mount', x: 58, y: -34 },
      barrel: { parent: 'mount', x: -58, y: -34 },
    },
    keys: {
      breath: { mount: [0, 0, 2.5], mhead: [1, 0, 2], barrel: 4, claw: -4 },
      stepA: { m1: [-22, 6, -8], m3: [14, 0, 0], mount: [5, 0, 2], barrel: -16, claw: 16, mhead: -3 },
      pass: { root: [0, 0, -5] },
      stepB: { m1: [14, 0, 0], m3: [-22, 6, -8], mount: [-3, 0, 2], barrel: 16, claw: -16, mhead: 3 },
      windup: { mount: [-12, -8, 3], barrel: [120, 0, 0], claw: -150, mhead: 8, head: -6 },
      hit: { mount: [16, 16, 6], barrel: -84, claw: -70, mhead: -8, m3: 16, head: 8 },
      hurt: { mount: [-16, -8, -4], barrel: 40, claw: -40, mhead: -12 },
      dead: {
        mount: [10, 4, 50],
        m1: [-70, 16, 8],
        m3: [70, -16, 8],
        barrel: [30, -10, -4],
        claw: [-30, 10, -4],
        mhead: [16, 6, 10],
      },
    },
    parts: {
      claw: { layer: 0.5, art: fist(dark(rock, 0.12)) },
      m1: { layer: 1, art: leg },
      m3: { layer: 2, art: leg },
      mhead: {
        layer: 3,
        art:
          cluster(c.accent, [
            [-10, -44, -22, 8, 32],
            [8, -46, 12, 9, 38],
          ]) +
          solid(poly('-34,6 -36,-30 -18,-48 20,-50 40,-32 42,4 24,16 -20,16'), rock, {
            s: 7,
            hl: [-18, -36, 7, 4, -40],
          }),
      },
      mface: moody(
        3.1,
        (mood) =>
          beastFace(10, 30, -20, mood, line(mood === 'ko' ? 'M10 2Q20 -6 32 0' : 'M8 -1H34', INK, 4)) +
          (mood === 'ko' ? '' : line('M-2 -32L38 -32', dark(rock, 0.6), 8)),
        'mhead',
      ),
      mount: {
        layer: 4,
        art:
          cluster(c.accent, [
            [-50, -42, -34, 10, 44],
            [-32, -50, -12, 11, 42],
            [54, -42, 34, 9, 36],
          ]) +
          solid(poly('-66,-34 -48,-54 46,-56 68,-32 58,12 40,44 -38,46 -56,14'), rock, {
            s: 12,
            inner: line('M-52 -20L-34 -10L-40 10M50 -34L40 -20', dark(rock, 0.4), 5),
            hl: [-44, -38, 10, 5, -30],
          }),
      },
      sling: {
        layer: 82,
        art:
          line('M-46 -50L-22 4M62 -44L40 2', INK, 15) +
          line('M-46 -50L-22 4M62 -44L40 2', c.t, 8) +
          solid(blob('-28,-4* 44,-4* 42,24 26,36 -10,36 -26,24'), c.t, {
            s: 6,
            inner: line('M-34 6H50', c.linen, 6),
            hl: [-14, 16, 4, 7, 20],
          }),
        bone: 'mount',
      },
      barrel: { layer: 90, art: fist(rock) },
    },
  };
};

/**
 * The first miner keeps the shared clothes and hair, so `crystalBeard` comes out in the lilac of
 * `look.hair`. The second has her own hair, top, arms and cloth, and her `burningGlass` is paired
 * with `sunbeam` as its bullet. The third supplies `hide` and `accent` for `golem`; without them
 * rock and crystals would lose the colours meant for them, as `look` sets neither.
 */
export const crystal: Age = {
  name: 'crystal',
  look: {
    cloth: '#8b6a52',
    metal: '#e0b25a',
    top: minerCoat,
    arms: longSleeve,
    legs: boot,
    hair: '#c98af2',
    trousers: '#6b5a7e',
    shoes: '#5b4650',
  },
  army: [
    { skin: 'tan', bulk: 1.3, hat: candleHelmet, beard: crystalBeard, mood: 'grim', weapon: pickaxe },
    {
      skin: 'deep',
      bulk: 0.94,
      hat: engagementRing,
      hair: '#4a2f33',
      top: jewelledDress,
      arms: bareArm,
      cuff: '#ffc933',
      cloth: '#b48ad8',
      mood: 'sly',
      weapon: burningGlass,
      hold: 'gun',
      bullet: sunbeam,
    },
    { skin: 'light', hat: headlamp, hair: '#e2622e', mouth: 'gap', mount: golem, hide: '#a59bb3', accent: '#ffb04a' },
  ],
};
