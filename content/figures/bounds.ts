import { Resvg } from '@resvg/resvg-js';

export interface Bounds {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** The place that a drawing takes, outlines included. */
export function boundsOf(art: string): Bounds {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="10" height="10">${art}</svg>`;
  // Looking for the system's fonts would take 50 ms each time.
  const { x, y, width, height } = new Resvg(svg, { font: { loadSystemFonts: false } }).getBBox() ?? {
    x: 0,
    y: 0,
    width: 0,
    height: 0,
  };
  return { x, y, width, height };
}

/** Size of the smallest box around 0,0 that holds the drawing: its middle stays the pivot. */
export function boxAround(art: string): { w: number; h: number } {
  const { x, y, width, height } = boundsOf(art);
  return { w: 2 * Math.ceil(Math.max(-x, x + width) + 1), h: 2 * Math.ceil(Math.max(-y, y + height) + 1) };
}
