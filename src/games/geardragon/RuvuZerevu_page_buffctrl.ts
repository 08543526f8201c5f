import { BlockInput } from '@/engine';
import { Utils } from '@/framework';
import type { CardFace } from '../shared/ChoiceCard';
import { ChoicePage } from '../shared/ChoicePage';
import { emRuvuZerevuBundles } from './RuvuZerevu_Configs';
import type { CardRow } from './RuvuZerevu_DataMgr';
import type { DragonBattle } from './rules/DragonBattle';

/** Whom a card is for, by its category. */
const FOR = ['近战兵', '远程兵', '重装兵', '全军'];

/** One of three cards out of a box of the gear dragon. */
export class RuvuZerevu_page_buffctrl extends ChoicePage<CardRow> {
  private battle!: DragonBattle;
  private done!: () => void;

  setInfomation(battle: DragonBattle, cards: readonly CardRow[], done: () => void): void {
    Object.assign(this, { battle, done });
    this.offer(() => cards);
  }

  protected face(row: CardRow): CardFace {
    const { level } = this.battle.ages;
    const whom = FOR[Math.floor((row.id - 10000) / 400)] ?? '';
    const amount = `${Math.round(100 * row.buffParametric)}%`;
    return {
      bundle: emRuvuZerevuBundles.imgs,
      board: `buffIcon/buffBoard/${row.buffQuality}`,
      picture: `buffIcon/buff/${row[`icon${level}`]}`,
      words: Utils.StringFormat(this.T(String(row[`buffCopy${level}`])), whom && this.T(whom), amount),
    };
  }

  protected setbuff(row: CardRow): void {
    this.battle.take(row);
    // Whoever reaches for a gear again needn't wait until the cards have gone.
    this.node.getComponentInChildren(BlockInput)!.enabled = false;
  }

  protected goOn(): void {
    this.battle.view.paced();
    this.done();
  }
}
