/*
 * Builds one boss as a figure from SVG fragments: a dog in coat and cap that holds a hydrant on a
 * pipe. The team's colour is looked up once and handed to the weapon and the medals, and the
 * finished parts go to giant, which adds skeleton, resting pose and movement. No bones, rest or
 * keys are passed, so the art has to fit the shared joints. Fragments are joined with +, and in
 * SVG a later one covers an earlier one, so the order of the terms is part of the drawing.
 */
import { TEAMS, type Team } from '../look';
import { blob, box, dark, each, ell, flat, INK, line, put, solid, star } from '../paint';
import { arms, big, giant, giantFace, legs, tongue } from './giant';

const FUR = '#e6b98c';
const PALE = '#fff0dc';
const COAT = '#7d8a4a';
const GOLD = '#ffc933';
const HYDRANT = '#f2b33a';

/** The street is wet where this stood. */
const hydrant = (t: string) =>
  big(box(-12, -96, 24, 152, 8), '#8b93a3', { s: 6, w: 8 }) +
  line('M26 -92Q40 -60 30 -38M-26 -94Q-46 -70 -40 -44', '#bfeaff', 9) +
  big(box(-52, -190, 104, 36, 12), HYDRANT, { s: 8, w: 7 }) +
  big(box(-34, -228, 68, 132, 12), HYDRANT, {
    hl: [-18, -204, 5, 12, 6],
    s: 12,
    inner: flat(box(-50, -138, 100, 16, 0), t),
  }) +
  big(blob('-34,-222* -30,-252 0,-268 30,-252 34,-222*'), t, { s: 8, hl: [-12, -248, 8, 5, -30] }) +
  solid(ell(0, -270, 10), GOLD, { s: 0, w: 6 }) +
  solid(ell(0, -172, 16), '#8b93a3', { s: 4, w: 6 }) +
  big(box(-44, -108, 88, 18, 6), dark(HYDRANT, 0.2), { s: 4, w: 7 });

/**
 * The ribbon spans y - 24 to y - 2, and the bone-shaped pendant is centred at y + 6 and shrunk to
 * 0.8. Its half height of 11 becomes 8.8, so it reaches up to about y - 2.8 and just covers the
 * ribbon's end. With a smaller scale or a lower centre a gap opens between the two.
 */
const medal = (x: number, y: number, t: string) =>
  solid(box(x - 8, y - 24, 16, 22, 2), t, { s: 0, w: 4.5 }) +
  put(
    solid(blob('-15,-5 -20,-11 -25,-5 -22,0 -25,5 -20,11 -15,5 15,5 20,11 25,5 22,0 25,-5 20,-11 15,-5'), PALE, {
      s: 2,
      w: 4.5,
    }),
    x,
    y + 6,
    -8,
    0.8,
  );

export function bulldog(team: Team) {
  const t = TEAMS[team];
  // Kept outside mouth because it is the same in every mood.
  const jowl = big(
    blob('38,-46* 72,-52 112,-34 130,0 122,40 96,48 72,30 38,14* 6,30 -22,48 -48,38 -54,0 -36,-34 4,-52'),
    PALE,
    { s: 9, w: 7 },
  );
  return giant({
    parts: {
      ...arms(COAT, PALE, GOLD),
      ...legs(
        big(blob('-44,-40 44,-40 46,8 40,34 -42,34 -48,6'), dark(COAT, 0.2)) +
          big(blob('-48,8* 46,8* 44,40 60,54 66,76* -52,76*'), '#4f4452', { s: 9, hl: [18, 50, 10, 5, 20] }),
      ),
      weapon: { layer: 9, art: hydrant(t) },
      body: {
        layer: 40,
        art:
          big(
            blob(
              '-120,-30 -146,-90 -158,-160 -124,-230 -44,-262 44,-262 122,-230 154,-160 138,-88 112,-22 60,14 -68,14',
            ),
            COAT,
            {
              s: 24,
              inner:
                line('M22 -260V20', dark(COAT, 0.5), 6) + line('M-150 -84H150', INK, 30) + line('M-150 -84H150', t, 17),
            },
          ) +
          big(box(0, -104, 44, 40, 8), GOLD, { s: 5, w: 7 }) +
          each([-190, -150, -30], (y) => solid(ell(42, y, 9), GOLD, { s: 2, w: 5 })) +
          medal(-68, -168, t) +
          medal(-26, -160, GOLD) +
          medal(-50, -122, t) +
          big(blob('-60,-252* 20,-200* 88,-252* 70,-214 24,-178* -30,-212'), t, { s: 6, w: 7 }),
      },
      head: {
        layer: 50,
        art:
          big(blob('-86,-84* -122,-112 -150,-96* -140,-58 -112,-44 -90,-50*'), dark(FUR, 0.25), { s: 7 }) +
          big(blob('-104,-50 -88,-114 -32,-144 42,-144 100,-112 116,-56 112,4 66,46 -4,48 -80,26'), FUR, {
            s: 16,
            inner:
              flat(blob('40,-160 110,-140 140,-60 104,-36 60,-50 40,-80'), PALE) +
              line('M26 -112Q36 -104 48 -112M24 -98Q36 -90 50 -98', dark(FUR, 0.4), 7),
          }),
      },
      face: giantFace({
        eyes: [
          [0, -72, 17],
          [76, -74, 16],
        ],
        nose: [39, -42, 25, 17],
        skin: '#c97f78',
        brow: dark(FUR, 0.6),
        brows: 'M-30 -100L22 -88M56 -88L104 -102',
        angryBrows: 'M-30 -100L24 -80M54 -80L104 -100',
        // The mouth goes down to 78 on 'fight' and to 56 otherwise. The tongue comes before the
        // jowl so that its root at y 24 is tucked under, while the teeth come after it because
        // they rise from 44 to -8 in front of it.
        mouth: (mood) =>
          big(
            blob(mood === 'fight' ? '-18,14* 38,6 94,14* 88,66 38,78 -10,66' : '-18,14* 38,6 94,14* 84,48 38,56 -6,48'),
            '#6b2436',
            { s: 0, w: 7 },
          ) +
          (mood === 'ko' ? tongue(38, 24) : '') +
          jowl +
          each([2, 74], (x) =>
            solid(blob(`${x - 12},44* ${x - 9},10 ${x},-8* ${x + 9},10 ${x + 12},44*`), '#fff', { s: 4, w: 6 }),
          ) +
          each(
            [
              [-22, -4],
              [-4, 10],
              [84, 8],
              [102, -6],
            ],
            ([x, y]) => flat(ell(x, y, 4), dark(PALE, 0.5)),
          ),
      }),
      hat: {
        layer: 60,
        art:
          big(blob('-112,-108* -132,-150 -118,-192 -30,-216 60,-214 132,-186 136,-146 112,-108*'), COAT, {
            s: 12,
            hl: [-72, -180, 20, 8, -16],
          }) +
          big(blob('-100,-88* -106,-128* 0,-146 110,-128* 108,-88* 10,-108'), t, { s: 6 }) +
          big(blob('0,-108* 70,-116 122,-104 146,-76* 90,-80 20,-84*'), '#4f4452', {
            s: 5,
            w: 8,
            hl: [84, -100, 18, 4, 12],
          }) +
          solid(star(5, 27, 13, 22, -164), GOLD, { s: 5, w: 6 }),
      },
    },
  });
}
