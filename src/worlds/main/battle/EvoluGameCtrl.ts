/*
 * Joins the shared lane view to the main world: its profile, its figures, and a new EvoluGameData
 * whenever a battle is created.
 */
import { WorldLaneCtrl } from '@/lane';
import { EvoluGameData } from './EvoluGameData';
import { mainLane } from './mainLane';
import { VentrelBattleResMgr } from './VentrelBattleResMgr';

/** The main world's battle view. */
export class EvoluGameCtrl extends WorldLaneCtrl {
  readonly profile = mainLane;
  protected readonly resourcesClass = VentrelBattleResMgr;

  protected override createBattle(): EvoluGameData {
    return new EvoluGameData();
  }
}
