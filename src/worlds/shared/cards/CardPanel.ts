/*
 * Runs the card tab: the battle slots, the list of the other cards, and the buttons that sell
 * draws. Events from the world's card screens lead to a redraw of the parts concerned, while
 * `BattleSlots` looks after the slots and calls back through `SlotOwner`. A purchase passes
 * through `buy`, is noted as owed by `pay`, and is shown by `drawOwed`, which opens the draw
 * screen. Since the debt is kept in the player's data, a draw that couldn't be shown is tried
 * again when the tab is next enabled.
 */
import type { Label, Node, Sprite, VirtualList } from '@/engine';
import { BaseCtrl, CacheUtils, labelOf, OVCMString, services, Utils } from '@/framework';
import { BtnInfo, EvoluParamsType, type OwnedCard, type RaffleRow, TextConfig } from '@/player';
import type { HubPanel } from '../hub/HubWorld';
import { watchVideo } from '../PlayedWorld';
import { priceColour } from '../soldiers/priceButton';
import { BattleSlots, type SlotOwner } from './BattleSlots';
import type { CardWorld } from './CardWorld';
import { showCard } from './cardTile';

/** A draw that is paid with videos. */
const VIDEOS = 1;

/** The card tab: cards in battle, the others, and the way to more of them. */
export abstract class CardPanel extends BaseCtrl implements HubPanel, SlotOwner {
  labCardNum!: Label;
  /** Shown instead of the list while the player has no card. */
  ndTips!: Node;
  ndList!: VirtualList;
  ndScroll!: Node;
  /** Reaches from the top of the slots down to the draws. */
  ndHeight!: Node;
  ndtemp!: Node;
  ndBattles!: Node;
  /** Experience of the summon level. */
  sprPro!: Sprite;
  labLevel!: Label;
  labEx!: Label;
  /** The draw buttons, in the order of their table. */
  btns!: Node;
  /** Stands in their place when there is nothing left to draw. */
  ndComplete!: Node;
  btnInfo!: Node;
  btnBuff!: Node;
  /** The cards that aren't in battle. */
  infoList: OwnedCard[] = [];
  /**
   * Made in `start`. `onEnable` and `showRed` can run earlier and therefore use `?.`.
   */
  private slots!: BattleSlots;
  /** A paid draw is on its way to the screen. */
  private isDrawing = false;

  protected abstract readonly world: CardWorld;

  override start(): void {
    const { screens } = this.world;
    // Has to exist before the listeners and `refresh`, which use it without a check.
    this.slots = new BattleSlots(this, this.world);
    this.initEventListener();
    this.btnInfo.on('click', () => this.openUI(screens.chances), this);
    this.btnBuff.on('click', () => this.openUI(screens.bonuses), this);
    // Draw ids count from 1: the first button buys row 1 of the raffle table.
    for (const [i, button] of this.btns.children.entries()) button.on('click', () => this.buy(i + 1), this);
    this.ndHeight.on('size', this.updateScrollSize, this);
    // Must be set before `refresh` gives the list its number of items.
    this.ndList.renderItem = (item, index) => this.initListItem(item, index);
    this.updateScrollSize();
    this.refresh();
  }

  override onEnable(): void {
    this.scheduleOnce(() => {
      if (this.ndList.node.active) this.ndList.scrollToIndex(0);
      // Picks up draws that were paid for but not shown, for example because the tab was closed
      // during the video.
      this.drawOwed();
    }, 0.1);
    // A question left open when the tab was hidden doesn't survive its return.
    this.slots?.stopAsking();
  }

  private initEventListener(): void {
    const { events } = this.world;
    // Levels and copies may have changed here, but not who stands in which slot, so the tiles are
    // redrawn in place.
    this.addEvent(events.upCardView, () => {
      this.initUpView();
      this.initDownView();
      this.slots.updateCards();
    });
    for (const news of [events.CleanData, events.GoBattle, events.UnloadBattle]) this.addEvent(news, this.refresh);
    this.addEvent(events.RefreshDiamond, this.initDownView);
    this.addEvent(events.SelectBattlePos, this.askForPlace);
  }

