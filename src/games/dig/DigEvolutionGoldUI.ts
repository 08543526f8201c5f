import { type Label, type Sprite, type SpriteFrame, tween } from '@/engine';
import { BaseCtrl } from '@/framework';

const SIZE = 50;
const SLIDE = { from: -150, seconds: 0.2 };

/** A row that tells what an ore did. */
export class DigEvolutionGoldUI extends BaseCtrl {
  label!: Label;
  sp!: Sprite;

  /** Slides in from the left. */
  init(text: string, frame: SpriteFrame | null): void {
    this.label.text = text;
    this.sp.frame = frame;
    const { width, height } = frame ?? { width: 1, height: 1 };
    const scale = SIZE / Math.max(width, height);
    this.sp.node.setSize(width * scale, height * scale);
    tween(this.node).set({ x: SLIDE.from }).to(SLIDE.seconds, { x: 0 }).start();
  }
}
