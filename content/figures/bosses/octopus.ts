/*
 * Draws an octopus cook as a boss, with a frying pan in one hand and a ladle in the other. It
 * stands on four tentacles, two of them on extra bones, and its arms are drawn here as plain
 * tentacles on the same joints and layers that the shared arms use. The ladle gets a bone of its
 * own on the front forearm, as the weapon has on the back one. Left and right tentacles come from
 * one drawing each, flipped for the other side.
 */
import { TEAMS, type Team } from '../look';
import { blob, box, cord, dark, each, ell, flat, INK, line, put, solid, tuft } from '../paint';
import { big, giant, giantFace, tongue } from './giant';

const SKIN = '#ff9f5a';
const PALE = '#ffe0b8';
const IRON = '#5f6378';
const GOLD = '#ffc933';

/** Breakfast is served at speed. */
const pan = (t: string) =>
  big(box(-13, -86, 26, 140, 10), t, { s: 6, w: 8, inner: flat(ell(0, 40, 6), INK) }) +
  big(ell(0, -158, 88, 84), IRON, {
    s: 14,
    hl: [-54, -204, 16, 6, -40],
    inner: flat(ell(2, -156, 68, 64), dark(IRON, 0.35)),
  }) +
  solid(tuft('-44,-138 -58,-164 -36,-190 -4,-206 30,-194 54,-170 44,-136 10,-118 -20,-120', 0.2), '#fff', {
    s: 6,
    w: 6,
  }) +
  solid(ell(0, -162, 22, 20), GOLD, { s: 5, w: 5, hl: [-7, -170, 6, 4, -20] });

/**
 * Drawn hanging down from the hand at 0,0, unlike the pan, which stands up from it. The resting
 * angle of 138 is what raises the bowl.
 */
const ladle = () =>
  cord('M0 -10V100', '#cdd8e2', 11, 9) +
  big(blob('-40,94* 40,94* 34,136 0,152 -34,136'), '#cdd8e2', { s: 9, hl: [-20, 112, 4, 10, 10] });

/** One tentacle: curled at its end, with a row of suckers. */
const tentacle = (curl: string, suckers: readonly (readonly [number, number])[]) =>
  line(curl, INK, 54) + line(curl, SKIN, 37) + each(suckers, ([x, y]) => flat(ell(x, y, 7), PALE));

