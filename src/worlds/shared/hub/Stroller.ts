/*
 * Moves one walker along its path in a loop and pops a speech bubble up on the way. A table row
 * sets the timing; init loads the figure and keeps the node transparent until it is there. From
 * then on update counts the timers down, moves the node, and calls reset when the round is over.
 */
import { type Label, type Node, type Skeleton, SkeletonData, stopTweens, tween } from '@/engine';
import { BaseCtrl, BaseEventName } from '@/framework';
import type { WalkerRow } from '@/player';
import type { PlayedWorld } from '../PlayedWorld';

const BUBBLE = { x: 20, y: 77, seconds: 2 };
const POP = 0.2;

/** Waits, walks its way with a word on its lips, and begins again. */
export class Stroller extends BaseCtrl {
  skeAni!: Skeleton;
  nodeTips!: Node;
  lblText!: Label;
  private _dynamicsCfg: WalkerRow | null = null;
  // What is left of each, in seconds.
  private _delayTime = 0;
  /**
   * Runs only once the delay is over, so a round lasts StartTime plus ResetTime.
   */
  private _resetTime = 0;
  private _textTime = 0;
  private _textDurationTime = 0;

  /** It appears with its figure, as if it had been under way for some seconds. */
  init(row: WalkerRow, { player, tables }: PlayedWorld, headStart = 0): void {
    this._dynamicsCfg = row;
    this.node.opacity = 0;
    const line = player.getUserData().getTimeLineNum(true);
    const [bundle, path] = tables.getTroopTimeResCfg(line, row.Soldier)?.spineRes ?? [];
    if (!bundle || !path) return;
    // Nodes are used again for other rows, so a figure that loads late for an earlier row is
    // dropped.
    const isWanted = () => row === this._dynamicsCfg;
    this.loadLasting(bundle, path, SkeletonData, isWanted, (data) => {
      this.skeAni.data = data;
      this.skeAni.setAnimation(0, 'move', true);
      this.skeAni.timeScale = tables.getParam('MovePlaySpeed', 1.5);
      this.node.opacity = 255;
      // Time spent loading has already run the timers down, so the round starts afresh before the
      // head start.
      this.reset(row);
      this.skip(headStart);
    });
    const [x = BUBBLE.x, y = BUBBLE.y] = row.TrxtPos ?? [];
    this.nodeTips.setPosition(x, y);
    this.write();
    this.addEvent(BaseEventName.Language, this.write);
    this.reset(row);
  }

  private write(): void {
    const { Text } = this._dynamicsCfg ?? {};
    if (Text) this.lblText.text = this.T(Text);
  }

  private reset(row: WalkerRow): void {
    this._delayTime = row.StartTime ?? 0;
    this._resetTime = row.ResetTime;
    // Without a time the countdown stays infinite and the bubble never pops up.
    this._textTime = row.TrxtTime ?? Number.POSITIVE_INFINITY;
    this._textDurationTime = row.TrxtSuTime || BUBBLE.seconds;
    stopTweens(this.nodeTips);
    this.nodeTips.active = false;
    const { node } = this.skeAni;
    // The absolute value keeps repeated resets from flipping the figure back.
    node.scaleX = Math.abs(node.scaleX) * row.MoveFace;
    this.node.setPosition(row.XPos, row.YPos);
  }

  private skip(seconds: number): void {
    // With no delay, TrxtTime 9 and a 2 second bubble, ten steps leave it open with 1 second to
    // go.
    for (let second = 0; second < seconds; second++) this.update(1);
    const { nodeTips } = this;
    stopTweens(nodeTips);
    nodeTips.scale = 1;
    nodeTips.active = this._textTime <= 0 && this._textDurationTime > 0;
  }

  override update(dt: number): void {
    const row = this._dynamicsCfg;
    if (!row) return;
    this._delayTime -= dt;
    if (this._delayTime > 0) return;
    this.node.x += row.MoveSpeed * row.MoveFace * dt;
    // True in just one frame of a round, the one in which the countdown runs out.
    if (this._textTime > 0 && this._textTime <= dt) this.showTip(true);
    else if (this._textTime <= 0 && this._textDurationTime > 0) {
      this._textDurationTime -= dt;
      if (this._textDurationTime <= 0) this.showTip(false);
    }
    this._textTime -= dt;
    this._resetTime -= dt;
    if (this._resetTime <= 0) this.reset(row);
  }

  showTip(show: boolean): void {
    const { nodeTips } = this;
    // A hide still under way would otherwise switch the new bubble off at its end.
    stopTweens(nodeTips);
    if (show) {
      nodeTips.active = true;
      tween(nodeTips).set({ scale: 0 }).to(POP, { scale: 1 }, { easing: 'backOut' }).start();
    } else tween(nodeTips).to(POP, { scale: 0 }, { easing: 'backIn' }).set({ active: false }).start();
  }
}
