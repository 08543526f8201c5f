import { type Area, meet } from '../rules/area';
import type { SerpentPiece } from './SerpentPiece';

/** Where skills hit it. */
export const BOX = { w: 92, h: 80 };

/** The hit points of a group of pieces; it rides on the fifth of them. */
export class SerpentBox {
  hp = 0;
  /** Front to rear. */
  readonly otherNodes: SerpentPiece[] = [];
  targetNode: SerpentPiece | null = null;
  /** Its whole group is out. */
  canBeAttack = false;
  isDie = false;

  /** `boxIndex`: 1 for the group behind the head. */
  constructor(readonly boxIndex: number) {}

  initNode(target: SerpentPiece, hp: number): void {
    this.targetNode = target;
    this.hp = hp;
  }

  get x(): number {
    return this.targetNode?.x ?? 0;
  }
  get y(): number {
    return this.targetNode?.y ?? 0;
  }

  /** It can be hit at all. */
  get isOpen(): boolean {
    return this.canBeAttack && !this.isDie && this.targetNode !== null;
  }

  isNear(x: number, y: number, reach: { x: number; y: number }): boolean {
    return Math.abs(x - this.x) <= reach.x && Math.abs(y - this.y) <= reach.y;
  }

  meets(area: Area): boolean {
    return meet({ x: this.x, y: this.y, ...BOX }, area);
  }
}
