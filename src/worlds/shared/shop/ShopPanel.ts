/*
 * Offers one present a day, chosen from the shop table by day number, and lists the table's rows
 * as a preview. A tap goes through take, which puts a video first if the row asks for one, and
 * ends in pay, which hands out the goods, saves and redraws. The player's daily data decides which
 * row is today's and whether it can still be had.
 */
import { type Label, type Node, Sprite, type SpriteFrame, type VirtualList } from '@/engine';
import { BaseCtrl, CacheUtils, labelOf, Utils } from '@/framework';
import { EvoluParamsType, type ShopRow } from '@/player';
import type { CardWorld } from '../cards/CardWorld';
import { watchVideo } from '../PlayedWorld';

/** Places in a row's amounts. */
enum Goods {
  /**
   * Reward amounts, the names in describe and sprIconList share this order, so new goods need the
   * same place in each.
   */
  Gold,
  Diamonds,
  Potions,
  Rare,
  Epic,
}
const LEAST = 6;

/** A present for every day, and goods that can be had for a video. */
export abstract class ShopPanel extends BaseCtrl {
  /** "labTtile", "labGoods", "ndReward/btnVideo". */
  ndDailyInfo!: Node;
  labTtile!: Label;
  ndShopList!: VirtualList;
  sprIconList: SpriteFrame[] = [];
  shopCfgList: readonly ShopRow[] = [];
  /** Goods that cost nothing, and those that return after some hours. */
  freeNum = 0;
  shopList: { num: number; time: number }[] = [];

  protected abstract readonly world: CardWorld & { readonly screens: { readonly cardGift: string | number } };

  override start(): void {
    const { tables } = this.world;
    this.shopCfgList = tables.getShopCfgList();
    const [free, ...pairs] = tables.getParamsNumbers(EvoluParamsType.ShopList);
    this.freeNum = free;
    // The numbers 2, 5, 4, 3, 8 give freeNum 2 and the pairs 5/4 and 3/8.
    for (let i = 0; i < pairs.length; i += 2) this.shopList.push({ num: pairs[i], time: pairs[i + 1] });
    this.button.on('click', this.take, this);
    this.addEvent(this.world.events.UpOtherView, this.initDaliyInfo);
    this.ndShopList.renderItem = (item, i) => this.initItem(item, i);
    this.ndShopList.numItems = Math.max(this.shopCfgList.length, LEAST);
    this.initDaliyInfo();
  }

  private get button(): Node {
    return this.ndDailyInfo.getChildByPath('ndReward/btnVideo')!;
  }

  private get daily() {
    return this.world.player.getDailyData();
  }

  /** Today's row; they return when all have been had. */
  private get today(): ShopRow {
    // Days 0 and 1 both give the first row; with 7 rows, day 8 gives 7 % 7 = 0, the first again.
    // The table needs at least one row, since a remainder by 0 is NaN.
    return this.shopCfgList[Math.max(0, this.daily.getShopInfo().day - 1) % this.shopCfgList.length];
  }

  initDaliyInfo(): void {
    const { name, IsAD } = this.today;
    const { isGet } = this.daily.getShopInfo();
    this.labTtile.text = this.T(name);
    labelOf(this.ndDailyInfo, 'labGoods').text = this.describe(this.today);
    this.button.active = !isGet;
    this.button.getChildByPath('layout/icon')!.active = !!IsAD;
    this.ndDailyInfo.getChildByName('ndGet')!.active = isGet;
  }

  private describe({ reward }: ShopRow): string {
    const names = ['金币', '宝石', '药水', '稀有', '史诗'];
    const parts = reward.map((count, i) => (count ? `${this.T(names[i])} x${Utils.numberFomat(count)}` : ''));
    return parts.filter(Boolean).join('   ');
  }

  private take(): void {
    if (this.daily.getShopInfo().isGet) return;
    // Picked before the video, so the player gets what was on offer at the tap, even if the day
    // turns meanwhile.
    const row = this.today;
    if (row.IsAD) watchVideo(this.world, 'shop', () => this.pay(row));
    else this.pay(row);
  }

  private pay({ reward }: ShopRow): void {
    const { player, events, screens } = this.world;
    // Asked again because a video's callback comes later than the check in take, and the present
    // may have been had in between.
    if (this.daily.getShopInfo().isGet) return;
    this.daily.getShopDaily();
    const user = player.getUserData();
    if (reward[Goods.Gold]) user.addGoldNum(reward[Goods.Gold]);
    if (reward[Goods.Diamonds]) user.addDiamondNum(reward[Goods.Diamonds]);
    if (reward[Goods.Potions]) user.addBluePotionNum(reward[Goods.Potions]);
    const cards = [reward[Goods.Rare] ? this.getCard(3) : 0, reward[Goods.Epic] ? this.getCard(2) : 0].filter(Boolean);
    CacheUtils.flush();
    if (cards.length) this.openUI(screens.cardGift, cards);
    this.sendEvent(events.upCardView);
    // The panel may be gone by the time a video ends; the goods are given all the same.
    if (this.isValid) this.initDaliyInfo();
  }

  /** Gives any card of a quality. */
  private getCard(quality: number): number {
    const cards = (this.world.tables.getCardsCfgList() ?? []).filter((card) => card.quality === quality);
    const { id } = cards[Utils.randomRang(0, cards.length)];
    this.world.player.getCardData().addCard(id);
    return id;
  }

  /** What the next days bring. */
  private initItem(item: Node, index: number): void {
    const row = this.shopCfgList[index];
    // The last amount above zero picks the icon: 500, 0, 0, 1, 0 gives place 3. A row of zeros
    // gives -1, which finds no icon and ends as null.
    const most = row ? row.reward.findLastIndex((count) => count > 0) : 0;
    labelOf(item, 'labName').text = Utils.StringFormat(this.T('第{0}天'), index + 1);
    labelOf(item, 'labGoods').text = row ? this.describe(row) : '';
    item.getChildByName('sprIcon')!.getComponent(Sprite)!.frame = this.sprIconList[most] ?? null;
  }
}
