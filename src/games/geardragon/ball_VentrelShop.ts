/*
 * Slides in a panel with up to three gears, describes them, and waits for the player's answer.
 * `showShop` keeps `done` and fills the slots; the choice lasts until `onPlay`, which slides the
 * panel out and calls `done`. A tap on an offer only emits 'buy' with the slot's number, while the
 * methods at the end let the board's hands find a gear, put it back or buy it. Slots are numbered
 * from 1 in all these calls, and 0 means none.
 */
import {
  instantiate,
  Label,
  type Node,
  type Prefab,
  Sprite,
  type SpriteFrame,
  stopTweens,
  tween,
  type Vec2,
} from '@/engine';
import { BoardPart, type GearPanel, VentrelGearCtrl, type VentrelGearCtrlData } from '@/gearboard';
import { enumVentrelGearType } from '@/player';
import type { DragonBoard } from './rules/DragonBoard';
import { kindOf } from './rules/DragonBoard';

const SLIDE = 0.3;
const BELOW = 1100;
const GLIDE = 0.22;

/** Offers three gears, free of charge, while the game stands still: one of them goes to the board, or none. */
export class ball_VentrelShop extends BoardPart implements GearPanel {
  btnPlay!: Node;
  btnRemove!: Node;
  /** Holds "gear1" to "gear3". */
  gearList!: Node;
  prefabGear!: Prefab;
  /** Badges of the bonds, by age: on an offer that brings one nearer. */
  badges: SpriteFrame[] = [];
  /** Hidden meanwhile. */
  pauseBtn!: Node;
  isMoving = false;
  readonly isTeaching = false;
  /** Until the player has made up his mind. */
  isOpen = false;
  /**
   * Resting height, read once on load: both slides are reckoned from it, wherever the panel is
   * just then.
   */
  private home = 0;
  private done: () => void = () => {};

  override onLoad(): void {
    this.home = this.node.y;
    // Once the choice is made `isOpen` is false, so a second tap while the panel slides out does
    // nothing.
    const onTap = (node: Node, answer: () => void) =>
      node.on('click', () => this.isOpen && !this.isMoving && answer(), this);
    onTap(this.btnPlay, () => this.goOn());
    // The board finds a place.
    for (const [i, slot] of this.slots.entries())
      onTap(slot.getChildByName('buyinfo')!, () => this.node.emit('buy', i + 1));
  }

  private get slots(): readonly Node[] {
    return [1, 2, 3].map((slot) => this.gearList.getChildByName(`gear${slot}`)!);
  }

  /** `done` is called when the player has made up his mind. */
  showShop(types: readonly number[], done: () => void): void {
    this.done = done;
    this.isOpen = true;
    this.pauseBtn.active = false;
    // The last slide out may still be running, and its end would hide the panel that has just been
    // opened.
    stopTweens(this.node);
    this.node.active = true;
    // With fewer than three types the remaining slots get undefined and are hidden.
    for (const [i, slot] of this.slots.entries()) this.initShopItem(slot, types[i]);
    tween(this.node)
      .set({ y: this.home - BELOW })
      .to(SLIDE, { y: this.home }, { easing: 'backOut' })
      .start();
  }

  private initShopItem(slot: Node, type: number | undefined): void {
    const holder = slot.getChildByName('gear')!;
    // Done for an empty slot too: `getGearFromItem` takes the first child, and a gear of an
    // earlier offer would be found there.
    holder.destroyAllChildren();
    slot.active = type !== undefined;
    if (type === undefined) return;
    const gear = holder.addChild(instantiate(this.prefabGear)).getComponent(VentrelGearCtrl)!;
    gear.init(type);
    // `buyGear` hid it if this slot was sold before.
    slot.getChildByName('buyinfo')!.active = true;
    this.describe(slot.getChildByName('Inf')!, gear.ctrlData);
    const badge = slot.getChildByName('bond')!;
    const board = this.board as DragonBoard;
    badge.active = board.battle.bonds.lacks(gear.ctrlData);
    // Ages count from 1 and pictures from 0: age 3 takes `badges[2]`.
    badge.getComponent(Sprite)!.frame = this.badges[board.ageOf(gear.ctrlData) - 1] ?? null;
  }

