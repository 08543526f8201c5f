import { type BossStats, type TroopArt, TroopResources } from '@/lane';
import { EvoluBundelName } from '@/player';
import type { LaneGameTables } from '../LaneGameTables';

/** The figures of the first art cycle serve all small games. */
export abstract class LaneGameResources extends TroopResources {
  protected abstract readonly tables: LaneGameTables;

  protected artCycle(): string {
    return 'TimeLine1';
  }

  /** The row that says how a unit looks. */
  protected figureOf(id: number): { readonly id: number } | undefined {
    return this.tables.getSoldierCfgById(id);
  }

  protected troopArt(id: number): TroopArt | null {
    const figure = this.figureOf(id);
    const row = figure && this.tables.getTroopTimeResCfg(1, figure.id);
    return row ? { bundle: row.bundle, prefab: `${row.path}/${row.preform}`, figure: row.spineRes } : null;
  }

  protected bossArt({ prefab }: BossStats): TroopArt {
    const bundle = EvoluBundelName.EvoluTroopBoss;
    return { bundle, prefab, figure: [bundle, prefab] };
  }
}
