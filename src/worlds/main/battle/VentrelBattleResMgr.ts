import { type BossStats, type TroopArt, TroopResources } from '@/lane';
import { DataMgr, EvoluBundelName, PlayerMgr } from '@/player';

/** Figures for the main world's battles. */
export class VentrelBattleResMgr extends TroopResources {
  private static _instance: VentrelBattleResMgr | null = null;

  /** Nothing before the first battle. */
  static getInstance(): VentrelBattleResMgr | null {
    return VentrelBattleResMgr._instance;
  }

  override onLoad(): void {
    VentrelBattleResMgr._instance = this;
  }

  override onDestroy(): void {
    super.onDestroy();
    if (VentrelBattleResMgr._instance === this) VentrelBattleResMgr._instance = null;
  }

  protected artCycle(): string {
    return PlayerMgr.getInstance().getTileFileName();
  }

  protected troopArt(id: number): TroopArt | null {
    const line = PlayerMgr.getInstance().getUserData().getTimeLineNum(true);
    const row = DataMgr.getInstance().getTroopTimeResCfg(line, id);
    return row ? { bundle: row.bundle, prefab: `${row.path}/${row.preform}`, figure: row.spineRes } : null;
  }

  protected bossArt({ prefab }: BossStats): TroopArt {
    const bundle = EvoluBundelName.EvoluTroopBoss;
    return { bundle, prefab, figure: [bundle, prefab] };
  }
}
