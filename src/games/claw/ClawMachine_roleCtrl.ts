import { instantiate, type Prefab } from '@/engine';
import { BaseCtrl } from '@/framework';
import type { Prize } from './rules/Cabinet';

/** A toy that is a soldier of some type and age, both from 1 on. */
export class ClawMachine_roleCtrl extends BaseCtrl {
  itemType = 1;
  itemAge = 1;

  init({ itemType, itemAge }: Prize, picture: Prefab): void {
    Object.assign(this, { itemType, itemAge });
    this.node.addChild(instantiate(picture));
  }
}
