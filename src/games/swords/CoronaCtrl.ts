import type { Node } from '@/engine';
import { BaseCtrl } from '@/framework';

/** Marks the joystick's knob; `WalkCtrl` moves it. */
export class CoronaCtrl extends BaseCtrl {
  handle: Node | null = null;
}
