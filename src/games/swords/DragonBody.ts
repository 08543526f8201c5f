/*
 * Gives a segment its cloth, wrapping round the list: with 5 pictures, colour 7 takes picture 2.
 */
import { Component, Sprite, type SpriteFrame } from '@/engine';

/** A segment of the dragon. */
export class DragonBody extends Component {
  bodyArr: SpriteFrame[] = [];

  init(colour: number): void {
    this.getComponent(Sprite)!.frame = this.bodyArr[colour % this.bodyArr.length]!;
  }

  die(): void {
    this.node.destroy();
  }
}
