import { C } from '@content/interface/draw/colours';
import { CELL } from '@content/interface/draw/gears';
import { machineCase } from '@content/interface/draw/machine';
import { circle, clip, fill, group, line, roundRect } from '@content/interface/draw/svg';
import { dyed, P } from './dyes';

const W = 6 * CELL;
const H = 3 * CELL;
/** Where the case's middle lies from the board's upper left corner. */
const MIDDLE = { x: W / 2, y: 226 };
const RIM = { x: -24, y: -24, w: W + 48, h: H + 166 };

const checks = (size: number) => {
  const half = size / 2;
  const across = Array.from({ length: 13 }, (_, i) => `M${i * size - half / 2} -10h${half}V${H + 12}h${-half}Z`).join(
    '',
  );
  const down = Array.from({ length: 7 }, (_, i) => `M-12 ${i * size - half / 2}v${half}H${W + 12}v${-half}Z`).join('');
  return fill(across, '#ffffff', 'opacity=".13"') + fill(down, '#ffffff', 'opacity=".13"');
};

/** Straw is wound around the rim. */
const winding = () => {
  const { x, y, w, h } = RIM;
  const top = Array.from({ length: 26 }, (_, i) => `M${x + 34 + i * 24} ${y + 4}l-7 8`).join('');
  const side = Array.from(
    { length: 17 },
    (_, i) => `M${x + 4} ${y + 40 + i * 26}l8 -7M${x + w - 12} ${y + 40 + i * 26}l8 -7`,
  ).join('');
  const low = Array.from({ length: 26 }, (_, i) => `M${x + 34 + i * 24} ${y + h - 14}l-7 9`).join('');
  return line(top + side + low, 3.6, P.strawDark, 'opacity=".75"');
};

export const daisy = (x: number, y: number, r = 8) =>
  group(
    x,
    y,
    fill(
      Array.from({ length: 7 }, (_, i) => {
        const a = (i * 2 * Math.PI) / 7;
        return circle(r * 0.72 * Math.cos(a), r * 0.72 * Math.sin(a), r * 0.5);
      }).join(''),
      '#ffffff',
      `stroke="${C.ink}" stroke-width="5" paint-order="stroke" stroke-linejoin="round"`,
    ) + fill(circle(0, 0, r * 0.42), C.gold),
  );

/** The machine is a basket that somebody forgot in a meadow, with the cloth still in it. */
export const basketCase = () =>
  dyed(machineCase()) +
  group(
    -MIDDLE.x,
    -MIDDLE.y,
    clip(roundRect(-9, -7, W + 18, H + 18, 18), checks(CELL / 2)) +
      winding() +
      daisy(RIM.x + 15, H + 46) +
      daisy(RIM.x + RIM.w - 15, H + 46) +
      daisy(RIM.x + RIM.w - 15, H + 112),
  );
