/*
 * Fills a virtual list with the rows of MedicineCfg, handing row i to the PotionItem on the item
 * that is being rendered.
 */
import { type Node, VirtualList } from '@/engine';
import { BaseUI } from '@/framework';
import type { PlayedWorld } from '../PlayedWorld';
import { PotionItem } from './PotionItem';

/** Bonuses that work for a while and grow with use. */
export abstract class PotionList extends BaseUI {
  btnClose!: Node;
  ndList!: Node;

  protected abstract readonly world: PlayedWorld;

  override start(): void {
    // A world without this table gets an empty list.
    const potions = this.world.tables.getData().MedicineCfg ?? [];
    const list = this.ndList.getComponent(VirtualList)!;
    this.btnClose.on('click', this.closeUI, this);
    list.renderItem = (item, i) => item.getComponent(PotionItem)!.init(potions[i]);
    list.numItems = potions.length;
  }
}
