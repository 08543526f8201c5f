import { type Label, type Node, Sprite } from '@/engine';

/** Grey drawing of single pictures and labels. */
export class OVSpriteUtils {
  /** Every picture on the node itself; children keep their colours. */
  static setGray(node: Node, isGrey: boolean): void {
    for (const sprite of node.getComponents(Sprite)) sprite.grey = isGrey;
  }

  static setLabelGray(label: Label, isGrey: boolean): void {
    label.grey = isGrey;
  }
}
