import {
  color,
  engine,
  instantiate,
  Label,
  type Node,
  type Prefab,
  stopTweens,
  type TouchEvent,
  tween,
  type Vec2,
} from '@/engine';
import { BaseButton, emTweenEase } from '@/framework';
import { EvoluGameModel, EvoluGameStage, enumVentrelGearParameterCfg, type GearRow } from '@/player';
import { BoardPart } from './BoardPart';
import type { GearVideo } from './GearWorld';
import { type Offer, ShopOffers } from './ShopOffers';
import { VentrelGearCtrl } from './VentrelGearCtrl';

const SLIDE = 0.3;
const GLIDE = 0.22;
const SHADE = 115;
const TOO_DEAR = color('#f85454');
const WHITE = 0xffffff;

/** The panel that sells gears. The battle waits while it is open. */
export class VentrelShop extends BoardPart {
  btnRefresh!: Node;
  btnPlay!: Node;
  /** The dustbin. */
  btnRemove!: Node;
  /** Slots "gear1" to "gear3" with "gear", "buyinfo", "labName" and "labInfo". */
  gearList!: Node;
  ndSellInfo!: Node;
  prefabGear!: Prefab;
  ndPayVideo!: Node;
  /** Darkens the lane behind the machine. */
  ndShade!: Node;
  showList: (Offer | null)[] = [];
  /** An offer is in the player's hand. */
  isMoving = false;
  refreshPrice = 10;
  private isOpen = false;
  private isLesson = false;
  /** Meat for a board level, due when the panel has arrived. */
  private reward = 0;
  private offers!: ShopOffers;

  override onLoad(): void {
    const { world, level } = this.board;
    const { events, tables } = world;
    this.offers = new ShopOffers(world, level);
    this.refreshPrice = tables.getParamCfgValue(enumVentrelGearParameterCfg.ShopRefreshNum, 10);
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
    node.getChildByPath(path)!.getComponent(Label)!.text = String(value);
  }

  // ---------------------------------------------------------------------------------------------- opening and closing

  /** `first`: the battle begins; all later openings come with a board level. */
  showShop(first: boolean): void {
    const { world, level } = this.board;
    const { player, events } = world;
    this.sendEvent(events.GameStateToggle, EvoluGameStage.Suspend);
    this.node.active = true;
    const guide = player.getGearGuideData();
    // A battle that ended too early has left the lesson half done.
    if (first && player.isInGuideGameShop()) guide.resetGuideData();
    const lesson = player.isInGuideGameShop() ? this.nextLesson() : undefined;
    this.showGuideInfo(!!lesson);
    this.randomGears(lesson ?? level.getShopRandomGears());
    this.showAnimation(true, first, !!lesson);
    if (lesson) return;
    const bubbles = level.getPayGears();
    for (const [gear = 0, cell = -1] of bubbles) this.sendEvent(events.AddVideoGear, gear, cell - 1);
    if (bubbles.length > 0) this.sendEvent(events.UpdateStrongValue);
    this.refreshPayMuscle();
  }

  /** The offer of the tutorial's next step. Taps on a button that were due before this opening are over. */
  private nextLesson(): readonly number[] | undefined {
    const { player, tables } = this.board.world;
    const guide = player.getGearGuideData();
    for (let step = guide.getGameShopGuideID(); step > 0; step = guide.getGameShopGuideID()) {
      const row = tables.getGuideCfg(step);
      if (row?.ShopGears) return row.ShopGears;
      guide.saveGuide(step);
    }
    return undefined;
  }

  /** The panel stands there for a lesson: only the finger that the tutorial leads may take something. */
  get isTeaching(): boolean {
    return this.isLesson && this.isOpen;
  }

