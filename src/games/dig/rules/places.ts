import type { Vec2 } from '@/engine';
import type { Outline } from './ores';

/** How something lies in the space around it; degrees counter-clockwise. */
export interface Place extends Vec2 {
  angle: number;
  readonly scale?: number;
}

const RADIAN = Math.PI / 180;

/** Where a point of something lies in the space around it. */
export function outOf({ x, y, angle, scale = 1 }: Place, point: Readonly<Vec2>, out: Vec2 = { x: 0, y: 0 }): Vec2 {
  const [cos, sin] = [Math.cos(angle * RADIAN) * scale, Math.sin(angle * RADIAN) * scale];
  const [px, py] = [point.x, point.y];
  out.x = x + px * cos - py * sin;
  out.y = y + px * sin + py * cos;
  return out;
}

/** The other way round, for something of its natural size. */
export function into({ x, y, angle }: Place, point: Readonly<Vec2>): Vec2 {
  return outOf({ x: 0, y: 0, angle: -angle }, { x: point.x - x, y: point.y - y });
}

/** The corners of something that lies in `carrier`, if there is one. */
export function outlineAt(outline: Outline, place: Place, carrier: Place | null, corners: Vec2[]): Vec2[] {
  corners.length = outline.length;
  for (let i = 0; i < outline.length; i++) {
    corners[i] = outOf(place, outline[i], corners[i]);
    if (carrier) outOf(carrier, corners[i], corners[i]);
  }
  return corners;
}
