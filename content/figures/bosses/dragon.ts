/*
 * Draws a crystal dragon with a bib and a toothbrush as a boss. Its crystals come from one
 * parametric shape that is set in rows along the tail and the head. On top of the shared skeleton
 * it adds two wings and a tail, with a resting angle for the wings and a value for them in each
 * pose it gives. Arms, legs and the frame of the face come from the giant helpers, so only the
 * art, the new joints and the mouth are particular to it.
 */
import { TEAMS, type Team } from '../look';
import { blob, box, dark, each, ell, flat, INK, light, line, poly, put, solid } from '../paint';
import { arms, big, giant, giantFace, legs, tongue } from './giant';

const SCALES = '#7ec9b4';
const PALE = '#fff0c4';
const GEM = '#c98af2';
const BONE = '#fff0cf';

/**
 * Stands on 0,0 with its tip at -h and its foot 8 below, so that turning it pivots near the foot.
 * The shoulders are uneven on purpose of the cut: gem(13, 46) has its left one at -28.5 and its
 * right one at -25.8. The light and dark facets repeat the same fractions of w and h, so change
 * outline and facets together.
 */
const gem = (w: number, h: number) =>
  big(poly(`${-w},8 ${-w},${-h * 0.62} 0,${-h} ${w},${-h * 0.56} ${w},8`), GEM, {
    s: 0,
    w: 7,
    inner:
      flat(poly(`${-w},8 ${-w},${-h * 0.62} 0,${-h} ${-w * 0.2},${-h * 0.46} ${-w * 0.2},8`), light(GEM, 0.55)) +
      flat(poly(`${w * 0.45},8 ${w * 0.4},${-h * 0.42} ${w},${-h * 0.56} ${w},8`), dark(GEM, 0.3)),
  });
/**
 * Each place is x, y, turn, width, height. On tail and head the row is painted before the scaly
 * shape, which then covers the feet and makes the crystals seem to grow out of it. The one at the
 * tip of the tail is painted afterwards and shows whole.
 */
const gems = (places: readonly (readonly [number, number, number, number, number])[]) =>
  each(places, ([x, y, turn, w, h]) => put(gem(w, h), x, y, turn));

/** Teeth of crystal want care, twice a day. */
const toothbrush = (t: string) =>
  big(blob('-13,52* -13,-90 -17,-130 -17,-226* 0,-238 17,-226* 17,-130 13,-90 13,52* 0,60'), t, {
    s: 8,
    hl: [-7, -60, 3.5, 18],
    inner: flat(box(-20, -40, 40, 18, 0), '#fff'),
  }) +
  big(box(14, -222, 42, 88, 8), '#fff', {
    s: 7,
    w: 7,
    inner: line('M10 -200H60M10 -178H60M10 -156H60', '#a9d8e8', 8),
  }) +
  big(blob('54,-218 78,-212 74,-190 90,-176 76,-156 54,-140* 48,-178'), '#c9fff0', { s: 6, w: 7 });

