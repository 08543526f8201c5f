/*
 * Finds the pictures of troops and bosses through the world's tables. A troop's row depends on the
 * player's time line as well as its id, while a boss's depends on its id alone.
 */
import type { Node } from '@/engine';
import { type BossStats, type TroopArt, TroopResources } from '@/lane';
import type { PlayedWorld } from '../PlayedWorld';

/** Figures of a people that looks different in each time line. */
export abstract class PeopleTroops extends TroopResources {
  protected abstract readonly world: PlayedWorld;

  /** A new node for a boss. */
  getBoss(id: number, use?: (node: Node) => void): void {
    const row = this.world.tables.getBossCfgById(id);
    // An id without a row passes null on to `copy`.
    this.copy(row ? this.bossArt(row) : null, use);
  }

  protected artCycle(): string {
    return this.world.player.getTileFileName();
  }

  protected troopArt(id: number): TroopArt | null {
    const { player, tables } = this.world;
    const row = tables.getTroopTimeResCfg(player.getUserData().getTimeLineNum(true), id);
    return row ? { bundle: row.bundle, prefab: `${row.path}/${row.preform}`, figure: row.spineRes } : null;
  }

  protected bossArt({ prefab }: Pick<BossStats, 'prefab'>): TroopArt {
    const { bosses } = this.world.art;
    // The bundle's name is also the first part of the figure: `b` and `p` give `['b', 'p']`.
    return { bundle: bosses, prefab, figure: [bosses, prefab] };
  }
}
