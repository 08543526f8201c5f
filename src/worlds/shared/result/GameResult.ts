/*
 * Receives the amounts and the outcome in init, shows them in start, and credits nothing until the
 * plain button, a watched video or the automatic choice leads into the one method that pays. Two
 * flags guard that path: one locks the buttons while a choice is pending, the other makes the
 * payment final. Payment comes before the larger amounts appear, so the animation shows what has
 * been credited already.
 */
import { type Label, type Node, type ProgressBar, type Sprite, type SpriteFrame, tween } from '@/engine';
import { BaseUI, Utils } from '@/framework';
import { edition, TextConfig } from '@/player';
import { watchVideo } from '../PlayedWorld';
import { advice } from './advice';
import { endedLane, payResult } from './payResult';
import type { ResultScene } from './ResultScene';
import type { ResultWorld } from './ResultWorld';
import { showAmount } from './showAmount';

/** Seconds for which the doubled amounts are seen. */
const SEEN = 0.45;

/** Closes a battle that earned something: pays once, or twice after a video, and lets the battle go. */
export abstract class GameResult extends BaseUI {
  ndItemGold!: Node;
  ndItemDiamond!: Node;
  btnGet!: Node;
  btnVideo!: Node;
  titleTagSp!: Sprite;
  /** Victory, defeat. */
  tagImgs: SpriteFrame[] = [];
  labTitle!: Label;
  scene!: ResultScene;
  /** Stands over the rewards. */
  ndVictory!: Node;
  /** Takes its place, with how close it was and what helps next time. */
  ndDefeat!: Node;
  barBeaten!: ProgressBar;
  labBeaten!: Label;
  labAdvice!: Label;

  goldNum = 0;
  diaNum = 0;
  isWin = true;
  /** The player has chosen; a failed video lets him choose again. */
  private _isGet = false;
  /**
   * Unlike the flag above, it isn't taken back by a failed video; init alone resets it.
   */
  private isPaid = false;

  protected abstract readonly world: ResultWorld;

  override init(gold: number, diamonds: number, isWin = true): void {
    super.init();
    this.goldNum = gold;
    this.diaNum = diamonds;
    this.isWin = isWin;
    this._isGet = this.isPaid = false;
  }

  override start(): void {
    const { isWin, scene, world } = this;
    const rewards = this.rewards.map(([item]) => item);
    // Must run before the scene is called: it hides a reward of 0, and the scene lets just the
    // active ones pop up.
    for (const [item, amount] of this.rewards) showAmount(item, amount);
    this.titleTagSp.frame = this.tagImgs[isWin ? 0 : 1] ?? null;
    this.labTitle.text = this.T(isWin ? '胜利' : '战败');
    this.ndVictory.active = isWin;
    this.ndDefeat.active = !isWin;
    if (isWin) scene.celebrate(world, rewards);
    else {
      this.showBeaten();
      scene.comfort(world, rewards);
    }
    this.btnGet.on('click', this.onGet, this);
    this.btnVideo.on('click', this.onVideo, this);
    this.armAutoPlay();
  }

  private get rewards(): [Node, number][] {
    return [
      [this.ndItemGold, this.goldNum],
      [this.ndItemDiamond, this.diaNum],
    ];
  }

  private showBeaten(): void {
    // Without an ended lane or its data, both counts are 0.
    const { killNum: kills = 0, troopMax: enemies = 0 } = endedLane()?.gameData ?? {};
    this.labBeaten.text = `${this.T(TextConfig.Tips50)} ${kills}/${enemies}`;
    // Guards against 0/0, which would give NaN; 30 of 40 beaten gives 0.75.
    this.barBeaten.progress = enemies > 0 ? kills / enemies : 0;
    // The earned gold is passed along because it isn't in the balance yet at this point.
    this.labAdvice.text = this.T(advice(this.world, this.goldNum));
  }

  // ---------------------------------------------------------------------------------------------- taking it

  private onGet(): void {
    if (this._isGet) return;
    this._isGet = true;
    this.take(1);
  }

  private onVideo(): void {
    if (this._isGet) return;
    // Locked before the video starts, so that neither button can begin a second choice meanwhile.
    this._isGet = true;
    const watched = (): void => this.take(2);
    const failed = (): void => {
      this._isGet = false;
    };
    const { world, isWin } = this;
    watchVideo(world, 'result', watched, failed, isWin ? world.player.getUserData().getLevelMax() - 1 : 0);
  }

  /** On the testers' build somebody takes it after a while, if the player doesn't. */
  private armAutoPlay(): void {
    const { player } = this.world;
    const { isopen } = player.autoInfo;
    if (!edition.isWebLink() || !isopen) return;
    // Goes past the lock of the buttons; the check in take keeps it from paying again if the
    // player was quicker.
    player.autoInfo = { isopen, type: 2, time: Utils.randomRang(3, 6), fun: () => this.take(2) };
  }

  private take(times: number): void {
    if (this.isPaid) return;
    this._isGet = this.isPaid = true;
    this.getReward(times);
    // Paying also announces the end of the battle, and a listener may have removed this screen by
    // then.
    if (times > 1 && this.isValid) this.showMore(times);
    else this.closeUI();
  }

  private showMore(times: number): void {
    for (const [item, amount] of this.rewards) {
      // 50 gold turn into x100 here, while an amount of 0 stays hidden.
      showAmount(item, amount * times);
      tween(item).set({ scale: 1.25 }).to(0.2, { scaleX: 1, scaleY: 1 }, { easing: 'backOut' }).start();
    }
    this.scheduleOnce(() => this.closeUI(), SEEN);
  }

  private getReward(times: number): void {
    const from = { gold: this.ndItemGold.worldPosition, diamonds: this.ndItemDiamond.worldPosition };
    payResult(this.world, { gold: this.goldNum, diamonds: this.diaNum }, times, from);
  }
}
