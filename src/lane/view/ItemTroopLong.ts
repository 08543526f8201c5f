import { type Node, Sprite, type SpriteFrame } from '@/engine';
import { ItemTroop } from './ItemTroop';

export class ItemTroopLong extends ItemTroop {
  /** Carries the picture of what the unit shoots; never shown itself. */
  ndBullut!: Node;

  override onLoad(): void {
    this.ndBullut.active = false;
  }

  override get shot(): SpriteFrame | null {
    return this.ndBullut.getComponent(Sprite)?.frame ?? null;
  }
}
