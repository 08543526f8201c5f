/*
 * Builds a giant boss: a brain in a jar of water on four legs, with a spring-loaded boxing glove,
 * a claw and a rubber duck. The exported function looks up the team colour, prepares the shapes
 * that are needed more than once, and passes bones, poses and layered parts to giant. The team
 * colour goes on the glove, feet, cuff, hat band and base stripe; the rest has fixed colours. The
 * jar works by depth: its contents lie between a back part and a front part.
 */
import { TEAMS, type Team } from '../look';
import { blob, box, cord, dark, each, ell, flat, INK, line, put, solid, tuft } from '../paint';
import { big, giant, giantFace, tongue } from './giant';

/**
 * Also the base for the folds, the stem and the brows, which are darkened from it, and the skin
 * handed to the face. Change it here and they follow together.
 */
const BRAIN = '#ffa9bd';
const STEEL = '#9fa9c0';
const IRON = '#6b7290';
const GOLD = '#ffc933';
/**
 * Colours the water and also the two lamps on the right of the base; the lamps with a negative x
 * get GOLD.
 */
const WATER = '#9ff0cf';

/** Brains need exercise: a boxing glove on a spring. */
const glove = (t: string) =>
  line('M0 0L-22 -22L22 -40L-22 -58L22 -76L-22 -94L0 -110', INK, 20) +
  line('M0 0L-22 -22L22 -40L-22 -58L22 -76L-22 -94L0 -110', '#d9e2ee', 9) +
  big(box(-32, -136, 64, 30, 8), '#fff6e2', { s: 6, w: 8 }) +
  big(blob('-44,-130* -58,-176 -48,-222 0,-240 48,-226 62,-184 46,-130*'), t, { s: 14, hl: [-26, -206, 9, 16, 26] }) +
  big(blob('-44,-146* -80,-150 -86,-184 -62,-198 -34,-184 -26,-160'), t, { s: 7, hl: [-68, -182, 7, 5, -20] });

/**
 * Its bone stands at y -262 and its belly reaches 20 lower, to -242. The water's surface is near
 * -250 there, so the duck dips in slightly. Raise or lower the water and the float bone has to
 * move too.
 */
const duck = () =>
  solid(blob('-34,0 -40,-16* -22,-14 -6,-18 12,-14 20,0 8,14 -20,14'), '#ffd94a', { s: 5, w: 6 }) +
  solid(ell(12, -22, 15, 14), '#ffd94a', { s: 4, w: 6 }) +
  solid(blob('22,-24* 40,-20* 24,-12*'), '#ff9d3c', { s: 0, w: 4.5 }) +
  flat(ell(16, -25, 3, 4), INK);

