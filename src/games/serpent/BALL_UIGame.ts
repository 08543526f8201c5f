import type { SerpentShow } from '../shooter/serpent/SerpentShow';
import { ShooterGame } from '../shooter/view/ShooterGame';
import { BALL_App } from './BALL_App';
import { BALL_UIID } from './BALL_Configs';
import { BALL_DataMgr } from './BALL_DataMgr';
import { TowerBattle } from './TowerBattle';

/** The serpent tower's game screen. */
export class BALL_UIGame extends ShooterGame<TowerBattle> {
  serpent!: SerpentShow;
  protected readonly resultScreen = BALL_UIID.UIResult;

  protected createBattle(): TowerBattle {
    this.view.isDirect = BALL_App.instance.isStandAlone;
    return new TowerBattle(BALL_DataMgr.getInstance());
  }

  protected begin(): void {
    const { battle, serpent } = this;
    battle.serpentView = serpent;
    serpent.boxLook = (round) => (battle.tables.getLevelCfgByID(round)?.buffType ? 1 : 0);
    serpent.onBurst = () => this.onScreenShake();
    serpent.begin(battle.serpent);
    battle.start();
  }

  override update(dt: number): void {
    super.update(dt);
    this.serpent.sync(this.battle.isPaused ? 0 : dt);
  }
}