export function dragon(team: Team) {
  const t = TEAMS[team];
  // One drawing serves both wings, with the joint near 0,0. The five ribs end exactly on corners
  // of the outline, such as -150,-196 and -196,-112, and the light facets use those corners too.
  // Move a tip and its rib and facet have to move with it.
  const wing = big(
    poly('20,30 -20,-60 -76,-154 -150,-196 -146,-128 -196,-112 -160,-60 -184,-22 -128,-14 -110,24 -56,10'),
    GEM,
    {
      s: 12,
      inner:
        flat(poly('20,30 -76,-154 -150,-196 -146,-128'), light(GEM, 0.5)) +
        flat(poly('20,30 -196,-112 -160,-60'), light(GEM, 0.35)) +
        line('M16 26L-150 -196M16 28L-146 -128M16 28L-196 -112M16 28L-184 -22M16 28L-128 -14', dark(GEM, 0.45), 6),
    },
  );
  // Both wings spread the same way, so the back one sits further right, at 40 against -64, and
  // rests 22 degrees off to stay visible beside the front one. Their layers, 2 and 7, lie on
  // either side of the tail's 6. The bib names its bone because no bone is called bib; without
  // that it would have no joint of its own name to follow.
  return giant({
    bones: {
      head: { parent: 'body', x: 26, y: -214 },
      wingB: { parent: 'body', x: 40, y: -196 },
      wingF: { parent: 'body', x: -64, y: -178 },
      tail: { parent: 'body', x: -100, y: -20 },
    },
    rest: { wingB: 22, wingF: 0 },
    keys: {
      breath: { wingF: 7, wingB: 7, tail: 6 },
      stepA: { wingF: -8, wingB: -8, tail: 10 },
      pass: { wingF: 12, wingB: 12 },
      stepB: { wingF: -8, wingB: -8, tail: -10 },
      windup: { wingF: 30, wingB: 30, tail: 16 },
      hit: { wingF: -26, wingB: -26, tail: -14 },
      dead: { wingF: 40, wingB: 20 },
    },
    parts: {
      wingB: { layer: 2, art: wing },
      tail: {
        layer: 6,
        art:
          gems([
            [-60, -14, -40, 13, 46],
            [-104, -26, -20, 12, 44],
          ]) +
          big(blob('30,-50 -40,-24 -100,-14 -146,-40 -172,-90* -190,-40 -168,20 -110,54 -30,56 40,40'), SCALES, {
            s: 14,
          }) +
          put(gem(16, 56), -176, -82, -8),
      },
      wingF: { layer: 7, art: wing },
      weapon: { layer: 9, art: toothbrush(t) },
      ...arms(SCALES, SCALES, '#ffc933'),
      ...legs(
        big(blob('-52,-44 44,-44 58,4 48,48 -46,50 -60,6'), SCALES) +
          big(blob('-54,76* -54,46 -20,30 28,34 58,50 66,76*'), SCALES, { s: 9 }) +
          each([8, 32, 54], (x) =>
            solid(blob(`${x - 11},77* ${x - 8},58 ${x + 3},52* ${x + 10},62 ${x + 12},77*`), GEM, { s: 0, w: 6 }),
          ),
      ),
      body: {
        layer: 40,
        art: big(
          blob('-128,-24 -148,-90 -134,-164 -94,-236 -36,-270 40,-270 92,-236 130,-164 144,-88 120,-20 66,16 -76,16'),
          SCALES,
          {
            s: 24,
            inner:
              flat(blob('-20,-280 60,-290 100,-180 116,-60 80,40 -10,40 -50,-50 -40,-170'), PALE) +
              line(
                'M-40 -180Q40 -160 120 -184M-52 -136Q40 -112 126 -140M-58 -90Q40 -64 130 -94M-50 -44Q40 -18 124 -48',
                dark(PALE, 0.3),
                7,
              ),
          },
        ),
      },
      bib: {
        layer: 45,
        art: big(blob('-70,-246* 20,-222 100,-246* 92,-176 20,-136 -56,-176'), '#fff', {
          s: 8,
          w: 7,
          inner:
            line('M-62 -250Q-62 -180 20 -142Q92 -180 100 -250', t, 17) +
            solid(blob('8,-206 20,-214 32,-206 34,-186 28,-164 20,-178 12,-164 6,-186'), '#fff', { s: 4, w: 6 }),
        }),
        bone: 'body',
      },
      head: {
        layer: 50,
        art:
          gems([
            [-92, -46, -70, 13, 50],
            [-88, -92, -46, 14, 60],
            [-48, -130, -22, 14, 62],
          ]) +
          big(
            blob('-88,-30 -86,-96 -40,-140 30,-146 76,-120 92,-80 148,-64 168,-30 156,12 100,34 20,38 -56,22'),
            SCALES,
            {
              s: 15,
              hl: [-50, -104, 14, 8, -35],
              inner: flat(blob('20,0 90,-10 180,-20 160,50 20,50'), PALE),
            },
          ) +
          line('M130 -48Q136 -56 144 -50M150 -42Q156 -48 160 -40', INK, 6),
      },
      face: giantFace({
        eyes: [
          [12, -84, 19],
          [66, -86, 17],
        ],
        skin: SCALES,
        brow: dark(SCALES, 0.6),
        brows: 'M-18 -116L36 -102M52 -102L96 -116',
        angryBrows: 'M-18 -116L38 -94M50 -94L96 -114',
        under: flat(ell(-26, -46, 16, 10), '#ff7f6e', 0.45),
        nose: [104, -46, 18, 13],
        // The teeth move with the jaw. For x 34 the triangle is 24,-12 34,12 44,-12 on 'fight',
        // hanging from the top of the open mouth, and 24,0 34,20 44,-1 otherwise, hanging from the
        // closed lip, whose curve passes y 1 at its middle. A 'ko' keeps the closed lip and puts
        // the tongue over it but behind the teeth.
        mouth: (mood) =>
          (mood === 'fight'
            ? big(blob('6,-14* 80,-12 158,-18* 146,26 90,40 24,28'), '#6b2436', { s: 0, w: 7 })
            : line('M2 -10Q80 14 156 -14', INK, 8)) +
          (mood === 'ko' ? tongue(70, 2) : '') +
          each([34, 64, 94, 124], (x) =>
            solid(
              poly(
                `${x - 10},${mood === 'fight' ? -12 : 0} ${x},${mood === 'fight' ? 12 : 20} ${x + 10},${mood === 'fight' ? -12 : -1}`,
              ),
              light(GEM, 0.6),
              { s: 0, w: 5 },
            ),
          ),
      }),
      hat: {
        layer: 60,
        art:
          big(blob('-34,-128* -52,-176 -96,-204* -50,-218 -4,-186 6,-136*'), BONE, { s: 7 }) +
          big(blob('34,-136* 36,-184 12,-224* 60,-216 80,-176 72,-126*'), BONE, { s: 7 }),
      },
    },
  });
}