export function brain(team: Team) {
  const t = TEAMS[team];
  // Used twice: filled faintly in the water part on layer 20 and outlined in the glass part on
  // layer 62. Duck and brain, on 21 and 50, come in between, so the shine on the glass falls over
  // them.
  const jar = blob('-128,-40* -132,-250 -116,-300 -70,-326 70,-326 116,-300 132,-250 128,-40*');
  // The same path is stroked in ink at 32 and in iron at 17, leaving an outline of 7.5 on both
  // sides. Keep the two paths identical. The foot ends at y 80 and the leg bones sit at -80, so
  // the soles stand at 0.
  const leg =
    line('M0 0L-46 -30L-62 72', INK, 32) +
    line('M0 0L-46 -30L-62 72', IRON, 17) +
    solid(ell(-46, -30, 16), STEEL, { s: 5, w: 7 }) +
    big(blob('-96,80* -90,58 -62,50 -36,58 -28,80*'), t, { s: 7, w: 7 });
  // Mirrored by markup and not redrawn, so changes to leg carry over. Shading and highlights are
  // flipped with it.
  const rightLeg = `<g transform="scale(-1 1)">${leg}</g>`;
  // The legs walk in diagonal pairs: stepA lifts legF and legC, stepB lifts legB and legD, while
  // the other two stay down. The pairs mix a leg in front of the base, layer 70, with one behind,
  // layer 4. The weapon hangs from foreB, which is not among the bones listed here, so that name
  // has to match the forearm known to giant. The glove's poses end in 0.55 for the windup and 1.25
  // for the hit, which squeeze the spring and then shoot it out.
  return giant({
    bones: {
      body: { parent: 'crew', x: 0, y: -96 },
      head: { parent: 'body', x: -4, y: -140 },
      float: { parent: 'body', x: -70, y: -262 },
      legB: { parent: 'crew', x: -34, y: -80 },
      legF: { parent: 'crew', x: -74, y: -80 },
      legC: { parent: 'crew', x: 38, y: -80 },
      legD: { parent: 'crew', x: 82, y: -80 },
      armB: { parent: 'body', x: 128, y: -70 },
      armF: { parent: 'body', x: -128, y: -70 },
      weapon: { parent: 'foreB', x: 0, y: 66 },
    },
    rest: { armB: -48, foreB: -50, weapon: 120, armF: 30, foreF: -44 },
    keys: {
      breath: { head: [0, 0, -9], float: [5, 4, 4], legF: 0, legB: 0 },
      stepA: {
        crew: [-2, 0, 0],
        legF: [-10, 0, -14],
        legC: [-10, 0, -14],
        legB: 0,
        legD: 0,
        head: [4, 0, -4],
        float: -8,
      },
      pass: { crew: [0, 0, -4] },
      stepB: { crew: [2, 0, 0], legB: [10, 0, -14], legD: [10, 0, -14], legF: 0, legC: 0, head: [-4, 0, -4], float: 8 },
      windup: { armB: 30, foreB: -60, weapon: [20, -6, 0, 1, 0.55], head: [-8, -14, 0], float: -14, legF: 0, legB: 0 },
      hit: { armB: -30, foreB: 26, weapon: [42, 0, 0, 1, 1.25], head: [10, 18, 0], float: 16, legF: 0, legB: 0 },
      dead: {
        crew: [10, 0, 24],
        legF: [50, -10, 10],
        legB: [40, -6, 10],
        legC: [-40, 6, 10],
        legD: [-50, 10, 10],
        armB: 30,
        foreB: 20,
        weapon: -18,
        head: [20, 0, 46],
        float: [170, 0, -14],
      },
      hurt: { crew: [-12, -8, -10], legB: 0 },
    },
    parts: {
      legB: { layer: 4, art: leg },
      legC: { layer: 4, art: rightLeg },
      weapon: { layer: 9, art: glove(t) },
      armB: { layer: 10, art: cord('M0 0V56', IRON, 20, 15) + solid(ell(0, 0, 24), STEEL, { s: 6, w: 7 }) },
      foreB: {
        layer: 11,
        art:
          cord('M0 0V56', IRON, 18, 15) +
          solid(ell(0, 0, 18), STEEL, { s: 5, w: 7 }) +
          big(box(-24, 48, 48, 30, 9), t, { s: 6, w: 7 }),
      },
      water: {
        layer: 20,
        art:
          flat(jar, '#d8fbff', 0.35) +
          flat(blob('-128,-40* -131,-238 -60,-250 0,-236 70,-248 131,-236 128,-40*'), WATER, 0.62),
        bone: 'body',
      },
      float: { layer: 21, art: duck() },
      head: {
        layer: 50,
        art:
          cord('M-30 40Q-36 76 -20 100M20 44Q26 80 14 102', dark(BRAIN, 0.2), 10, 9) +
          big(
            tuft(
              '-88,12 -106,-14 -100,-50 -76,-72 -44,-88 -6,-94 34,-92 70,-76 96,-50 104,-14 92,18 60,44 10,50 -44,42',
              0.18,
            ),
            BRAIN,
            {
              s: 16,
              hl: [-58, -54, 14, 8, -35],
              inner: line(
                'M-4 -96Q4 -70 -10 -56M-66 -72Q-40 -70 -40 -44M-100 -30Q-78 -26 -74 -8M52 -84Q40 -66 56 -50M98 -40Q78 -36 76 -18M-60 36Q-54 20 -70 10',
                dark(BRAIN, 0.35),
                8,
              ),
            },
          ),
      },
      face: giantFace({
        eyes: [
          [8, -22, 21],
          [62, -24, 19],
        ],
        nose: [38, 6, 16, 12],
        skin: BRAIN,
        brow: dark(BRAIN, 0.6),
        brows: 'M-20 -58L28 -46M50 -46L92 -60',
        angryBrows: 'M-20 -58L32 -38M48 -38L92 -58',
        // An open mouth in a fight, otherwise a curved line. The knocked-out face adds a tongue at
        // 40,30, which is the lowest part of that curve: its middle works out at about 40.5,30. If
        // the curve is changed, the tongue must be moved to stay attached.
        mouth: (mood) =>
          mood === 'fight'
            ? big(blob('10,20* 40,24 72,18* 64,44 40,48 18,42'), '#6b2436', { s: 0, w: 6 })
            : line('M16 26Q40 36 66 22', INK, 7) + (mood === 'ko' ? tongue(40, 30) : ''),
      }),
      glass: {
        layer: 62,
        art:
          each(
            [
              [-96, -90, 8],
              [-84, -124, 5],
              [100, -180, 7],
              [92, -70, 6],
            ],
            ([x, y, r]) => line(ell(x, y, r), '#fff', 4, 0.9),
          ) +
          line('M-108 -240Q-106 -284 -72 -304M-110 -206V-190', '#fff', 13, 0.9) +
          line(jar, INK, 9) +
          big(box(-84, -352, 168, 34, 12), STEEL, { s: 9 }) +
          put(
            big(blob('-30,4* -28,-40* 28,-40* 30,4*'), '#4f4a66', {
              s: 6,
              w: 7,
              inner: flat(box(-40, -14, 80, 14, 0), t),
            }) + big(box(-50, -2, 100, 13, 6), '#4f4a66', { s: 3, w: 7 }),
            20,
            -360,
            8,
          ),
        bone: 'body',
      },
      base: {
        layer: 64,
        art:
          big(blob('-150,-56* 150,-56* 136,6 84,30 -84,30 -136,6'), STEEL, {
            s: 16,
            hl: [-110, -32, 8, 14, 12],
            inner: flat(box(-160, -20, 320, 16, 0), t) + line('M-160 -20H160M-160 -4H160', INK, 5),
          }) +
          solid(ell(0, -12, 25), '#fff6e2', {
            s: 0,
            w: 7,
            inner: line('M0 -10L13 -22', '#ff5a4d', 5) + line('M-16 -12H-10M0 -28V-22M16 -12H10', INK, 4),
          }) +
          each([-92, -64, 66, 94], (x) => solid(ell(x, -38, 7), x < 0 ? GOLD : WATER, { s: 0, w: 5 })),
        bone: 'body',
      },
      legF: { layer: 70, art: leg },
      legD: { layer: 70, art: rightLeg },
      armF: { layer: 80, art: cord('M0 0V56', IRON, 20, 15) + solid(ell(0, 0, 24), STEEL, { s: 6, w: 7 }) },
      foreF: {
        layer: 81,
        art:
          cord('M0 0V40', IRON, 18, 15) +
          solid(ell(0, 0, 18), STEEL, { s: 5, w: 7 }) +
          big(blob('-14,36* -44,54 -44,92 -24,104* -22,74 0,64 22,74 24,104* 44,92 44,54 14,36*'), STEEL, {
            s: 8,
            w: 7,
          }),
      },
    },
  });
}
