import { PeopleTroops } from '../../shared/battle/PeopleTroops';
import { cardProfile } from '../cardProfile';

/** Figures for the card world's battles. */
export class CardEvolutionBattleResMgr extends PeopleTroops {
  private static _instance: CardEvolutionBattleResMgr | null = null;
  protected readonly world = cardProfile;

  /** Nothing before the first battle. */
  static getInstance(): CardEvolutionBattleResMgr | null {
    return CardEvolutionBattleResMgr._instance;
  }

  override onLoad(): void {
    CardEvolutionBattleResMgr._instance = this;
  }

  override onDestroy(): void {
    super.onDestroy();
    if (CardEvolutionBattleResMgr._instance === this) CardEvolutionBattleResMgr._instance = null;
  }
}
