/*
 * Holds a page of cards and a page of skills behind two toggles; prices, counters and draws follow
 * the field `page`. News of the world leads to upUI, which renews infoList before it sets the
 * length of the list, because the renderers look up their entries there by index. A draw is paid
 * in one of two ways, with diamonds in buy or with videos in watch, and both end in openLottery,
 * which opens the screen of the draw. showRed looks at cards and skills alike, whichever page is
 * open.
 */
import { Button, type Node, Sprite, Toggle, VirtualList } from '@/engine';
import { AudioMgr, BaseCtrl, CacheUtils, labelOf, services, Utils } from '@/framework';
import { BtnInfo, EvoluParameter, EvoluParamsType, edition, type OwnedCard, TextConfig } from '@/player';
import type { HubPanel } from '../hub/HubWorld';
import { watchVideo } from '../PlayedWorld';
import { showPrice } from '../soldiers/priceButton';
import type { CardWorld } from './CardWorld';
import { showCard, showCopies } from './cardTile';

/**
 * The numbers also go to the daily data as the key of the video counters, so renumbering the pages
 * would change which counter is asked.
 */
enum Page {
  Cards = 1,
  Skills,
}
/**
 * Keys are the names of nodes under togCon: start listens to each of them, and showView finds the
 * page by the name of the toggle that fired.
 */
const PAGES: Record<string, Page> = { toggle1: Page.Cards, toggle2: Page.Skills };

/** Cards and skills on two pages, with one way to draw both: for diamonds, or ten at a time for videos. */
export abstract class CardSkillPanel extends BaseCtrl implements HubPanel {
  /** Holds "toggle1" for cards and "toggle2" for skills. */
  togCon!: Node;
  ndCardUI!: Node;
  /** Its children "slots" and "ScrollView" are what is equipped and what is owned. */
  ndSkillUI!: Node;
  btnDradOne!: Node;
  btnDradTen!: Node;
  btnDradTenVideo!: Node;
  btnInfo!: Node;
  btnBuff!: Node;
  /**
   * Belongs to the open page only; a tile's index is meaningless after upUI has put another list
   * here.
   */
  infoList: readonly OwnedCard[] = [];
  private page = Page.Cards;

  protected abstract readonly world: CardWorld;
  /** Of skills: their event, and their screens. */
  protected abstract readonly skills: {
    readonly changed: string;
    readonly draw: string | number;
    readonly info: string | number;
  };

  override start(): void {
    const { events, screens } = this.world;
    // News of a page that isn't open can be ignored, since show calls upUI anyway when the player
    // goes there.
    this.addEvent(events.upCardView, () => this.page === Page.Cards && this.upUI());
    this.addEvent(this.skills.changed, () => this.page === Page.Skills && this.upUI());
    for (const news of [events.UpAge, events.CleanData]) this.addEvent(news, this.upUI);
    this.addEvent(events.RefreshDiamond, this.initButtom);
    this.btnInfo.on('click', () => this.openUI(screens.chances), this);
    this.btnBuff.on('click', () => this.openUI(screens.bonuses), this);
    // They answer also while the price is too high.
    this.btnDradOne.on('touchend', () => this.buy(1), this);
    this.btnDradTen.on('touchend', () => this.buy(10), this);
    this.btnDradTenVideo.on('click', this.watch, this);
    // The renderers have to be in place before show, further down, gives a list its length.
    this.listOf(this.ndCardUI).renderItem = (item, i) => this.initCardItem(item, i);
    this.listOf(this.ndSkillUI).renderItem = (item, i) => this.initSkillListItem(item, i);
    for (const name of Object.keys(PAGES)) this.toggle(name).node.on('toggle', this.showView, this);
    this.show(Page.Cards);
  }

  override onEnable(): void {
    const lock = this.toggle('toggle2').node.getChildByName('ndLock');
    if (lock) lock.active = !this.hasSkills;
    // The page is asked when the time is up, not now, as the player may have changed it in
    // between.
    this.scheduleOnce(() => this.page === Page.Cards && this.listOf(this.ndCardUI).scrollToIndex(0), 0.1);
  }

  private toggle(name: string): Toggle {
    return this.togCon.getChildByName(name)!.getComponent(Toggle)!;
  }

  private listOf(page: Node): VirtualList {
    return page.getChildByName('ScrollView')!.getComponent(VirtualList)!;
  }

  private get line(): number {
    return this.world.player.getUserData().getTimeLineNum();
  }

