import type { Vec2 } from '@/engine';
import type { HitRoll, Shot } from '../rules/Shot';
import { ShooterBattle } from '../rules/ShooterBattle';
import type { ShooterTables } from '../rules/ShooterTables';
import { ShooterView } from '../rules/ShooterView';
import type { Serpent, SerpentHost } from './Serpent';
import type { SerpentBox } from './SerpentBox';
import type { SerpentPiece } from './SerpentPiece';

/** What a battle against the serpent tells besides. */
export class SerpentView extends ShooterView {
  pieceAdded(_piece: SerpentPiece): void {}
  boxAdded(_box: SerpentBox): void {}
  /** A box was hit and holds. */
  boxHurt(_box: SerpentBox): void {}
  boxGone(_box: SerpentBox): void {}
  burst(_piece: SerpentPiece): void {}
  tornBack(): void {}
}

/** Somebody against the serpent: the last box wins, the head at the wall loses. */
export abstract class SerpentBattle<T extends ShooterTables = ShooterTables> extends ShooterBattle implements SerpentHost {
  declare readonly tables: T;
  override view: SerpentView = new SerpentView(() => this);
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

  serpentOut(): void {
    this.canAttack = true;
  }
  reachedWall(): void {
    this.finish(false);
  }
  boxHurt(box: SerpentBox, damage: number, at: Vec2, crit: boolean, isForced: boolean): void {
    this.view.hurt(damage, at.x, at.y, crit, isForced);
    if (box.hp > 0) this.view.boxHurt(box);
  }
  boxGone(box: SerpentBox, isLast: boolean): void {
    this.view.boxGone(box);
    this.reward(box);
    if (isLast) this.finish(true);
  }
  pieceAdded(piece: SerpentPiece): void {
    this.view.pieceAdded(piece);
  }
  boxAdded(box: SerpentBox): void {
    this.view.boxAdded(box);
  }
  burst(piece: SerpentPiece): void {
    this.view.burst(piece);
  }
  tornBack(): void {
    this.view.tornBack();
  }

  /** What a broken box gives. */
  protected abstract reward(box: SerpentBox): void;
}
