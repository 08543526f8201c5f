/*
 * Ties the rescue's battle to the shared shooter screen and to the street that shows it. Both work
 * on the same battle, and in each frame the shared update runs before the street is synchronised.
 */
import { engine } from '@/engine';
import type { Reached } from '../shared/ReachedBar';
import type { Hero } from '../shooter/rules/Hero';
import { Basic } from '../shooter/rules/rows';
import { ShooterGame } from '../shooter/view/ShooterGame';
import { BTY_App } from './BTY_App';
import { BTY_UIID } from './BTY_Configs';
import { BTY_DataMgr } from './BTY_DataMgr';
import type { BTY_Hero } from './rules/BTY_Hero';
import { RescueBattle } from './rules/RescueBattle';
import type { StreetShow } from './StreetShow';

/** The rescue's game screen. */
export class BTY_UIGame extends ShooterGame<RescueBattle> {
  street!: StreetShow;
  protected readonly app = BTY_App.instance;
  protected readonly screens = { result: BTY_UIID.UIResult, pause: BTY_UIID.UISetting };

  protected createBattle(): RescueBattle {
    return new RescueBattle(BTY_DataMgr.getInstance());
  }

  protected override begin(): void {
    const { battle, street } = this;
    super.begin();
    // Set before the street begins, so that a shake during its setup already finds its handler.
    street.onShake = () => this.onScreenShake(battle.tables.getParam(Basic.quake));
    street.begin(battle);
    engine.on('resize', this.widen, this);
    // Comes last: by now the street holds the battle.
    battle.start();
  }

  /** The gang comes in at the present upper edge. */
  private widen(): void {
    // Half the view's height, as y counts from the middle: a view 1600 high puts the edge at 800.
    this.battle.top = engine.view.height / 2;
  }

  protected override reached(): Reached {
    return this.sharePassed('车拆掉了 {0}%', this.battle.enemies.vehicle.damage);
  }

  override update(dt: number): void {
    super.update(dt);
    this.street.sync(dt);
  }

  /**
   * Words other than these two go on to the shared screen. The cast is not checked at run time, so
   * 'skill' needs a hero that has addskillInterval.
   */
  protected override strengthen(hero: Hero, word: string): void {
    if (word === 'attack') hero.addAttackPower(1, 1000);
    else if (word === 'skill') (hero as BTY_Hero).addskillInterval(1, 5);
    else super.strengthen(hero, word);
  }
}
