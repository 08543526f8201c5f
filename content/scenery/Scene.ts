import type { Landscape } from './Landscape';

/** How an age looks: its landscape, and the home that stands in it. */
export interface Scene {
  landscape: Landscape;
  /** The home, ground line y = 0, gate in the middle, 260 to 275 high with its flag; `t` is the team's colour. */
  base: (t: string) => string;
  /** Where it breaks, from top to bottom, if not in the middle. */
  crack?: readonly (readonly [x: number, y: number])[];
  /** What lies there after its fall: two colours of wall, one that glitters. */
  rubble: readonly [string, string, string];
}
