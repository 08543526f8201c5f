import { C } from '@content/interface/draw/colours';
import { circle, clip, fill, line, roundRect, shape } from '@content/interface/draw/svg';

// A mole in a drill. The end of its rope is the picture's middle; it is lowered by the helmet.

const FUR = '#6f6a86';
const body = (eyes: string) =>
  shape('M-31 30C-38 -6 -28 -30 0 -32C28 -30 38 -6 31 30Z', FUR, { ink: 5.5 }) +
  shape(circle(0, 14, 20, 15), '#f4d9c6', { ink: 0, dx: -2, dy: -3 }) +
  line('M-19 14L-32 10M-18 20L-31 22M19 14L32 10M18 20L31 22', 3, '#fff6e6') +
  eyes +
  shape('M-35 -10C-34 -38 -18 -46 0 -46C18 -46 34 -38 35 -10Q0 -22 -35 -10Z', C.gold, { ink: 5.5, dark: C.goldDark }) +
  shape(circle(0, -27, 10), '#fff8d0', { ink: 4.5, flat: true }) +
  line('M0 -46V-52', 10);
const drill = (turn: number) => {
  const cone = 'M-27 34Q0 46 27 34L6 76Q0 84 -6 76Z';
  return (
    shape(cone, C.steel, { ink: 5.5, dark: C.steelDark }) +
    clip(
      cone,
      [0, 1, 2, 3]
        .map((i) => line(`M-34 ${36 + turn + i * 15}Q0 ${52 + turn + i * 15} 34 ${34 + turn + i * 15}`, 4.5, '#7c8a9a'))
        .join(''),
    ) +
    shape(roundRect(-31, 28, 62, 13, 6.5), C.gold, { ink: 5, dark: C.goldDark, dx: -2, dy: -3 })
  );
};
const nose =
  fill(circle(0, 7, 9.5, 7.5), C.ink) +
  fill(circle(0, 7, 7, 5.2), '#ff8f86') +
  fill(circle(-2.5, 5, 2.4, 1.7), '#fff', 'opacity=".85"');
const asleep = line('M-21 2Q-16 7 -11 2M11 2Q16 7 21 2', 4) + nose;
const awake =
  fill(circle(-16, 1, 5) + circle(16, 1, 5), C.ink) +
  fill(circle(-17.5, -1, 1.8) + circle(14.5, -1, 1.8), '#fff') +
  nose;

const paw = (x: number, y: number, turn: number) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${line('M-7 8V17M0 10V20M7 8V17', 8)}${line('M-7 8V16M0 10V19M7 8V16', 3.5, C.paper)}${shape(circle(0, 0, 13, 12), '#ffb7a3', { ink: 4.5, dx: -2, dy: -2 })}</g>`;

/** On the way up it shows its paws, arms wide; each half is a picture of its own. */
export const half = (side: -1 | 1) => {
  const keep = side < 0 ? 'M-90 -90H0V110H-90Z' : 'M0 -90H90V110H0Z';
  const arm =
    line(`M${side * 26} 16C${side * 44} 16 ${side * 54} 4 ${side * 56} -14`, 24) +
    line(`M${side * 26} 16C${side * 44} 16 ${side * 54} 4 ${side * 56} -14`, 13, FUR);
  return arm + paw(side * 57, -24, 180 + side * 12) + clip(keep, body(awake) + drill(4));
};

const paws = paw(-27, 32, 0) + paw(27, 32, 0);
const scratches = 'M-38 56L-48 63M38 56L48 63M-28 76L-35 85M28 76L35 85';
export const sleeping = (): string => body(asleep) + drill(0) + paws;
export const drilling = (): string => body(awake) + drill(7) + paws + line(scratches, 5, '#fff3d6');
