import { type Skeleton, SkeletonData } from '@/engine';
import { BaseCtrl } from '@/framework';
import type { PlayedWorld } from '../PlayedWorld';

/** Soldiers of the present age who stand about in the hub. */
export abstract class Sentinels extends BaseCtrl {
  /** One of each slot. */
  figures: Skeleton[] = [];

  protected abstract readonly world: PlayedWorld;

  override onLoad(): void {
    this.addEvent(this.world.events.UpAge, this.dress);
    this.dress();
  }

  private dress(): void {
    const { player, tables } = this.world;
    const line = player.getUserData().getTimeLineNum(true);
    this.figures.forEach((figure, i) => {
      const art = tables.getTroopTimeResCfg(line, player.getRealRoleId(i + 1));
      if (!art) return;
      this.loadResFromBundle(...art.spineRes, SkeletonData, (data) => {
        figure.data = data;
        figure.setAnimation(0, 'idle', true);
      });
    });
  }
}
