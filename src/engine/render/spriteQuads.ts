/** A picture as the renderer sees it: in units, its own upper left corner at 0, 0, y down. */
export interface PictureBox {
  width: number;
  height: number;
  /** What trimming has left of it. */
  left: number;
  top: number;
  right: number;
  bottom: number;
  /** Borders that keep their size: left, top, right, bottom. */
  slice?: readonly [number, number, number, number];
}

/**
 * Pieces of eight numbers: a rectangle left, bottom, right, top in units from the lower left corner of the node's
 * rectangle, y up, and the picture's points that lie on these sides.
 */
export type Quads = number[];

const TURN = 2 * Math.PI;

export function stretched(box: PictureBox, width: number, height: number, sliced: boolean): Quads {
  const [left, top, right, bottom] = (sliced && box.slice) || [0, 0, 0, 0];
  const columns = stops(width, box.width, box.left, box.right, left, right);
  const rows = stops(height, box.height, box.top, box.bottom, top, bottom);
  const quads: Quads = [];
  for (let row = 1; row < rows.length; row++) {
    const [y1, t1] = rows[row - 1]!;
    const [y0, t0] = rows[row]!;
    for (let column = 1; column < columns.length; column++) {
      const [x0, s0] = columns[column - 1]!;
      const [x1, s1] = columns[column]!;
      quads.push(x0, height - y0, x1, height - y1, s0, t0, s1, t1);
    }
  }
  return quads;
}

/** Side by side in its own size, from the lower left corner. */
export function tiled(box: PictureBox, width: number, height: number): Quads {
  const quads: Quads = [];
  for (let y = 0; y < height; y += box.height) {
    for (let x = 0; x < width; x += box.width) {
      const tile = stretched(box, box.width, box.height, false);
      quads.push(x + tile[0]!, y + tile[1]!, x + tile[2]!, y + tile[3]!, ...tile.slice(4));
    }
  }
  return cut(quads, 0, 0, width, height);
}

/** The part of each piece that lies in the rectangle. */
export function cut(quads: Quads, left: number, bottom: number, right: number, top: number): Quads {
  const result: Quads = [];
  for (let i = 0; i < quads.length; i += 8) {
    const [x0, y0, x1, y1, s0, t0, s1, t1] = quads.slice(i, i + 8) as Eight;
    const [a, b, c, d] = [Math.max(x0, left), Math.max(y0, bottom), Math.min(x1, right), Math.min(y1, top)];
    if (a >= c || b >= d) continue;
    const s = (x: number) => s0 + ((x - x0) / (x1 - x0)) * (s1 - s0);
    const t = (y: number) => t0 + ((y - y0) / (y1 - y0)) * (t1 - t0);
    result.push(a, b, c, d, s(a), t(b), s(c), t(d));
  }
  return result;
}

/** Where a fill of `range` from `start` begins and ends, both 0 to 1; a negative range lies before the start. */
export function fillEnds(start: number, range: number): [number, number] {
  const clamp = (value: number) => Math.min(Math.max(value, 0), 1);
  return range < 0 ? [clamp(start + range), clamp(start)] : [clamp(start), clamp(start + range)];
}

/**
 * The outline of a radial fill as x, y, x, y, …, beginning with its centre. `start` and `range` are parts of a full turn,
 * counter-clockwise from the right.
 */
export function sector(
  [left, bottom, right, top]: readonly number[],
  centerX: number,
  centerY: number,
  start: number,
  range: number,
): number[] {
  const from = (range < 0 ? start + range : start) * TURN;
  const to = from + Math.min(Math.abs(range), 1) * TURN;
  const x = Math.min(Math.max(centerX, left!), right!);
  const y = Math.min(Math.max(centerY, bottom!), top!);
  const corners = [right!, top!, left!, top!, left!, bottom!, right!, bottom!];
  const angles = [from, to];
  for (let i = 0; i < 8; i += 2) {
    const corner = Math.atan2(corners[i + 1]! - y, corners[i]! - x);
    const angle = corner + Math.ceil((from - corner) / TURN) * TURN;
    if (angle < to) angles.push(angle);
  }
  const points = [x, y];
  for (const angle of angles.sort((one, other) => one - other)) {
    const dx = Math.cos(angle);
    const dy = Math.sin(angle);
    const reachX = Math.abs(dx) < 1e-9 ? Number.POSITIVE_INFINITY : ((dx > 0 ? right! : left!) - x) / dx;
    const reachY = Math.abs(dy) < 1e-9 ? Number.POSITIVE_INFINITY : ((dy > 0 ? top! : bottom!) - y) / dy;
    const reach = Math.min(reachX, reachY);
    points.push(x + dx * reach, y + dy * reach);
  }
  return points;
}

type Eight = [number, number, number, number, number, number, number, number];

/** Pairs of a distance in the node and the picture's point there, along one direction. */
function stops(size: number, whole: number, start: number, end: number, low: number, high: number): [number, number][] {
  const fixed = low + high;
  const squeeze = fixed > size ? size / fixed : 1;
  const place = (point: number): number => {
    if (!fixed) return (point / whole) * size;
    if (point <= low) return point * squeeze;
    if (point >= whole - high) return size - (whole - point) * squeeze;
    return low * squeeze + ((point - low) / (whole - fixed)) * (size - fixed * squeeze);
  };
  // Only where the picture is stretched does it have to be cut.
  const cuts = fixed && Math.abs(size - whole) > 1e-6 ? [low, whole - high] : [];
  const inner = cuts.filter((point) => point > start && point < end);
  return [start, ...new Set(inner), end].map((point) => [place(point), point]);
}
