import { UIMgr } from '@/framework';
import { WorldLaneCtrl } from '@/lane';
import { CardEvolutionPlayerMgr } from '../CardEvolutionPlayerMgr';
import { UICardEvolultionID } from '../config/CardEvolutionConfig';
import { CardEvolutionGuideStu } from '../screens/UICardEvolutionGuide';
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

  protected override onStartGame(): void {
    super.onStartGame();
    if (CardEvolutionPlayerMgr.getInstance().isInGuideGameShop()) this.teachBuying();
  }

  /** A hand on the first button, until it is tapped. */
  private teachBuying(): void {
    const step = new CardEvolutionGuideStu().pointAt(this.btnBuy[0]!, false);
    step.isWeek = true;
    step.showTips = false;
    step.clickCall = () => CardEvolutionPlayerMgr.getInstance().getGuideData().finishedGuide();
    UIMgr.getInstance().openUI(UICardEvolultionID.UIGuide, UICardEvolultionID.UIHome, step);
  }
}
