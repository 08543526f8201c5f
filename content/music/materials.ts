import type { Struck } from '@tools/build/sounds/recipe';

/** How things ring when they are struck. */
export const COIN: Struck['modes'] = [
  [1, 1, 0.28],
  [1.47, 0.6, 0.2],
  [2.09, 0.4, 0.14],
  [2.56, 0.25, 0.1],
];
export const GLASS: Struck['modes'] = [
  [1, 1, 0.55],
  [2.32, 0.35, 0.25],
  [4.25, 0.15, 0.1],
];
export const BELL: Struck['modes'] = [
  [0.5, 0.3, 0.9],
  [1, 1, 0.8],
  [1.19, 0.45, 0.6],
  [1.56, 0.35, 0.45],
  [2, 0.6, 0.5],
  [2.66, 0.25, 0.3],
  [4.1, 0.15, 0.15],
];
export const IRON: Struck['modes'] = [
  [1, 1, 0.2],
  [1.59, 0.8, 0.17],
  [2.14, 0.6, 0.13],
  [2.92, 0.5, 0.1],
  [3.6, 0.4, 0.08],
  [4.9, 0.3, 0.06],
];
export const WOOD: Struck['modes'] = [
  [1, 1, 0.09],
  [2.57, 0.45, 0.05],
  [4.9, 0.2, 0.025],
];
export const STONE: Struck['modes'] = [
  [1, 1, 0.07],
  [1.71, 0.9, 0.06],
  [2.33, 0.7, 0.05],
  [3.16, 0.5, 0.035],
  [4.4, 0.4, 0.025],
];
export const SKIN: Struck['modes'] = [
  [1, 1, 0.25],
  [1.59, 0.5, 0.15],
  [2.14, 0.4, 0.12],
  [2.65, 0.25, 0.08],
];
