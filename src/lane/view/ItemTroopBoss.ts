import { LANE } from '../layout';
import { ItemTroop } from './ItemTroop';

export class ItemTroopBoss extends ItemTroop {
  protected override get size(): number {
    return LANE.boss;
  }
}
