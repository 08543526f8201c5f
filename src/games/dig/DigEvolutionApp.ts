/*
 * Starts the digging game through the shared app, with its own profile, screens and battle view.
 * On the way out it clears the node pools once the inherited exit is done.
 */
import { PoolMgr } from '@/framework';
import { LaneGameApp } from '../lanegame/LaneGameApp';
import { DigEvoluGameCtrl } from './DigEvoluGameCtrl';
import { UIDigEvolutionCF } from './DigEvolutionConfig';
import { digGame } from './digGame';

/** A mole on a rope digs for food, and food buys soldiers. */
export class DigEvolutionApp extends LaneGameApp {
  protected readonly profile = digGame;
  protected readonly screens = UIDigEvolutionCF;
  protected readonly Ctrl = DigEvoluGameCtrl;

  protected override onExit(): void {
    super.onExit();
    PoolMgr.getInstance().clearPool();
  }

  static get instance(): DigEvolutionApp {
    return DigEvolutionApp.getInstance();
  }
}
