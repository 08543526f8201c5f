import type { WorldTables } from './tables/WorldTables';

/** Counters of which the top bars show every change. */
export type Currency = 'goldNum' | 'diamondNum' | 'ADNum' | 'bluePotionNum' | 'redPotionNum';

/** Where a world's records and its player hub find what belongs to their world. */
export interface World {
  readonly tables: WorldTables;
  /** Names of the world's events on the bus. */
  readonly events: {
    readonly currencies: Readonly<Record<Currency, string>>;
    readonly passLevel: string;
    readonly upLevelView: string;
    readonly upOtherView: string;
    readonly taskFinish: string;
    readonly changeSpeed: string;
    readonly cleanData: string;
  };
}
