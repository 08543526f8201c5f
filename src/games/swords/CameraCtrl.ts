import { Camera, type Vec2 } from '@/engine';
import { BaseCtrl } from '@/framework';
import { GameSpawnCtrl } from './GameSpawnCtrl';

/** Seconds in which it makes up for most of its way: trees jostle the child, and nobody should feel that. */
const SOFT = 0.06;

/** Follows the child, and stands still while the dragon is there. */
export class CameraCtrl extends BaseCtrl {
  static instance: CameraCtrl;
  /** A wave has come. */
  dragonAction = false;

  override onLoad(): void {
    CameraCtrl.instance = this;
  }

  override update(dt: number): void {
    const { x, y } = GameSpawnCtrl.instance.game.camera;
    const share = 1 - Math.exp(-dt / SOFT);
    this.moveCamera({ x: this.node.x + (x - this.node.x) * share, y: this.node.y + (y - this.node.y) * share });
  }

  moveCamera(place: Vec2): void {
    this.node.setPosition(place);
  }

  /** What it sees, in the world. */
  getCameraBounds(): { min: Vec2; max: Vec2 } {
    const { x, y, width, height } = this.getComponent(Camera)!.bounds;
    return { min: { x, y }, max: { x: x + width, y: y + height } };
  }
}
