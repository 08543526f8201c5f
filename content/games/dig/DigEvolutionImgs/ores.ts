import type { Vec2 } from '@/engine';

/** Corners, y up. Ores and drill are drawn from their outlines, and caught by them. */
export type Outline = readonly (readonly [x: number, y: number])[];

export const ORES = {
  potato: [
    [-32, -8],
    [-22, -23],
    [2, -26],
    [26, -20],
    [35, 0],
    [27, 19],
    [4, 25],
    [-20, 20],
    [-32, 8],
  ],
  pumpkin: [
    [-44, -10],
    [-32, -34],
    [0, -40],
    [32, -34],
    [45, -10],
    [42, 16],
    [22, 31],
    [-20, 31],
    [-42, 16],
  ],
  ham: [
    [-58, -18],
    [-34, -44],
    [6, -48],
    [40, -30],
    [52, -4],
    [68, 10],
    [66, 26],
    [52, 32],
    [36, 24],
    [10, 42],
    [-28, 42],
    [-54, 18],
  ],
  boot: [
    [-26, -32],
    [36, -32],
    [42, -20],
    [34, -8],
    [10, 0],
    [10, 34],
    [-26, 34],
  ],
  diamond: [
    [0, -36],
    [38, 8],
    [24, 30],
    [-24, 30],
    [-38, 8],
  ],
  ruby: [
    [-8, -34],
    [12, -34],
    [34, -14],
    [34, 14],
    [12, 34],
    [-12, 34],
    [-34, 14],
    [-34, -14],
  ],
  crystal: [
    [-30, -32],
    [28, -32],
    [40, -4],
    [28, 10],
    [16, 4],
    [8, 42],
    [-10, 42],
    [-18, 8],
    [-34, 14],
    [-42, -6],
  ],
  burr: [
    [0, -42],
    [12, -20],
    [36, -24],
    [22, -4],
    [42, 12],
    [18, 16],
    [14, 40],
    [-4, 22],
    [-26, 36],
    [-22, 12],
    [-42, 2],
    [-22, -8],
    [-30, -30],
    [-10, -20],
  ],
  chest: [
    [-40, -36],
    [40, -36],
    [42, 8],
    [30, 32],
    [-30, 32],
    [-42, 8],
  ],
  bomb: [
    [-30, -18],
    [-14, -34],
    [14, -34],
    [30, -18],
    [32, 4],
    [20, 24],
    [8, 30],
    [8, 40],
    [-8, 40],
    [-8, 30],
    [-20, 24],
    [-32, 4],
  ],
  jar: [
    [-18, -40],
    [18, -40],
    [36, -14],
    [36, 10],
    [18, 26],
    [22, 40],
    [-22, 40],
    [-18, 26],
    [-36, 10],
    [-36, -14],
  ],
} as const satisfies Record<string, Outline>;
export type OreName = keyof typeof ORES;

/** What the mole can reach, around the end of its rope. */
export const MOLE: Outline = [
  [-40, 30],
  [-44, -6],
  [-30, -40],
  [0, -78],
  [30, -40],
  [44, -6],
  [40, 30],
];

export const toPoints = (outline: Outline): Vec2[] => outline.map(([x, y]) => ({ x, y }));
export const toDrawing = (outline: Outline): [number, number][] => outline.map(([x, y]) => [x, -y]);

/** What is up, seen from the hinge of the rope: a strip as wide as the window. */
export const TOP: Outline = [
  [-375, -36],
  [375, -36],
  [375, 264],
  [-375, 264],
];

/** For whoever plays without a picture. */
export const shapes = {
  ores: Object.fromEntries(Object.entries(ORES).map(([name, outline]) => [name, toPoints(outline)])),
  drill: toPoints(MOLE),
  top: toPoints(TOP),
};
