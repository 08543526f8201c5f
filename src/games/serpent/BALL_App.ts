import { type Answer, answerDone, answerVia } from '@/framework';
import { SubGame } from '../shared/SubGame';
import { BALL_AudioCF, BALL_UICF, BALL_UIID, BgMusic } from './BALL_Configs';
import { BALL_DataMgr } from './BALL_DataMgr';
import { BALL_PlayerMgr } from './BALL_PlayerMgr';

/** The serpent tower. */
export class BALL_App extends SubGame {
  protected readonly settings = {
    screens: BALL_UICF,
    first: BALL_UIID.UIGame,
    others: [BALL_UIID.UIResult, BALL_UIID.UISetting],
    sounds: BALL_AudioCF,
    music: { id: 'bgm', channel: BgMusic },
  };

  static get instance(): BALL_App {
    return BALL_App.getInstance();
  }

  protected override load(answer: Answer<void>): void {
    const ready = (): void => BALL_PlayerMgr.getInstance().preload(() => answerDone(answer, undefined));
    BALL_DataMgr.getInstance().load(answerVia(answer, ready));
  }

  protected override onEnter(): void {
    BALL_PlayerMgr.getInstance().reset();
  }
}
