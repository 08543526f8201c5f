import { type Label, type Node, tween } from '@/engine';
import { BaseCtrl } from '@/framework';
import { UseInfoKey } from '@/player';
import { type AgeWorld, pay } from './AgeWorld';
import { recruitPrice } from './facilities';
import { onPrice, showPrice } from './priceButton';
import type { SoldierHead } from './SoldierHead';

/** A soldier of the present age, who serves for the whole of it once he is paid. */
export class RecruitCard extends BaseCtrl {
  labName!: Label;
  head!: SoldierHead;
  /** Lies over a soldier who isn't paid yet, and holds `btnLock`. */
  ndLock!: Node;
  btnLock!: Node;
  labPrice!: Label;
  private world!: AgeWorld;
  private slot = 0;

  use(world: AgeWorld, slot: number): void {
    this.world = world;
    this.slot = slot;
    onPrice(this.btnLock, this.recruit, this);
  }

  show(): void {
    const { world, slot } = this;
    const { player, tables } = world;
    const user = player.getUserData();
    const soldier = tables.getSoldierCfgById(player.getRealRoleId(slot));
    if (!soldier) return;
    const price = recruitPrice(world, slot);
    this.labName.text = this.T(soldier[`name${user.getTimeLineNum(true)}`]);
    this.head.show(world, soldier, price === undefined ? 'serving' : 'locked');
    this.ndLock.active = price !== undefined;
    // The button lies where the name stands, and a long one would look out behind it.
    this.labName.node.active = price === undefined;
    if (price !== undefined) showPrice(this.btnLock, this.labPrice, price, user.getGoldNum());
  }

  private recruit(price: number): void {
    const { world, slot, head } = this;
    const user = world.player.getUserData();
    if (user.getRoleInfo(slot)?.isLock || !pay(world, price)) return;
    user.lockRoleInfo(slot);
    user.addTimeByKey(UseInfoKey.LockTime);
    world.onStepPaid?.();
    world.onRecruited?.();
    this.sendEvent(world.events.LockRole);
    this.show();
    head.enter();
    tween(this.node).to(0.06, { scale: 1.06 }).to(0.12, { scale: 1 }).start();
  }
}
