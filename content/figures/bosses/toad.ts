import { TEAMS, type Team } from '../look';
import { blob, box, dark, each, ell, flat, INK, light, line, put, solid } from '../paint';
import { arms, big, giant, giantFace, legs, tongue } from './giant';

const SKIN = '#86c25c';
const PALE = '#e6f2b4';
const STEEL = '#565a72';
const GOLD = '#ffc933';

const fly = () =>
  solid(ell(-9, -9, 11, 7), '#e9f7ff', { s: 0, w: 4 }) +
  solid(ell(9, -10, 11, 7), '#e9f7ff', { s: 0, w: 4 }) +
  solid(ell(0, 3, 10, 12), '#4a4458', { s: 0, w: 4 }) +
  flat(ell(-4, -3, 3.4), '#fff') +
  flat(ell(5, -3, 3.4), '#fff');

/** No knight is more feared among flies. */
const swatter = (t: string) =>
  big(box(-8, -110, 16, 168, 8), GOLD, { s: 5, w: 7 }) +
  big(box(-60, -262, 120, 156, 26), t, {
    s: 10,
    inner:
      line('M-36 -270V-100M-12 -270V-100M12 -270V-100M36 -270V-100', dark(t, 0.45), 7) +
      line('M-70 -238H70M-70 -212H70M-70 -186H70M-70 -160H70M-70 -134H70', dark(t, 0.45), 7),
    hl: [-40, -240, 7, 12, 30],
  }) +
  put(fly(), 84, -276, 20);

export function toad(team: Team) {
  const t = TEAMS[team];
  const plate = (d: string, shine: readonly number[]) => big(d, STEEL, { hl: shine, s: 12 });
  const limbs = arms(SKIN, PALE, STEEL);
  const pauldron =
    plate(blob('-54,14* -58,-30 -28,-64 14,-66 50,-40 56,12* 0,26'), [-26, -40, 12, 7, -35]) + flat(ell(0, 6, 7), GOLD);
  for (const name of ['armB', 'armF']) limbs[name].art += pauldron;
  return giant({
    bones: {
      head: { parent: 'body', x: 20, y: -158 },
      armB: { parent: 'body', x: 134, y: -150 },
      armF: { parent: 'body', x: -140, y: -150 },
      legB: { parent: 'crew', x: 84, y: -76 },
      legF: { parent: 'crew', x: -88, y: -76 },
    },
    parts: {
      ...limbs,
      ...legs(
        big(blob('-50,-36 40,-40 58,0 50,50 -40,52 -62,8'), SKIN, {
          inner: each([-30, -8], (x) => flat(ell(x, 0, 8, 7), dark(SKIN, 0.3))),
        }) + big(blob('-58,76* -44,48 -10,38 20,46* 36,34 52,50* 74,44 84,76*'), PALE, { s: 8 }),
      ),
      weapon: { layer: 9, art: swatter(t) },
      body: {
        layer: 40,
        art:
          big(
            blob(
              '-150,-20 -176,-84 -162,-154 -110,-204 -30,-222 40,-222 114,-202 162,-152 174,-82 146,-16 80,18 -84,18',
            ),
            SKIN,
            {
              s: 24,
              inner: flat(blob('-70,-60 40,-90 140,-50 120,30 -60,30'), PALE),
            },
          ) +
          plate(
            blob('-158,-150* -100,-206 0,-222 110,-204 160,-148* 166,-90 120,-66 10,-44* -110,-66 -168,-92'),
            [-100, -160, 22, 9, -32],
          ) +
          line('M8 -214V-50', dark(STEEL, 0.6), 7) +
          each([-120, -70, 78, 126], (x) => flat(ell(x, x < 0 ? -88 : -90, 7), GOLD)) +
          big(blob('-150,-44* 0,-14 152,-44* 152,-8 60,18* 40,56 10,62* -16,44 -30,20* -110,8 -152,-8'), t, {
            s: 10,
            inner: line('M-156 -32Q0 0 158 -32', GOLD, 10),
          }),
      },
      head: {
        layer: 50,
        art: big(
          blob('-140,-30 -132,-92 -78,-134 20,-142 104,-130 150,-84 156,-28 120,22 40,42 -40,40 -112,18'),
          SKIN,
          {
            s: 18,
            inner:
              flat(blob('-100,0 20,-16 156,-4 130,60 -90,60'), PALE) +
              each(
                [
                  [-112, -50, 9],
                  [-92, -74, 7],
                  [-104, -24, 6],
                ],
                ([x, y, r]) => flat(ell(x, y, r), dark(SKIN, 0.3)),
              ),
          },
        ),
      },
      face: giantFace({
        layer: 62,
        eyes: [
          [-8, -140, 27],
          [82, -142, 25],
        ],
        nose: [46, -70, 19, 13],
        skin: SKIN,
        brow: dark(SKIN, 0.6),
        brows: 'M-44 -168L22 -160M54 -162L118 -172',
        angryBrows: 'M-44 -170L26 -148M50 -148L118 -172',
        under: flat(ell(-58, -44, 17, 10), '#ff7f6e', 0.45),
        mouth: (mood) =>
          (mood === 'fight'
            ? big(blob('-84,-32* 20,-20 138,-36* 124,24 30,40 -64,22'), '#6b2436', {
                s: 0,
                w: 7,
                inner: flat(ell(40, 34, 50, 24), '#ff8f8f'),
              })
            : line('M-90 -30Q20 14 140 -34', INK, 9)) + (mood === 'ko' ? tongue(40, -8) : ''),
      }),
      hat: {
        layer: 60,
        art:
          big(blob('-30,-186* -56,-214 -66,-262 -36,-306* -20,-270 10,-290* 14,-240 24,-190*'), t, {
            s: 9,
            inner: line('M-10 -190Q-34 -230 -32 -286', dark(t, 0.4), 6),
          }) +
          plate(
            blob(
              '-146,-44* -146,-108 -90,-162 0,-186 70,-184 134,-152 160,-98 160,-50* 120,-96 40,-112 -40,-110 -112,-88',
            ),
            [-92, -132, 22, 10, -38],
          ) +
          each([-122, 138], (x) => flat(ell(x, -78, 7), GOLD)) +
          line('M10 -186V-116', light(STEEL, 0.3), 10),
      },
    },
  });
}
