import type { PlayedWorld } from '../PlayedWorld';

/** What a world's daily gifts find outside of themselves. */
export interface GiftWorld extends PlayedWorld {
  /** Goods for the next battle, and what is said when the wheel brings them. */
  readonly supplies: {
    readonly meat: Supply;
    readonly score?: Supply;
  };
}

export interface Supply {
  readonly name: string;
  add(amount: number): void;
}
