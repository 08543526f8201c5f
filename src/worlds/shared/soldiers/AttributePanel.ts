/*
 * Draws two linked halves from the player's data: soldier slots above, four attribute rows for the
 * chosen slot below. A touch on an owned slot moves the choice and redraws both halves, while
 * paying gold for a locked slot leaves the choice where it is. A touch on a row spends diamonds on
 * the next level of that attribute. Nothing is cached except the chosen index, so each redraw
 * reads owned soldiers, levels and purses afresh.
 */
import { type Node, Sprite, stopTweens, tween } from '@/engine';
import { AudioMgr, BaseCtrl, labelOf, Utils } from '@/framework';
import { AudioId, EvoluParameter, EvoluParamsType, EvoTaskType, UseInfoKey } from '@/player';
import type { HubPanel } from '../hub/HubWorld';
import { type AgeWorld, pay } from './AgeWorld';
import { ATTRIBUTES, type AttributeState, attributeState, raiseAttribute } from './attributes';
import { soldierSlots, soldierState } from './growth';
import { onPrice, priceColour, showPrice } from './priceButton';
import { SoldierHead } from './SoldierHead';

const REACHED = 0x51f218;
const AHEAD = 0x29282b;

/** Soldiers that are unlocked with gold, and attributes of the chosen one that diamonds raise. */
export abstract class AttributePanel extends BaseCtrl implements HubPanel {
  /** One for each soldier slot: "ndLock" with "btnLock", "head", "labName", "ndSelect". */
  ndRoleInfo: Node[] = [];
  ndLevelHp!: Node;
  ndLevelAtt!: Node;
  ndLevelCri!: Node;
  ndLevelDodge!: Node;
  seleectIndex = 0;

  protected abstract readonly world: AgeWorld & { readonly screens: { readonly diamondOffer: string | number } };
  protected onTask?(task: EvoTaskType): void;

  override onLoad(): void {
    const { events } = this.world;
    for (const news of [events.RefreshGold, events.RefreshDiamond]) this.addEvent(news, this.refresh);
    // Unlike a change of gold or diamonds, which keeps the chosen slot, these two put the choice
    // back to the first.
    for (const news of [events.UpAge, events.CleanData]) this.addEvent(news, this.initView);
    for (const [i, slot] of this.ndRoleInfo.entries()) {
      slot.on('touchend', () => this.select(i), this);
      onPrice(slot.getChildByPath('ndLock/btnLock')!, (price) => this.unlock(i, price), this);
    }
    for (const [i, row] of this.rows.entries()) row.on('touchend', () => this.raise(i), this);
  }

  override start(): void {
    this.initView();
  }

  /**
   * The order must match ATTRIBUTES, because drawing and raising both pair a row with an attribute
   * by index alone.
   */
  private get rows(): Node[] {
    return [this.ndLevelHp, this.ndLevelAtt, this.ndLevelCri, this.ndLevelDodge];
  }

  /**
   * The nodes count from 0, but soldier and attribute states count slots from 1.
   */
  private get slot(): number {
    return this.seleectIndex + 1;
  }

  /**
   * Despite its name, `isLock` is true once the soldier has been paid for. A slot without role
   * info counts as not owned.
   */
  private isOwned(index: number): boolean {
    return this.world.player.getUserData().getRoleInfo(index + 1)?.isLock === true;
  }

  initView(): void {
    this.seleectIndex = 0;
    this.refresh();
  }

  private refresh(): void {
    this.initUpView();
    this.initDownView();
  }

  initUpView(): void {
    const { world } = this;
    const user = world.player.getUserData();
    for (const [i, node] of this.ndRoleInfo.entries()) {
      const { soldier } = soldierState(world, i + 1);
      const isOwned = this.isOwned(i);
      node.getChildByName('ndLock')!.active = !isOwned;
      node.getChildByName('ndSelect')!.active = i === this.seleectIndex;
      node
        .getChildByName('head')!
        .getComponent(SoldierHead)!
        .show(world, soldier, isOwned ? 'serving' : 'locked');
      labelOf(node, 'labName').text = this.T(soldier[`name${user.getTimeLineNum(true)}`]);
      const button = node.getChildByPath('ndLock/btnLock')!;
      if (!isOwned) showPrice(button, labelOf(button, 'Layout/labNum'), soldier.spend, user.getGoldNum());
    }
  }

