import { TEAMS, type Team } from '../look';
import { blob, box, dark, each, ell, flat, INK, light, line, poly, put, solid } from '../paint';
import { arms, big, giant, giantFace, legs, tongue } from './giant';

const FUR = '#f0bd6e';
const PALE = '#ffe9c0';
const GOLD = '#ffc933';
const STONE = '#e9dcc0';
const ROPE = '#c79355';

/** A temple lost this column. It makes a fine scratching post. */
const column = (t: string) =>
  big(box(-24, -196, 48, 250, 6), STONE, {
    hl: [-13, -30, 4, 14],
    inner: line('M-8 -200V60M8 -200V60', dark(STONE, 0.3), 5),
  }) +
  big(box(-29, -150, 58, 92, 8), ROPE, {
    s: 9,
    w: 7,
    inner:
      line('M-34 -136L34 -144M-34 -120L34 -128M-34 -104L34 -112M-34 -88L34 -96M-34 -72L34 -80', dark(ROPE, 0.4), 5) +
      line('M-12 -140L-16 -96M2 -136L0 -92M16 -132L16 -96', PALE, 6),
  }) +
  big(blob('-26,-190* -50,-216 -46,-236* 46,-236* 50,-216 26,-190*'), t, {
    s: 9,
    w: 7,
    inner: line('M-22 -190L-28 -240M0 -190V-240M22 -190L28 -240', GOLD, 8),
  }) +
  big(box(-54, -252, 108, 20, 6), STONE, { s: 6, w: 7 });

/** A sphinx without a nose has to be careful. */
const plaster = () =>
  put(
    solid(box(-27, -10, 54, 20, 9), '#ffd9b8', { s: 4, w: 6, inner: flat(box(-10, -12, 20, 24, 2), '#f2b58e') }) +
      each([-4, 4], (x) => flat(ell(x, -3, 2), INK) + flat(ell(x, 4, 2), INK)),
    40,
    -40,
    -10,
  );

const whiskers = 'M-34 -24L-78 -34M-34 -14L-80 -10M88 -26L128 -38M88 -16L130 -14';