  /**
   * A missing number counts as 0, so a condition that the table doesn't have is met by every time
   * line from 0 on.
   */
  private number(id: EvoluParamsType, i = 0): number {
    return this.world.tables.getParamsNumbers(id)[i] ?? 0;
  }

  private get hasSkills(): boolean {
    return edition.isWebLink() || this.line >= this.number(EvoluParamsType.UnlockSkillTimelineCondition);
  }

  /** One page to the other; skills open with a time line. */
  showView(toggle: Toggle): void {
    const page = PAGES[toggle.node.name];
    // Stops a toggle that has just lost its check, and also toggle1 when it is set back below: its
    // page is still the open one then.
    if (!toggle.isChecked || page === this.page) return;
    AudioMgr.getInstance().playAudioButtonClicked();
    if (page === Page.Skills && !this.hasSkills) {
      // Only the toggle moved so far; `page` still says Cards, so setting the check back is enough
      // and nothing has to be redrawn.
      this.toggle('toggle1').isChecked = true;
      services.tip(this.openedBy(this.number(EvoluParamsType.UnlockSkillTimelineCondition)));
    } else this.show(page);
  }

  private openedBy(line: number): string {
    return Utils.StringFormat(this.T(TextConfig.Tips25), line);
  }

  private show(page: Page): void {
    // Comes first because upUI decides by it which list to fill.
    this.page = page;
    this.ndCardUI.active = page === Page.Cards;
    this.ndSkillUI.active = page === Page.Skills;
    this.upUI();
  }

  upUI(): void {
    const cards = this.world.player.getCardData();
    const isCards = this.page === Page.Cards;
    this.infoList = isCards ? cards.getCardList() : cards.getSkillList();
    this.listOf(isCards ? this.ndCardUI : this.ndSkillUI).numItems = this.infoList.length;
    if (!isCards) {
      const slots = this.ndSkillUI.getChildByName('slots')!.children;
      // "slots" needs at least SkillMaxNum children, as they are used without a check.
      for (let i = 0; i < EvoluParameter.SkillMaxNum; i++) this.initSkillTopItem(slots[i], i);
    }
    this.initButtom();
  }

  private onTap(item: Node, tap: () => void): void {
    // Tiles are drawn again and again. Without this, one tap would also open what the tile showed
    // earlier.
    item.off('click');
    item.on('click', tap, this);
  }

  private initCardItem(item: Node, index: number): void {
    const card = this.infoList[index];
    if (!card) return;
    showCard(this, this.world, item, card);
    this.onTap(item, () => this.openUI(this.world.screens.card, card.id));
  }

  /**
   * A slot is locked, empty or filled. A tap on a filled one opens the skill, on a locked one
   * tells the time line that opens it, and on an empty one does nothing.
   */
  initSkillTopItem(item: Node, slot: number): void {
    const { player, tables } = this.world;
    // The first slot has no condition, so the numbers are shifted by one: slot 1 reads number 0,
    // slot 2 reads number 1.
    const opening = slot === 0 ? 0 : this.number(EvoluParamsType.UnlockTimelineCondition, slot - 1);
    const isOpen = edition.isWebLink() || this.line >= opening;
    // A locked slot isn't asked for its skill, so it is drawn without one.
    const id = isOpen ? player.getCardData().getEquipSkill(slot) : undefined;
    const name = id ? this.T(tables.getSkillsCfg(id)?.name ?? '') : this.T(TextConfig.Tips26);
    item.getChildByName('sprIcon')!.active = id !== undefined;
    item.getChildByName('ndLock')!.active = !isOpen;
    labelOf(item, 'labName').text = isOpen ? name : this.openedBy(opening);
    if (id) this.showPicture(item, id);
    this.onTap(item, () => {
      if (id) this.openUI(this.skills.info, id);
      else if (!isOpen) services.tip(this.openedBy(opening));
    });
  }

  /** Every copy of a skill counts, the first one too. */
  initSkillListItem(item: Node, index: number): void {
    const skill = this.infoList[index];
    if (!skill) return;
    const { id, level, has } = skill;
    // No price means that there is no next level. With a price of 5, five copies are enough here,
    // while a card needs six because copiesOf leaves one out.
    const price = this.world.tables.getSkillConsumption(level)?.cons;
    this.showPicture(item, id);
    labelOf(item, 'labLevel').text = `LV.${level}`;
    showCopies(item.getChildByName('ndPro')!, { spare: has, price, isReady: !!price && has >= price });
    item.getChildByName('ndEquip')!.active = this.world.player.getCardData().hasEquipSkill(id);
    this.onTap(item, () => this.openUI(this.skills.info, id));
  }

