import type { Label, Sprite } from '@/engine';
import type { EvoluCampType } from '../types';
import { ItemHp } from './ItemHp';

/** The wide bar with a boss's portrait. */
export class ItemHpBoss extends ItemHp {
  /** Not every world shows it. */
  labHp!: Label;
  sprIcon!: Sprite;
  /** How far it hangs below the window's upper edge. */
  below = 210;

  override setHp(hp: number, hpMax: number, camp?: EvoluCampType): void {
    super.setHp(hp, hpMax, camp);
    this.labHp.text = String(Math.floor(hp));
  }
}
