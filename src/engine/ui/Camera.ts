import { Component } from '../Component';
import type { Rect, Vec2 } from '../math';
import { view } from '../view';

const running: Camera[] = [];
const STILL: Readonly<Vec2> = { x: 0, y: 0 };

/**
 * Shows the nodes of its groups (`node.group`) as seen from its own place: what stands at the camera's position appears
 * in the middle of the window. Groups without a running camera are shown unmoved; of several, the last one that was
 * switched on counts.
 */
export class Camera extends Component {
  static override readonly props = ['groups'];
  groups: string[] = ['default'];

  override onEnable(): void {
    running.push(this);
  }

  override onDisable(): void {
    running.splice(running.indexOf(this), 1);
  }

  /** The part of the world that the window shows. */
  get bounds(): Rect {
    const { width, height } = view;
    return { x: this.node.worldX - width / 2, y: this.node.worldY - height / 2, width, height };
  }

  /** World place of the window's lower left corner for this group. */
  static origin(group: string): Readonly<Vec2> {
    for (let i = running.length - 1; i >= 0; i--) if (running[i].groups.includes(group)) return running[i].bounds;
    return STILL;
  }
}
