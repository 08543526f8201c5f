import type { Vec2 } from '@/engine';

export interface Vec3 extends Vec2 {
  z: number;
}

const START_ANGLE = Math.PI / 4;
const TURN = Math.PI * 2;

const minus = (a: Vec3, b: Vec3): Vec3 => ({ x: a.x - b.x, y: a.y - b.y, z: a.z - b.z });
const cross = (a: Vec3, b: Vec3): Vec3 => ({
  x: a.y * b.z - a.z * b.y,
  y: a.z * b.x - a.x * b.z,
  z: a.x * b.y - a.y * b.x,
});

function unit({ x, y, z }: Vec3): Vec3 {
  const length = Math.hypot(x, y, z) || 1;
  return { x: x / length, y: y / length, z: z / length };
}

function perpendicular({ x, y, z }: Vec3): Vec3 {
  if (x !== 0 || y !== 0) return { x: y, y: -x, z: 0 };
  return { x: z, y: 0, z: -x };
}

/** Numbers and geometry. Angles in degrees where the name says so, else in radians. */
export class OVCMMath {
  static readonly MAX = 4294967295;
  static readonly MIN = -4294967295;

  /** One step towards the target, never beyond it. */
  static upStep(value: number, target: number, step: number): number {
    const next = value + step;
    const isThere = step > 0 ? next >= target : step < 0 && next <= target;
    return isThere ? target : next;
  }

  static clamp(value: number, min: number, max: number): number {
    return Math.min(Math.max(value, min), max);
  }

  static accurateNum(value: number, digits: number): number {
    return Number(value.toFixed(digits));
  }

  /** 0 or 1 for alternate groups of `size`, counted from 1. */
  static gap(n: number, size: number): number {
    return Math.trunc((n - 1) / size) % 2;
  }

  static lerp(a: number, b: number, t: number): number {
    return a + t * (b - a);
  }

  static lerpNumber(a: number, b: number, t = 1): number {
    return OVCMMath.lerp(a, b, t);
  }

  static mul(a: number, b: number, scale?: number): number {
    const by = scale || 1000;
    return (a * by * b) / by;
  }

  static div(a: number, b: number, scale?: number): number {
    const by = scale || 1000;
    return (a * by) / b / by;
  }

  static mod(a: number, b: number): number {
    return Math.floor(a) % Math.floor(b);
  }

  static angle2Radian(angle: number): number {
    return (angle * Math.PI) / 180;
  }

  static radian2Angle(radian: number): number {
    return (radian * 180) / Math.PI;
  }

  /** Direction from the first point to the second. */
  static radian(x1: number, y1: number, x2: number, y2: number): number {
    return Math.atan2(y2 - y1, x2 - x1);
  }

  static arcSin(value: number): number {
    return Math.asin(value);
  }

  static arcCos(value: number): number {
    return Math.acos(value);
  }

  /** The same angle from 0 up to, but not including, 360. */
  static clampDegrees(angle: number): number {
    return ((angle % 360) + 360) % 360;
  }

  /** The point of the segment from A to B that is nearest to P. */
  static pointAtLineToPoint(px: number, py: number, ax: number, ay: number, bx: number, by: number): Vec2 {
    const [dx, dy] = [bx - ax, by - ay];
    const length = dx * dx + dy * dy;
    const share = length === 0 ? 0 : OVCMMath.clamp(((px - ax) * dx + (py - ay) * dy) / length, 0, 1);
    return { x: ax + share * dx, y: ay + share * dy };
  }

  static calculateNormal(a: Vec3, b: Vec3, c: Vec3): Vec3 {
    return cross(minus(a, b), minus(b, c));
  }

  /** Points of a circle in the plane across `normal`, from 45° on; with a count of 2 or less its two ends. */
  static calculateCircle3D(centre: Vec3, normal: Vec3, radius: number, count = 16): Vec3[] {
    const u = unit(perpendicular(normal));
    const across = cross(u, normal);
    const v = unit({ x: -across.x, y: -across.y, z: -across.z });
    const angles = count > 2 ? Array.from({ length: count }, (_, i) => (i * TURN) / count + START_ANGLE) : [Math.PI, 0];
    return angles.map((angle) => {
      const [cos, sin] = [radius * Math.cos(angle), radius * Math.sin(angle)];
      return {
        x: centre.x + u.x * cos + v.x * sin,
        y: centre.y + u.y * cos + v.y * sin,
        z: centre.z + u.z * cos + v.z * sin,
      };
    });
  }
}
