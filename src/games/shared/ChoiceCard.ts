import { type Label, type RichText, type Sprite, type SpriteFrame, stopTweens, tween } from '@/engine';
import { BaseCtrl } from '@/framework';

/** Pictures are frames, or paths in `bundle`; an empty one leaves the card as it is. */
export interface CardFace {
  bundle?: string;
  board?: SpriteFrame | string | null;
  picture?: SpriteFrame | string | null;
  name?: string;
  words: string;
}

/** One of the three cards that a player may choose from. */
export class ChoiceCard extends BaseCtrl {
  board!: Sprite;
  picture!: Sprite;
  label!: Label;
  words!: RichText;

  show({ bundle = '', board, picture, name = '', words }: CardFace): void {
    this.paint(this.board, bundle, board);
    this.paint(this.picture, bundle, picture);
    this.label.text = name;
    this.words.text = words;
  }

  /** Grows a little too large and settles, after `delay` seconds. */
  appear(delay: number): void {
    const { node } = this;
    stopTweens(node);
    tween(node).set({ scale: 0 }).delay(delay).to(0.06, { scale: 1.2 }).to(0.06, { scale: 1 }).start();
  }

  /** Turns away: another one was taken. */
  vanish(): void {
    tween(this.node).to(0.1, { scaleX: 0 }).start();
  }

  private paint(sprite: Sprite, bundle: string, frame: CardFace['board']): void {
    if (!frame) return;
    if (typeof frame !== 'string') sprite.frame = frame;
    else
      this.loadSpriteFrame(bundle, frame, (loaded) => {
        sprite.frame = loaded;
      });
  }
}
