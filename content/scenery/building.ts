import { blob, box, dark, ell, INK, line, poly, type SolidStyle, solid } from '@content/figures/paint';

export const WOOD = '#c98846';
export const IRON = '#7f8b98';
export const GOLD = '#ffc933';
export const BONE = '#fff0cf';

/** Walls have a stronger line and a broader shadow than figures. */
export const wall = (d: string, colour: string, style: SolidStyle = {}) => solid(d, colour, { s: 9, w: 5.5, ...style });

/** The team's flag on its pole. */
export const pole = (x: number, y: number, height: number, t: string, length = 46) => {
  const top = y - height;
  return (
    line(`M${x} ${y}V${top}`, INK, 9) +
    line(`M${x} ${y}V${top}`, WOOD, 4) +
    solid(
      blob(
        `${x + 2},${top}* ${x + length * 0.45},${top - 3} ${x + length},${top + 3}* ${x + length * 0.8},${top + 13} ` +
          `${x + length},${top + 26}* ${x + length * 0.5},${top + 21} ${x + 2},${top + 25}*`,
      ),
      t,
      { s: 3, w: 4.5 },
    ) +
    solid(ell(x, top - 3, 5), GOLD, { s: 1, w: 4 })
  );
};

/** Joints of a stone wall, here and there. */
export function bricks(x: number, y: number, w: number, h: number, colour: string, dx = 26, dy = 15): string {
  let d = '';
  for (let row = 0, top = y; top < y + h; top += dy, row++) {
    for (let left = x + ((row % 2) * dx) / 2; left < x + w; left += dx) {
      if ((left * 7 + top * 13) % 5 < 2) d += `M${Math.round(left)} ${Math.round(top)}H${Math.round(left + dx * 0.6)}`;
    }
  }
  return line(d, dark(colour, 0.28), 3.5);
}

/** Outline of a round gate that stands on the ground; `w` is half its width. */
export const arch = (w: number, h: number) =>
  blob(`${-w},0* ${-w},${-h + w * 0.9} 0,${-h} ${w},${-h + w * 0.9} ${w},0*`);

export function battlement(x: number, y: number, w: number, count: number, h: number, colour: string): string {
  const step = w / (2 * count - 1);
  const teeth = Array.from({ length: count }, (_, i) => {
    const left = x + i * 2 * step;
    const gap = i < count - 1 ? ` ${left + step},${y + h * 0.5} ${left + 2 * step},${y + h * 0.5}` : '';
    return `${left},${y} ${left + step},${y}${gap}`;
  });
  return wall(poly(`${x},${y + h} ${teeth.join(' ')} ${x + w},${y + h}`), colour, { s: 4 });
}

/** A flat plank or step. */
export const slab = (x: number, y: number, w: number, h: number, colour: string, radius = 3) =>
  wall(box(x, y, w, h, radius), colour, { s: 3 });