  showAnimation(show: boolean, first: boolean, isLesson = false): void {
    const { node, ndShade } = this;
    const below = -engine.view.height / 2 - 80;
    const ease = { easing: emTweenEase.backInOut };
    stopTweens(node);
    stopTweens(ndShade);
    // Also when the panel is sent away on its way up.
    this.payReward();
    this.isOpen = show;
    if (show) {
      node.y = below;
      if (!first)
        this.reward = this.board.world.tables.getParamCfgValue(enumVentrelGearParameterCfg.LevelUPMeatReward, 10);
      tween(node)
        .to(SLIDE, { y: 0 }, ease)
        .call(() => this.onShown(isLesson))
        .start();
    } else {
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
    this.reward = 0;
    stopTweens(this.node);
    stopTweens(this.ndShade);
    Object.assign(this.ndShade, { active: false, opacity: 0 });
  }

  private onShown(isLesson: boolean): void {
    this.payReward();
    this.updateMuzleBuys();
    if (isLesson) this.sendEvent(this.board.world.events.Guide_Shop);
  }

  private payReward(): void {
    const { reward } = this;
    this.reward = 0;
    if (reward > 0) this.board.level.addGearMuscle(reward, this.gearList.worldPosition);
  }

  private onContinue(): void {
    if (!this.isMoving && !this.isLesson) this.onPlay();
  }

  /** The battle goes on. */
  onPlay(): void {
    if (!this.isOpen) return;
    this.showAnimation(false, false);
    this.sendEvent(this.board.world.events.GameStateToggle, EvoluGameStage.Start);
  }

  /** During a lesson nothing but its own offer can be had. */
  showGuideInfo(on: boolean): void {
    this.isLesson = on;
    for (const node of [this.btnRemove, this.btnRefresh, this.ndPayVideo]) node.active = !on;
    if (on) this.ndSellInfo.active = false;
  }

  // ---------------------------------------------------------------------------------------------- offers

  /** The given gears, one for each slot, or a draw of the shop's own. */
  randomGears(gears?: readonly number[]): void {
    this.showList = this.offers.fill(gears);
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
    const label = button.getChildByPath('layout/text')!.getComponent(Label)!;
    label.text = String(price);
    label.color = isPayable ? WHITE : TOO_DEAR;
    button.getComponent(BaseButton)!.interactable = isPayable;
  }

  onRefreshHandler(): void {
    if (this.isMoving || this.isLesson || !this.isOpen) return;
    if (this.board.level.subGearMuscle(this.refreshPrice) >= 0) this.randomGears();
    else this.tip('资源不够');
  }

  /** A tap on a price: the board finds a place. */
  private onBuy(slot: number): void {
    const offer = this.showList[slot - 1];
    if (!offer || this.isMoving || this.isLesson || !this.isOpen) return;
    if (!offer.isVideo && this.board.level.getGearMuscle() < offer.price) this.tip('资源不够');
    else this.node.emit('buy', slot);
  }

  /** Charges the gear that was taken out of its slot; one that is paid for already costs nothing more. */
  buyGear(gear: VentrelGearCtrl, callback: (isBought: boolean) => void): void {
    const slot = gear.ctrlData.shopItemId;
    const item = this.gearList.children[slot - 1];
    if (!item) {
      callback(false);
      return;
    }
    const offer = this.showList[slot - 1];
    const finish = (isBought: boolean): void => {
      if (isBought) {
        this.showList[slot - 1] = null;
        item.getChildByName('buyinfo')!.active = false;
      }
      callback(isBought);
    };
    if (!offer) finish(true);
    else if (offer.isVideo)
      this.playVideo(
        'offer',
        () => finish(true),
        () => finish(false),
      );
    else finish(this.board.level.subGearMuscle(offer.price) >= 0);
  }

  private playVideo(video: GearVideo, watched: () => void, failed?: () => void): void {
    const { world, level } = this.board;
    const isLevel = level.getGameMode() === EvoluGameModel.Normal;
    world.playVideo(() => {
      world.trackVideo(video, isLevel);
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
    if (this.isLesson || !this.isOpen) return;
    this.playVideo('meat', () => {
      const { level } = this.board;
      level.addGearMuscle(level.getBuyMuscleValue(), this.ndPayVideo.worldPosition);
      level.addVideoMuscleNum();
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

  isInDustbin(place: Vec2): boolean {
    return this.btnRemove.activeInHierarchy && this.btnRemove.hits(place.x, place.y);
  }
}
