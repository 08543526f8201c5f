/*
 * Fills the ticket shelf from the shop table and lets the player buy from it. onLoad wires the
 * tabs, pairs shelf places with table rows and shows the first page. Only that page can be opened;
 * the other tabs answer with a tip.
 */
import { type Node, Sprite, type SpriteFrame } from '@/engine';
import { BaseUI, labelOf, services } from '@/framework';
import { type AppShopRow, VentrelDataMgr } from '@/player';
import { swell } from '../../shared/soldiers/swell';
import { buy, priceText } from '../buy';

/** Sells packs of ad tickets. The shelves for diamonds and gold are still empty. */
export class UIStore extends BaseUI {
  /** The tabs; "light" marks the one whose page is shown. */
  toggle1!: Node;
  rootAd!: Node;
  rootDia!: Node;
  rootGold!: Node;
  BtnClose!: Node;
  /** By the names that the table gives them. */
  pictures: Record<string, SpriteFrame> = {};

  override onLoad(): void {
    this.toggle1.children.forEach((tab, page) => {
      tab.on('click', () => (page ? services.tip('敬请期待') : this.showPage(page)), this);
    });
    this.BtnClose.on('click', this.closeUI, this);
    const goods = VentrelDataMgr.getInstance().getAppShopCfg();
    // Pairs by position: a place beyond the last row gets undefined and is hidden, and rows beyond
    // the last place aren't shown.
    for (const [i, item] of this.rootAd.children.entries()) this.offer(item, goods[i]);
    this.showPage(0);
  }

  private showPage(page: number): void {
    this.toggle1.children.forEach((tab, i) => {
      tab.getChildByName('light')!.active = i === page;
    });
    // The order of the roots must match the order of the tabs, since both are compared with the
    // same index.
    [this.rootAd, this.rootDia, this.rootGold].forEach((root, i) => {
      root.active = i === page;
    });
  }

  private offer(item: Node, goods?: AppShopRow): void {
    item.active = !!goods?.GoodNum;
    if (!goods?.GoodNum) return;
    const picture = item.getChildByName('picture')!;
    const frame = this.pictures[goods.ImgName ?? ''];
    // Without a matching picture the sprite keeps the frame it already has.
    if (frame) picture.getComponent(Sprite)!.frame = frame;
    labelOf(item, 'num').text = `x${goods.GoodNum[1]}`;
    const button = item.getChildByName('btnGet')!;
    labelOf(button, 'price').text = priceText(goods);
    // The purchase may finish after the screen has closed, so the picture is checked before it is
    // animated.
    button.on('click', () => buy(goods, () => picture.isValid && swell(picture)), this);
  }
}
