import { instantiate, type Prefab } from '@/engine';
import { AudioMgr } from '@/framework';
import type { Reached } from '../shared/ReachedBar';
import { ShooterGame } from '../shooter/view/ShooterGame';
import type { FeastShow } from './FeastShow';
import { HUGE_App } from './HUGE_App';
import { HUGE_DataMgr } from './HUGE_DataMgr';
import { HUGE_page_buffctrl } from './HUGE_page_buffctrl';
import { emHUGEBundles, HUGE_UIID } from './huge_configs';
import { BossBattle } from './rules/BossBattle';

/** For testers: attack power, and the share of a life that a button takes. */
const MORE = 100;
const SHARE = 0.05;

/** Of cards. */
const QUALITIES = [1, 2, 3, 4];

/** The boss game's screen. */
export class HUGE_UIGame extends ShooterGame<BossBattle> {
  feast!: FeastShow;
  buffPagePrefab!: Prefab;
  protected readonly app = HUGE_App.instance;
  protected readonly screens = { result: HUGE_UIID.UIResult, pause: HUGE_UIID.UISetting };

  protected createBattle(): BossBattle {
    return new BossBattle(HUGE_DataMgr.getInstance());
  }

  protected override begin(): void {
    const { battle, feast } = this;
    super.begin();
    feast.begin(battle);
    // Kept for the whole dinner, so that no card comes without its board.
    for (const quality of QUALITIES)
      this.loadSpriteFrame(emHUGEBundles.imgs, `buffIcon/buffBoard/${quality}`, () => {});
    feast.openCards = (pools, guest) => {
      const page = instantiate(this.buffPagePrefab);
      page.getComponent(HUGE_page_buffctrl)!.setInfomation(battle, pools, guest);
      this.showPage(page);
      AudioMgr.getInstance().playEffectFree('buff');
    };
    battle.start();
  }

  override update(dt: number): void {
    super.update(dt);
    this.feast.sync();
  }

  protected override reached(): Reached {
    return this.sharePassed('国王吃饱了 {0}%', this.battle.king.fullness);
  }

  /** The party is seen on the result: table and air are cleared. */
  protected override showResult(isWin: boolean): void {
    super.showResult(isWin, () => {
      this.view.ndCardGroup.parent!.active = false;
    });
  }

  override test(word: string): void {
    const { battle } = this;
    if (word === 'atkUP') for (const hero of battle.heroes) hero.attackPower += MORE;
    else if (word === 'enemySubHP') battle.checkSkillCollider(SHARE * battle.king.hpMax);
    else if (word === 'playerSubHP') battle.party.playerHurt(SHARE * battle.party.roleHPMax);
    else super.test(word);
  }
}
