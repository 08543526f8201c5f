import { type Label, type PolygonCollider, type Sprite, type SpriteFrame, stopTweens, tween } from '@/engine';
import { BaseCtrl } from '@/framework';
import type { Ore } from './rules/Ore';

/** Words on these are as large as on small ores. */
const LARGE = [9, 12];
const SECRET = 14;
const GONE = { seconds: 0.25, high: 80 };
const STARTLED = { seconds: 0.07, angle: 14 };

/** Shows an ore, wherever the rules have it. */
export class DigEvolutionGoldItem extends BaseCtrl {
  coll!: PolygonCollider;
  itemLabel!: Label;
  itemSprite!: Sprite;
  data: Ore | null = null;

  onInit(ore: Ore, frame: SpriteFrame | null): void {
    const { node, itemLabel } = this;
    const { id } = ore.row;
    this.data = ore;
    stopTweens(node);
    this.itemSprite.frame = frame;
    node.setPosition(ore.x, ore.y);
    node.angle = ore.angle;
    node.scale = ore.scale;
    itemLabel.text = ore.label;
    itemLabel.node.angle = -ore.angle;
    itemLabel.node.scale = LARGE.includes(id) || id >= SECRET ? 1 / ore.scale : 1;
  }

  /** Something has grabbed it, and it hangs on the rope now. */
  grabbed(): void {
    const { node, data } = this;
    const { x, y, angle } = data!;
    const turn = (degrees: number) => ({ angle: angle + degrees });
    stopTweens(node);
    tween(node)
      .to(STARTLED.seconds, { x, y, ...turn(STARTLED.angle) })
      .to(STARTLED.seconds, turn(-STARTLED.angle))
      .to(STARTLED.seconds, turn(0))
      .start();
  }

  /** It has come up, and its worth is counted. */
  complete(): void {
    stopTweens(this.node);
    tween(this.node)
      .parallel(tween().to(GONE.seconds, { scale: 0 }), tween().by(GONE.seconds, { y: GONE.high }))
      .call(() => this.node.destroy())
      .start();
  }

  destroyComplete(): void {
    this.node.destroy();
  }
}
