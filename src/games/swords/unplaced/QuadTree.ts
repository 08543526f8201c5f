import { hit, type Rect } from '@/engine';

/** Finds rectangles by place. What lies across the borders of its quarters, or outside, stays on the level above. */
export class QuadTree<T extends Rect> {
  private readonly items = new Set<T>();
  private quarters: QuadTree<T>[] = [];

  constructor(
    private readonly bounds: Rect,
    /** Items on a level until it is divided. */
    private readonly capacity = 4,
  ) {}

  insert(item: T): void {
    const quarter = this.quarterFor(item);
    if (quarter) {
      quarter.insert(item);
      return;
    }
    this.items.add(item);
    if (this.quarters.length || this.items.size <= this.capacity || this.bounds.width < 2) return;
    this.divide();
    for (const one of [...this.items]) {
      const place = this.quarterFor(one);
      if (!place) continue;
      this.items.delete(one);
      place.insert(one);
    }
  }

  /** The item must lie where it was when it was inserted. */
  remove(item: T): void {
    if (!this.items.delete(item)) this.quarterFor(item)?.remove(item);
  }

  /** Everything that touches the rectangle. */
  retrieve(rect: Rect, found: T[] = []): T[] {
    for (const item of this.items) if (hit.rectRect(item, rect)) found.push(item);
    for (const quarter of this.quarters) if (hit.rectRect(quarter.bounds, rect)) quarter.retrieve(rect, found);
    return found;
  }

  private divide(): void {
    const width = this.bounds.width / 2;
    const height = this.bounds.height / 2;
    this.quarters = [0, 1, 2, 3].map((i) => {
      const x = this.bounds.x + (i % 2) * width;
      const y = this.bounds.y + Math.floor(i / 2) * height;
      return new QuadTree<T>({ x, y, width, height }, this.capacity);
    });
  }

  private quarterFor({ x, y, width, height }: Rect): QuadTree<T> | undefined {
    return this.quarters.find(
      ({ bounds }) =>
        x >= bounds.x &&
        y >= bounds.y &&
        x + width <= bounds.x + bounds.width &&
        y + height <= bounds.y + bounds.height,
    );
  }
}
