/*
 * Supplies the engine's side of the crowd: `addWalker` puts together one figure from nodes and
 * components, and its Walker then moves it on each update. The number and size of the figures are
 * exported so that the crowd in bare PixiJS can use the same. The pictures must already be in the
 * bundle, as they are fetched without waiting.
 */
import {
  type Bundle,
  Component,
  type Done,
  engine,
  Node,
  Skeleton,
  type SkeletonData,
  Sprite,
  SpriteFrame,
} from '@/engine';

export const FIGURES = 160;
/** Of the figures' drawn size. */
export const SIZE = 0.62;
const SPEED = 40;
const EDGE = 330;

/**
 * Turns a callback job into a promise. Any truthy error rejects; the type of the result is
 * asserted, not checked.
 */
export function load<T>(job: (done: Done<T>) => void): Promise<T> {
  return new Promise((resolve, reject) => job((error, result) => (error ? reject(error) : resolve(result as T))));
}

/** Walks to and fro and shows its hit points. */
class Walker extends Component {
  bar!: Node;
  private speed = SPEED;

  override update(dt: number): void {
    const { node } = this;
    if (Math.abs(node.x) > EDGE) {
      // The direction comes from the side, not from flipping the speed: at x = 331 it becomes -40
      // and stays so if the next frame is still beyond the edge.
      this.speed = -Math.sign(node.x) * SPEED;
      node.scaleX = Math.sign(this.speed) * SIZE;
    }
    node.setPosition(node.x + this.speed * dt, node.y);
    // Each bar changes every 30th frame, spread by sibling index. Its width runs from 20 at the
    // left edge to 60 at the right.
    if ((engine.frameCount + node.getSiblingIndex()) % 30 === 0) this.bar.width = 20 + ((node.x + EDGE) / EDGE) * 20;
  }
}

/** A figure as a battle has them: disc, puppet, bar of hit points. */
export function addWalker(parent: Node, kit: Bundle, puppet: SkeletonData, index: number): Node {
  const unit = parent.addChild(new Node('unit'));
  // Spreads the figures without chance, so runs are comparable: index 7 gives 679 % 660 - 330 =
  // -311 and -520 + 217 = -303.
  unit.setPosition(((index * 97) % (2 * EDGE)) - EDGE, -520 + ((index * 31) % 400));
  unit.setScale(SIZE);
  addPicture(unit, kit, 'effect/disc-own');
  const skeleton = unit.addChild(new Node('skin')).addComponent(Skeleton);
  skeleton.data = puppet;
  skeleton.setAnimation(0, index % 2 ? 'move' : 'attack', true);
  const bar = unit.addChild(new Node('hp'));
  bar.setPosition(0, 180);
  addPicture(bar, kit, 'bar/track-11', 70, 11);
  const walker = unit.addComponent(Walker);
  // Has to be set before the first update, which may already write the bar's width.
  walker.bar = addPicture(bar, kit, 'bar/blue-11', 60, 9);
  return unit;
}

/**
 * Without a width the sprite keeps its default size mode and type, as for the disc.
 */
function addPicture(parent: Node, kit: Bundle, path: string, width = 0, height = 0): Node {
  const node = parent.addChild(new Node(path));
  const sprite = node.addComponent(Sprite);
  sprite.frame = kit.get(path, SpriteFrame);
  if (width) {
    sprite.sizeMode = 'custom';
    sprite.type = 'sliced';
    node.setSize(width, height);
  }
  return node;
}
