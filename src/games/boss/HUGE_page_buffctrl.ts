/*
 * Shows the cards drawn for an opened chest and gives the battle the one that is taken.
 * setInfomation has to come first, because drawing, showing and giving all read the battle that it
 * stores. A tap only remembers the card; it is given in goOn, and a page that goes without a
 * choice gives nothing but still reports to the battle's choices.
 */
import { Utils } from '@/framework';
import type { CardFace } from '../shared/ChoiceCard';
import { ChoicePage } from '../shared/ChoicePage';
import { emHUGEBundles } from './huge_configs';
import type { BossBattle } from './rules/BossBattle';
import { amountOf, give, heroOf } from './rules/gifts';
import { Feast } from './rules/HUGEGameEnumData';
import { NEWCOMER } from './rules/heroOrder';
import { type Card, drawCards } from './rules/pools';

/** What a full party gets for a new hero. */
const SUPPER = '生命上限<br/><color=#3f9a1f>+{0}</c>';

/** One of three cards out of a chest. */
export class HUGE_page_buffctrl extends ChoicePage<Card> {
  private battle!: BossBattle;
  private chosen: Card | null = null;

  setInfomation(battle: BossBattle, pools: readonly number[], guest?: number): void {
    this.battle = battle;
    this.offer(() => drawCards(battle, pools, guest));
  }

  protected face({ row, newcomer }: Card): CardFace {
    const { tables } = this.battle;
    const isSupper = row.id === NEWCOMER.gift && !newcomer;
    // A card that belongs to no hero looks up 0; without a row for it, the name is that of the
    // whole party.
    const hero = tables.getCharacterByID(newcomer ?? heroOf(row) ?? 0);
    return {
      bundle: emHUGEBundles.imgs,
      board: `buffIcon/buffBoard/${row.buffQuality}`,
      picture: newcomer ? `js_b/${newcomer}` : row.icon1 && `buffIcon/${row.icon1}`,
      name: this.T(hero?.characterName ?? '全队'),
      words: isSupper
        ? Utils.StringFormat(this.T(SUPPER), String(tables.getParam(Feast.basicHp5)))
        : Utils.StringFormat(this.T(row.buffCopy1), amountOf(row)),
    };
  }

  protected setbuff(card: Card): void {
    this.chosen = card;
  }

  /** What was chosen counts as the page goes, shortly before play goes on. */
  protected goOn(): void {
    if (this.chosen) give(this.battle, this.chosen);
    this.battle.choices.made();
  }
}
