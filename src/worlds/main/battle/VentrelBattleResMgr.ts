import type { SpriteFrame } from '@/engine';
import { EvoluBundelName } from '@/player';
import { PeopleTroops } from '../../shared/battle/PeopleTroops';
import { mainProfile } from '../mainProfile';

/** Figures for the main world's battles. */
export class VentrelBattleResMgr extends PeopleTroops {
  private static _instance: VentrelBattleResMgr | null = null;
  protected readonly world = mainProfile;

  /** Nothing before the first battle. */
  static getInstance(): VentrelBattleResMgr | null {
    return VentrelBattleResMgr._instance;
  }

  /** Fetches a prefab of the soldiers' bundle by its path. */
  pre_get_prefab(_name: string, path: string): void {
    this.loadPrefab(EvoluBundelName.EvoluTroop, path, () => {});
  }

  getSpriteFrame(bundle: string, path: string, use: (frame: SpriteFrame) => void): void {
    this.loadSpriteFrame(bundle, path, use);
  }

  override onLoad(): void {
    VentrelBattleResMgr._instance = this;
  }

  override onDestroy(): void {
    super.onDestroy();
    if (VentrelBattleResMgr._instance === this) VentrelBattleResMgr._instance = null;
  }
}