  private showPicture(item: Node, skill: number): void {
    // Marks the tile with its skill. The picture arrives later, and by then the tile may be gone
    // or show another skill; the mark tells whether it still fits.
    item.data[BtnInfo.Info1] = skill;
    this.loadSpriteFrame(this.world.art.cards, this.world.tables.getSkillsCfg(skill)?.icon ?? '', (frame) => {
      if (!item.isValid || item.data[BtnInfo.Info1] !== skill) return;
      const icon = item.getChildByName('sprIcon')!;
      icon.active = true;
      icon.getComponent(Sprite)!.frame = frame;
    });
  }

  // ---------------------------------------------------------------------------------------------- draws

  private priceOf(count: number): number {
    // Number 0 of the parameter is the price of a single draw, number 1 that of ten; a count other
    // than 1 gets the second.
    const id = this.page === Page.Cards ? EvoluParamsType.CardLottery : EvoluParamsType.SkillLottery;
    return this.number(id, count === 1 ? 0 : 1);
  }

  private get canDraw(): boolean {
    const cards = this.world.player.getCardData();
    return this.page === Page.Cards ? cards.canGetCard() : cards.canGetSkill();
  }

  /**
   * Number 0 of CardLotteryVideo is how many ten-draws a page gives for videos in the daily data;
   * number 1 is how many videos one of them takes.
   */
  private get isSpent(): boolean {
    return this.world.player.getDailyData().getTenGet(this.page) >= this.number(EvoluParamsType.CardLotteryVideo);
  }

  initButtom(): void {
    const { player } = this.world;
    const diamonds = player.getUserData().getDiamondNum();
    for (const [button, count] of [
      [this.btnDradOne, 1],
      [this.btnDradTen, 10],
    ] as const)
      showPrice(button, labelOf(button, 'Layout/labNum'), this.priceOf(count), diamonds);
    const videos = player.getDailyData().getTenTimes(this.page);
    const needed = this.number(EvoluParamsType.CardLotteryVideo, 1);
    labelOf(this.btnDradTenVideo, 'Layout/labNum').text = `${videos}/${needed}`;
    this.btnDradTenVideo.getComponent(Button)!.interactable = !this.isSpent;
  }

  /**
   * Whether something is left to draw is asked before the diamonds are taken, so a full collection
   * costs nothing. If subDiamondNum refuses, the offer opens instead of the draw.
   */
  private buy(count: number): void {
    if (!this.canDraw) services.tip('已达最大数量');
    else if (this.world.player.getUserData().subDiamondNum(this.priceOf(count))) this.openLottery(count);
    else this.openUI(this.world.screens.diamondOffer);
  }

  private watch(): void {
    // Kept from the start, so that the video counts for the page on which it was begun even if the
    // player changes pages meanwhile.
    const { page } = this;
    if (this.isSpent || !this.canDraw) return;
    watchVideo(this.world, 'tenDraw', () => {
      const daily = this.world.player.getDailyData();
      const needed = this.number(EvoluParamsType.CardLotteryVideo, 1);
      // With 3 videos needed and 2 counted, this one makes 3: they are taken off again, one
      // ten-draw is noted and opened. Below that, the count just stays for the next video.
      if (daily.addTenTimes(page) >= needed) {
        daily.subTenTimes(page, needed);
        daily.addTenGet(page);
        this.openLottery(10, page);
      }
      // The counters above change even if the panel was destroyed during the video; its buttons
      // can be drawn only while it exists.
      if (this.isValid) this.initButtom();
    });
  }

  openLottery(count: number, page = this.page): void {
    const cards = this.world.player.getCardData();
    // Noted before the flush, so that the debt is among the data when the flush runs and the
    // screen opens. Skills have no such note; their count travels with the screen alone.
    if (page === Page.Cards) cards.oweDraws(count);
    CacheUtils.flush();
    this.openUI(page === Page.Cards ? this.world.screens.draw : this.skills.draw, count);
  }

  showRed(): boolean {
    const { player } = this.world;
    const cards = player.getCardData();
    const diamonds = player.getUserData().getDiamondNum();
    // Number 0, the price of a single draw, is enough for the dot. Skills count only once they are
    // open.
    if (cards.canGetCard() && diamonds >= this.number(EvoluParamsType.CardLottery)) return true;
    return this.hasSkills && cards.canGetSkill() && diamonds >= this.number(EvoluParamsType.SkillLottery);
  }
}
