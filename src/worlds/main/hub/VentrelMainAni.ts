import { type Node, stopTweens, tween } from '@/engine';
import { BaseCtrl } from '@/framework';
import { EvoluEventName, PlayerMgr, VentrelDataMgr } from '@/player';
import { VentrelMainSoldierWalker } from './VentrelMainSoldierWalker';

/** They have been under way for so many seconds when the player comes. */
const HEAD_START = 10;
const FADE = 0.2;

/** The soldiers of the present age who stroll along the path while nobody fights. */
export class VentrelMainAni extends BaseCtrl {
  /** Template of the walkers. */
  ndSoldier!: Node;
  ndRoots!: Node;

  override onLoad(): void {
    this.addEvent(EvoluEventName.UpAge, this.initAnimationSoldiers);
    this.node.on('start-game', this.clear, this);
    this.node.on('end-game', this.initAnimationSoldiers, this);
  }

  override start(): void {
    this.initAnimationSoldiers();
  }

  private clear(): void {
    const { ndRoots } = this;
    stopTweens(ndRoots);
    tween(ndRoots)
      .to(FADE, { opacity: 0 })
      .call(() => ndRoots.destroyAllChildren())
      .start();
  }

  initAnimationSoldiers(): void {
    const { ndRoots, ndSoldier } = this;
    stopTweens(ndRoots);
    tween(ndRoots).to(FADE, { opacity: 255 }).start();
    const age = PlayerMgr.getInstance().getUserData().getAgeNum();
    const rows = VentrelDataMgr.getInstance()
      .getData()
      .DynamicsCfg.filter(({ MyAge }) => MyAge === age);
    rows.forEach((row, i) => {
      const node = ndRoots.children[i] ?? ndRoots.addChild(ndSoldier.clone());
      node.active = true;
      // Who walks lower on the screen is nearer.
      node.zIndex = -row.YPos;
      node.getComponent(VentrelMainSoldierWalker)!.init(row, HEAD_START);
    });
    for (const spare of ndRoots.children.slice(rows.length)) spare.active = false;
  }
}
