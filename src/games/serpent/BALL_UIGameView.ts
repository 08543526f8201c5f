import { SKILL_BLOWS } from '../shooter/rules/skillBlows';
import { ShooterHud } from '../shooter/view/ShooterHud';
import { emBALLBundles } from './BALL_Configs';

/** Heroes and gates of the serpent tower. */
export class BALL_UIGameView extends ShooterHud {
  protected readonly settings = {
    prefabs: emBALLBundles.prefabs,
    pictures: emBALLBundles.imgs,
    blows: SKILL_BLOWS,
  };
}
