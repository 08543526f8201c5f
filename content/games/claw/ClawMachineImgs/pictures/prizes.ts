import { soldier } from '@content/figures/Figure';
import { C } from '@content/interface/draw/colours';
import { glow } from '@content/interface/draw/effects';
import { circle, fill, glint, line, picture, polygon, roundRect, shape } from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';
import { BOX, STONE } from '@/games/claw/rules/plan';
import { toy } from '../draw/toy';

const box = () => {
  const { w, h } = BOX;
  const ribbon =
    fill(`M-8 ${-h / 2}H8V${h / 2}H-8Z`, C.gold) + line(`M-8 ${-h / 2}V${h / 2}M8 ${-h / 2}V${h / 2}`, 3.5);
  return (
    shape(roundRect(-w / 2, -h / 2, w, h, 7), '#2fb7b0', { ink: 5, inside: ribbon }) +
    line(`M${-w / 2} -9H${w / 2}`, 3.5) +
    shape('M0 -24C-8 -24 -27 -24 -25 -36C-22 -46 -5 -40 0 -26C5 -40 22 -46 25 -36C27 -24 8 -24 0 -24Z', C.gold, {
      ink: 4.5,
      dark: C.goldDark,
      dx: -2,
      dy: -3,
    }) +
    glint(-20, -18, 3, 6, -8)
  );
};

/** Nobody wants it, and it knows. */
const stone = () =>
  shape(
    polygon(
      STONE.map(([x, y]) => [x, -y]),
      8,
    ),
    '#a9a6ad',
    { ink: 5, dark: '#7f7a88' },
  ) +
  fill(circle(18, 14, 5) + circle(-20, -12, 4) + circle(10, 22, 3), '#8f8b97') +
  line('M-13 -9L-3 -6M16 -9L6 -6', 4) +
  fill(circle(-6, 0, 3.6) + circle(9, 0, 3.6), C.ink) +
  line('M-5 12Q2 7 9 12', 3.5) +
  glint(-14, -18, 3.5, 7, -20);

export default {
  ...Object.fromEntries(
    Array.from({ length: 18 }, (_, i): [string, Picture] => [
      `toy/${i + 1}`,
      picture(116, 140, toy(soldier(i + 1), (i % 3) + 1), { page: 'toys' }),
    ]),
  ),
  'prize/light': picture(150, 150, glow(72, '#fff3a0') + line(circle(0, 0, 46), 7, '#fff6c4'), { page: 'toys' }),
  'prize/box': picture(84, 100, box(), { page: 'toys' }),
  'prize/stone': picture(90, 84, stone(), { page: 'toys' }),
};
