import type { Vec2 } from '@/engine';
import type { Battle } from '../rules/Battle';
import type { SerpentHost } from './Serpent';
import type { SerpentBox } from './SerpentBox';
import type { SerpentPiece } from './SerpentPiece';
import { SerpentView } from './SerpentView';

/** Ties the serpent to a battle: its head at the wall loses it, its last box wins it. */
export class SerpentLink implements SerpentHost {
  view = new SerpentView();

  constructor(
    private readonly battle: Battle,
    /** Ten pieces are out. */
    readonly serpentOut: () => void,
    /** A box is broken. */
    private readonly reward: (box: SerpentBox) => void,
  ) {}

  later(seconds: number, fn: () => void): void {
    this.battle.later(seconds, fn);
  }
  reachedWall(): void {
    this.battle.finish(false);
  }
  boxHurt(box: SerpentBox, damage: number, { x, y }: Vec2, crit: boolean, isForced: boolean): void {
    this.view.boxHurt(box, damage, x, y, crit, isForced);
  }
  boxGone(box: SerpentBox, isLast: boolean): void {
    this.view.boxGone(box);
    this.reward(box);
    if (isLast) this.battle.finish(true);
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
}
