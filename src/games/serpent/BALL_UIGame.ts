/*
 * Connects a TowerBattle, which knows no picture, with the SerpentShow that draws its serpent. The
 * battle is made from the shared tables, linked to the show in `begin`, and then followed by the
 * show on every update.
 */
import type { Reached } from '../shared/ReachedBar';
import { Basic } from '../shooter/rules/rows';
import type { SerpentShow } from '../shooter/serpent/SerpentShow';
import { ShooterGame } from '../shooter/view/ShooterGame';
import { BALL_App } from './BALL_App';
import { BALL_UIID } from './BALL_Configs';
import { BALL_DataMgr } from './BALL_DataMgr';
import { TowerBattle } from './rules/TowerBattle';

/** The serpent tower's game screen. */
export class BALL_UIGame extends ShooterGame<TowerBattle> {
  serpent!: SerpentShow;
  protected readonly app = BALL_App.instance;
  protected readonly screens = { result: BALL_UIID.UIResult, pause: BALL_UIID.UISetting };

  protected createBattle(): TowerBattle {
    return new TowerBattle(BALL_DataMgr.getInstance());
  }

  protected override begin(): void {
    const { battle, serpent } = this;
    const { tables } = battle;
    super.begin();
    // The link is set before the show begins and the battle starts, so that whatever they report
    // has a receiver.
    battle.link.view = serpent;
    serpent.boxLook = (round) => (tables.getLevelCfgByID(round)?.buffType ? 1 : 0);
    serpent.onBurst = () => this.onScreenShake(tables.getParam(Basic.quake));
    battle.serpent.isHasty = this.app.isStandAlone;
    serpent.begin(battle.serpent);
    battle.start();
  }

  protected override reached(): Reached {
    return this.serpent.reached();
  }

  override update(dt: number): void {
    super.update(dt);
    // A pause passes 0 seconds: the show is still synced, but no time goes by in it.
    this.serpent.sync(this.battle.isPaused ? 0 : dt);
  }
}
