export interface Slot {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Shelf {
  y: number;
  height: number;
  /** Free stretches from left to right. */
  gaps: { x: number; width: number }[];
}

const STEP = 8;
/** A slot may be this much lower than its shelf while there is room for a better one. */
const WASTE = 1.35;

/** Hands out rectangles of a page and takes them back: rows of similar height, filled from the left. */
export class Shelves {
  private shelves: Shelf[] = [];
  private used = 0;

  constructor(
    readonly width: number,
    readonly height: number,
  ) {}

  take(width: number, height: number): Slot | null {
    if (width > this.width || height > this.height) return null;
    const shelf = this.find(width, height, WASTE) ?? this.add(height) ?? this.find(width, height, this.height);
    if (!shelf) return null;
    const gap = shelf.gaps.find((other) => other.width >= width)!;
    const slot = { x: gap.x, y: shelf.y, width, height };
    gap.x += width;
    gap.width -= width;
    this.used++;
    return slot;
  }

  giveBack(slot: Slot): void {
    const shelf = this.shelves.find((other) => other.y === slot.y)!;
    shelf.gaps.push({ x: slot.x, width: slot.width });
    shelf.gaps = joined(shelf.gaps);
    if (--this.used === 0) this.shelves = [];
  }

  private find(width: number, height: number, waste: number): Shelf | undefined {
    return this.shelves.find(
      (shelf) =>
        shelf.height >= height && shelf.height <= height * waste && shelf.gaps.some((gap) => gap.width >= width),
    );
  }

  private add(height: number): Shelf | null {
    const last = this.shelves.at(-1);
    const y = last ? last.y + last.height : 0;
    const rounded = Math.min(Math.ceil(height / STEP) * STEP, this.height - y);
    if (rounded < height) return null;
    const shelf = { y, height: rounded, gaps: [{ x: 0, width: this.width }] };
    this.shelves.push(shelf);
    return shelf;
  }
}

function joined(gaps: Shelf['gaps']): Shelf['gaps'] {
  const result: Shelf['gaps'] = [];
  for (const gap of gaps.filter(({ width }) => width > 0).sort((one, other) => one.x - other.x)) {
    const last = result.at(-1);
    if (last && last.x + last.width === gap.x) last.width += gap.width;
    else result.push(gap);
  }
  return result;
}
