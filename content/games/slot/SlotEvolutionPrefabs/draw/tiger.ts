import { blob, box, each, ell, flat, INK, line, put, solid, tuft } from '@content/figures/paint';

// The machine is a tiger: he eats meat, chews, and out come soldiers. The origin is in the middle of the lane's lower
// edge, y counts down.

const FUR = '#ff9f3a';
const CREAM = '#fff1d4';
const STRIPE = '#5d3524';
const GUMS = '#e2586c';
const THROAT = '#5a1a2c';
const TOOTH = '#fffaf0';

/** The reels lie in here. */
export const MOUTH = { x: 0, y: 290, w: 500, h: 252 };
const LEFT = -MOUTH.w / 2;
const TOP = MOUTH.y - MOUTH.h / 2;
const BOTTOM = MOUTH.y + MOUTH.h / 2;

const mirror = (art: string) => `<g transform="scale(-1 1)">${art}</g>`;
const both = (art: string) => art + mirror(art);

const ear = put(
  solid(ell(0, 0, 66, 64), FUR, { s: 9, w: 7, inner: flat('M-70 -20Q-30 -66 40 -70L10 -40Q-30 -38 -52 8Z', STRIPE) }) +
    flat(ell(3, 14, 38, 36), '#ffc3a4'),
  266,
  42,
  0,
);

const HEAD = blob(
  '-372,214 -366,134 -316,64 -214,22 -90,-2 0,-8 90,-2 214,22 316,64 366,134 372,214 392,300 378,400 330,520 0,560 -330,520 -378,400 -392,300',
);
const stripes =
  both(
    flat('M392 132Q318 128 286 150Q322 170 392 164Z', STRIPE) +
      flat('M392 208Q330 204 300 226Q330 244 392 238Z', STRIPE) +
      flat('M392 286Q334 284 306 304Q334 322 392 314Z', STRIPE) +
      flat('M392 362Q330 362 300 382Q330 398 392 392Z', STRIPE) +
      flat('M58 -30H98Q92 -6 66 14Q52 -4 58 -30Z', STRIPE),
  ) + flat('M-20 -30H20Q24 22 0 56Q-24 22 -20 -30Z', STRIPE);

/** Everything behind the reels. */
export const tigerHead = (): string =>
  both(ear) +
  solid(HEAD, FUR, { s: 12, w: 7, inner: stripes }) +
  solid(
    tuft(
      '-262,178 -196,138 -92,132 0,146 92,132 196,138 262,178 292,250 300,330 280,410 226,446 100,452* -100,452* -226,446 -280,410 -300,330 -292,250',
      0.06,
    ),
    CREAM,
    { s: 9, w: 5 },
  ) +
  solid(box(LEFT - 13, TOP - 13, MOUTH.w + 26, MOUTH.h + 26, 52), GUMS, { s: 0, w: 7 }) +
  flat(box(LEFT, TOP, MOUTH.w, MOUTH.h, 40), THROAT);

const fang = (x: number, y: number, up: boolean, size = 1) =>
  put(solid('M-24 -6H24Q24 30 5 60Q0 66 -5 60Q-24 30 -24 -6Z', TOOTH, { s: 7, w: 6 / size }), x, y, up ? 180 : 0, size);

/** Lies over the reels: lips, teeth, nose, whiskers. */
export const tigerTeeth = (): string =>
  line(box(LEFT - 2, TOP - 2, MOUTH.w + 4, MOUTH.h + 4, 42), INK, 7) +
  fang(-202, TOP - 3, false) +
  fang(202, TOP - 3, false) +
  fang(-170, BOTTOM + 3, true, 0.78) +
  fang(170, BOTTOM + 3, true, 0.78) +
  both(
    solid(`M${LEFT - 22} ${MOUTH.y - 17}L${LEFT + 14} ${MOUTH.y}L${LEFT - 22} ${MOUTH.y + 17}Z`, '#ffc933', {
      s: 0,
      w: 6,
    }),
  ) +
  both(line('M306 196Q340 186 372 188M308 218Q342 216 374 226', INK, 4.5)) +
  solid(ell(0, 138, 46, 31), '#ff8795', { s: 7, w: 6.5, hl: [-15, 124, 12, 6, -14] });

export type TigerMood = 'hungry' | 'blink' | 'curious' | 'thrilled' | 'happy';

/** The right eye; `look` moves the pupil towards the nose and down. */
function eye(mood: TigerMood): string {
  const [x, y] = [112, 76];
  if (mood === 'blink') return line(`M${x - 40} ${y + 4}Q${x} ${y + 26} ${x + 40} ${y + 4}`, INK, 9);
  if (mood === 'happy') return line(`M${x - 40} ${y + 20}Q${x} ${y - 36} ${x + 40} ${y + 20}`, INK, 12);
  const wide = mood === 'thrilled';
  const pupil = wide ? 12 : 23;
  const [px, py] = [x - (wide ? 2 : 8), y + (wide ? 14 : 13)];
  const lid =
    mood !== 'hungry'
      ? ''
      : `<g transform="rotate(-7 ${x} ${y})">${flat(`M${x - 60} ${y - 70}H${x + 60}V${y - 26}H${x - 60}Z`, FUR)}${line(`M${x - 60} ${y - 26}H${x + 60}`, INK, 7)}</g>`;
  return solid(ell(x, y, 46, wide ? 54 : 47), '#fff', {
    s: 6,
    w: 7,
    inner:
      flat(ell(px, py, pupil, pupil * 1.12), INK) +
      flat(ell(px - pupil * 0.34, py - pupil * 0.42, pupil * 0.36), '#fff') +
      flat(ell(px + pupil * 0.36, py + pupil * 0.44, pupil * 0.18), '#fff') +
      lid,
  });
}
const BROWS: Record<TigerMood, string> = {
  hungry: 'M72 20Q108 0 156 22',
  blink: 'M72 24Q108 6 156 28',
  curious: 'M68 12Q104 -20 160 0',
  thrilled: 'M72 14Q112 -4 152 18',
  happy: 'M74 24Q112 8 150 24',
};
const browAndEye = (mood: TigerMood): string =>
  flat(ell(112, 71, 62, 57), FUR) + eye(mood) + line(BROWS[mood], STRIPE, 15);
/** Both eyes with their brows, on fur that hides another pair below. Who is curious lifts one brow. */
export const tigerEyes = (mood: TigerMood): string =>
  mood === 'curious'
    ? mirror(browAndEye('hungry')) + line(BROWS.hungry, FUR, 23) + browAndEye(mood)
    : both(browAndEye(mood));

/** Runs down his temples while the last reel makes up its mind. */
export const sweat = (): string =>
  solid('M0 -17Q17 8 0 15Q-17 8 0 -17Z', '#a9e4ff', { s: 4, w: 4.5, hl: [-4, 6, 2, 4] });

const claw = (x: number) => solid(`M${x - 8} 40Q${x} 72 ${x + 8} 40Z`, TOOTH, { s: 0, w: 4.5 });
/** Lies on the counter. */
export const paw = (): string =>
  each([-34, 0, 34], claw) +
  solid(tuft('-62,-60* 62,-60* 66,10 50,44 18,46 -16,46 -50,44 -66,10', 0.16), FUR, {
    s: 8,
    w: 6.5,
    inner:
      flat('M-70 -44Q-20 -30 -10 -20Q-30 -10 -70 -14Z', STRIPE) + flat('M70 -44Q20 -30 10 -20Q30 -10 70 -14Z', STRIPE),
  }) +
  line('M-17 44V26M17 44V26', INK, 5);
