/*
 * Turns a pointer to a sector that was drawn before it moves, then hands over the prize. A tap
 * goes through turn, past a video for all but the first spin, to startTruntable; spin books the
 * result, rotation plays it, and calculateAdward pays it through take. Meanwhile the prize waits
 * in coming. _isRotating holds from the start until the rest after the prize is over, and keeps
 * out a second spin and the close button.
 */
import { Button, type Node, Sprite, type SpriteFrame, tween } from '@/engine';
import { AudioMgr, BaseUI, labelOf, services, Utils } from '@/framework';
import { AudioId, enumVentrelGoodsCfg } from '@/player';
import { watchVideo } from '../PlayedWorld';
import type { GiftWorld } from './GiftWorld';
import { supplyOf } from './payGoods';
import { foldAngle, prizes, type Spin, spin, takePrize, turnTo } from './wheel';

/** Degrees in a second. */
const SPEED = 1000;
/** Seconds that the wheel rests after a prize. */
const REST = 0.5;
/** Pictures of goods, in the order of the prefab. */
const GOODS = [
  enumVentrelGoodsCfg.Coin,
  enumVentrelGoodsCfg.Diamond,
  enumVentrelGoodsCfg.Meat,
  enumVentrelGoodsCfg.Points,
];

/** The wheel, on which a greedy tongue chooses the prize. The first spin of a day is free. */
export abstract class LuckyWheel extends BaseUI {
  btnClose!: Node;
  /** Holds "gray", which covers it when no spin is left. */
  btnTrun!: Node;
  pointer!: Node;
  iconImgs: SpriteFrame[] = [];
  /** A lamp for each spin of a day, with "mask" and "gou". */
  ndBallContent!: Node;
  ndVideoIcon!: Node;
  protected _isRotating = false;
  /** On its way to the player. */
  private coming: Spin | null = null;

  protected abstract readonly world: GiftWorld;

  override start(): void {
    this.btnClose.on('click', () => this._isRotating || this.closeUI(), this);
    this.btnTrun.on('click', this.turn, this);
    // A new day.
    this.addEvent(this.world.events.UpOtherView, this.updateButtons);
    this.updateRwds();
    this.updateButtons();
  }

  override onDestroy(): void {
    super.onDestroy();
    // A screen that goes while the pointer turns pays here; once the prize is taken, coming is
    // null and nothing happens.
    this.take();
  }

  /**
   * Decides what is free and what is left. The prizes rise by another count, in the user data;
   * spin advances both.
   */
  private get spins(): number {
    return this.world.player.getSignData().getLuckyNumValue();
  }

  private get isSpent(): boolean {
    return this.spins >= this.ndBallContent.children.length;
  }

  private turn(): void {
    if (this._isRotating || this.isSpent) return;
    if (this.spins === 0) this.startTruntable();
    else
      watchVideo(this.world, 'wheel', () => {
        // The screen can be gone when the video ends; the spin is then drawn and paid without a
        // turn.
        if (this.isValid) this.startTruntable();
        else takePrize(this.world, spin(this.world));
      });
  }

  startTruntable(): void {
    if (this._isRotating) return;
    this._isRotating = true;
    this.coming = spin(this.world);
    this.rotation(this.coming.sector);
  }

  private rotation(sector: number): void {
    const { pointer } = this;
    const count = this.world.tables.getData().LuckySpinCfg.length;
    pointer.angle = foldAngle(pointer.angle);
    // From 0 to sector 2 of 8 with four extra rounds: 90 folds to -270, and -270 - 360 - 1440
    // makes -2070 degrees, about 2.1 seconds at SPEED.
    const way = turnTo(sector, count, pointer.angle);
    let last = 0;
    const tick = ({ angle }: Node): void => {
      // Rounding changes the number halfway between two sectors: with 8 of them, every 45 degrees.
      const passed = Math.round((angle * count) / 360);
      if (passed !== last) AudioMgr.getInstance().playEffectFree(AudioId.singleSlot, 1, 3);
      last = passed;
    };
    tween(pointer)
      .by(Math.abs(way) / SPEED, { angle: way }, { easing: 'quintInOut', onUpdate: tick })
      .call(() => this.calculateAdward(sector))
      .start();
  }

  private calculateAdward(sector: number): void {
    const cell = this.cell(sector);
    AudioMgr.getInstance().playEffectFree(AudioId.completeOneSlot);
    tween(this.pointer).to(0.08, { scale: 1.1 }).to(0.12, { scale: 1 }).start();
    tween(cell).to(0.1, { scale: 1.35 }, { easing: 'quadOut' }).to(0.15, { scale: 1 }, { easing: 'backOut' }).start();
    this.take(cell.getChildByName('icon')!.worldPosition);
    this.updateButtons();
    // The spin has already raised the prizes, but the cells keep the old amounts until the rest is
    // over, so the won one still stands there.
    this.scheduleOnce(() => {
      this._isRotating = false;
      this.updateRwds();
    }, REST);
  }

  private take(from?: { x: number; y: number }): void {
    const { coming, world } = this;
    // Cleared before paying, so the end of the turn and onDestroy can't both pay.
    this.coming = null;
    if (!coming) return;
    takePrize(world, coming, from);
    const [kind, amount] = coming.prize;
    const supply = supplyOf(world, kind);
    // Supplies were added by spin already; only the message is left to do.
    if (supply) services.tip(this.T(supply.name) + amount);
  }

  private cell(sector: number): Node {
    // Sectors count from 0 and the nodes from 1: sector 0 is rwd_1.
    return this.node.getChildByPath(`root/table/rwds/rwd_${sector + 1}`)!;
  }

  /** What the next spin pays. */
  updateRwds(): void {
    for (const [i, [kind, amount]] of prizes(this.world).entries()) {
      const cell = this.cell(i);
      labelOf(cell, 'text').text = Utils.numberFomat(amount);
      cell.getChildByName('icon')!.getComponent(Sprite)!.frame = this.iconImgs[GOODS.indexOf(kind)];
    }
  }

  private updateButtons(): void {
    const { spins, isSpent } = this;
    for (const [i, lamp] of this.ndBallContent.children.entries()) {
      // After two spins, lamps 0 and 1 are marked.
      for (const name of ['mask', 'gou']) lamp.getChildByName(name)!.active = spins > i;
    }
    // Its words would shine through the grey.
    this.ndVideoIcon.active = spins > 0 && !isSpent;
    this.btnTrun.getComponent(Button)!.interactable = !isSpent;
    this.btnTrun.getChildByName('gray')!.active = isSpent;
  }
}
