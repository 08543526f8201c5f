import { type Answer, answerDone, answerVia } from '@/framework';
import { SubGame } from '../shared/SubGame';
import { BgMusic, RuvuZerevu_AudioCF, RuvuZerevu_UICF, RuvuZerevu_UIID } from './RuvuZerevu_Configs';
import { RuvuZerevu_DataMgr } from './RuvuZerevu_DataMgr';
import { RuvuZerevu_PlayerMgr } from './RuvuZerevu_PlayerMgr';

/** The gear dragon. */
export class RuvuZerevu_App extends SubGame {
  protected readonly settings = {
    screens: RuvuZerevu_UICF,
    first: RuvuZerevu_UIID.UIGame,
    others: [RuvuZerevu_UIID.UIResult, RuvuZerevu_UIID.UISetting],
    sounds: RuvuZerevu_AudioCF,
    music: { id: 'bgm', channel: BgMusic },
  };

  static get instance(): RuvuZerevu_App {
    return RuvuZerevu_App.getInstance();
  }

  protected override load(answer: Answer<void>): void {
    const ready = (): void => RuvuZerevu_PlayerMgr.getInstance().preload(() => answerDone(answer, undefined));
    RuvuZerevu_DataMgr.getInstance().load(answerVia(answer, ready));
  }

  protected override onEnter(): void {
    RuvuZerevu_PlayerMgr.getInstance().reset();
  }
}
