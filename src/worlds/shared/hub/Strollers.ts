import { type Node, stopTweens, tween } from '@/engine';
import { BaseCtrl } from '@/framework';
import type { PlayedWorld } from '../PlayedWorld';
import { Stroller } from './Stroller';

/** They have been under way for so many seconds when the player comes. */
const HEAD_START = 10;
const FADE = 0.2;

/** The soldiers of the present age who stroll along the path while nobody fights. */
export abstract class Strollers extends BaseCtrl {
  /** Template of the walkers. */
  ndSoldier!: Node;
  ndRoots!: Node;

  protected abstract readonly world: PlayedWorld;

  override onLoad(): void {
    this.addEvent(this.world.events.UpAge, this.initAnimationSoldiers);
    this.node.on('start-game', this.clear, this);
    this.node.on('end-game', this.initAnimationSoldiers, this);
  }

  override start(): void {
    this.initAnimationSoldiers();
  }

  private clear(wasSeen = true): void {
    const { ndRoots } = this;
    stopTweens(ndRoots);
    if (!wasSeen) ndRoots.opacity = 0;
    tween(ndRoots)
      .to(FADE, { opacity: 0 })
      .call(() => ndRoots.destroyAllChildren())
      .start();
  }

  initAnimationSoldiers(): void {
    const { ndRoots, ndSoldier } = this;
    stopTweens(ndRoots);
    tween(ndRoots).to(FADE, { opacity: 255 }).start();
    const { player, tables } = this.world;
    const age = player.getUserData().getAgeNum();
    const rows = tables.getData().DynamicsCfg.filter(({ MyAge }) => MyAge === age);
    rows.forEach((row, i) => {
      const node = ndRoots.children[i] ?? ndRoots.addChild(ndSoldier.clone());
      node.active = true;
      // Who walks lower on the screen is nearer.
      node.zIndex = -row.YPos;
      node.getComponent(Stroller)!.init(row, this.world, HEAD_START);
    });
    for (const spare of ndRoots.children.slice(rows.length)) spare.active = false;
  }
}
