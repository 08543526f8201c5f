import type { Label, Sprite } from '@/engine';
import { ItemHp } from './ItemHp';

/** The wide bar with a boss's portrait. It shows no number. */
export class ItemHpBoss extends ItemHp {
  labHp!: Label;
  sprIcon!: Sprite;

  override onLoad(): void {
    this.labHp.node.active = false;
  }
}
