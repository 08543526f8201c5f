import { C } from '@content/interface/draw/colours';
import { ROPE, rope } from '@content/interface/draw/machine';
import { circle, fill, glint, line, picture, polygon, roundRect, shape } from '@content/interface/draw/svg';

/** The claw is a tin crab: it looks down on what it wants. Its hinges lie HINGE below the middle. */
const strut = (x: number) => line(`M${x * 0.8} 20L${x} 50`, 17) + line(`M${x * 0.8} 20L${x} 50`, 7, C.steel);
const head = (eyes: string) =>
  strut(-18.6) +
  strut(18.6) +
  shape(roundRect(-11, -66, 22, 24, 6), C.steel, { ink: 5, dark: C.steelDark, dx: -3, dy: -2 }) +
  line('M-11 -54H11', 4) +
  shape('M-47 20C-51 -26 -28 -46 0 -46C28 -46 51 -26 47 20Q0 33 -47 20Z', C.gold, { ink: 5.5, dark: C.goldDark }) +
  line('M-46 9Q0 23 46 9', 4) +
  eyes +
  fill(circle(-30, -1, 6, 4) + circle(30, -1, 6, 4), '#ff8a5c', 'opacity=".6"') +
  fill(circle(0, 0, 6.5, 5.5), '#ff9d87') +
  glint(-24, -30, 4.5, 9, -38);

const eye = (x: number) =>
  fill(circle(x, -13, 12), C.ink) +
  fill(circle(x, -13, 8.5), '#fff') +
  fill(circle(x + (x < 0 ? 2 : -2), -9.5, 4.5), C.ink);
const glad = (x: number) => line(`M${x - 8} -11Q${x} -23 ${x + 8} -11`, 5);
/** Big eyes for what it has just lost. */
const sorry = (x: number) =>
  fill(circle(x, -12, 13, 14), C.ink) +
  fill(circle(x, -12, 9.5, 10.5), '#fff') +
  fill(circle(x, -6, 4.5), C.ink) +
  line(x < 0 ? 'M-27 -27L-13 -33' : 'M27 -27L13 -33', 4.5);

// The right finger as it stands open; the hinge is the picture's middle.
const ARM = 'M0 0C12 -20 36 -24 40 -6C43 14 43 44 40 72';
const finger = () =>
  line(ARM, 20) +
  line(ARM, 10, C.steel) +
  line('M11 -10C18 -16 29 -16 33 -8', 3.5, '#eef3f7') +
  shape(
    polygon(
      [
        [49, 54],
        [46, 84],
        [36, 97],
        [29, 90],
        [31, 54],
      ],
      6,
    ),
    C.foe,
    { ink: 4.5, dark: C.foeDark, dx: -3, dy: -3 },
  ) +
  shape(circle(0, 0, 9), C.steel, { ink: 4.5, dark: C.steelDark, dx: -2, dy: -2 }) +
  fill(circle(0, 0, 2.6), C.ink);

export default {
  'claw/head': picture(112, 144, head(eye(-15) + eye(15)), { page: 'cabinet', trim: false }),
  'claw/head-glad': picture(112, 144, head(glad(-15) + glad(15)), { page: 'cabinet', trim: false }),
  'claw/head-sorry': picture(112, 144, head(sorry(-15) + sorry(15)), { page: 'cabinet', trim: false }),
  'claw/finger': picture(110, 210, finger(), { page: 'cabinet', trim: false }),
  'claw/rope': picture(12, ROPE, rope(12), { trim: false, page: 'cabinet' }),
};
