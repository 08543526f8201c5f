import { type Answer, answerDone, answerVia } from '@/framework';
import { SubGame } from '../shared/SubGame';
import { BTY_AudioCF, BTY_UICF, BTY_UIID, BTYConfig } from './BTY_Configs';
import { BTY_DataMgr } from './BTY_DataMgr';
import { BTY_PlayerMgr } from './BTY_PlayerMgr';

/** The rescue of Amy and her cake. */
export class BTY_App extends SubGame {
  protected readonly settings = {
    screens: BTY_UICF,
    first: BTY_UIID.UIGame,
    others: [BTY_UIID.UIResult, BTY_UIID.UISetting],
    sounds: BTY_AudioCF,
    music: { id: 'bgm', channel: BTYConfig.BgMusic },
  };

  static get instance(): BTY_App {
    return BTY_App.getInstance();
  }

  protected override load(answer: Answer<void>): void {
    const ready = (): void => BTY_PlayerMgr.getInstance().preload(() => answerDone(answer, undefined));
    BTY_DataMgr.getInstance().load(answerVia(answer, ready));
  }

  protected override onEnter(): void {
    BTY_PlayerMgr.getInstance().reset();
  }
}
