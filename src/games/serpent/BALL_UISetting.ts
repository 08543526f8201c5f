import { UIMgr } from '@/framework';
import { GamePause } from '../shared/GamePause';
import type { ShooterGame } from '../shooter/view/ShooterGame';
import { BALL_App } from './BALL_App';
import { BALL_UIID } from './BALL_Configs';

export class BALL_UISetting extends GamePause {
  protected readonly app = BALL_App.instance;

  protected override showDebug(): void {
    UIMgr.getInstance().getUIById<ShooterGame>(BALL_UIID.UIGame)?.setGmNode();
  }
}
