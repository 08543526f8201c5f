import { ShooterHud } from '../shooter/view/ShooterHud';
import { BALL_UIID, emBALLBundles } from './BALL_Configs';
import { SKILL_BLOWS } from './layout';

/** Heroes, gates and pause of the serpent tower. */
export class BALL_UIGameView extends ShooterHud {
  protected readonly settings = {
    prefabs: emBALLBundles.prefabs,
    pictures: emBALLBundles.imgs,
    pause: BALL_UIID.UISetting,
    blows: SKILL_BLOWS,
  };
}
