/**
 * Packs rectangles into pages with a free margin of `gap` around each. `packRects` sorts the
 * items, guesses the side of a square page and lets `fill` try it, growing the side until all fit
 * or `max` is reached; what is left then starts the next page. `fill` tracks the free space as
 * overlapping rectangles, which `cut` renews after each placement.
 */
export interface Size {
  w: number;
  h: number;
}

export interface Page<T extends Size> {
  width: number;
  height: number;
  items: (T & { x: number; y: number })[];
}

interface Rect extends Size {
  x: number;
  y: number;
}

const STEP = 64;

/** Lays rectangles on as few pages as possible and keeps these small; larger ones than `max` get a page of their own. */
export function packRects<T extends Size>(items: T[], max: number, gap: number): Page<T>[] {
  const room = max - gap;
  const pages: Page<T>[] = [];
  // An item needs the gap on both sides: with `max` 512 and `gap` 2, up to 508 fits. So an empty
  // page of full size takes any item in `rest`, and the loop below comes to an end.
  const fits = ({ w, h }: T) => w <= room - gap && h <= room - gap;
  for (const item of items) {
    if (!fits(item)) pages.push({ width: item.w, height: item.h, items: [{ ...item, x: 0, y: 0 }] });
  }
  let rest = items.filter(fits).sort((a, b) => Math.max(b.w, b.h) - Math.max(a.w, a.h) || b.w * b.h - a.w * a.h);
  while (rest.length) {
    const area = rest.reduce((sum, { w, h }) => sum + (w + gap) * (h + gap), 0);
    // An area of 10000 has a root of 100, which is rounded up to 128.
    let side = Math.min(max, Math.ceil(Math.sqrt(area) / STEP) * STEP);
    let page = fill(rest, side, gap);
    while (page.left.length && side < max) {
      side = Math.min(max, side + STEP);
      page = fill(rest, side, gap);
    }
    // Cuts the page down to what is used, plus the margin on the right and at the bottom.
    const width = Math.max(...page.items.map(({ x, w }) => x + w)) + gap;
    const height = Math.max(...page.items.map(({ y, h }) => y + h)) + gap;
    pages.push({ width, height, items: page.items });
    rest = page.left;
  }
  return pages;
}

/** Keeps all largest free rectangles and puts each item where the least is left beside it. */
function fill<T extends Size>(items: T[], side: number, gap: number): { items: Page<T>['items']; left: T[] } {
  let free: Rect[] = [{ x: gap, y: gap, w: side - gap, h: side - gap }];
  const placed: Page<T>['items'] = [];
  const left: T[] = [];
  for (const item of items) {
    // The gap is added to the right and below only; the free space already starts at `gap`.
    const [w, h] = [item.w + gap, item.h + gap];
    let best: Rect | null = null;
    let least = Number.POSITIVE_INFINITY;
    for (const rect of free) {
      if (rect.w < w || rect.h < h) continue;
      const beside = Math.min(rect.w - w, rect.h - h);
      if (beside < least) [best, least] = [rect, beside];
    }
    if (!best) {
      left.push(item);
      continue;
    }
    const used = { x: best.x, y: best.y, w, h };
    placed.push({ ...item, x: used.x, y: used.y });
    free = cut(free, used);
  }
  return { items: placed, left };
}

function cut(free: Rect[], used: Rect): Rect[] {
  const kept: Rect[] = [];
  const pieces: Rect[] = [];
  const [right, bottom] = [used.x + used.w, used.y + used.h];
  for (const rect of free) {
    const [r, b] = [rect.x + rect.w, rect.y + rect.h];
    if (used.x >= r || right <= rect.x || used.y >= b || bottom <= rect.y) {
      kept.push(rect);
      continue;
    }
    // The strips overlap on purpose: 30 x 20 taken from the corner of 100 x 100 leaves 70 x 100
    // and 100 x 80.
    if (used.x > rect.x) pieces.push({ ...rect, w: used.x - rect.x });
    if (right < r) pieces.push({ ...rect, x: right, w: r - right });
    if (used.y > rect.y) pieces.push({ ...rect, h: used.y - rect.y });
    if (bottom < b) pieces.push({ ...rect, y: bottom, h: b - bottom });
  }
  const inside = (a: Rect, b: Rect) => a.x >= b.x && a.y >= b.y && a.x + a.w <= b.x + b.w && a.y + a.h <= b.y + b.h;
  // Drops pieces that lie within another free rectangle; of equal ones the first stays.
  const largest = pieces.filter(
    (piece, i) =>
      !kept.some((rect) => inside(piece, rect)) &&
      !pieces.some((rect, j) => i !== j && inside(piece, rect) && (j < i || !inside(rect, piece))),
  );
  return [...kept, ...largest];
}
