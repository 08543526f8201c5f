/*
 * Moves a node towards its target a little on each update, turned to the side it walks to, and
 * stands still while there is no valid target. Apart from that it offers helpers that pick out the
 * nodes whose collider bounds overlap a camera's view.
 */
import { BoxCollider, type Camera, hit, type Node, type Rect, type Vec2 } from '@/engine';
import { BaseCtrl } from '@/framework';

/** A monster that walks straight at its target. */
export class Enemy extends BaseCtrl {
  static instance: Enemy;
  player: Node | null = null;
  speed = 100;
  target: Node | null = null;

  override onLoad(): void {
    Enemy.instance = this;
  }

  setTarget(target: Node): void {
    this.target = target;
  }

  override update(dt: number): void {
    const { node, target } = this;
    if (!target?.isValid) return;
    const dx = target.worldX - node.worldX;
    const dy = target.worldY - node.worldY;
    const far = Math.hypot(dx, dy);
    // Dividing by a distance of 0 would make the position NaN.
    if (far === 0) return;
    // The step ends at the target: at speed 100 and a dt of 0.1 it is 10, but 4 when only 4 are
    // left.
    const step = Math.min(this.speed * dt, far);
    node.setPosition(node.x + (dx / far) * step, node.y + (dy / far) * step);
    node.scaleX = dx < 0 ? -Math.abs(node.scaleX) : Math.abs(node.scaleX);
  }

  bodyBoxCollider(): Node {
    return this.node;
  }

  getCameraBounds(camera: Camera): Rect {
    return camera.bounds;
  }

  computeAABB(points: readonly Vec2[]): Rect {
    const [xs, ys] = [points.map(({ x }) => x), points.map(({ y }) => y)];
    const [x, y] = [Math.min(...xs), Math.min(...ys)];
    return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
  }

  rectIntersects(one: Rect, other: Rect): boolean {
    return hit.rectRect(one, other);
  }

  getMonstersInCameraView(nodes: readonly Node[], camera: Camera): Node[] {
    const view = this.getCameraBounds(camera);
    return nodes.filter((node) => {
      // Without a collider there are no points, and computeAABB would return infinite bounds for
      // them, so such a node is left out.
      const outline = node.getComponent(BoxCollider)?.worldPoints() ?? [];
      return outline.length > 0 && this.rectIntersects(this.computeAABB(outline), view);
    });
  }

  die(): void {
    this.node.removeFromParent();
  }
}
