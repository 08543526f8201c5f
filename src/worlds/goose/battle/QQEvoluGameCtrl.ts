/*
 * Ties the shared battle view to the goose world by giving it the profile, the class of the
 * figures and a fresh battle per call of createBattle.
 */
import { WorldLaneCtrl } from '@/lane';
import { gooseLane } from './gooseLane';
import { QQEvoluGameData } from './QQEvoluGameData';
import { QQVentrelBattleResMgr } from './QQVentrelBattleResMgr';

/** The goose world's battle view. */
export class QQEvoluGameCtrl extends WorldLaneCtrl {
  readonly profile = gooseLane;
  protected readonly resourcesClass = QQVentrelBattleResMgr;

  protected override createBattle(): QQEvoluGameData {
    return new QQEvoluGameData();
  }
}
