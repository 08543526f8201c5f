import {
  ClipPlayer,
  Component,
  instantiate,
  type Node,
  type Prefab,
  type Sprite,
  type SpriteFrame,
  tween,
} from '@/engine';

/** On the sword, and where its broken half flies. */
const SPARK = { x: -15, y: 150, seconds: 0.3 };
const SPLINTER = { x: -15, y: 130, toX: -250, toY: -200, seconds: 0.3 };

/** A sword of the ring. */
export class Weapon extends Component {
  /** Its flash, to be copied. */
  hit!: Node;
  look!: Sprite;
  /** From a plain blade to a glowing one. */
  ranks: SpriteFrame[] = [];
  inf = 0;

  setScale(scale: number): void {
    this.node.scale = scale;
  }

  setRank(rank: number): void {
    this.look.frame = this.ranks[rank]!;
  }

  spark(prefab: Prefab): void {
    const spark = this.node.addChild(instantiate(prefab));
    spark.setPosition(SPARK.x, SPARK.y);
    tween(spark)
      .delay(SPARK.seconds)
      .call(() => spark.destroy())
      .start();
  }

  /** The half flies on in `layer`: the sword itself may be gone at once. */
  break(prefab: Prefab, layer: Node): void {
    const splinter = this.node.addChild(instantiate(prefab));
    splinter.setPosition(SPLINTER.x, SPLINTER.y);
    const goal = layer.toLocal(this.node.toWorld({ x: SPLINTER.toX, y: SPLINTER.toY }));
    splinter.setParentKeepWorld(layer);
    tween(splinter)
      .to(SPLINTER.seconds, goal)
      .call(() => splinter.destroy())
      .start();
  }

  /** The flash stays in `layer` where the sword has struck. */
  setHitAni(layer: Node): void {
    const flash = layer.addChild(this.hit.clone());
    flash.worldPosition = this.hit.worldPosition;
    flash.on('finished', () => flash.destroy());
    flash.getComponent(ClipPlayer)!.play();
  }

  setInf(inf: number): void {
    this.inf = inf;
  }
}