  private refresh(): void {
    this.slots.show();
    this.initUpView();
    this.initDownView();
  }

  private updateScrollSize(): void {
    // For example, a height of 900 with the scroll at y -100 gives 800. It runs again whenever
    // `ndHeight` changes its size.
    this.ndScroll.height = this.ndHeight.height + this.ndScroll.y;
  }

  /** Asked before the tab was ever shown, too. */
  showRed(): boolean {
    const { player, tables, dotsForPrices } = this.world;
    const diamonds = player.getUserData().getDiamondNum();
    // Such worlds compare the diamonds with a single price from the parameters, and ignore the
    // buttons and slots.
    if (!dotsForPrices) {
      const [price] = tables.getParamsNumbers(EvoluParamsType.CardLottery);
      return diamonds >= price && player.getCardData().canGetCard();
    }
    const draws = this.btns.children.map((_, i) => tables.getRaffleConsumeCfg(i + 1)?.Consume);
    // A row with `Consume` [1, 300] is payable from 300 diamonds on. Missing rows and those with a
    // zero in either place don't count.
    const isPayable = draws.some((price) => price && price[0] > 0 && price[1] > 0 && diamonds >= price[1]);
    return (
      (isPayable && player.getCardData().canGetCard()) || diamonds >= (this.slots?.price ?? Number.POSITIVE_INFINITY)
    );
  }

  // ---------------------------------------------------------------------------------------------- cards

  initUpView(): void {
    const cards = this.world.player.getCardData();
    const owned = cards.getCardList();
    this.infoList = owned.filter(({ id }) => !cards.isInBattle(id));
    this.ndTips.active = !owned.length;
    this.ndScroll.active = !!owned.length;
    // Comes after `infoList`, because the list's items look up their cards there by index.
    this.ndList.numItems = this.infoList.length;
    this.labCardNum.text = `${this.infoList.length}/${this.world.tables.getCardsCfgList()?.length ?? 0}`;
  }

  initListItem(item: Node, index: number): void {
    const card = this.infoList[index];
    item.name = String(index);
    // The list may ask for an index beyond the cards; such an item keeps what it showed.
    if (!card) return;
    this.bindTile(item);
    showCard(this, this.world, item, card);
  }

  makeTile(): Node {
    const tile = this.ndtemp.clone();
    this.bindTile(tile);
    return tile;
  }

  private bindTile(tile: Node): void {
    // Items are bound every time they are rendered, so the old handler has to go or one tap would
    // open the card repeatedly.
    tile.off('click');
    tile.on('click', () => this.openCard(tile), this);
  }

  private openCard(tile: Node): void {
    this.slots.stopAsking();
    // The id is read from the tile at the moment of the tap, as a list item may show a different
    // card by then.
    this.openUI(this.world.screens.card, tile.data[BtnInfo.Info1]);
  }

  /**
   * Follows `SelectBattlePos`, which the card screen sends when no slot is empty.
   */
  private askForPlace(card: number): void {
    const cards = this.world.player.getCardData();
    // Clears an earlier question first; its handlers would still put the former card into the
    // slot.
    this.slots.stopAsking();
    this.slots.ask((slot) => {
      // Asked again at the tap, since the card could have entered battle in the meantime.
      if (!cards.isInBattle(card)) cards.goBattle(slot, card);
      this.slots.stopAsking();
      this.refresh();
    });
    services.tip('选择一个位置');
  }

  onSlotOpened(): void {
    if (this.isValid) this.refresh();
  }

  openOffer(): void {
    this.openUI(this.world.screens.diamondOffer);
  }

  // ---------------------------------------------------------------------------------------------- draws

