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

  override onLoad(): void {
    VentrelBattleResMgr._instance = this;
  }

  override onDestroy(): void {
    super.onDestroy();
    if (VentrelBattleResMgr._instance === this) VentrelBattleResMgr._instance = null;
  }
}
