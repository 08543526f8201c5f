import { Utils } from '@/framework';
import type { CardFace } from '../shared/ChoiceCard';
import { ChoicePage } from '../shared/ChoicePage';
import type { BossBattle } from './BossBattle';
import { amountOf, give, heroOf } from './gifts';
import { emHUGEBundles } from './huge_configs';
import { type Card, drawCards } from './pools';

/** One of three cards out of a chest. */
export class HUGE_page_buffctrl extends ChoicePage<Card> {
  private battle!: BossBattle;
  private chosen: Card | null = null;

  setInfomation(battle: BossBattle, pools: readonly number[]): void {
    this.battle = battle;
    this.offer(() => drawCards(battle, pools));
  }

  protected face({ row, newcomer }: Card): CardFace {
    const { tables } = this.battle;
    const hero = tables.getCharacterByID(newcomer ?? heroOf(row) ?? 0);
    return {
      bundle: emHUGEBundles.imgs,
      board: `buffIcon/buffBoard/${row.buffQuality}`,
      picture: newcomer ? `js_b/${newcomer}` : row.icon1 && `buffIcon/${row.icon1}`,
      name: this.T(hero?.characterName ?? '全队'),
      words: Utils.StringFormat(this.T(row.buffCopy1), amountOf(row)),
    };
  }

  protected setbuff(card: Card): void {
    this.chosen = card;
  }

  /** What was chosen counts as the page goes, shortly before play goes on. */
  protected goOn(): void {
    if (this.chosen) give(this.battle, this.chosen);
    this.battle.setPaused(false);
  }
}