  initDownView(): void {
    const { player, tables } = this.world;
    const cards = player.getCardData();
    const experience = cards.getCardLevelEx();
    // No row, or a zero, means that there is no further level: the bar is full and a fixed text
    // replaces the numbers.
    const needed = tables.getSummonLevel(cards.getCardLevel())?.experience;
    this.labLevel.text = String(cards.getCardLevel());
    this.labEx.text = needed ? `${experience}/${needed}` : this.T(TextConfig.Name05);
    // Capped, so that 120 experience of 100 needed still fills the bar just once.
    this.sprPro.fillRange = needed ? Math.min(1, experience / needed) : 1;
    // With 7 open copies, a draw of 10 is hidden and a draw of 5 stays. With none, `ndComplete`
    // appears.
    const open = cards.getOpenCopies();
    this.ndComplete.active = open === 0;
    this.btns.children.forEach((button, i) => {
      const row = tables.getRaffleConsumeCfg(i + 1);
      // Nobody pays for cards that he can't get.
      button.active = !!row && row.Num <= open;
      if (row && button.active) this.showDraw(button, row, i + 1);
    });
  }

  private showDraw(button: Node, row: RaffleRow, id: number): void {
    const { player } = this.world;
    const isForVideos = row.Type === VIDEOS;
    labelOf(button, 'lbl_title').text = this.T(`抽${OVCMString.numberToChinese(row.Num)}次`);
    button.getChildByName('video_layout')!.active = isForVideos;
    button.getChildByName('diamond_layout')!.active = !isForVideos;
    if (isForVideos) {
      labelOf(button, 'video_layout/labNum').text = `${player.getDailyData().getCardVideos(id)}/${videosFor(row)}`;
      return;
    }
    const price = labelOf(button, 'diamond_layout/labNum');
    price.text = Utils.numberFomat(row.Consume[1]);
    price.color = priceColour(player.getUserData().getDiamondNum() >= row.Consume[1]);
  }

  private buy(id: number): void {
    const { player, tables } = this.world;
    const row = tables.getRaffleConsumeCfg(id);
    // While a paid draw is being opened, no other can be bought.
    if (!row || this.isDrawing) return;
    const canDraw = row.Num <= player.getCardData().getOpenCopies();
    if (row.Type === VIDEOS) {
      if (canDraw) watchVideo(this.world, 'card', () => this.countVideo(row, id));
    } else if (!canDraw) services.tip('已达最大数量');
    else if (player.getUserData().subDiamondNum(row.Consume[1])) this.pay(row.Num);
    else this.openOffer();
  }

  private countVideo(row: RaffleRow, id: number): void {
    const daily = this.world.player.getDailyData();
    daily.addCardVideo(id);
    if (daily.getCardVideos(id) >= videosFor(row)) {
      // The counter is reset before `pay`, so that its flush covers both the reset and the debt.
      // If 3 videos are needed, the third sets the count to 0 and pays.
      daily.setCardVideo(id, 0);
      this.pay(row.Num);
    }
    // The video has been counted by now, even if the tab is gone; just the view needs it.
    if (this.isValid) this.initDownView();
  }

  /** What is paid is written down, until the cards are drawn. */
  private pay(count: number): void {
    // The debt is noted before anything is shown. `CardDraw` settles it once the cards are drawn.
    this.world.player.getCardData().oweDraws(count);
    CacheUtils.flush();
    if (this.isValid) this.drawOwed();
  }

  private drawOwed(): void {
    const count = this.world.player.getCardData().getOwedDraws();
    if (!count || this.isDrawing) return;
    // Set before the screen is opened, so that `onEnable` and `pay` can't open a second one for
    // the same debt.
    this.isDrawing = true;
    const settled = (): void => {
      this.isDrawing = false;
    };
    // Failure releases the flag as well; otherwise the buttons would stay dead. The debt itself
    // isn't touched here, so a later call can try again.
    this.openUICallBack(this.world.screens.draw, { done: settled, fail: settled }, count);
  }
}

/**
 * A zero or missing count becomes 1, so one video is enough.
 */
const videosFor = (row: RaffleRow): number => row.Consume[0] || 1;
