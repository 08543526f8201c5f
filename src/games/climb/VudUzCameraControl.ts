import { BaseCtrl } from '@/framework';
import { VudUzQiuShengMountainMain } from './VudUzQiuShengMountainMain';

const RATE = 4;

/** The camera follows the climber, and a fast fall leaves it a little behind. */
export class VudUzCameraControl extends BaseCtrl {
  override lateUpdate(dt: number): void {
    const core = VudUzQiuShengMountainMain.instance;
    if (!core?.isLoad_player || !core.playerNode) return;
    const { node } = this;
    const { x, y } = core.playerNode;
    node.setPosition(node.x + (x - node.x) * RATE * dt, node.y + (y - node.y) * RATE * dt);
  }
}
