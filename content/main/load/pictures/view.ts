import { C } from '@content/interface/draw/colours';
import { gearOutline } from '@content/interface/draw/gears';
import { icon } from '@content/interface/draw/icons';
import { skyOf } from '@content/interface/draw/sky';
import { circle, fill, group, line, picture, shape, wedges } from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';
import { WHEEL } from '../sizes';

const TEETH = 24;
const FACE = '#d79a55';
const DARK = '#a86a32';
const DEEP = '#8a5429';

const around = (count: number, draw: (turn: number) => string) =>
  Array.from({ length: count }, (_, i) => `<g transform="rotate(${(i * 360) / count})">${draw(i)}</g>`).join('');

/** The wheel of ages: wood with grass on its teeth, boards in three rings. */
function wheel(): string {
  const outline = gearOutline(0, { tip: WHEEL - 8, root: WHEEL - 40, teeth: TEETH, rootWidth: 58, tipWidth: 50 });
  const ring = (r: number, width: number, colour: string) => line(circle(0, 0, r), width, colour);
  const wood = fill(circle(0, 0, WHEEL - 34), FACE) + ring(WHEEL - 40, 16, '#6bb53a');
  const boards = [
    { from: 68, to: 190, count: 24, turn: 0 },
    { from: 190, to: 330, count: 16, turn: 8 },
    { from: 330, to: 500, count: 10, turn: 3 },
  ].map(({ from, to, count, turn }) => {
    const joints = around(count, () => line(`M0 ${from - WHEEL}V${to - WHEEL}`, 5, DARK));
    return `<g transform="rotate(${turn})">${joints}</g>${ring(WHEEL - to, 6, DARK)}`;
  });
  const studs = around(TEETH, () =>
    group(
      0,
      94 - WHEEL,
      fill(circle(0, 3, 10), DEEP) + fill(circle(0, 0, 9), C.gold) + fill(circle(-3, -3, 3), '#fff'),
    ),
  );
  return (
    shape(outline, C.grass, { ink: 13, flat: true, inside: wood }) +
    ring(WHEEL - 66, 7, C.ink) +
    boards.join('') +
    `<g transform="rotate(${180 / TEETH})">${studs}</g>`
  );
}

const cloud = () => {
  const puffs =
    circle(-52, 4, 34) + circle(-10, -14, 46) + circle(42, 0, 38) + circle(78, 12, 24) + circle(-84, 14, 22);
  return fill(puffs, '#fff') + fill('M-106 14H102C100 32 88 36 78 36H-84C-98 36 -106 28 -106 14Z', '#e4f5ff');
};

export default {
  sky: skyOf(['#64c3ff', '#c6f1ff', '#fff6d8']),
  wheel: picture(2 * WHEEL, 2 * WHEEL, wheel(), { scale: 0.9, alone: true }),
  /** Where one sees the wheel's middle. */
  hub: picture(
    90,
    90,
    shape(circle(0, 0, 34), C.gold, { ink: 6, dx: -4, dy: -4, dark: C.goldDark }) + fill(circle(0, 0, 12), C.ink),
    { page: 'view' },
  ),
  cloud: picture(220, 110, group(0, 6, cloud()), { scale: 1, page: 'view' }),
  retry: picture(60, 60, icon('refresh', 0, 0, 56), { page: 'view' }),
  rays: picture(640, 640, fill(wedges(0, 0, 318, 14), '#fff'), { scale: 0.5, page: 'view' }),
} satisfies Record<string, Picture>;
