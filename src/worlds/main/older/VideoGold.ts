/*
 * Shows a button whose video pays gold, and hides it when no payment is left. The day's count in
 * the player's daily data drives both the limit and the amount. A click plays the video, and its
 * callback raises that count and pays.
 */
import type { Label } from '@/engine';
import { BaseCtrl, TweenMgr, Utils } from '@/framework';
import { EvoluParameter, edition } from '@/player';
import { watchVideo } from '../../shared/PlayedWorld';
import { mainProfile } from '../mainProfile';
import { isThrifty } from './AgeInfoCtrl';

/** Videos a day. */
const MOST = 3;

/** Pays gold for a video: the first one what the age's last soldier costs, each further one half of that more. */
export class VideoGold extends BaseCtrl {
  labNum!: Label;

  override onLoad(): void {
    this.node.on('click', this.watch, this);
    this.addEvent(mainProfile.events.RefreshGold, this.show);
    TweenMgr.getInstance().playHeartAni(this.node);
    this.show();
  }

  override onEnable(): void {
    this.show();
  }

  private get amount(): number {
    const { player, tables } = mainProfile;
    // A soldier without a row or a price counts as 0, so the button then offers 0 gold.
    const price = tables.getSoldierCfgById(player.getRealRoleId(EvoluParameter.SoldierType))?.spend ?? 0;
    // With a price of 100 the payments are 100, 150 and 200 for counts 0, 1 and 2.
    return Math.floor((1 + 0.5 * player.getDailyData().getGoldTimes()) * price);
  }

  show(): void {
    // On the web link edition the daily limit doesn't apply, so there the amount keeps growing.
    const isLeft = mainProfile.player.getDailyData().getGoldTimes() < MOST || edition.isWebLink();
    this.node.active = isThrifty() && isLeft;
    this.labNum.text = Utils.numberFomat(this.amount);
  }

  private watch(): void {
    const { player } = mainProfile;
    watchVideo(mainProfile, 'gold', () => {
      // Read before the count goes up, because the getter depends on it; afterwards it would pay
      // half a price too much.
      const { amount } = this;
      player.getDailyData().addGoldTimes();
      player.getUserData().addGoldNum(amount);
    });
  }
}
