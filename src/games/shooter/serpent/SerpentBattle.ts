import type { Vec2 } from '@/engine';
import { ShooterBattle } from '../rules/ShooterBattle';
import type { ShooterTables } from '../rules/ShooterTables';
import type { HitRoll, Shot } from '../rules/Shot';
import type { Serpent, SerpentHost } from './Serpent';
import type { SerpentBox } from './SerpentBox';
import type { SerpentPiece } from './SerpentPiece';

/** What a battle tells of the serpent; this one shows nothing. */
export class SerpentView {
  pieceAdded(_piece: SerpentPiece): void {}
  boxAdded(_box: SerpentBox): void {}
  /** A box was hit and holds. */
  boxHurt(_box: SerpentBox): void {}
  boxGone(_box: SerpentBox): void {}
  burst(_piece: SerpentPiece): void {}
  tornBack(): void {}
}

/** Somebody against the serpent: the last box wins, the head at the wall loses. */
export abstract class SerpentBattle<T extends ShooterTables = ShooterTables>
  extends ShooterBattle
  implements SerpentHost
{
  declare readonly tables: T;
  serpentView = new SerpentView();
  abstract readonly serpent: Serpent;

  protected step(dt: number): void {
    this.serpent.update(dt);
  }

  // The lowest piece is the head: below it there is nothing to hit.
  protected climb(): number {
    return this.serpent.head.y;
  }

  checkCollider({ x, y, lastAttackID, count }: Shot, { damage, isCrit }: HitRoll): number {
    return this.serpent.checkCollider({ x, y }, damage, isCrit, lastAttackID, count);
  }

  aim(): Vec2 {
    const { x, y } = this.serpent.head;
    return { x, y };
  }

  mateAim(): Vec2 {
    return { x: 0, y: this.serpent.head.y };
  }

  serpentOut(): void {
    this.canAttack = true;
  }
  reachedWall(): void {
    this.finish(false);
  }
  boxHurt(box: SerpentBox, damage: number, at: Vec2, crit: boolean, isForced: boolean): void {
    this.view.hurt(damage, at.x, at.y, crit, isForced);
    if (box.hp > 0) this.serpentView.boxHurt(box);
  }
  boxGone(box: SerpentBox, isLast: boolean): void {
    this.serpentView.boxGone(box);
    this.reward(box);
    if (isLast) this.finish(true);
  }
  pieceAdded(piece: SerpentPiece): void {
    this.serpentView.pieceAdded(piece);
  }
  boxAdded(box: SerpentBox): void {
    this.serpentView.boxAdded(box);
  }
  burst(piece: SerpentPiece): void {
    this.serpentView.burst(piece);
  }
  tornBack(): void {
    this.serpentView.tornBack();
  }

  /** What a broken box gives. */
  protected abstract reward(box: SerpentBox): void;
}
