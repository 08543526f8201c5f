import type { Figure } from '@content/figures/Figure';

/** A drawing at its place in a hero seen from behind: x, y (y down) and turn of its pivot. */
export interface Piece {
  art: string;
  x: number;
  y: number;
  turn?: number;
}

/** Back to front. The tip of every weapon lies above its hand, where the bullets start. */
export const ORDER = ['weapon', 'armR', 'legs', 'body', 'armL', 'head', 'hat', 'pack'] as const;
export type PieceName = (typeof ORDER)[number];

export interface Hero {
  name: string;
  /** Looks like everybody else when seen from the front. */
  front: Figure;
  behind: Partial<Record<PieceName, string>>;
  /** Where pieces are not at the usual place. */
  places?: Partial<Record<PieceName, readonly [x: number, y: number, turn?: number]>>;
  /** Flies upwards, its middle at 0,0. */
  bullet: string;
  /** Of the banner and of the light around the skill. */
  colour: string;
  /** How far the hat reaches over a banner. */
  tall: number;
}

const PLACES: Record<PieceName, readonly [x: number, y: number, turn?: number]> = {
  weapon: [60, -88],
  armR: [31, -65, -122],
  legs: [0, 0],
  body: [0, -33],
  armL: [-19, -64, 26],
  head: [2, -74],
  hat: [2, -74],
  pack: [0, -60],
};

export const placeOf = (hero: Hero, name: PieceName) => hero.places?.[name] ?? PLACES[name];
