import { WorldLaneCtrl } from '@/lane';
import { CardEvolutionBattleResMgr } from './CardEvolutionBattleResMgr';
import { CardEvolutionGameDatas } from './CardEvolutionGameDatas';
import { cardLane } from './cardLane';

/** The card world's battle view. */
export class CardEvolutionGameCtrl extends WorldLaneCtrl {
  readonly profile = cardLane;
  protected readonly resourcesClass = CardEvolutionBattleResMgr;

  protected override createBattle(): CardEvolutionGameDatas {
    return new CardEvolutionGameDatas();
  }
}
