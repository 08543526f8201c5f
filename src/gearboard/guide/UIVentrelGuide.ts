import { engine, type Node, type RichText, stopTweens, type TouchEvent, tween, type Vec2 } from '@/engine';
import { BaseUI } from '@/framework';
import { emVentrelGuideType, type VentrelGuideStu } from './VentrelGuideStu';

const CLOSE_TIP = '点击空白处关闭';
/** Fingers miss small targets. */
const ROOM = 20;
const DARKNESS = 165;

/** Shows one tutorial step and leads the player's touches to it. */
export class UIVentrelGuide extends BaseUI {
  hand!: Node;
  tip!: Node;
  tipText!: RichText;
  /** The hole, with what is cut out of it as children. */
  mask!: Node;
  /** All that is dark. */
  maskBg!: Node;
  /** Rounds the hole's corners. */
  ndCorners!: Node;
  /** Keeps touches from what lies below. */
  ndBlock!: Node;
  private _guideStu!: VentrelGuideStu;
  private isDone = false;

  override init(step: VentrelGuideStu): void {
    super.init();
    this._guideStu = step;
    this.isDone = false;
  }

  override onLoad(): void {
    const { node } = this;
    node.on('touchstart', this.onTouchStart, this);
    node.on('touchmove', this.onTouchMove, this);
    node.on('touchend', this.onTouchEnd, this);
    node.on('touchcancel', this.onTouchCancel, this);
    engine.on('resize', () => this.scheduleOnce(this.measure), this);
  }

  /** The window has another size, and all that is on it its new place. */
  private measure(): void {
    this._guideStu.measure();
    this.placeHole();
    if (this.hand.active) this.moveHand();
  }

  override onEnable(): void {
    this.hand.active = this.tip.active = false;
    this.maskBg.opacity = 0;
    // While this screen was on its way the window may have changed.
    this._guideStu.measure();
    const { isWeek, autoDelayTime } = this._guideStu;
    // The hole lets touches through to the real button; this screen only listens.
    this.node.swallowTouches = !isWeek;
    this.ndBlock.active = isWeek;
    this.placeHole();
    if (autoDelayTime > 0) this.scheduleOnce(this.show, autoDelayTime);
    else this.show();
  }

  private show(): void {
    const { showMask, showHand, showTips, tipStr, tipPos, isShowCloseTextTip } = this._guideStu;
    if (showMask) tween(this.maskBg).to(0.15, { opacity: DARKNESS }).start();
    this.tip.active = showTips || isShowCloseTextTip;
    if (this.tip.active) {
      this.tip.worldPosition = tipPos;
      this.tipText.text = this.T(tipStr || CLOSE_TIP);
    }
    this.hand.active = showHand;
    if (showHand) this.moveHand();
  }

  private placeHole(): void {
    const { holePos, holeSize } = this._guideStu;
    for (const node of [this.mask, this.ndCorners]) {
      node.worldPosition = holePos;
      node.setSize(holeSize.width, holeSize.height);
    }
  }

  private moveHand(): void {
    const { hand, _guideStu: step } = this;
    const local = (place: Vec2) => hand.parent!.toLocal(place);
    stopTweens(hand);
    hand.opacity = 255;
    if (step.clickType === emVentrelGuideType.Guide_Move) {
      const from = local(step.moveStartPos);
      const round = tween(hand)
        .set({ ...from, opacity: 0, scale: 1.1 })
        .to(0.2, { opacity: 255 })
        .to(0.12, { scale: 1 })
        .to(0.8, local(step.moveEndPos), { easing: 'quadInOut' })
        .delay(0.15)
        .to(0.2, { opacity: 0, scale: 1.1 });
      tween(hand).repeatForever(round).start();
    } else {
      hand.setPosition(local(step.handPos));
      tween(hand).to(0.35, { scale: 0.88 }).to(0.35, { scale: 1 }).repeatForever().start();
    }
  }

  /** A target that has gone can't be tapped any more. */
  override update(): void {
    const { targetNode } = this._guideStu;
    if (targetNode && !targetNode.activeInHierarchy) this.end();
  }

  // ---------------------------------------------------------------------------------------------- touches

  private get isDrag(): boolean {
    return this._guideStu.clickType === emVentrelGuideType.Guide_Move;
  }

  private onTouchStart(touch: TouchEvent): void {
    if (!this.isDrag) return;
    this.hand.active = false;
    this._guideStu.touchStartCall?.(touch);
  }

  private onTouchMove(touch: TouchEvent): void {
    if (this.isDrag) this._guideStu.touchMoveCall?.(touch);
  }

  private onTouchEnd(touch: TouchEvent): void {
    if (this.isDrag) {
      this._guideStu.touchEndCall?.(touch);
      this.onDropped();
    } else if (this.isOnTarget(touch)) this.tap();
  }

  private onTouchCancel(touch: TouchEvent): void {
    if (!this.isDrag) return;
    this._guideStu.touchCancelCall?.(touch);
    this.onDropped();
  }

  /** Once more, if that wasn't it. */
  private onDropped(): void {
    if (this.isclose || !this._guideStu.showHand) return;
    this.hand.active = true;
    this.moveHand();
  }

  private isOnTarget({ x, y }: TouchEvent): boolean {
    const { isClickAnyWhere, holePos, holeSize } = this._guideStu;
    if (isClickAnyWhere) return true;
    const room = this._guideStu.isWeek ? 0 : ROOM;
    return (
      Math.abs(x - holePos.x) <= holeSize.width / 2 + room && Math.abs(y - holePos.y) <= holeSize.height / 2 + room
    );
  }

  private tap(): void {
    if (this.isDone) return;
    this.isDone = true;
    this._guideStu.clickCall?.();
    if (this._guideStu.isClickClose) this.end();
  }

  private end(): void {
    if (!this.isclose) this.closeUI();
  }
}
