import type { PlayedWorld } from '../PlayedWorld';

/** What the news of a battle's end finds outside of itself. */
export interface ResultWorld extends PlayedWorld {
  /** How to fight better in this world. */
  readonly hints: readonly string[];
}
