/*
 * Runs a button that trades a watched video for gold. `use` has to come first, because `show` and
 * the tap handler both read the world it stores.
 */
import type { Label } from '@/engine';
import { BaseCtrl, TweenMgr, Utils } from '@/framework';
import { EvoluParameter, edition } from '@/player';
import { type PlayedWorld, watchVideo } from '../PlayedWorld';

/** Videos a day. */
const MOST = 3;

/** Pays gold for a video: the first one what the age's last soldier costs, each further one half of that more. */
export class VideoGold extends BaseCtrl {
  labNum!: Label;
  private world!: PlayedWorld;

  use(world: PlayedWorld): void {
    this.world = world;
    this.node.on('click', this.watch, this);
    TweenMgr.getInstance().playHeartAni(this.node);
  }

  private get amount(): number {
    const { player, tables } = this.world;
    const price = tables.getSoldierCfgById(player.getRealRoleId(EvoluParameter.SoldierType))?.spend ?? 0;
    // At a price of 100 the payments are 100, 150 and 200; without a row for the soldier the price
    // counts as 0.
    return Math.floor((1 + 0.5 * player.getDailyData().getGoldTimes()) * price);
  }

  show(isOffered: boolean): void {
    const isLeft = this.world.player.getDailyData().getGoldTimes() < MOST || edition.isWebLink();
    this.node.active = isOffered && isLeft;
    this.labNum.text = Utils.numberFomat(this.amount);
  }

  private watch(): void {
    const { world } = this;
    watchVideo(world, 'gold', () => {
      // Read before the count goes up, or this video would already pay the higher sum of the next
      // one.
      const { amount } = this;
      world.player.getDailyData().addGoldTimes();
      world.player.getUserData().addGoldNum(amount);
    });
  }
}
