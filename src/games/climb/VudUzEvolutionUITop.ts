/*
 * Shows the interface above the running climb and carries signals both ways. Buttons act on the
 * climb through its static instance, and nothing happens while that is null; events from the climb
 * come back as the banner or the result screen. The banner's skeleton is shown almost transparent
 * at the start and hidden again before its first real use. Closing this layer opens the hub.
 */
import { ClipPlayer, type Node, type Skeleton } from '@/engine';
import { BaseUI } from '@/framework';
import { openHub } from './hub';
import { EnumGameState } from './VudUzCommonData';
import { VudUzEvolutionApp } from './VudUzEvolutionApp';
import { emVudUzEvolutionEvent, emVudUzEvolutionUIID } from './VudUzEvolutionConfig';
import { VudUzQiuShengMountainMain } from './VudUzQiuShengMountainMain';

const BANNER_TIME = 3;
const LAST_SKIN = 4;

/** Over the climb: the pause, the banner of a new age, and two buttons for testers. */
export class VudUzEvolutionUITop extends BaseUI {
  ndFly!: Node;
  EvoBtn!: Node;
  btnPaused!: Node;
  evoSp!: Skeleton;
  canClickDebug = false;
  /** The skin that the testers' button asks for next. */
  index = 2;

  override start(): void {
    this.ndFly.on('touchend', () => VudUzQiuShengMountainMain.instance?.setFlyMode(), this);
    this.EvoBtn.on('touchend', this.onClickEvo, this);
    this.btnPaused.on('click', this.pause, this);
    this.setDebug(false);
    this.warmUp();
    this.addEvent(emVudUzEvolutionEvent.VudUzDebug, () => this.setDebug());
    this.addEvent(emVudUzEvolutionEvent.VudUzWinGame, () => this.showResult());
    this.addEvent(emVudUzEvolutionEvent.VudUzEvoLution, this.showBanner);
  }

  override onClose(): void {
    openHub();
  }

  /** Each call with true turns the buttons over. */
  setDebug(isOn = true): void {
    // False gives false whatever came before, so start hides both buttons; true gives on, then
    // off, then on.
    this.canClickDebug = isOn && !this.canClickDebug;
    this.ndFly.active = this.EvoBtn.active = this.canClickDebug;
  }

  onClickEvo(): void {
    // Presses ask for skins 2, 3 and 4, then stop. The climb ignores a skin that is not above the
    // current one, so a press may pass without a change.
    if (this.index > LAST_SKIN) return;
    VudUzQiuShengMountainMain.instance?.checkRoleSkin(this.index);
    this.index++;
  }

  private showResult(): void {
    const fail = (): void => VudUzEvolutionApp.instance.exit_App(0);
    const reached = VudUzQiuShengMountainMain.instance?.reached(true);
    this.openUICallBack(emVudUzEvolutionUIID.UIResult, { fail }, true, reached);
  }

  private pause(): void {
    // Held in a constant so that resume reaches the very climb that was paused; the pause itself
    // switches physics off.
    const core = VudUzQiuShengMountainMain.instance;
    core?.setGameState(EnumGameState.GamePause);
    const resume = (): void => core?.setGameState(EnumGameState.GameDoing);
    this.openUICallBack(emVudUzEvolutionUIID.UISetting, { fail: resume }, resume);
  }

  /** Drawn once, unseen: then a new age costs no frame. */
  private warmUp(): void {
    const { node } = this.evoSp;
    node.opacity = 1;
    node.active = true;
    this.scheduleOnce(() => {
      node.active = false;
      node.opacity = 255;
    });
  }

  private showBanner(): void {
    const { node } = this.evoSp;
    node.active = true;
    this.evoSp.setAnimation(0, 'animation');
    node.getComponentInChildren(ClipPlayer)!.play();
    // Without this, a second age two seconds after the first would lose its banner after one
    // second, to the first timer.
    this.unschedule(this.hideBanner);
    this.scheduleOnce(this.hideBanner, BANNER_TIME);
  }

  /**
   * A field, so that schedule and unschedule are given the same function.
   */
  private readonly hideBanner = (): void => {
    this.evoSp.node.active = false;
  };
}
