/*
 * Keeps the wave count in the top bar current, plays the animation of a won wave, and hides two
 * test buttons behind a debug switch. The count is written once at `init` and again whenever
 * `updateWaveInfo` is called; it reads the level from the game data, so that must be set first.
 */
import { type Node, type RichText, type Skeleton, tween } from '@/engine';
import { LaneGameTop } from '../lanegame/view/LaneGameTop';
import { type DigEvoluGameData, ROUNDS } from './DigEvoluGameData';
import { digGame } from './digGame';

const TEST_FOOD = 1000;

/** The count of waves, and the chest of the next gifts. Nobody gathers experience here. */
export class DigEvolutionGameTopInfoCtrl extends LaneGameTop<DigEvoluGameData> {
  protected readonly profile = digGame;
  /** Shown after each won wave. */
  winLabelAnim!: Skeleton;
  lblWave!: RichText;
  /** For testers. */
  btnEvo!: Node;
  btnGold!: Node;
  canClickDebug = false;

  override start(): void {
    super.start();
    this.btnEvo.on('touchend', this.onClickEvo, this);
    this.btnGold.on('touchend', this.onClickGold, this);
    this.winLabelAnim.node.active = false;
    // False turns the switch off whatever it was, so the buttons start hidden.
    this.setDebug(false);
  }

  override init(gameData: DigEvoluGameData): void {
    super.init(gameData);
    this.updateWaveInfo();
  }

  updateWaveInfo(): void {
    const count = `<color=#FFE314>${this.gameData.level}/${ROUNDS}</color>`;
    this.lblWave.text = `<b><outline color=#000000 width=6>${this.T('波数:')}${count}</outline></b>`;
    // Jumps to 1.3 and shrinks back, so each new count catches the eye.
    tween(this.lblWave.node).set({ scale: 1.3 }).to(0.2, { scale: 1 }).start();
  }

  showWinLabel(): void {
    const { winLabelAnim } = this;
    winLabelAnim.node.active = true;
    winLabelAnim.skin = 'z5';
    winLabelAnim.setAnimation(0, 'animation');
  }

  /** Without an argument it switches. */
  setDebug(on = true): void {
    // Calls without an argument flip the flag: off, on, off. False clears it in either case.
    this.canClickDebug = on && !this.canClickDebug;
    this.btnEvo.active = this.btnGold.active = this.canClickDebug;
  }

  private onClickEvo(): void {
    // The flag is asked again here, so a touch does nothing while debugging is off.
    if (!this.canClickDebug) return;
    this.gameData.doUpgradeBase();
    this.gameData.getDigReward(1);
  }

  private onClickGold(): void {
    if (this.canClickDebug) this.gameData.getDigReward(TEST_FOOD);
  }
}
