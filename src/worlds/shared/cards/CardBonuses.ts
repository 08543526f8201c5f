import type { Node } from '@/engine';
import { BaseUI } from '@/framework';
import { allBonuses } from './bonusText';
import type { CardWorld } from './CardWorld';
import { writeLines } from './writeLines';

/** What the cards in battle give together. */
export abstract class CardBonuses extends BaseUI {
  ndBuff!: Node;
  /** A line of `ndBuff`. */
  ndBuffItem!: Node;
  btnClose!: Node;

  protected abstract readonly world: CardWorld;

  override start(): void {
    this.btnClose.on('click', this.closeUI, this);
    writeLines(this.ndBuffItem, allBonuses(this.world.player));
  }
}
