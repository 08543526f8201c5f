import { Label, type Node } from '@/engine';
import { Utils } from '@/framework';
import { TextConfig } from '@/player';
import type { HubPanel } from '../hub/HubWorld';
import { AgePanel } from './AgePanel';
import { pay } from './AgeWorld';
import { agePrice, baseState, canTravel, isFreeTravel, soldierSlots, soldierState } from './growth';
import { playStep } from './playStep';
import { onPrice, showPrice } from './priceButton';
import { splitNumStr } from './rowNumbers';
import { SoldierItem } from './SoldierItem';
import { swell } from './swell';

/** So many times the gold that he kept makes a player think again. */
const RICHER = 2;
/** Between a value and what is added to it. */
const GAP = 8;

/** The soldier tab of a hub: the ages, the own base and the soldiers, and what gold makes of them. */
export abstract class SoldierPanel extends AgePanel implements HubPanel {
  /** "view", "name", "value" and "value_add", "btn", "fulltag". */
  ndHomeBase!: Node;
  /** The rows, one for each soldier slot. */
  ndRoles!: Node;
  /** What could be paid when the player looked last, with its price, and the gold that he kept. */
  private left = new Set<string>();
  private kept = 0;

  /** The base's next level can be paid. */
  get baseRedState(): boolean {
    return this.isPayable(baseState(this.world).price);
  }

  /** A soldier can be bought or raised. */
  get roleRedState(): boolean {
    return soldierSlots.some((slot) => this.isPayable(soldierState(this.world, slot).price));
  }

  /** For the hub's red dot: something that the player can have now. */
  showRed(): boolean {
    return this.payable().length > 0;
  }

  /** With much more gold in the purse he may think again about what he has left. */
  isNews(): boolean {
    const isRicher = this.world.player.getUserData().getGoldNum() > RICHER * this.kept;
    return this.payable().some((ware) => isRicher || !this.left.has(ware));
  }

  /** A free way into the next time line is one of them. */
  private payable(): string[] {
    const { world } = this;
    const prices: [string, number | undefined][] = [
      ['age', agePrice(world)],
      ['travel', canTravel(world) && isFreeTravel(world) ? 0 : undefined],
      ['base', baseState(world).price],
      ...soldierSlots.map((slot): [string, number | undefined] => [`soldier ${slot}`, soldierState(world, slot).price]),
    ];
    return prices.filter(([, price]) => this.isPayable(price)).map((ware) => ware.join(' '));
  }

  override onDisable(): void {
    // A lesson led him away.
    if (!this.world.player.getGearGuideData().isAllTaught()) return;
    this.left = new Set(this.payable());
    this.kept = this.world.player.getUserData().getGoldNum();
  }

  prepare(): void {
    this.onRefreshView();
  }

  protected override initBtnEvents(): void {
    super.initBtnEvents();
    onPrice(this.ofBase('btn'), this.upBase, this);
  }

  override onRefreshView(): void {
    super.onRefreshView();
    this.updateBaseHome();
    this.updateRoles();
  }

  updateBaseHome(): void {
    const { world } = this;
    const user = world.player.getUserData();
    const { level, hp, more, price } = baseState(world);
    if (user.getBaseLevel() > level) user.setBaseLevel(level);
    const write = (name: string, text: string): Node => {
      const node = this.ofBase(name);
      node.getComponent(Label)!.text = text;
      return node;
    };
    write('name', Utils.StringFormat(this.T(TextConfig.Rold03), level));
    const value = write('value', Utils.StringFormat(this.T(TextConfig.Rold04), splitNumStr(hp)));
    write('value_add', more > 0 ? `+${splitNumStr(more)}` : '').x = value.x + value.width + GAP;
    this.showAge(this.ofBase('view'));
    const btn = this.ofBase('btn');
    btn.active = price !== undefined;
    this.ofBase('fulltag').active = price === undefined;
    if (price !== undefined)
      showPrice(btn, this.ofBase('btn/layout/text').getComponent(Label)!, price, user.getGoldNum());
  }

  private ofBase(path: string): Node {
    return this.ndHomeBase.getChildByPath(path)!;
  }

  updateRoles(): void {
    for (const [i, row] of this.ndRoles.children.entries()) row.getComponent(SoldierItem)!.init(i);
  }

  private upBase(price: number): void {
    const { world } = this;
    if (!pay(world, price)) return;
    world.player.getUserData().addBaseLevel();
    playStep();
    this.updateBaseHome();
    swell(this.ofBase('view'));
    swell(this.ofBase('value'));
  }
}
