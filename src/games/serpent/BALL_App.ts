import { ShooterApp } from '../shooter/ShooterApp';
import { BALL_AudioCF, BALL_UICF, BALL_UIID, BgMusic } from './BALL_Configs';
import { BALL_DataMgr } from './BALL_DataMgr';
import { BALL_PlayerMgr } from './BALL_PlayerMgr';

/** The serpent tower. */
export class BALL_App extends ShooterApp {
  protected readonly settings = {
    screens: BALL_UICF,
    first: BALL_UIID.UIGame,
    others: [BALL_UIID.UIResult, BALL_UIID.UISetting],
    sounds: BALL_AudioCF,
    music: { id: 'bgm', channel: BgMusic },
  };
  protected readonly tables = BALL_DataMgr.getInstance();
  protected readonly run = BALL_PlayerMgr.getInstance();

  static get instance(): BALL_App {
    return BALL_App.getInstance();
  }
}