  private describe(panel: Node, gear: VentrelGearCtrlData): void {
    const { battle } = this.board as DragonBoard;
    const { tables } = battle;
    const { Type, Name, EffectValue = 0, TypeId } = gear.cfg as { TypeId: number } & typeof gear.cfg;
    const age = (this.board as DragonBoard).ageOf(gear);
    const soldier = Type === enumVentrelGearType.Soldier ? tables.getAtkCfgByIdAndAge(age, kindOf(gear)) : undefined;
    // Rounded down: an attack of 15 with a markup of 1.5 gives 22.5 and is shown as 22.
    const attack = soldier && Math.floor(soldier.atk * tables.getAgeCfgById(age)!.AttributeMarkup);
    const isStrength = Type === enumVentrelGearType.Strong;
    const write = (path: string, text: string | undefined): void => {
      const label = panel.getChildByPath(path)!;
      label.getComponent(Label)!.text = text ?? '';
      // For "Atk/text" the whole "Atk" node is shown or hidden, for a plain "Name" the label
      // itself. Undefined hides the line.
      const line = path.includes('/') ? label.parent! : label;
      line.active = text !== undefined;
    };
    write('Name', this.T(soldier?.name1 ?? Name));
    write('Atk/text', soldier && String(attack));
    write('Naijiu/text', soldier && String(soldier.hp));
    // An `EffectValue` of 0.15 reads "15.00%".
    write('Speed', isStrength ? `${this.T('增速：')}${(100 * EffectValue).toFixed(2)}%` : undefined);
    write('Energy/text', isStrength ? undefined : tables.getGearById(TypeId)!.Energy);
  }

  /** Without a gear that makes soldiers nobody would ever fight: then the first one offered comes along. */
  private goOn(): void {
    const makesSoldiers = ({ cfg }: VentrelGearCtrlData) => cfg.Type === enumVentrelGearType.Soldier;
    const offers = [1, 2, 3].map((slot) => this.getGearFromItem(slot)?.getComponent(VentrelGearCtrl)?.ctrlData);
    // `findIndex` gives -1 for no match, so `first` is 0 then; a match only in the third slot
    // gives 3.
    const first = offers.findIndex((gear) => gear && makesSoldiers(gear)) + 1;
    if (first && !this.board.grid.getGears().some(makesSoldiers)) this.node.emit('buy', first);
    else this.onPlay();
  }

  /**
   * `isOpen` falls before the slide and `done` is called without waiting for its end. If `done`
   * leads straight to another offer, `showShop` stops this slide and opens the panel again.
   */
  onPlay(): void {
    this.isOpen = false;
    this.pauseBtn.active = true;
    tween(this.node)
      .to(SLIDE, { y: this.home - BELOW }, { easing: 'quadIn' })
      .set({ active: false })
      .start();
    this.done();
  }

  // ------------------------------------------------------------------------------------------ what the board's hands need

  checkDrageInShopGear({ x, y }: Vec2): { gear: Node; id: number } | null {
    if (!this.isOpen) return null;
    // No slot under the point gives 0, for which `getGearFromItem` returns null.
    const id = this.slots.findIndex((slot) => slot.active && slot.hits(x, y)) + 1;
    const gear = this.getGearFromItem(id);
    return gear ? { gear, id } : null;
  }

  getGearFromItem(slot: number): Node | null {
    return this.slots[slot - 1]?.getChildByName('gear')?.children[0] ?? null;
  }

  moveToGearItem(gear: Node, slot: number): void {
    // The gear keeps its place on the screen while it changes parents, and glides from there to
    // the middle of its slot.
    gear.setParentKeepWorld(this.slots[slot - 1]!.getChildByName('gear')!);
    stopTweens(gear);
    tween(gear).to(GLIDE, { x: 0, y: 0, scale: 1 }, { easing: 'quadOut' }).start();
  }

  /** It costs nothing, and the others are gone. */
  buyGear(gear: VentrelGearCtrl, callback: (isBought: boolean) => void): void {
    // `shopItemId` must be 1 to 3 here; with another number there is no slot and this throws.
    this.slots[gear.ctrlData.shopItemId - 1]!.getChildByName('buyinfo')!.active = false;
    // The board hears of the purchase before `done` ends the choice.
    callback(true);
    this.onPlay();
  }

  /**
   * A hidden bin catches nothing, even if the point lies where it would be.
   */
  isInDustbin({ x, y }: Vec2): boolean {
    return this.btnRemove.activeInHierarchy && this.btnRemove.hits(x, y);
  }
}
