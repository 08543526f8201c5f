import type { Measure } from '../bench/Measure';

/** Hands an order to another thread, where a game's `play.ts` plays it. */
export type Run = <Result>(order: object) => Promise<Result>;

/** How it went: for reading, and what was promised. */
export interface Outcome {
  tables: string[];
  measures: Measure[];
}

/** What `report.ts` in the folder of a small game exports. */
export interface Simulation {
  simulate(run: Run, seeds: number): Promise<Outcome>;
}
