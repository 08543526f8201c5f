import type { Node, Particles, PolygonCollider } from '@/engine';
import { BaseCtrl } from '@/framework';
import { DigState, type Drill } from './rules/Drill';

/** The mole in its drill: asleep on the rope, drilling, or with its arms full. */
export class DigEvolutionDigItem extends BaseCtrl {
  /** What it touches. */
  coll!: PolygonCollider;
  /** Holds the ores on their way up. */
  movingGoldItemParent!: Node;
  normalHead!: Node;
  digHead!: Node;
  left!: Node;
  right!: Node;
  /** Flies up while it drills. */
  dirt: Particles | null = null;

  show({ look, state }: Drill): void {
    this.normalHead.active = look === 'rest';
    this.digHead.active = look === 'dig';
    this.left.active = this.right.active = look === 'back';
    if (state === DigState.Catching) this.dirt?.play();
    else this.dirt?.stop();
  }
}
