import type { Node, Skeleton } from '@/engine';
import { AudioMgr, HEARD_ONCE, UIMgr, Utils } from '@/framework';
import { EvoluGameStage, LaneCtrl, type LaneEvents, type SideBase } from '@/lane';
import { SdkMgr } from '@/platform';
import { AudioId, EvoluEventName, EvoTaskType, PlayerMgr, UIID } from '@/player';
import { playOnce } from '../../shared/playOnce';
import type { LaneGameProfile } from '../LaneGameProfile';
import type { LaneGame } from '../rules/LaneGame';

const { Preparation, Start, Suspend } = EvoluGameStage;
/** Soldiers of an age. */
const TYPES = [1, 2, 3];
const LINE = 1;
const PRELOAD_PAUSE = 0.05;

/** The game's machine under the lane. */
export interface Machine<G> {
  init(gameData: G): void;
  /** In every frame of a running battle. */
  updateExpInfo(): void;
  /** Our age has changed. */
  upLevel(): void;
}

export interface TopBar<G> {
  readonly node: Node;
  init(gameData: G): void;
  updateExpInfo(): void;
}

/** What a controller's class keeps for others: the last one made, and whether its game is being played. */
export interface LaneGameStatics {
  instance1: unknown;
  isPlaying: boolean;
}

/** The battle view of a small game. While it is there, the lane is its own. */
export abstract class LaneGameCtrl<G extends LaneGame = LaneGame> extends LaneCtrl<G> {
  /** Flash over a base that reaches its next age. */
  aniOurUp!: Skeleton;
  aniEnemyUp!: Skeleton;
  ndGame!: Machine<G>;
  GameTopInfoCtrl!: TopBar<G>;

  protected abstract readonly profile: LaneGameProfile;

  protected get events(): LaneEvents {
    const { GameStateToggle, GameStateChange } = this.profile.events;
    const { pausedGame, changeSpeed } = EvoluEventName;
    return { pausedGame, changeSpeed, GameStateToggle, GameStateChange };
  }

  protected override shark(): void {
    SdkMgr.getInstance().shark();
  }

  override onLoad(): void {
    super.onLoad();
    Object.assign(this.constructor, { instance1: this } satisfies Partial<LaneGameStatics>);
    for (const flash of [this.aniOurUp, this.aniEnemyUp]) flash.node.active = false;
  }

  override start(): void {
    const { gameData } = this;
    this.addEvent(EvoluEventName.GameStart, this.onGameStart);
    this.addEvent(EvoluEventName.UpLevelView, () => gameData.showOwnBase());
    this.addEvent(EvoluEventName.UpAge, () => gameData.onNextLevel());
    this.addEvent(this.profile.events.ShowPause, () => {
      this.btnPased.active = false;
    });
    this.GameTopInfoCtrl.node.active = false;
    this.btnPased.on('click', this.onPause, this);
    gameData.showOwnBase();
  }

  protected onGameStart(): void {
    const { gameData } = this;
    if (gameData.isOpen) return;
    gameData.initData();
    this.openLane();
    this.btnPased.active = this.GameTopInfoCtrl.node.active = true;
    this.GameTopInfoCtrl.init(gameData);
    this.ndGame.init(gameData);
    this.preload();
    const { UIBuff, UIResult, UISetting } = this.profile.screens;
    for (const screen of [UIBuff, UISetting, UIResult]) UIMgr.getInstance().preLoadUI(screen);
    // Brings the page on which all gifts are.
    const { tables, gifts, pictures } = this.profile;
    this.loadSpriteFrame(pictures, String(tables.getBuffCfg(gifts.army[0]!)!.icon1), () => {});
  }

  /** The figures of all ages, one after the other: who loses the network later still sees everybody. */
  private preload(): void {
    const { ourSideBaseID, enemyBaseID } = this.gameData;
    const ages = [ourSideBaseID, enemyBaseID, ...Utils.getRange(1, this.profile.tables.getTimeLineAgeMax(LINE))];
    const ids = new Set(ages.flatMap((age) => TYPES.map((type) => 3 * (age - 1) + type)));
    for (const [i, id] of [...ids].entries()) this.scheduleOnce(() => this.resources.getTroop(id), PRELOAD_PAUSE * i);
  }

  protected override advance(dt: number): void {
    super.advance(dt);
    if (this.gameData.isRunning) this.ndGame.updateExpInfo();
  }

  override onAge(base: SideBase): void {
    const { gameData } = this;
    if (gameData.gameStage === Preparation) return;
    const isOwn = base === gameData.ourSideBase;
    if (isOwn) {
      this.ndGame.upLevel();
      AudioMgr.getInstance().playEffectFree(AudioId.leveup);
      this.shark();
    }
    this.flash(base);
  }

  /** Over a base that has reached its next age. */
  protected flash(base: SideBase): void {
    playOnce(base === this.gameData.ourSideBase ? this.aniOurUp : this.aniEnemyUp);
  }

  /** The battle has stopped for a choice of gifts. */
  override onLevelUp(): void {
    const { screens } = this.profile;
    const taken = (ids: readonly number[]): void => {
      this.gameData.takeGifts(ids);
      this.GameTopInfoCtrl.updateExpInfo();
      this.sendEvent(this.events.pausedGame, !this.gameData.isRunning);
    };
    this.sendEvent(this.events.pausedGame, true);
    UIMgr.getInstance().openUIOfCallback(screens.UIBuff, UIID.UIHome, { fail: () => taken([]) }, taken);
  }

  private onPause(): void {
    const { gameData, profile } = this;
    if (gameData.gameStage !== Start) return;
    this.setStage(Suspend);
    const resume = (): void => this.setStage(Start);
    UIMgr.getInstance().openUIOfCallback(profile.screens.UISetting, UIID.UIHome, { fail: resume }, resume);
  }

  /** Nothing is paid, but a fallen base counts for the main world's task; the game's screen shows how it ended. */
  override onFinished(win: boolean): void {
    super.onFinished(win);
    AudioMgr.getInstance().playEffectFree(win ? AudioId.won : AudioId.lost, 1, HEARD_ONCE);
    if (win) PlayerMgr.getInstance().addTask(EvoTaskType.Task13);
    this.sendEvent(EvoluEventName.GameEnd, win);
  }
}
