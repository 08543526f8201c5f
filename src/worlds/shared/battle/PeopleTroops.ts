import { type BossStats, type TroopArt, TroopResources } from '@/lane';
import type { PlayedWorld } from '../PlayedWorld';

/** Figures of a people that looks different in each time line. */
export abstract class PeopleTroops extends TroopResources {
  protected abstract readonly world: PlayedWorld;

  protected artCycle(): string {
    return this.world.player.getTileFileName();
  }

  protected troopArt(id: number): TroopArt | null {
    const { player, tables } = this.world;
    const row = tables.getTroopTimeResCfg(player.getUserData().getTimeLineNum(true), id);
    return row ? { bundle: row.bundle, prefab: `${row.path}/${row.preform}`, figure: row.spineRes } : null;
  }

  protected bossArt({ prefab }: BossStats): TroopArt {
    const { bosses } = this.world.art;
    return { bundle: bosses, prefab, figure: [bosses, prefab] };
  }
}
