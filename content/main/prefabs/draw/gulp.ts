import { C, QUALITY, type Quality } from '@content/interface/draw/colours';
import { circle, clip, fill, group, line, polygon, roundRect, shape, star } from '@content/interface/draw/svg';

/** Gulp, the chest that eats every gift and can't keep it down. The origin is the middle of his lips; 200 wide. */

/** From dark to light. */
export type Wood = readonly string[];
export const OAK: Wood = [C.woodDeep, C.woodDark, C.wood, C.woodLight];

const GUMS = '#7b2436';
const TOOTH = '#fffaf0';
const PINK = '#ff8f9c';
const INK = 8;

const tooth = (x: number, y: number, w: number, h: number) =>
  shape(
    polygon(
      [
        [x - w, y],
        [x + w, y],
        [x + w * 0.3, y + h],
        [x - w * 0.3, y + h],
      ],
      5,
    ),
    TOOTH,
    {
      ink: 6,
      dark: '#e8d9c0',
      dx: -2,
      dy: h > 0 ? -3 : 3,
    },
  );
/** A golden strap with a rivet. */
const strap = (x: number, y: number, h: number, rivet: number) =>
  shape(roundRect(x - 13, y, 26, h, 3), C.gold, { ink: 6, dark: C.goldDark, dx: -4, dy: 0 }) +
  fill(circle(x - 1, rivet, 4), C.goldDark);

const BOX = 'M-94 0H94V62Q94 94 62 94H-62Q-94 94 -94 62Z';
const LID = 'M-99 2V-30C-99 -76 -60 -100 0 -100C60 -100 99 -76 99 -30V2Z';

export const feet = (wood: Wood = OAK) =>
  [-46, 46]
    .map((x) => shape(`M${x - 30} 112C${x - 32} 84 ${x + 32} 84 ${x + 30} 112Z`, wood[1]!, { ink: INK, dark: wood[0] }))
    .join('');
export const body = (wood: Wood = OAK) =>
  [-62, -22, 22, 62].map((x) => tooth(x, 4, 15, -21)).join('') +
  shape(BOX, wood[2]!, {
    ink: INK,
    dark: wood[1],
    dx: -6,
    dy: -9,
    inside: line('M-94 33H94M-94 64H94', 4, wood[1]) + line('M-86 9H86', 6, wood[3], 'opacity=".8"'),
  }) +
  clip(BOX, strap(-60, -6, 110, 18) + strap(60, -6, 110, 18)) +
  line(BOX, INK);
export const lid = (wood: Wood = OAK) =>
  [-46, 46].map((x) => tooth(x, -4, 17, 25)).join('') +
  shape(LID, wood[3]!, {
    ink: INK,
    dark: wood[2],
    dx: -6,
    dy: -8,
    inside: line('M-99 -14H99', 5, wood[1]) + line('M-70 -74C-48 -90 -20 -93 4 -93', 7, '#fff', 'opacity=".6"'),
  }) +
  clip(LID, strap(-72, -110, 120, -4) + strap(72, -110, 120, -4)) +
  line(LID, INK) +
  shape(roundRect(-17, -25, 34, 34, 9), C.gold, { ink: 6, dark: C.goldDark, dx: -3, dy: -4 }) +
  fill(`${circle(0, -11, 5)}M-2.5 -10H2.5L4 0H-4Z`, C.ink);

export type Mood = 'open' | 'shut' | 'strain' | 'happy' | 'dizzy' | 'greedy';
const AT = 33;
const UP = -55;
const ball = (x: number, look: (x: number) => string) =>
  shape(circle(x, UP, 25), '#fff', { ink: 7, dark: '#dfe6ee', dx: -3, dy: -3 }) + look(x);
const both = (draw: (x: number, side: 1 | -1) => string) => draw(-AT, -1) + draw(AT, 1);
const pupil =
  (dx: number, dy: number, r = 12) =>
  (x: number) =>
    fill(circle(x + dx, UP + dy, r), C.ink) + fill(circle(x + dx - 4, UP + dy - 4, r * 0.33), '#fff');
const spiral = (x: number) => line(`M${x} ${UP}c5 -6 11 2 5 7c-7 6 -17 -1 -14 -10c4 -11 20 -11 24 1`, 4.5);
export const EYES: Record<Mood, () => string> = {
  open: () => both((x) => ball(x, pupil(2, 3))),
  greedy: () =>
    both((x) =>
      ball(x, (at) => fill(star(at, UP + 1, 17, 8, 5, -90, 2), C.gold, `stroke="${C.ink}" stroke-width="4"`)),
    ),
  dizzy: () => both((x) => ball(x, spiral)),
  shut: () => both((x) => line(`M${x - 20} ${UP - 2}Q${x} ${UP + 16} ${x + 20} ${UP - 2}`, 8)),
  happy: () => both((x) => line(`M${x - 20} ${UP + 8}Q${x} ${UP - 22} ${x + 20} ${UP + 8}`, 8)),
  strain: () =>
    both((x, side) => line(`M${x + 19 * side} ${UP - 17}L${x - 15 * side} ${UP}L${x + 19 * side} ${UP + 15}`, 9)),
};
export const blush = () => both((x, side) => fill(circle(x + 28 * side, -22, 13, 8), PINK, 'opacity=".75"'));

/** Hangs over the lower lip. */
export const tongue = () =>
  shape('M-32 -10H32V34C32 70 -32 70 -32 34Z', PINK, { ink: 7, dark: '#e2637a', dx: -4, dy: -5 }) +
  line('M0 0V32', 5, '#e2637a');

/** The inside of his mouth; what he is about to give away shines in its colour. */
export const throat = (gap: number, light?: Quality) => {
  const hole = roundRect(-86, -gap - 18, 172, gap + 44, 22);
  const glow = light && QUALITY[light];
  return (
    shape(hole, GUMS, { ink: INK, flat: true }) +
    clip(
      hole,
      glow
        ? fill(hole, glow.frame) +
            fill(circle(0, 6, 78, gap * 0.9 + 18), glow.picture) +
            fill(circle(0, 10, 44, gap * 0.6 + 10), '#fff')
        : fill(circle(0, 20, 60, gap * 0.5 + 8), '#a8384c'),
    )
  );
};

export interface GulpLook {
  /** How far the lid is up. */
  gap?: number;
  eyes?: Mood;
  light?: Quality;
  tongue?: boolean;
  blush?: boolean;
  /** In his mouth, behind the lower teeth. */
  inside?: string;
  /** Of the lid. */
  turn?: number;
  wood?: Wood;
  feet?: boolean;
}
export function gulp(look: GulpLook = {}): string {
  const { gap = 0, eyes = 'open', turn = 0, wood = OAK } = look;
  return (
    (look.feet === false ? '' : feet(wood)) +
    (gap ? throat(gap, look.light) : '') +
    (look.inside ?? '') +
    body(wood) +
    (look.tongue ? group(6, 8, tongue()) : '') +
    group(0, -gap, lid(wood) + EYES[eyes]() + (look.blush ? blush() : ''), 1, turn)
  );
}
