/*
 * Collects shapes into paths and gives each path its paint. Shapes gather in the last path until
 * `fill` or `stroke` paints it; the next shape then opens a new one. Adding a shape doesn't ask
 * for a redraw, only painting and clearing do.
 */
import { Drawable } from './Drawable';

export type Shape =
  | { kind: 'rect'; x: number; y: number; width: number; height: number; radius: number }
  | { kind: 'ellipse'; x: number; y: number; radiusX: number; radiusY: number }
  | { kind: 'poly'; points: number[]; closed: boolean };

/** Shapes that are painted together, first filled, then stroked. */
export interface Path {
  shapes: Shape[];
  fill: { color: number; alpha: number } | null;
  stroke: { color: number; width: number; alpha: number } | null;
}

/** Lines and plain shapes in the node's space. `fill` and `stroke` paint the shapes named since the last painting. */
export class Graphics extends Drawable {
  static override readonly props = ['paths'];
  paths: Path[] = [];

  rect(x: number, y: number, width: number, height: number): this {
    return this.roundRect(x, y, width, height, 0);
  }

  roundRect(x: number, y: number, width: number, height: number, radius: number): this {
    return this.add({ kind: 'rect', x, y, width, height, radius });
  }

  circle(x: number, y: number, radius: number): this {
    return this.ellipse(x, y, radius, radius);
  }

  ellipse(x: number, y: number, radiusX: number, radiusY: number): this {
    return this.add({ kind: 'ellipse', x, y, radiusX, radiusY });
  }

  line(x1: number, y1: number, x2: number, y2: number): this {
    return this.add({ kind: 'poly', points: [x1, y1, x2, y2], closed: false });
  }

  /** `points` is x, y, x, y, … */
  poly(points: number[], closed = true): this {
    // The array is kept, not copied, so writing into it later alters the shape.
    return this.add({ kind: 'poly', points, closed });
  }

  fill(color: number, alpha = 1): this {
    return this.paint({ fill: { color, alpha } });
  }

  stroke(color: number, width = 1, alpha = 1): this {
    return this.paint({ stroke: { color, width, alpha } });
  }

  clear(): this {
    this.paths = [];
    this.changed();
    return this;
  }

  private add(shape: Shape): this {
    const last = this.paths[this.paths.length - 1];
    // A path with any paint is closed to further shapes. `rect`, `circle`, `fill`, `rect` gives
    // two paths: the first holds two shapes, the second one unpainted shape.
    if (last && !last.fill && !last.stroke) last.shapes.push(shape);
    else this.paths.push({ shapes: [shape], fill: null, stroke: null });
    return this;
  }

  private paint(paint: Partial<Path>): this {
    const last = this.paths[this.paths.length - 1];
    // Only the given key is overwritten, so `fill` followed by `stroke` leaves both on the same
    // path, while a second `fill` replaces the first. Without a path the paint is dropped.
    if (last) Object.assign(last, paint);
    this.changed();
    return this;
  }
}
