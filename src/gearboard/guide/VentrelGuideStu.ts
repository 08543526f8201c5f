import type { Node, TouchEvent, Vec2 } from '@/engine';

export enum emVentrelGuideType {
  /** A tap on the target ends the step. */
  Guide_Click_TouchEnd,
  /** The finger's way goes to the callbacks; who opened the step ends it. */
  Guide_Move,
}

type TouchCall = (touch: TouchEvent) => void;

/** One step of a tutorial. Points are in the world. */
export class VentrelGuideStu {
  clickType = emVentrelGuideType.Guide_Click_TouchEnd;
  showHand = true;
  handPos: Vec2 = { x: 0, y: 0 };
  showTips = true;
  tipStr = '';
  tipPos: Vec2 = { x: 0, y: 0 };
  /** Darkens everything but the hole. */
  showMask = true;
  holePos: Vec2 = { x: 0, y: 0 };
  holeSize = { width: 0, height: 0 };
  targetNode: Node | null = null;
  /** The target itself gets the tap. */
  isWeek = false;
  isClickAnyWhere = false;
  clickCall: (() => void) | null = null;
  touchStartCall: TouchCall | null = null;
  touchMoveCall: TouchCall | null = null;
  touchEndCall: TouchCall | null = null;
  touchCancelCall: TouchCall | null = null;
  moveStartPos: Vec2 = { x: 0, y: 0 };
  moveEndPos: Vec2 = { x: 0, y: 0 };
  /** Seconds before the step can be seen. */
  autoDelayTime = 0;
  isClickClose = true;
  /** Says that a tap closes the step. */
  isShowCloseTextTip = false;

  /** Finds the places again: they move with the edges of the window. */
  measure = (): void => {};

  /** Hand and hole on the target, a little larger than it. */
  pointAt(target: Node, showMask: boolean): this {
    this.targetNode = target;
    this.showMask = showMask;
    this.measure = () => {
      const { x, y, width, height } = target.worldRect();
      this.handPos = this.holePos = { x: x + width / 2, y: y + height / 2 };
      this.holeSize = { width: width + 16, height: height + 16 };
    };
    this.measure();
    return this;
  }
}
