import { type Node, type Skeleton, stopTweens, tween } from '@/engine';
import { AudioMgr, BaseUI, HEARD_ONCE, TimeUtils, type UIID, UIMgr, Utils } from '@/framework';
import { SdkMgr } from '@/platform';
import { AudioId } from '@/player';
import { playOnce } from '../../shared/playOnce';
import type { Reached } from '../../shared/ReachedBar';
import type { SubGame } from '../../shared/SubGame';
import type { Battle } from '../rules/Battle';
import type { HaltLayer } from './HaltLayer';

/** Seconds of each of the five moves of a shake, and their directions. */
const SHAKE = 0.05;
const MOVES = [
  [-1, -1],
  [2, 1],
  [-2, 0],
  [2, -1],
  [-1, 1],
] as const;

/** The one screen on which a battle is played: it gives the battle its time, and opens the result. */
export abstract class BattleScreen<B extends Battle> extends BaseUI {
  /** What shakes. */
  sprBgSup!: Node;
  startNode!: Skeleton;
  halt!: HaltLayer;
  battle!: B;
  private hasBegun = false;
  private page: Node | null = null;
  protected abstract readonly app: SubGame;
  protected abstract readonly screens: { readonly result: UIID; readonly pause: UIID };

  protected abstract createBattle(): B;
  /** Ties the battle to what shows it. */
  protected abstract begin(): void;

  override onLoad(): void {
    this.battle = this.createBattle();
    this.halt.begin(this.battle, this.screens.pause, this.app.isStandAlone);
    // The line may be gone when it is over.
    UIMgr.getInstance().preLoadUI(this.screens.result);
    this.begin();
    this.battle.onEnd = (win) => {
      this.app.stopMusic();
      AudioMgr.getInstance().playEffectFree(win ? AudioId.won : 'fail', 1, HEARD_ONCE);
      SdkMgr.getInstance().shark();
      this.endChoice();
      this.scheduleOnce(() => this.showResult(win), this.battle.stillTime);
    };
  }

  /** Three cards over the halted battle. */
  protected showPage(page: Node): void {
    this.page = this.node.addChild(page);
  }

  /** A skill that was on its way has ended the battle: there is nothing to choose any more, or to go on with. */
  protected endChoice(): void {
    if (this.page?.isValid) this.page.destroy();
    this.halt.pauseLayer.active = false;
  }

  /** How far a lost run got. */
  protected abstract reached(): Reached;

  /** For the result: a winner hears how long it took him. */
  protected get told(): Reached {
    const { win, time } = this.battle;
    if (!win) return this.reached();
    return { words: Utils.StringFormat(this.T('用时 {0}'), TimeUtils.SecondToMin(time)), share: 1 };
  }

  protected showResult(isWin: boolean): void {
    this.openResult(() => {}, isWin, this.told);
  }

  /** The only way out leads over it: who can't have it leaves at once. */
  protected openResult(done: () => void, ...told: unknown[]): void {
    this.openUICallBack(this.screens.result, { done, fail: () => this.app.exit_App(0) }, ...told);
  }

  override update(dt: number): void {
    if (!this.hasBegun && !this.battle.isPaused) this.giveSign();
    this.battle.update(dt);
  }

  /** The battle begins: not while the player has something to choose first. */
  private giveSign(): void {
    this.hasBegun = true;
    AudioMgr.getInstance().playEffectFree('mission');
    playOnce(this.startNode);
  }

  onScreenShake(strength: number): void {
    stopTweens(this.sprBgSup);
    const shake = tween(this.sprBgSup).set({ x: 0, y: 0 });
    for (const [x, y] of MOVES) shake.by(SHAKE, { x: x * strength, y: y * strength });
    shake.set({ x: 0, y: 0 }).start();
  }
}
