/*
 * Draws a storm goose as a boss that carries a lightning bolt in its beak. It needs the shared
 * skeleton reshaped more than a boss with hands: a neck bone is put between body and head, the
 * weapon hangs on the head, and the wings take the place of the arms. Its poses therefore attack
 * with neck and head where others use the arm. Only the large outline, the face and the tongue are
 * taken from the giant helpers; legs, wings and tail are drawn here.
 */
import { TEAMS, type Team } from '../look';
import { blob, dark, ell, flat, INK, line, poly, put, solid, tuft } from '../paint';
import { big, giant, giantFace, tongue } from './giant';

const DOWN = '#fdfaf2';
const BEAK = '#ff9d3c';
/**
 * Colours the wing tips, the tail and the cloud on the head alike.
 */
const STORM = '#8f93b4';
const BOLT = '#ffd23e';

/**
 * The blunt end lies around 0,0 and the rest reaches right to 96, so the bolt turns about the
 * place where the beak holds it. It has no team colour and can be built once.
 */
const bolt = big(poly('-10,-26 66,-58 44,-12 96,-22 16,58 34,6 -14,20'), BOLT, {
  s: 9,
  inner: line('M14 -22L52 -38L30 0L62 -6L38 22', '#fff8c8', 8),
});

/** Somebody called it a duck. */
export function goose(team: Team) {
  const t = TEAMS[team];
  // Both wings use this drawing, with the shoulder near 0,0. The grey patch goes out to -220,
  // beyond the last feather at -204, so that the whole tip is tinted.
  const wing = big(
    blob(
      '30,-30* 0,-64 -60,-78 -130,-66 -186,-90* -176,-44 -204,-34* -172,-6 -186,16* -136,20 -126,44* -70,38 -20,34 26,10*',
    ),
    DOWN,
    {
      s: 13,
      inner:
        flat(poly('-220,-110 -140,-110 -116,60 -220,60'), STORM) +
        line('M-40 -40Q-80 -50 -110 -44M-40 -10Q-80 -14 -112 -8', dark(DOWN, 0.3), 7),
    },
  );
  // The ink line is 27 wide and the orange one 12, which leaves a 7.5 outline on each side. The
  // webbed foot covers both lower ends, and its sole at 70 matches the leg bones at y -70.
  const foot =
    line('M0 -12V60', INK, 27) +
    line('M0 -12V56', BEAK, 12) +
    big(blob('-26,70* -10,44 10,42 44,46* 38,56 74,60* 60,70*'), BEAK, { s: 6 });
  // The head joint adds up to x -20 + 84 + 16 = 80 and y -100 - 120 - 172 = -392. On windup the
  // neck goes back by 34 while the head turns 26 the other way, so the beak stays roughly level.
  // The bolt's layer, 52, lies between the head's 50 and the face's 55, which lets the beak close
  // over its end. The forearm bones stay in the skeleton but carry no part.
  return giant({
    bones: {
      body: { parent: 'crew', x: -20, y: -100 },
      legB: { parent: 'crew', x: 26, y: -70 },
      legF: { parent: 'crew', x: -36, y: -70 },
      neck: { parent: 'body', x: 84, y: -120 },
      head: { parent: 'neck', x: 16, y: -172 },
      weapon: { parent: 'head', x: 92, y: -14 },
      armB: { parent: 'body', x: 20, y: -120 },
      armF: { parent: 'body', x: -20, y: -96 },
      tail: { parent: 'body', x: -130, y: -90 },
    },
    rest: { armB: 24, armF: 4, weapon: 8 },
    keys: {
      breath: { neck: 3, head: -2, armF: -6, armB: -4, tail: 8 },
      stepA: { neck: 7, head: -6, armF: -8, armB: 8, tail: 8 },
      stepB: { neck: -5, head: 5, armF: 8, armB: -8, tail: -8 },
      windup: { crew: [0, -16, 0], body: -8, neck: -34, head: 26, weapon: -10, armF: 50, armB: 54, tail: 20 },
      hit: { crew: [0, 26, 0], body: 10, neck: 58, head: -34, weapon: 16, armF: -10, armB: 0, tail: -20 },
      hurt: { neck: -26, head: -20, armF: 50, armB: 60 },
      dead: { crew: [-74, 60, -90], neck: 24, head: 30, armF: 40, armB: 60, weapon: [-30, 50, -30] },
    },
    parts: {
      armB: { layer: 8, art: wing },
      legB: { layer: 20, art: foot },
      legF: { layer: 22, art: foot },
      tail: {
        layer: 30,
        art: big(blob('30,-30* -16,-34 -64,-66* -58,-34 -86,-20* -52,-2 -56,20* 0,24 34,20*'), STORM, { s: 8 }),
      },
      neck: {
        layer: 38,
        art: big(blob('-48,70 -42,-10 -30,-90 -34,-190 10,-214 50,-190 44,-100 50,-20 62,60 10,90'), DOWN, {
          s: 14,
          inner: line('M-60 -100Q6 -76 66 -102', INK, 46) + line('M-60 -100Q6 -76 66 -102', t, 32),
        }),
      },
      scarf: {
        layer: 37,
        art: big(blob('-24,-106* -70,-122 -124,-110* -110,-86 -130,-64* -70,-70 -24,-78*'), t, { s: 7 }),
        bone: 'neck',
      },
      body: {
        layer: 40,
        art: big(
          blob('-150,-80 -130,-146 -60,-172 20,-160 100,-176 146,-126 154,-60 116,10 30,46 -70,36 -132,-10'),
          DOWN,
          {
            s: 26,
            hl: [96, -134, 16, 8, 30],
            inner: line('M60 -40Q70 -32 82 -40M40 -10Q50 -2 62 -10M84 -4Q94 4 106 -4', dark(DOWN, 0.3), 7),
          },
        ),
      },
      weapon: { layer: 52, art: bolt },
      head: {
        layer: 50,
        art: big(blob('-62,-20 -58,-72 -20,-104 34,-102 72,-70 76,-22 46,16 -8,26 -44,12'), DOWN, {
          s: 14,
          hl: [-34, -74, 12, 7, -35],
        }),
      },
      face: giantFace({
        eyes: [
          [6, -52, 17],
          [52, -54, 15],
        ],
        skin: DOWN,
        brow: '#5a5f86',
        brows: 'M-20 -84L26 -70M42 -70L76 -84',
        angryBrows: 'M-20 -84L28 -62M40 -62L76 -82',
        under: flat(ell(-20, -20, 14, 9), '#ff7f6e', 0.45),
        // Lower beak, tongue, upper beak: the tongue's root at y 8 disappears under the upper
        // half, which is painted next. The shape is the same on 'fight', where only the brows
        // change. The nostrils' dot stands in for a nose, so none is passed.
        mouth: (mood) =>
          big(blob('30,0* 70,6 104,10* 92,24 50,30 26,16'), dark(BEAK, 0.18), { s: 4, w: 7 }) +
          (mood === 'ko' ? tongue(64, 8) : '') +
          big(blob('26,-16 44,-36 66,-34 96,-18 124,-12* 116,4 70,10 30,8'), BEAK, {
            s: 7,
            w: 7,
            hl: [58, -24, 9, 4, 12],
          }) +
          flat(ell(84, -12, 4, 3), INK),
      }),
      hat: {
        layer: 60,
        art:
          put(solid(poly('0,0 18,-6 8,18 22,16 -4,48 2,24 -12,26'), BOLT, { s: 0, w: 6 }), -66, -70, 24) +
          big(
            tuft(
              '-50,-68 -88,-76 -96,-108 -74,-132 -46,-134 -32,-158 6,-164 36,-150 62,-152 84,-126 80,-100 58,-84 28,-92 -10,-84',
              0.26,
            ),
            STORM,
            {
              s: 12,
              hl: [-46, -116, 12, 7, -30],
            },
          ),
      },
      armF: { layer: 80, art: wing },
    },
  });
}