export function octopus(team: Team) {
  const t = TEAMS[team];
  // Curls to the left. The path goes down to 46 and the ink is 54 wide, so the lowest edge is at
  // 73, close to the 74 by which the leg bone is raised.
  const out = tentacle('M0 0Q-6 44 -50 46Q-96 46 -96 16Q-94 -6 -72 0', [
    [-30, 52],
    [-52, 56],
    [-76, 52],
  ]);
  // The smaller pair for the middle. Its suckers sit just below the centre line, which keeps them
  // inside the skin, 18.5 to either side.
  const short = tentacle('M0 0Q2 40 -20 46Q-50 52 -58 30', [
    [-14, 52],
    [-36, 54],
  ]);
  // Flips about x 0, so the art has to be drawn around its joint; anything placed elsewhere would
  // jump to the other side.
  const mirror = (art: string) => `<g transform="scale(-1 1)">${art}</g>`;
  // Exactly as long as the shared distance from shoulder to elbow, 56. Bones foreB and foreF are
  // not replaced, so a different length here would leave the forearm out of place.
  const upper = line('M0 0V56', INK, 62) + line('M0 0V56', SKIN, 45);
  // Ends at 72, where weapon and spoon are attached. The round tip stands in for the fist and is
  // painted last to cover the end of the lines.
  const fore =
    line('M0 0V72', INK, 56) +
    line('M0 0V72', SKIN, 40) +
    solid(ell(0, 74, 32, 30), SKIN, { s: 8, w: 8, inner: each([-12, 8], (x) => flat(ell(x, 84, 7), PALE)) });
  // The outer legs have layer 20 and the inner ones 32, on either side of the body's 30. The
  // ladle's 80.5 fits between upper arm and forearm, so the hand can close over the handle. In
  // rest, 16 - 14 + 138 turns it 140 degrees from hanging straight down. For dead, crew gets zeros
  // where the shared pose has -78, 60 and -120: this boss sinks in place, with body and head
  // lowered and the body squashed to 0.86.
  return giant({
    bones: {
      body: { parent: 'crew', x: 0, y: -70 },
      head: { parent: 'body', x: 6, y: -160 },
      legF: { parent: 'crew', x: -80, y: -74 },
      legB: { parent: 'crew', x: 78, y: -74 },
      legC: { parent: 'crew', x: -26, y: -66 },
      legD: { parent: 'crew', x: 34, y: -66 },
      armB: { parent: 'body', x: 96, y: -104 },
      armF: { parent: 'body', x: -98, y: -104 },
      spoon: { parent: 'foreF', x: 0, y: 72 },
    },
    rest: { spoon: 138 },
    keys: {
      stepA: { legF: [-14, -10, 0], legB: [14, 6, 0], legC: [10, 0, -8], legD: -8, armF: 20 },
      stepB: { legF: [12, 6, 0], legB: [-10, -8, 0], legC: -8, legD: [10, 0, -8], armF: -10 },
      windup: { legF: 8, legB: -8, spoon: -30 },
      hit: { legF: [-10, 0, 0], legB: [14, 0, 0], spoon: 20 },
      dead: {
        crew: [0, 0, 0],
        body: [-10, 0, 46, 1.06, 0.86],
        head: [-16, 0, 10],
        legF: [30, -20, 10],
        legB: [-30, 20, 10],
        legC: [24, 0, 10],
        legD: [-24, 0, 10],
        armF: 30,
        armB: 16,
        foreB: 0,
        weapon: 20,
      },
    },
    parts: {
      weapon: { layer: 9, art: pan(t) },
      armB: { layer: 10, art: upper },
      foreB: { layer: 11, art: fore },
      legF: { layer: 20, art: out },
      legB: { layer: 20, art: mirror(out) },
      body: {
        layer: 30,
        art:
          big(blob('-112,-10 -126,-80 -104,-150 -50,-180 60,-180 110,-150 128,-80 112,-8 60,20 -60,20'), SKIN, {
            s: 18,
          }) +
          big(blob('-66,-150* 80,-150* 104,-60 92,24 14,40 -72,24 -92,-60'), '#fff', {
            s: 12,
            inner:
              line('M-100 -14Q8 6 110 -14', t, 12) +
              solid(blob('-30,-84* 46,-84* 40,-40 8,-30 -24,-40'), t, { s: 0, w: 6 }),
          }),
      },
      legC: { layer: 32, art: short },
      legD: { layer: 32, art: mirror(short) },
      head: {
        layer: 50,
        art: big(
          blob('-112,-10 -134,-70 -124,-140 -74,-194 10,-212 92,-196 138,-140 144,-66 122,-4 80,34 -4,40 -72,30'),
          SKIN,
          {
            s: 20,
            hl: [-82, -146, 18, 10, -42],
            inner: each(
              [
                [-108, -60, 10],
                [-94, -90, 7],
                [-112, -100, 6],
              ],
              ([x, y, r]) => flat(ell(x, y, r), dark(SKIN, 0.3)),
            ),
          },
        ),
      },
      face: giantFace({
        eyes: [
          [14, -72, 22],
          [82, -74, 20],
        ],
        nose: [52, -42, 19, 14],
        skin: SKIN,
        brow: '#6b3a2c',
        brows: 'M-16 -110L40 -98M66 -98L116 -112',
        angryBrows: 'M-16 -110L42 -90M64 -90L116 -110',
        under: flat(ell(-34, -36, 18, 11), '#ff7f6e', 0.45),
        // The moustache is drawn in every mood and comes last, so it hides the upper edge of the
        // open mouth and the root of the tongue. Its lower edge has a notch at 52,-10, right where
        // the tongue comes out from y -8 down. The nose, centred at x 52 as well, then covers the
        // notch in its upper edge.
        mouth: (mood) =>
          (mood === 'fight' ? big(blob('22,-10* 54,-14 88,-12* 82,24 54,32 28,22'), '#6b2436', { s: 0, w: 7 }) : '') +
          (mood === 'ko' ? tongue(54, -8) : '') +
          big(
            blob('52,-30* 84,-32 108,-14 132,-34* 136,-8 108,10 74,6 52,-10* 30,6 -6,10 -32,-6 -26,-32* -4,-14 20,-32'),
            '#6b3a2c',
            { s: 6, w: 7 },
          ),
      }),
      hat: {
        layer: 60,
        art: put(
          big(tuft('-66,-20 -104,-52 -96,-104 -50,-128 0,-142 52,-126 98,-100 102,-50 66,-20', 0.26), '#fff', {
            s: 14,
            hl: [-60, -96, 12, 8, -40],
            inner: line('M-30 -24Q-36 -60 -24 -84M28 -24Q34 -58 26 -84M0 -24V-70', '#cfd4e0', 8),
          }) + big(blob('-74,10* -78,-28* 0,-42 78,-28* 74,10* 0,-6'), t, { s: 8 }),
          8,
          -188,
          -5,
        ),
      },
      armF: { layer: 80, art: upper },
      spoon: { layer: 80.5, art: ladle() },
      foreF: { layer: 81, art: fore },
    },
  });
}
