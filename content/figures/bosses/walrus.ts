import { TEAMS, type Team } from '../look';
import { blob, box, dark, each, ell, flat, INK, line, poly, put, solid } from '../paint';
import { arms, big, giant, giantFace, legs, tongue } from './giant';

const HIDE = '#a98476';
const PALE = '#d8b8a4';
const HAT = '#4a3f58';
const COAT = '#7c5a9a';
const IRON = '#7f8b98';
const GOLD = '#ffc933';

/** There is a ship somewhere that can't stop. */
const anchor = (t: string) =>
  big(box(-11, -190, 22, 244, 8), IRON, { s: 6, w: 8 }) +
  big(ell(0, 66, 20) + ell(0, 66, -9, 9), GOLD, { s: 0, w: 7 }) +
  big(box(-46, -24, 92, 20, 8), '#c98846', { s: 6, w: 7 }) +
  big(
    blob(
      '0,-222* -50,-214 -84,-176 -92,-136* -112,-150* -98,-96* -56,-128* -74,-138* -58,-170 0,-186 58,-170 74,-138* 56,-128* 98,-96* 112,-150* 92,-136* 84,-176 50,-214',
    ),
    IRON,
    { s: 10, hl: [-56, -188, 14, 5, -36] },
  ) +
  line('M-14 10Q0 22 14 12M-14 30Q0 42 14 32', t, 10);

/** It thinks it is the captain. */
const gull = () =>
  solid(blob('-44,-6* -66,-14* -48,-22 -20,-30 4,-28 16,-14 10,2 -14,8 -34,4'), '#fff', { s: 6, w: 7 }) +
  solid(blob('-40,-14 -16,-20 0,-8 -18,0 -52,-4*'), '#c9ced9', { s: 3, w: 5 }) +
  solid(ell(10, -34, 17, 16), '#fff', { s: 4, w: 7 }) +
  solid(blob('22,-38* 46,-32* 24,-24*'), '#ff9d3c', { s: 0, w: 5 }) +
  flat(ell(14, -36, 3.6, 4.6), INK) +
  line('M-8 8V22M4 6V22', '#ff9d3c', 5);

export function walrus(team: Team) {
  const t = TEAMS[team];
  const tusk = (x: number) =>
    big(blob(`${x - 13},-10* ${x + 13},-12* ${x + 12},34 ${x + 2},74* ${x - 12},36`), '#fff6e0', { s: 5, w: 7 });
  return giant({
    bones: { legB: { parent: 'crew', x: 60, y: -40 }, legF: { parent: 'crew', x: -64, y: -40 } },
    rest: { armB: -66, weapon: 112 },
    keys: {
      stepA: { legF: [-10, 10, -10], legB: 6 },
      stepB: { legB: [-10, 10, -10], legF: 6 },
    },
    parts: {
      ...arms(COAT, HIDE, GOLD),
      ...legs(
        big(blob('-40,-34 34,-36 52,-10 92,8 100,40* 56,30 40,40* 10,32 -16,40* -50,28 -56,-6'), HIDE, {
          s: 9,
          inner: line('M40 40L28 10M-14 40L-12 8', dark(HIDE, 0.4), 7),
        }),
      ),
      weapon: { layer: 9, art: put(anchor(t), 0, 0, 0, 0.86) },
      body: {
        layer: 40,
        art:
          big(
            blob('-134,10 -160,-70 -148,-156 -108,-226 -40,-258 40,-258 104,-228 140,-156 152,-66 126,12 70,52 -76,52'),
            HIDE,
            {
              s: 24,
              inner:
                flat(blob('-30,-220 40,-230 90,-160 96,-40 60,70 -10,70 -50,-30'), PALE) +
                line('M-4 -30Q20 -20 44 -30M0 0Q20 10 44 0', dark(PALE, 0.4), 7),
            },
          ) +
          big(blob('-108,-226 -50,-254* -30,-160 -46,-40 -76,48* -132,20 -162,-64 -148,-158'), COAT, {
            s: 12,
            inner: line('M-30 -260Q-20 -160 -36 -40L-66 60', GOLD, 15),
          }) +
          big(blob('104,-226 62,-252* 78,-150 78,-40 66,50* 128,16 156,-64 142,-158'), COAT, {
            s: 12,
            inner: line('M50 -260Q74 -150 70 -40L56 60', GOLD, 15),
          }) +
          each(
            [-140, -90, -40],
            (y) => solid(ell(-66, y, 9), GOLD, { s: 2, w: 5 }) + solid(ell(104, y, 9), GOLD, { s: 2, w: 5 }),
          ) +
          big(blob('-150,-44* 0,-10 150,-44* 146,-14 0,20 -148,-14*'), t, { s: 7, w: 7 }) +
          big(box(2, -32, 44, 42, 8), GOLD, { s: 5, w: 7, inner: flat(box(14, -20, 20, 18, 3), dark(GOLD, 0.5)) }),
      },
      head: {
        layer: 50,
        art: big(blob('-94,-40 -84,-106 -30,-142 42,-142 96,-106 110,-46 104,8 56,36 -4,40 -68,20'), HIDE, {
          s: 16,
          hl: [-56, -104, 14, 8, -35],
        }),
      },
      face: giantFace({
        eyes: [
          [4, -78, 16],
          [66, -80, 15],
        ],
        nose: [40, -52, 21, 15],
        skin: HIDE,
        brow: '#f4ede2',
        brows: 'M-24 -106L24 -96M50 -96L92 -108',
        angryBrows: 'M-24 -106L26 -88M48 -88L92 -106',
        under: flat(ell(-32, -42, 15, 9), '#ff7f6e', 0.45),
        mouth: (mood) =>
          (mood === 'fight' ? big(blob('6,6* 40,0 74,6* 66,44 40,52 14,42'), '#6b2436', { s: 0, w: 7 }) : '') +
          (mood === 'ko' ? tongue(40, 14) : '') +
          tusk(8) +
          tusk(74) +
          big(blob('40,-38* 74,-44 112,-28 116,4 84,20 52,12 40,-2* 26,14 -8,20 -36,4 -34,-28 4,-44'), PALE, {
            s: 8,
            w: 7,
          }) +
          each(
            [
              [-14, -12],
              [8, -18],
              [4, 2],
              [66, -18],
              [90, -12],
              [76, 2],
            ],
            ([x, y]) => flat(ell(x, y, 4), dark(PALE, 0.5)),
          ) +
          line('M-36 -4L-66 2M-32 8L-58 22M116 -4L142 2M112 8L134 22', INK, 5),
      }),
      hat: {
        layer: 60,
        art:
          put(gull(), -6, -196, -6) +
          big(blob('-72,-100* -64,-152 -20,-176 50,-176 92,-150 100,-100*'), HAT, { s: 8 }) +
          big(
            blob(
              '-134,-128* -96,-120 -20,-134 14,-166* 60,-134 120,-120 152,-132* 134,-84 66,-92 0,-92 -70,-84 -120,-90',
            ),
            HAT,
            {
              s: 12,
              hl: [-84, -112, 14, 5, 8],
              inner: line('M-140 -132Q-96 -114 -20 -130L14 -164L60 -130Q120 -114 156 -134', GOLD, 13),
            },
          ) +
          solid(ell(16, -118, 17), t, { s: 5, w: 6 }) +
          solid(poly('16,-130 20,-121 29,-120 22,-114 24,-105 16,-110 8,-105 10,-114 3,-120 12,-121'), GOLD, {
            s: 0,
            w: 0,
          }),
      },
    },
  });
}
