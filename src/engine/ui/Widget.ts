import { Component } from '../Component';
import type { Rect } from '../math';
import type { Node } from '../Node';
import { fields } from './fields';

/**
 * Keeps its node's edges at given distances from those of `target`, by default the parent. Two opposite edges stretch
 * the node. `load`: once, when the node is first shown; `always`: also when one of the two changes its size.
 */
export class Widget extends Component {
  declare top: number | undefined;
  declare bottom: number | undefined;
  declare left: number | undefined;
  declare right: number | undefined;
  /** Distance of the centres; y up. */
  declare centerX: number | undefined;
  declare centerY: number | undefined;
  declare target: Node | null;
  declare mode: 'load' | 'always';

  /** Size of the target for which the node was aligned last. */
  private aligned: { width: number; height: number } | null = null;

  override onLoad(): void {
    if (this.mode === 'always') {
      this.listen('size', this.apply);
      const target = this.target ?? this.node.parent;
      if (target) this.listen('size', this.apply, target);
    }
    this.apply();
  }

  /** A screen that was put away while the window changed. */
  override onEnable(): void {
    const target = this.target ?? this.node.parent;
    const { aligned } = this;
    if (this.mode === 'load' || !target || !aligned) return;
    if (target.width !== aligned.width || target.height !== aligned.height) this.apply();
  }

  get isAligned(): boolean {
    return this.aligned !== null;
  }

  changed(): void {
    if (this.node.activeInHierarchy) this.apply();
  }

  /** Aligns the node now; the first time, whatever above it still has to be aligned comes before. */
  apply(): void {
    const { node, left, right, top, bottom, centerX, centerY } = this;
    const target = this.target ?? node.parent;
    if (!node.parent || !target) return;
    if (!this.aligned) alignAbove(node.parent);
    this.aligned = { width: target.width, height: target.height };
    const area = areaOf(target, node.parent);
    const scaleX = Math.abs(node.scaleX) || 1;
    const scaleY = Math.abs(node.scaleY) || 1;
    if (left !== undefined && right !== undefined) node.width = Math.max(0, area.width - left - right) / scaleX;
    if (top !== undefined && bottom !== undefined) node.height = Math.max(0, area.height - top - bottom) / scaleY;
    const width = node.width * scaleX;
    const height = node.height * scaleY;
    const x = along(left, right, centerX, area.x, area.width, width);
    const y = along(bottom, top, centerY, area.y, area.height, height);
    // A mirrored node has its anchor on the other side.
    if (x !== undefined) node.x = x + (node.scaleX < 0 ? 1 - node.anchorX : node.anchorX) * width;
    if (y !== undefined) node.y = y + (node.scaleY < 0 ? 1 - node.anchorY : node.anchorY) * height;
  }
}

fields(Widget, {
  top: undefined,
  bottom: undefined,
  left: undefined,
  right: undefined,
  centerX: undefined,
  centerY: undefined,
  target: null,
  mode: 'always',
});

/** Lower edge of something `size` long; `undefined` if nothing is asked of this direction. */
function along(
  start: number | undefined,
  end: number | undefined,
  center: number | undefined,
  from: number,
  length: number,
  size: number,
): number | undefined {
  if (start !== undefined) return from + start;
  if (end !== undefined) return from + length - end - size;
  return center === undefined ? undefined : from + (length - size) / 2 + center;
}

function alignAbove(node: Node): void {
  if (node.parent) alignAbove(node.parent);
  const widget = node.getComponent(Widget);
  if (widget && !widget.isAligned) widget.apply();
}

/** The target's rectangle in the space of `parent`. */
function areaOf(target: Node, parent: Node): Rect {
  const lower = { x: -target.anchorX * target.width, y: -target.anchorY * target.height };
  if (target === parent) return { ...lower, width: target.width, height: target.height };
  const from = parent.toLocal(target.toWorld(lower));
  const to = parent.toLocal(target.toWorld({ x: lower.x + target.width, y: lower.y + target.height }));
  return { x: from.x, y: from.y, width: to.x - from.x, height: to.y - from.y };
}
