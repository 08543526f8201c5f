import type { Node } from '@/engine';
import { BaseUI } from '@/framework';
import { allBonuses } from './bonusText';
import type { CardWorld } from './CardWorld';
import { STEP, writeLines } from './writeLines';

/** Lines for which the screen has room, and below which it doesn't shrink. */
const MOST = 8;
const LEAST = 3;

/** What the cards in battle give together. */
export abstract class CardBonuses extends BaseUI {
  ndBuff!: Node;
  /** A line of `ndBuff`. */
  ndBuffItem!: Node;
  btnClose!: Node;
  panel!: Node;
  well!: Node;

  protected abstract readonly world: CardWorld;
  /** So many kinds of bonuses are listed. */
  protected readonly kinds: number = MOST;

  /** Before the ribbon hops. */
  override onLoad(): void {
    this.btnClose.on('click', this.closeUI, this);
    const lines = allBonuses(this.world.player, this.kinds);
    writeLines(this.ndBuffItem, lines);
    this.shrink(STEP * (MOST - Math.max(lines.length, LEAST)));
  }

  private shrink(height: number): void {
    const { panel, well, btnClose } = this;
    for (const sheet of [panel, well]) sheet.height -= height;
    for (const above of [panel.getChildByName('ribbon')!, btnClose]) above.y -= height / 2;
  }
}
