import type { Vec2 } from '@/engine';
import { Serpent } from '../../shooter/serpent/Serpent';
import type { SerpentBox } from '../../shooter/serpent/SerpentBox';

/** Soldiers reach no further than these boxes from the front. */
const NEAREST = 4;

/** The serpent of the gear dragon: soldiers strike it from further away, and their critical blows count twice. */
export class RuvuZerevu_Body extends Serpent {
  protected override readonly reach = { x: 280, y: 100 };

  /** The box that a soldier at this place would strike. */
  boxNear({ x, y }: Vec2): SerpentBox | undefined {
    const near = this.colliderArr.filter(({ isDie }) => !isDie).slice(0, NEAREST);
    return near.find((box) => box.isOpen && box.isNear(x, y, this.reach));
  }

  override checkCollider(pos: Vec2, damage: number, crit: boolean): number {
    const box = this.boxNear(pos);
    if (box) this.handleDamage(box, Math.floor(damage), pos, crit);
    return box ? this.colliderArr.indexOf(box) : -1;
  }

  /** Every box that is out. */
  allScreenHurt(damage: number): void {
    for (const box of [...this.colliderArr]) {
      if (box.isOpen) this.handleDamage(box, Math.ceil(damage), box, false, 1, true);
    }
  }

  protected override lossOf(damage: number, crit: boolean): number {
    return crit ? 2 * damage : damage;
  }

  /** The head must have gone the whole way. */
  protected override isAtWall(): boolean {
    return this.head.index >= this.path.length;
  }
}
