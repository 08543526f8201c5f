import {
  color,
  engine,
  instantiate,
  type Node,
  type Prefab,
  stopTweens,
  type TouchEvent,
  tween,
  type Vec2,
} from '@/engine';
import { BaseButton, emTweenEase, labelOf } from '@/framework';
import { EvoluGameModel, EvoluGameStage, type GearRow } from '@/player';
import { BoardPart } from './BoardPart';
import type { GearPanel } from './GearPanel';
import type { GearVideo } from './GearWorld';
import type { Offer } from './rules/GearShop';
import { VentrelGearCtrl } from './VentrelGearCtrl';

const SLIDE = 0.3;
const GLIDE = 0.22;
const SHADE = 115;
const TOO_DEAR = color('#f85454');
const WHITE = 0xffffff;

/** The panel that sells gears. The battle waits while it is open. */
export class VentrelShop extends BoardPart implements GearPanel {
  btnRefresh!: Node;
  btnPlay!: Node;
  /** The dustbin. */
  btnRemove!: Node;
  /** Slots "gear1" to "gear3" with "gear", "buyinfo", "labName", "labInfo" and "new". */
  gearList!: Node;
  ndSellInfo!: Node;
  prefabGear!: Prefab;
  ndPayVideo!: Node;
  /** Darkens the lane behind the machine. */
  ndShade!: Node;
  /** An offer is in the player's hand. */
  isMoving = false;
  private isOpen = false;

  override onLoad(): void {
    const { events } = this.board.world;
    this.setText(this.btnRefresh, 'layout/text', this.refreshPrice);
    this.btnRefresh.on('touchend', this.onRefreshHandler, this);
    this.btnPlay.on('touchend', this.onContinue, this);
    this.ndPayVideo.on('touchend', this.onMeatVideo, this);
    this.gearList.children.forEach((slot, i) => {
      slot.getChildByName('buyinfo')!.on('touchend', () => this.onBuy(i + 1), this);
    });
    this.addEvent(events.ShowSellInfo, this.onSellInfo);
    this.addEvent(events.UpdateGearMuscle, this.updateMuzleBuys);
  }

  private setText(node: Node, path: string, value: string | number): void {
    labelOf(node, path).text = String(value);
  }

  // ---------------------------------------------------------------------------------------------- opening and closing

  get showList(): (Offer | null)[] {
    return this.board.shop.showList;
  }

  get refreshPrice(): number {
    return this.board.shop.refreshPrice;
  }

  /** `first`: the battle begins; all later openings come with a board level. */
  showShop(first: boolean): void {
    const { world, shop } = this.board;
    const { events } = world;
    this.sendEvent(events.GameStateToggle, EvoluGameStage.Suspend);
    this.node.active = true;
    shop.open(first);
    this.showGuideInfo(shop.isLesson);
    this.showOffers();
    this.showAnimation(true);
    this.sendEvent(events.UpdateStrongValue);
    this.refreshPayMuscle();
  }

  /** The panel stands there for a lesson: only the finger that the tutorial leads may take something. */
  get isTeaching(): boolean {
    return this.board.shop.isLesson && this.isOpen;
  }

  showAnimation(show: boolean): void {
    const { node, ndShade } = this;
    const below = -engine.view.height / 2 - 80;
    const ease = { easing: emTweenEase.backInOut };
    stopTweens(node);
    stopTweens(ndShade);
    this.isOpen = show;
    if (show) {
      node.y = below;
      tween(node)
        .to(SLIDE, { y: 0 }, ease)
        .call(() => this.onShown())
        .start();
    } else {
      // Also when the panel is sent away on its way up.
      this.payReward();
      tween(node).to(SLIDE, { y: below }, ease).set({ active: false }).start();
    }
    ndShade.active = true;
    tween(ndShade)
      .to(SLIDE, { opacity: show ? SHADE : 0 })
      .set({ active: show })
      .start();
  }

  /** A battle that is given up takes the panel away at once, and what it was still to bring. */
  override onDisable(): void {
    this.isOpen = false;
    this.board.shop.dropReward();
    stopTweens(this.node);
    stopTweens(this.ndShade);
    Object.assign(this.ndShade, { active: false, opacity: 0 });
  }

  private onShown(): void {
    this.payReward();
    this.updateMuzleBuys();
    if (this.board.shop.isLesson) this.sendEvent(this.board.world.events.Guide_Shop);
  }

  private payReward(): void {
    this.board.shop.payReward(this.gearList.worldPosition);
  }

  private onContinue(): void {
    if (!this.isMoving && !this.board.shop.isLesson) this.onPlay();
  }

  /** The battle goes on. */
  onPlay(): void {
    if (!this.isOpen) return;
    this.showAnimation(false);
    this.sendEvent(this.board.world.events.GameStateToggle, EvoluGameStage.Start);
  }

  /** During a lesson nothing but its own offer can be had. */
  showGuideInfo(on: boolean): void {
    this.board.shop.isLesson = on;
    for (const node of [this.btnRemove, this.btnRefresh, this.ndPayVideo]) node.active = !on;
    if (on) this.ndSellInfo.active = false;
  }

  // ---------------------------------------------------------------------------------------------- offers

  /** The given gears, one for each slot, or a draw of the shop's own. */
  randomGears(gears?: readonly number[]): void {
    this.board.shop.fill(gears);
    this.showOffers();
  }

  private showOffers(): void {
    for (const [slot, offer] of this.showList.entries()) this.initShopItem(slot, offer);
    // Where there are fewer than three, they stand in the middle all the same.
    const shown = this.gearList.children.filter(({ active }) => active);
    this.gearList.x = -shown.reduce((sum, { x }) => sum + x, 0) / (shown.length || 1);
    this.updateMuzleBuys();
  }

