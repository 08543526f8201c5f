import { type Label, type Mask, type Node, stopTweens, tween } from '@/engine';
import { BaseUI } from '@/framework';

/** On which side of the target the text stands. */
export enum DirPos {
  above = 1,
  below = -1,
}

/** One step of the home screen's tutorial. */
export interface GuildCfg {
  /** What to touch; without it any touch ends the step. */
  distNode?: Node | null;
  /** Translated. */
  tipstring: string;
  /** Room around the target. */
  addSize?: { width: number; height: number };
  /** 1: a window in the dark; 0: nothing gets dark. */
  lightType?: number;
  showHand?: boolean;
  /** Moves the text away from the target. */
  tipsLen?: number;
}

const GAP = 110;
const HAND = 84;

/** Darkens the home screen but for the thing to touch, and says why. */
export class GuideOverlay extends BaseUI {
  cfg!: GuildCfg;
  /** Everything but its rectangle is dark and can't be touched. */
  mask!: Mask;
  /** Moves; one of the two below it is shown, pointing down or up. */
  hand!: Node;
  hand1!: Node;
  hand2!: Node;
  tipBg!: Node;
  tipText!: Label;

  override init(cfg: GuildCfg): void {
    super.init();
    this.cfg = cfg;
  }

  override onLoad(): void {
    this.node.on('touchend', this.closeUI, this);
  }

  override onEnable(): void {
    const { distNode, lightType = 1, showHand = true, tipstring, tipsLen = 0 } = this.cfg;
    // With a target, its own touch has to reach it, and this screen only listens.
    this.node.swallowTouches = !distNode;
    this.mask.node.active = !!distNode && lightType > 0;
    this.tipText.text = tipstring;
    this.hand.active = !!distNode && showHand;
    if (distNode) this.pointAt(distNode, tipsLen);
    else this.tipBg.setPosition(0, tipsLen);
  }

  private pointAt(target: Node, distance: number): void {
    const { addSize = { width: 0, height: 0 } } = this.cfg;
    const { x, y, width, height } = target.worldRect();
    const middle = this.node.toLocal({ x: x + width / 2, y: y + height / 2 });
    const side = middle.y > 0 ? DirPos.below : DirPos.above;
    const reach = (height + addSize.height) / 2;
    this.mask.node.setPosition(middle);
    this.mask.node.setSize(width + addSize.width, height + addSize.height);
    this.tipBg.setPosition(0, middle.y + side * (reach + GAP + HAND) + distance);
    this.hand1.active = side === DirPos.above;
    this.hand2.active = side === DirPos.below;
    this.hand.setPosition(middle.x, middle.y + side * reach);
    stopTweens(this.hand);
    tween(this.hand)
      .by(0.4, { y: side * 14 }, { easing: 'sineInOut' })
      .by(0.4, { y: side * -14 }, { easing: 'sineInOut' })
      .repeatForever()
      .start();
  }
}
