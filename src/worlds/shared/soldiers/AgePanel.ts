import { Button, type Label, type Node } from '@/engine';
import { BaseUI, CacheUtils, labelOf, type UIID, Utils } from '@/framework';
import { TextConfig } from '@/player';
import { AgeView } from './AgeView';
import { type AgeWorld, offerGold, pay } from './AgeWorld';
import { agePrice, canTravel, isFreeTravel } from './growth';
import { onPrice, showPrice } from './priceButton';

/** The way through the ages: the present one, the next one and its price, or the way into the next time line. */
export abstract class AgePanel extends BaseUI {
  /** Leads to the list of the ages. */
  btnAgeInfo!: Node;
  ndLeft!: Node;
  /** Leads from the left age to the right one, and holds `btnEvo`. */
  ndMid!: Node;
  ndRight!: Node;
  btnEvo!: Node;
  /** The way into the next time line: "from" and "to" are ages, and it holds `btnTimeLine`. */
  ndTimeLine!: Node;
  btnTimeLine!: Node;
  labTimeLine: Label | null = null;
  /** Says that nothing comes after the last age of the last time line. */
  theEnd: Node | null = null;

  protected abstract readonly world: AgeWorld;

  /** The panel is a part of the hub. */
  protected override get screenId(): UIID {
    return this.world.screens.home;
  }

  override onLoad(): void {
    this.initBtnEvents();
  }

  override onEnable(): void {
    this.onRefreshView();
  }

  protected initBtnEvents(): void {
    this.btnAgeInfo.on('click', () => this.openAges(), this);
    onPrice(this.btnEvo, this.evolve, this);
    onPrice(this.btnTimeLine, this.travel, this);
    this.addEvent(this.world.events.RefreshGold, () => {
      if (this.enabledInHierarchy) this.onRefreshView();
    });
  }

  onRefreshView(): void {
    this.updateTop();
  }

  /** The next age can be paid. */
  get topRedState(): boolean {
    return this.isPayable(agePrice(this.world));
  }

  protected isPayable(price?: number): boolean {
    return price !== undefined && price <= this.world.player.getUserData().getGoldNum();
  }

  updateTop(): void {
    const { world, ndLeft, ndRight } = this;
    const user = world.player.getUserData();
    const price = agePrice(world);
    const isLast = price === undefined;
    this.ndTimeLine.active = canTravel(world);
    ndLeft.active = !this.ndTimeLine.active;
    this.ndMid.active = ndRight.active = !isLast;
    ndLeft.x = isLast ? 0 : -ndRight.x;
    if (this.theEnd) this.theEnd.active = isLast && ndLeft.active;
    if (ndLeft.active) this.showAge(ndLeft);
    else this.showTravel();
    if (!isLast) {
      this.showAge(ndRight, 0, user.getAgeNum() + 1);
      showPrice(this.btnEvo, labelOf(this.btnEvo, 'Layout/labNum'), price, user.getGoldNum());
    }
    if (this.labTimeLine) this.labTimeLine.text = Utils.StringFormat(this.T(TextConfig.Name34), user.getTimeLineNum());
  }

  /** An age's picture; by default that of the present one. */
  protected showAge(view: Node, line = 0, age = 0): void {
    const row = this.world.player.getUserData().getTimeLineAgeCfg(line, age);
    if (row) view.getComponent(AgeView)!.show(row, this.world.art);
  }

  private showTravel(): void {
    const { btnTimeLine, world } = this;
    const user = world.player.getUserData();
    const isFree = isFreeTravel(world);
    this.showAge(this.ndTimeLine.getChildByName('from')!);
    this.showAge(this.ndTimeLine.getChildByName('to')!, user.getTimeLineNum() + 1, 1);
    showPrice(btnTimeLine, labelOf(btnTimeLine, 'Layout/labNum'), user.getTimeLineAgeCfg()!.spend, user.getGoldNum());
    for (const name of ['Layout', 'labName']) btnTimeLine.getChildByName(name)!.active = !isFree;
    btnTimeLine.getChildByName('labName1')!.active = isFree;
    if (isFree) btnTimeLine.getComponent(Button)!.interactable = true;
  }

  private openAges(...news: boolean[]): void {
    this.openUI(this.world.screens.ages, ...news);
  }

  private evolve(price: number): void {
    const { world } = this;
    if (!pay(world, price)) return;
    world.onStepPaid?.();
    world.player.getUserData().upAge();
    world.onEvolved?.();
    this.arrive(true);
  }

  private travel(price: number): void {
    const { world } = this;
    const user = world.player.getUserData();
    const line = user.getTimeLineNum();
    if (!isFreeTravel(world) && user.getGoldNum() < price) {
      offerGold(world);
      return;
    }
    const jump = (): void => {
      if (user.getTimeLineNum() === line) this.jump(price);
    };
    this.openUI(world.screens.travel, this.btnTimeLine.parent!.worldPosition, jump);
  }

  /** The gold goes in the same moment in which the time line changes, so that closing the game between can't cost it. */
  private jump(price: number): void {
    const { world } = this;
    if (!isFreeTravel(world)) {
      if (!pay(world, price)) return;
      world.onStepPaid?.();
    }
    world.player.getUserData().upTimeLine();
    this.arrive(false, true);
  }

  /** Somewhere new: it is kept at once, and shown. */
  private arrive(...news: boolean[]): void {
    const { player, events } = this.world;
    CacheUtils.flush();
    this.onRefreshView();
    this.sendEvent(events.UpAge);
    this.openAges(...news);
    player.trackEvolutionAge();
  }
}