  /** `slot` is counted from 0. */
  initShopItem(slot: number, offer: Offer | null): void {
    const item = this.gearList.children[slot];
    const holder = item.getChildByName('gear')!;
    const buyInfo = item.getChildByName('buyinfo')!;
    holder.destroyAllChildren();
    item.active = !!offer;
    if (!offer) return;
    const gear = holder.addChild(instantiate(this.prefabGear));
    gear.getComponent(VentrelGearCtrl)!.init(offer.cfg.ID);
    this.setText(item, 'labName', this.T(offer.cfg.Name));
    this.setText(item, 'labInfo', this.T(offer.cfg.Info));
    item.getChildByName('new')!.active = offer.isNew;
    buyInfo.active = true;
    buyInfo.getChildByName('video_icon')!.active = offer.isVideo;
    buyInfo.getChildByName('layout')!.active = !offer.isVideo;
  }

  /** Prices that can't be paid are red. */
  updateMuzleBuys(): void {
    const meat = this.board.level.getGearMuscle();
    this.showList.forEach((offer, slot) => {
      const buyInfo = this.gearList.children[slot].getChildByName('buyinfo')!;
      if (!offer || !buyInfo.active) return;
      this.showPrice(buyInfo, offer.price, offer.isVideo || meat >= offer.price);
    });
    this.showPrice(this.btnRefresh, this.refreshPrice, meat >= this.refreshPrice);
  }

  private showPrice(button: Node, price: number, isPayable: boolean): void {
    const label = labelOf(button, 'layout/text');
    label.text = String(price);
    label.color = isPayable ? WHITE : TOO_DEAR;
    button.getComponent(BaseButton)!.interactable = isPayable;
  }

  onRefreshHandler(): void {
    const { shop } = this.board;
    if (this.isMoving || shop.isLesson || !this.isOpen) return;
    if (shop.refresh()) this.showOffers();
    else this.tip('资源不够');
  }

  /** A tap on a price: the board finds a place. */
  private onBuy(slot: number): void {
    if (this.showList[slot - 1] && !this.isMoving && !this.board.shop.isLesson && this.isOpen)
      this.node.emit('buy', slot);
  }

  /** Charges the gear that was taken out of its slot; one that is paid for already costs nothing more. */
  buyGear(gear: VentrelGearCtrl, callback: (isBought: boolean) => void): void {
    const slot = gear.ctrlData.shopItemId;
    const item = this.gearList.children[slot - 1];
    if (!item) {
      callback(false);
      return;
    }
    const { shop } = this.board;
    const finish = (isBought: boolean): void => {
      if (isBought) item.getChildByName('buyinfo')!.active = false;
      callback(isBought);
    };
    const pay = (): boolean => {
      const isPaid = shop.pay(slot);
      if (!isPaid) this.tip('资源不够');
      return isPaid;
    };
    if (shop.showList[slot - 1]?.isVideo)
      this.playVideo(
        'offer',
        () => {
          shop.take(slot);
          finish(true);
        },
        () => finish(false),
      );
    else finish(pay());
  }

  private playVideo(video: GearVideo, watched: () => void, failed?: () => void): void {
    const { board } = this;
    const isLevel = board.level.getGameMode() === EvoluGameModel.Normal;
    board.world.playVideo(() => {
      board.trackVideo(video, isLevel);
      watched();
    }, failed);
  }

  /** The offer under the finger that can be taken. */
  checkDrageInShopGear(touch: Vec2 | TouchEvent): { gear: Node; id: number } | null {
    const id = this.gearList.children.findIndex((item) => item.active && item.hits(touch.x, touch.y)) + 1;
    const gear = this.getGearFromItem(id);
    return gear ? { gear, id } : null;
  }

  getGearFromItem(slot: number): Node | null {
    return this.gearList.children[slot - 1]?.getChildByName('gear')?.children[0] ?? null;
  }

  /** The gear glides back into its slot. */
  moveToGearItem(gear: Node, slot: number): void {
    const holder = this.gearList.children[slot - 1].getChildByName('gear')!;
    gear.setParentKeepWorld(holder);
    stopTweens(gear);
    tween(gear).to(GLIDE, { x: 0, y: 0, scale: 1 }, { easing: 'quadOut' }).start();
  }

  // ---------------------------------------------------------------------------------------------- meat and dustbin

  private onMeatVideo(): void {
    const { shop } = this.board;
    if (shop.isLesson || !this.isOpen) return;
    this.playVideo('meat', () => {
      shop.payMeat(this.ndPayVideo.worldPosition);
      this.updateMuzleBuys();
      this.refreshPayMuscle();
    });
  }

  refreshPayMuscle(): void {
    this.setText(this.ndPayVideo, 'layout/text', `+${this.board.level.getBuyMuscleValue()}`);
  }

  private onSellInfo(show: boolean, gear?: GearRow): void {
    this.ndSellInfo.active = show && this.btnRemove.active;
    this.btnRemove.getChildByName('text')!.y = this.ndSellInfo.active ? 14 : 0;
    if (this.ndSellInfo.active) this.setText(this.ndSellInfo, 'text', `+${gear?.SellPrice ?? 0}`);
  }

  isOnPrice(slot: number, { x, y }: Vec2): boolean {
    return !!this.gearList.children[slot - 1]?.getChildByName('buyinfo')?.hits(x, y);
  }

  isInDustbin(place: Vec2): boolean {
    return this.btnRemove.activeInHierarchy && this.btnRemove.hits(place.x, place.y);
  }
}
