/*
 * Keeps a flat list of painters in drawing order for a node tree and paints it into a batch. Each
 * frame `update` has to come before `paint`: it empties the shared list of changed nodes,
 * refreshes opacities or rebuilds the list, then moves the camera origins and clip areas that
 * painting reads. Painters live in a view stored on their node, so they survive a rebuild as long
 * as the node's components and mask stay the same.
 */
import type { Component } from '../Component';
import { changes, Dirty } from '../changes';
import { log } from '../log';
import type { Vec2 } from '../math';
import type { Node } from '../Node';
import { Camera } from '../ui/Camera';
import type { Batch, Matrix } from './Batch';
import { ClipArea } from './ClipArea';
import type { Painter } from './Painter';

/** What the renderer keeps for a node: its components at that time, and who draws them. */
class View {
  readonly painters: Painter[] = [];
  constructor(
    readonly parts: readonly Component[],
    readonly clip: Node['clip'],
  ) {}
}

/**
 * Everything that is shown, from back to front. The tree is walked again only when `changes` says that its order has
 * changed; what moves or fades costs nothing but its own drawing.
 */
export class DisplayList {
  private painters: Painter[] = [];
  private areas: ClipArea[] = [];
  /**
   * One object per camera group, changed in place: painters and clip areas hold on to it and so
   * follow the camera without a rebuild.
   */
  private readonly eyes = new Map<string, Vec2>();
  private version = 0;
  private outdated = true;
  private readonly place: Matrix = new Float64Array(6);

  constructor(
    private readonly root: Node,
    private readonly painterFor: (part: Component) => Painter | null,
  ) {}

  get length(): number {
    return this.painters.length;
  }

  /** Takes over what has changed since the last frame. */
  update(): void {
    for (const node of changes.list) {
      const bits = node.dirty;
      node.dirty = 0;
      if (bits & Dirty.Order) this.outdated = true;
      if (bits & Dirty.Content) this.renew(node);
      // Needless when a rebuild is due, since `collect` works out every opacity afresh.
      if (bits & Dirty.Opacity && !this.outdated) this.fade(node, opacityAbove(node));
      if (bits & Dirty.Freed) node.view = null;
    }
    changes.list.length = 0;
    // Comes before the loops below, because it may add camera groups and replaces the clip areas.
    if (this.outdated) this.rebuild();
    for (const [group, eye] of this.eyes) {
      const { x, y } = Camera.origin(group);
      eye.x = x;
      eye.y = y;
    }
    for (const area of this.areas) area.update();
  }

  paint(batch: Batch): void {
    // Has no step of its own: after an error the failed painter is cut out and `i` already points
    // at the next one. If number 3 of 5 fails, the old number 4 moves to its index and drawing
    // goes on there.
    for (let i = 0; i < this.painters.length; ) {
      try {
        for (; i < this.painters.length; i++) this.paintOne(batch, this.painters[i]!);
      } catch (error) {
        log.error(`'${this.painters[i]!.node.path()}' can't be drawn:`, error);
        this.painters.splice(i, 1);
      }
    }
  }

  /** Has everything prepared anew before it is drawn next. */
  refresh(): void {
    for (const painter of this.painters) painter.rest();
  }

  private paintOne(batch: Batch, painter: Painter): void {
    if (painter.alpha <= 0 || !painter.part._life.on) return;
    painter.node.worldMatrix(this.place);
    // Turns world coordinates into window coordinates, the same space that clip rectangles are in.
    this.place[4]! -= painter.eye.x;
    this.place[5]! -= painter.eye.y;
    if (painter.clip) {
      // Painted once for each rectangle; when the mask leaves nothing to be seen the list is empty
      // and nothing is drawn.
      for (const clip of painter.clip.clips) {
        batch.setClip(clip);
        painter.paint(batch, this.place);
      }
    } else {
      batch.setClip(null);
      painter.paint(batch, this.place);
    }
  }

  private rebuild(): void {
    const before = this.painters;
    this.painters = [];
    this.areas = [];
    this.version++;
    this.outdated = false;
    this.collect(this.root, 1, null);
    // Painters without the new version number were not reached by the walk, so they are no longer
    // shown.
    for (const painter of before) if (painter.version !== this.version) painter.rest();
  }

  private collect(node: Node, above: number, clip: ClipArea | null): void {
    // Opacity multiplies down the tree: 128 below a parent at 0.5 gives about 0.25.
    const alpha = (above * node.opacity) / 255;
    for (const painter of this.viewOf(node).painters) {
      painter.alpha = alpha;
      // The clip from above, not the node's own: a mask cuts its children but not what its own
      // node draws.
      painter.clip = clip;
      painter.eye = this.eyeOf(node);
      painter.version = this.version;
      this.painters.push(painter);
    }
    let inner = clip;
    if (node.clip) {
      inner = new ClipArea(node, clip, this.eyeOf(node));
      // Added before the children are visited, so outer areas precede inner ones, as
      // `ClipArea.update` needs.
      this.areas.push(inner);
    }
    for (const child of node.drawOrder) if (child.active) this.collect(child, alpha, inner);
  }

  private eyeOf(node: Node): Vec2 {
    const { group } = node;
    const eye = this.eyes.get(group) ?? { x: 0, y: 0 };
    this.eyes.set(group, eye);
    return eye;
  }

  private fade(node: Node, above: number): void {
    const alpha = (above * node.opacity) / 255;
    for (const painter of this.viewOf(node).painters) painter.alpha = alpha;
    for (const child of node.children) if (child.active) this.fade(child, alpha);
  }

  /** The node shows something else, or has a component or a mask more or less. */
  private renew(node: Node): void {
    const view = node.view as View | null;
    if (!view) return;
    // Marked even if the view stays, because the content may have changed with the same
    // components.
    for (const painter of view.painters) painter.stale = true;
    const same = view.clip === node.clip && view.parts.length === node.components.length;
    if (same && view.parts.every((part, i) => part === node.components[i])) return;
    node.view = null;
    this.outdated = true;
  }

  private viewOf(node: Node): View {
    if (node.view) return node.view as View;
    // A copy of the array, so that `renew` can compare it with the node's later components.
    const view = new View([...node.components], node.clip);
    for (const part of view.parts) {
      const painter = this.painterFor(part);
      if (painter) view.painters.push(painter);
    }
    node.view = view;
    return view;
  }
}

function opacityAbove(node: Node): number {
  // Starts at the parent, as `fade` multiplies by the node's own opacity itself.
  let alpha = 1;
  for (let above = node.parent; above; above = above.parent) alpha *= above.opacity / 255;
  return alpha;
}
