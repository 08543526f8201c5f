import type { TroopShape } from './types';

/**
 * Where things stand on the lane. Lane space is that of the node `lane`: y goes up, the unit is a pixel of the 750 wide
 * window, and in the main world the origin is the window's centre. A unit's place is the point between its feet.
 */
export const LANE = {
  /** Distance of the gates from the middle, and their height. */
  gateX: 317,
  gateY: -445,
  /** Half the width of a base. */
  baseHalf: 110,
  baseTop: -190,
  baseBottom: -560,
  /** Between the two rows in which units stand. */
  middle: -483,
  /** Figures are drawn at this share of their full size, soldiers on the belt at a smaller one. */
  figure: 0.62,
  boss: 0.75,
  rider: 0.73 * 0.62,
};

const WIDTH = 100;

/** Reach and body by the way a unit fights. */
export const SHAPES = {
  melee: { reach: 50, body: 22, width: WIDTH },
  ranged: { reach: 170, body: 22, width: WIDTH },
  heavy: { reach: 70, body: 34, width: WIDTH },
  /** Heavy, and shoots. */
  gun: { reach: 170, body: 34, width: WIDTH },
  boss: { reach: 110, body: 70, width: 2 * WIDTH },
} satisfies Record<string, TroopShape>;

export type Fighter = Exclude<keyof typeof SHAPES, 'boss'>;

/** Soldier type 1 to 3, and whether it shoots. */
export function fighterOf(kind: number, shoots: boolean): Fighter {
  if (kind === 3) return shoots ? 'gun' : 'heavy';
  return shoots ? 'ranged' : 'melee';
}
