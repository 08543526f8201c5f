import type { TrackId, WorldPlayerMgr, WorldTables } from '@/player';

/** What the news of a battle's end finds outside of itself. */
export interface ResultWorld {
  readonly player: WorldPlayerMgr;
  readonly tables: WorldTables;
  /** Reported after the video that doubles the pay-out. */
  readonly doubling: readonly [video: TrackId, pay: TrackId];
  /** How many enemies fell in the battle that has just ended, and how many came. */
  readonly beaten: { readonly kills: number; readonly enemies: number };
  /** How to fight better in this world. */
  readonly hints: readonly string[];
  /** Sent when the player has taken what the battle paid. */
  readonly endEvent: string;
}
