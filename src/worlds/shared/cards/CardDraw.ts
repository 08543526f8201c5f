/*
 * Fills the card reveal with content, either by drawing cards that were paid for or by taking a
 * list of cards already given. Both kinds set `getCardList` and `isNew` before `super.start()`,
 * because the reveal counts the list there and asks at once whether the first card is special.
 */
import { cardBonuses } from './bonusText';
import { CardReveal, type Face } from './CardReveal';
import { drawCards } from './drawCards';

/** Shows cards of a world. */
export abstract class WorldCardReveal extends CardReveal {
  protected face(id: number): Face {
    const row = this.world.tables.getCardsCfg(id)!;
    const level = this.world.player.getCardData().getCard(id)?.level ?? 1;
    const { quality, icon, name } = row;
    return { quality, icon, level, name, effect: cardBonuses(row, level, false).join('   ') };
  }
}

/** Draws cards that are paid for, and shows them. */
export abstract class CardDraw extends WorldCardReveal {
  drawTime = 0;
  /** The best quality that the player owned before. */
  maxQu = Number.POSITIVE_INFINITY;

  override init(count: number): void {
    super.init();
    this.drawTime = count;
  }

  /**
   * The cards are drawn before the debt noted by `oweDraws` is settled. The event then lets the
   * tab behind redraw itself.
   */
  override start(): void {
    const { world, drawTime } = this;
    const { ids, fresh, best } = drawCards(world, drawTime);
    world.player.getCardData().settleDraws(drawTime);
    this.getCardList = ids;
    this.isNew = fresh;
    this.maxQu = best;
    this.sendEvent(world.events.upCardView);
    super.start();
  }

  /**
   * Quality 1 is the best. If the best owned before was 2, a drawn 1 or 2 is special, and a 3 must
   * be new.
   */
  protected override isSpecial(id: number): boolean {
    return super.isSpecial(id) || this.face(id).quality <= this.maxQu;
  }
}

/** Shows cards that the player was given elsewhere. */
export abstract class CardGift extends WorldCardReveal {
  override init(cards: readonly number[]): void {
    super.init();
    // A copy, since the reveal empties its list card by card.
    this.getCardList = [...cards];
  }

  override start(): void {
    const cards = this.world.player.getCardData();
    const given = (id: number): number => this.getCardList.filter((one) => one === id).length;
    // The gifts are in the player's sum already. Two copies given and a sum of 2 mean new; a sum
    // of 3 means that one was there before.
    this.isNew = new Set(this.getCardList.filter((id) => (cards.getCard(id)?.hasSum ?? 0) <= given(id)));
    super.start();
  }
}