export function sphinx(team: Team) {
  const t = TEAMS[team];
  const stripes = (d: string) => line(d, t, 15);
  return giant({
    bones: { tail: { parent: 'body', x: -104, y: -22 } },
    rest: { tail: 0 },
    keys: { breath: { tail: 9 }, stepA: { tail: 12 }, stepB: { tail: -12 }, windup: { tail: 26 }, hit: { tail: -22 } },
    parts: {
      tail: {
        layer: 5,
        art:
          line('M10 0Q-70 14 -82 -42Q-88 -86 -58 -100', INK, 46) +
          line('M10 0Q-70 14 -82 -42Q-88 -86 -58 -100', FUR, 30) +
          line('M-84 -56Q-84 -80 -68 -94', dark(FUR, 0.4), 30),
      },
      ...arms(FUR, PALE, GOLD),
      ...legs(
        big(blob('-44,-40 44,-40 50,8 42,44 -42,44 -50,6'), FUR) +
          big(blob('-50,76* -54,48 -24,32 26,34 58,50 64,76*'), PALE, {
            s: 9,
            inner: line('M8 80V56M32 80V58', dark(PALE, 0.5), 6),
          }),
      ),
      weapon: { layer: 9, art: column(t) },
      body: {
        layer: 40,
        art:
          big(
            blob(
              '-128,-24 -146,-86 -138,-160 -104,-226 -40,-256 40,-256 100,-226 134,-160 140,-84 120,-20 70,12 -76,12',
            ),
            FUR,
            {
              s: 24,
              inner:
                flat(blob('-34,-150 40,-176 104,-140 116,-66 80,24 0,28 -48,-24'), PALE) +
                line('M-150 -110L-112 -116M-152 -80L-114 -88M-146 -50L-112 -60', dark(FUR, 0.35), 10) +
                line('M34 -50Q40 -42 48 -50', dark(PALE, 0.5), 7),
            },
          ) +
          big(blob('-106,-226* 0,-206 104,-226* 118,-182 60,-150 -4,-142 -70,-152 -122,-184'), GOLD, {
            s: 8,
            inner: line('M-116 -196Q0 -152 116 -196', t, 13) + line('M-100 -172Q0 -130 104 -172', '#6fc7a0', 9),
          }),
      },
      head: {
        layer: 50,
        art:
          big(
            blob(
              '-76,-120* -128,-70 -138,20 -126,84* -92,92 -58,84* -56,0 70,0* 72,84* 104,92 134,80* 140,10 124,-70 84,-126*',
            ),
            GOLD,
            {
              s: 9,
              inner: stripes(
                'M-150 -54L-60 -64M-152 -24L-58 -34M-154 6L-56 -4M-150 36L-52 28M-146 66L-50 60M60 -64L150 -54M60 -34L152 -24M60 -4L152 6M62 28L150 36M62 60L150 66',
              ),
            },
          ) +
          big(blob('-96,-34 -84,-96 -34,-130 40,-132 92,-100 108,-40 100,4 56,36 -8,38 -70,16'), FUR, {
            s: 14,
            inner: flat(blob('-20,-20 40,-40 100,-18 96,50 -10,50'), PALE),
          }) +
          line('M-98 -20L-76 -22M-94 0L-74 -6', dark(FUR, 0.35), 9),
      },
      face: giantFace({
        eyes: [
          [2, -70, 19],
          [66, -72, 17],
        ],
        skin: FUR,
        brow: dark(FUR, 0.55),
        brows: 'M-26 -101L24 -88M50 -88L94 -104',
        angryBrows: 'M-26 -99L26 -82M48 -82L94 -100',
        under:
          line('M-18 -62L-40 -56M84 -64L104 -60', INK, 8) +
          flat(ell(-34, -36, 15, 9), '#ff7f6e', 0.45) +
          line(whiskers, INK, 5),
        mouth: (mood) =>
          (mood === 'fight'
            ? big(blob('4,-18* 40,-22 76,-18* 74,14 40,28 8,12'), '#6b2436', { s: 0, w: 7 }) +
              each([16, 62], (x) => solid(poly(`${x - 7},-20 ${x},2 ${x + 7},-20`), '#fff', { s: 0, w: 5 }))
            : line('M8 -14Q24 2 40 -14Q56 2 72 -14', INK, 8)) +
          (mood === 'ko' ? tongue(40, -8) : '') +
          plaster(),
      }),
      hat: {
        layer: 60,
        art:
          each(
            [
              [-62, -124, -24],
              [72, -126, 24],
            ],
            ([x, y, turn]) =>
              put(
                big(poly('-30,10 0,-58 30,10'), FUR, {
                  s: 7,
                  w: 8,
                  inner: flat(poly('-12,10 0,-30 12,10'), '#ffb7a4'),
                }),
                x,
                y,
                turn,
              ),
          ) +
          big(blob('-104,-70* -92,-124 -36,-158 44,-158 98,-128 116,-74* 70,-104 10,-112 -56,-100'), GOLD, {
            s: 8,
            hl: [-56, -124, 14, 7, -32],
            inner: stripes('M-66 -170L-60 -90M-28 -176L-24 -90M12 -176V-90M50 -176L48 -90M88 -160L80 -90'),
          }) +
          big(blob('-104,-62* -104,-80* 6,-124 116,-82* 116,-64* 6,-104'), light(GOLD, 0.4), { s: 0, w: 6 }) +
          big(blob('0,-108* -8,-138 10,-166 30,-150 20,-132 24,-108*'), '#5fc28e', { s: 5, w: 7 }) +
          flat(ell(16, -148, 4.5), INK),
      },
    },
  });
}
