import { ShooterHud } from '../shooter/view/ShooterHud';
import { emBALLBundles } from './BALL_Configs';

/** Heroes and gates of the serpent tower. */
export class BALL_UIGameView extends ShooterHud {
  protected readonly bundles = emBALLBundles;
}
