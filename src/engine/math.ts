export interface Vec2 {
  x: number;
  y: number;
}

/** Lower left corner and size, y up. */
export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

export const v2 = (x = 0, y = 0): Vec2 => ({ x, y });

/** '#ff5a4d' → 0xff5a4d; the short form '#f54' works too. */
export function color(hex: string): number {
  const digits = hex.replace('#', '');
  return Number.parseInt(digits.length === 3 ? digits.replace(/./g, '$&$&') : digits.slice(0, 6), 16);
}

export const DEG = Math.PI / 180;