  initDownView(): void {
    for (const [i, row] of this.rows.entries())
      this.initItem(row, attributeState(this.world, this.slot, ATTRIBUTES[i]));
  }

  private initItem(row: Node, { current, next, count, value }: AttributeState): void {
    const percent = (part: number): string => `${(100 * part).toFixed(1)}%`;
    for (const [i, pip] of row.getChildByName('Layout1')!.children.entries()) {
      // With level 2 and count 5, pips 0 and 1 are bright, 2 to 4 dark, and further ones hidden.
      // Without a current level no pip is bright.
      const isReached = i < (current?.level ?? 0);
      pip.active = isReached || i < count;
      pip.getComponent(Sprite)!.node.tint = isReached ? REACHED : AHEAD;
    }
    // `addValue` is a step and not a total: value 0.05 with a step of 0.02 reads "5.0%→7.0%". At
    // the last level the arrow is left out.
    const more = next ? `→${percent(value + next.addValue)}` : '';
    // Before the first level there is no current row, so the name comes from the next one.
    labelOf(row, 'labInfo').text = `${this.T((current ?? next)?.name ?? '')}  ${percent(value)}${more}`;
    row.getChildByName('Layout2')!.active = !!next;
    if (!next) return;
    const price = labelOf(row, 'Layout2/labDiam');
    price.text = Utils.numberFomat(next.price);
    price.color = priceColour(this.world.player.getUserData().getDiamondNum() >= next.price);
  }

  private select(index: number): void {
    if (index === this.seleectIndex || !this.isOwned(index)) return;
    this.seleectIndex = index;
    this.refresh();
  }

  private unlock(index: number, price: number): void {
    const user = this.world.player.getUserData();
    // Ownership is tested first, so a second touch on the button can't take the gold again.
    if (this.isOwned(index) || !pay(this.world, price)) return;
    this.onTask?.(EvoTaskType.Task10);
    user.lockRoleInfo(index + 1);
    user.addTimeByKey(UseInfoKey.LockTime);
    this.onTask?.(EvoTaskType.Task08);
    this.initUpView();
    // This has to follow the redraw, which tells the head to load its figure. The head then
    // remembers the cheer until that figure arrives.
    this.ndRoleInfo[index].getChildByName('head')!.getComponent(SoldierHead)!.cheer();
  }

  private raise(index: number): void {
    const { world, slot } = this;
    const attribute = ATTRIBUTES[index];
    const { next } = attributeState(world, slot, attribute);
    if (!next) return;
    // The purse decides here, not the price colour. When it refuses, the level stays and the
    // diamond offer opens.
    if (!world.player.getUserData().subDiamondNum(next.price)) {
      this.openUI(world.screens.diamondOffer);
      return;
    }
    raiseAttribute(world, slot, attribute);
    const [first] = this.rows[index].children;
    // Quick touches would otherwise leave two tweens pulling at the same scale.
    stopTweens(first);
    tween(first).set({ scale: 0.9 }).to(0.05, { scale: 1.05 }).to(0.05, { scale: 1 }).start();
    AudioMgr.getInstance().playEffectFree(AudioId.leveup, EvoluParameter.EffectVolume);
    this.initDownView();
  }

  /** A soldier can be unlocked, or an attribute begun. */
  showRed(): boolean {
    const { world } = this;
    const user = world.player.getUserData();
    // Without this parameter the threshold is 0.
    const [opening = 0] = world.tables.getParamsNumbers(EvoluParamsType.UnlockTimeline);
    if (user.getTimeLineNum() < opening) return false;
    return soldierSlots.some((slot) => {
      if (!this.isOwned(slot - 1)) return soldierState(world, slot).soldier.spend <= user.getGoldNum();
      return ATTRIBUTES.some((attribute) => {
        const { current, next } = attributeState(world, slot, attribute);
        // Only an attribute without any level counts, so affordable later levels don't light the
        // dot.
        return !current && !!next && next.price <= user.getDiamondNum();
      });
    });
  }
}
