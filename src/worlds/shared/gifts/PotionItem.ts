/*
 * Shows one potion with its level, progress and time left, and lets the player drink it for a
 * video. init must hand over the row before start, which reads it for the picture and the texts. A
 * finished video runs drinkPotion, and updateView then reads everything anew from potionState; the
 * timer repeats just the part about the time left.
 */
import { type Label, type Node, type Sprite, type SpriteFrame, tween } from '@/engine';
import { AudioMgr, BaseCtrl, CacheUtils, OVCMString, OVCMTimeDate, Utils } from '@/framework';
import { AudioId, type MedicineRow } from '@/player';
import type { PlayedWorld } from '../PlayedWorld';
import { watchVideo } from '../PlayedWorld';
import { drinkPotion, potionState } from './potions';

/** A potion in the list. It can be drunk again when its effect has ended. */
export abstract class PotionItem extends BaseCtrl {
  lblDesc!: Label;
  lblLev!: Label;
  lblBar!: Label;
  lblTime!: Label;
  lblDuration!: Label;
  spBar!: Sprite;
  btn!: Node;
  icon!: Sprite;
  /** The bottles, by the potion's place in its table. */
  bottles: SpriteFrame[] = [];
  cfg!: MedicineRow;

  protected abstract readonly world: PlayedWorld;

  init(row: MedicineRow): void {
    this.cfg = row;
  }

  override start(): void {
    // IDs begin at 1 and the pictures repeat: with 5 bottles, ID 6 gets bottle 0 again.
    this.icon.frame = this.bottles[(this.cfg.ID - 1) % this.bottles.length];
    this.btn.on('click', this.drink, this);
    this.lblDuration.text = OVCMTimeDate.timeToStamp(this.world.player.getMedicineData().getDuration(this.cfg.ID));
    this.updateView();
    this.schedule(this.updateTime, 1);
  }

  private drink(): void {
    const { world, cfg } = this;
    watchVideo(world, 'potion', () => {
      drinkPotion(world, cfg.ID);
      CacheUtils.flush();
      // The potion is drunk and stored even if the screen closed during the video; only the view
      // needs it alive.
      if (!this.isValid) return;
      this.updateView();
      AudioMgr.getInstance().playEffectFree(AudioId.gulp);
      tween(this.icon.node)
        .to(0.2, { angle: 70 }, { easing: 'quadOut' })
        .to(0.2, { angle: 0 }, { easing: 'quadIn' })
        .start();
    });
  }

  updateView(): void {
    const { level, value, videos, needed } = potionState(this.world, this.cfg);
    this.lblDesc.text = Utils.StringFormat(this.T(this.cfg.Type), `${OVCMString.formatNumber(100 * value, 1)}%`);
    this.lblLev.text = String(level);
    const progress = this.spBar.node.parent!;
    // On the top level needed is undefined and the whole bar is hidden; below it, 3 videos of 5
    // fill 0.6.
    progress.active = needed !== undefined;
    if (needed !== undefined) {
      this.lblBar.text = `${videos}/${needed}`;
      this.spBar.fillRange = videos / needed;
    }
    this.updateTime();
  }

  updateTime(): void {
    const { left } = potionState(this.world, this.cfg);
    // Button and countdown exclude each other, so no video is offered while the potion still
    // works.
    this.btn.active = left <= 0;
    this.lblTime.node.parent!.active = left > 0;
    this.lblTime.text = OVCMTimeDate.timeToStamp(left);
  }
}
