import { Label, type Node, Sprite, type SpriteFrame } from '@/engine';
import { BaseCtrl, labelOf } from '@/framework';
import type { SoldierRow } from '@/player';
import { type AgeWorld, pay } from './AgeWorld';
import { type Growing, raiseSoldier, type SoldierState, soldierState } from './growth';
import { playStep } from './playStep';
import { onPrice, showPrice } from './priceButton';
import { splitNumStr } from './rowNumbers';
import { type Presence, SoldierHead } from './SoldierHead';
import { swell } from './swell';

/** Where the first head and the words stand, alone and beside a successor. */
const ALONE = { head: { x: -288, scale: 1 }, info: { x: -212, y: 0, scale: 1 } };
const PAIR = { head: { x: -309, scale: 0.6 }, info: { x: -174, y: 13, scale: 0.9 } };

/** A soldier slot in the soldier tab: who serves there, how strong he is, and what the next step costs. */
export abstract class SoldierItem extends BaseCtrl {
  lblName!: Label;
  /** Holds name and attributes. */
  ndInfo!: Node;
  ndHead1!: Node;
  /** Who follows a soldier of an earlier age, and the arrow that says so. */
  ndHead2!: Node;
  ndArrow!: Node;
  /** The level, on a flag at the soldier's feet. */
  ndFlag!: Node;
  /** Attack and hit points: "texts/text", "texts/text_add". */
  ndAttrList!: Node;
  /** Frames for common, rare and epic soldiers. */
  bgImgs: SpriteFrame[] = [];
  btn!: Node;
  /** The price. */
  lblBtnText!: Label;

  /** The slot, counted from 1. */
  soliderIndex = 0;

  protected abstract readonly world: AgeWorld;

  override onLoad(): void {
    onPrice(this.btn, this.buy, this);
  }

  /** `index` counts from 0. */
  init(index: number): void {
    this.soliderIndex = index + 1;
    this.updateView();
  }

  updateView(): void {
    const { world, btn } = this;
    const state = soldierState(world, this.soliderIndex);
    const { soldier, successor, isUnlocked, price } = state;
    const user = world.player.getUserData();
    const serves = isUnlocked || !!successor;
    this.lblName.text = this.T(soldier[`name${user.getTimeLineNum(true)}`]);
    this.showHead(this.ndHead1, soldier, serves ? 'serving' : 'locked');
    if (successor) this.showHead(this.ndHead2, successor, 'following');
    this.arrange(!!successor);
    this.ndFlag.active = isUnlocked;
    this.ndFlag.getComponentInChildren(Label)!.text = `Lv.${state.stage}`;
    this.initAttrs(state);
    this.showChild('text', !!successor);
    this.showChild('text_lock', !serves);
    this.showChild('fulltag', price === undefined);
    btn.active = price !== undefined;
    if (price !== undefined) showPrice(btn, this.lblBtnText, price, user.getGoldNum());
  }

  private showHead(head: Node, soldier: SoldierRow, presence: Presence): void {
    head.getComponent(SoldierHead)!.show(this.world, soldier, presence);
    const frame = this.bgImgs[(soldier.QualityBack || 1) - 1];
    if (frame) head.getComponent(Sprite)!.frame = frame;
  }

  private arrange(isPair: boolean): void {
    const { ndHead1, ndHead2, ndArrow, ndInfo } = this;
    const { head, info } = isPair ? PAIR : ALONE;
    Object.assign(ndHead1, head);
    Object.assign(ndInfo, info);
    ndHead2.active = ndArrow.active = isPair;
  }

  private showChild(name: string, isShown: boolean): void {
    this.node.getChildByName(name)!.active = isShown;
  }

  private initAttrs({ attack, health }: SoldierState): void {
    this.ndAttrList.active = !!attack;
    const [first, second] = this.ndAttrList.children;
    if (attack) showAttribute(first!, attack);
    if (health) showAttribute(second!, health);
  }

  private buy(price: number): void {
    const { world, soliderIndex } = this;
    const isNew = !soldierState(world, soliderIndex).isUnlocked;
    if (!pay(world, price)) return;
    raiseSoldier(world, soliderIndex);
    this.updateView();
    const head = this.ndHead1.getComponent(SoldierHead)!;
    if (isNew) {
      head.enter();
      swell(this.lblName.node);
    } else {
      head.cheer();
      playStep();
    }
    // The line itself has the size that fits into its place.
    for (const line of this.ndAttrList.children) swell(line.getChildByName('texts')!);
  }
}

function showAttribute(line: Node, { value, more }: Growing): void {
  const add = line.getChildByPath('texts/text_add')!;
  labelOf(line, 'texts/text').text = splitNumStr(value);
  add.active = more !== undefined;
  if (more !== undefined) add.getComponent(Label)!.text = `+${splitNumStr(more)}`;
}
