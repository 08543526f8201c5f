import { type Answer, answerDone, answerVia } from '@/framework';
import { SubGame } from '../shared/SubGame';
import { HUGE_DataMgr } from './HUGE_DataMgr';
import { HUGE_PlayerMgr } from './HUGE_PlayerMgr';
import { HUGE_AudioCF, HUGE_UICF, HUGE_UIID, HUGEConfig } from './huge_configs';

/** Dinner with King Grumm. */
export class HUGE_App extends SubGame {
  protected readonly settings = {
    screens: HUGE_UICF,
    first: HUGE_UIID.UIGame,
    others: [HUGE_UIID.UIResult, HUGE_UIID.UISetting],
    sounds: HUGE_AudioCF,
    music: { id: 'bgm', channel: HUGEConfig.BgMusic },
  };

  static get instance(): HUGE_App {
    return HUGE_App.getInstance();
  }

  protected override load(answer: Answer<void>): void {
    const ready = (): void => HUGE_PlayerMgr.getInstance().preload(() => answerDone(answer, undefined));
    HUGE_DataMgr.getInstance().load(answerVia(answer, ready));
  }

  protected override onEnter(): void {
    HUGE_PlayerMgr.getInstance().reset();
  }
}
