import { Component } from '../Component';
import type { Node } from '../Node';
import { fields } from './fields';

const FREE = { start: 0, center: 0.5, end: 1 };

/**
 * Sets its node's visible children side by side, below each other, or in rows as wide as the node. It does so at once
 * when a child comes, goes, hides or changes its size. Scale doesn't count, so a swelling button pushes nobody; the place
 * across the direction is the child's own.
 */
export class Layout extends Component {
  declare type: 'horizontal' | 'vertical' | 'grid' | 'none';
  declare spacingX: number;
  declare spacingY: number;
  declare padLeft: number;
  declare padRight: number;
  declare padTop: number;
  declare padBottom: number;
  /** `container`: the node takes the size of what it holds (of a grid: the height). */
  declare resize: 'none' | 'container';
  /** Where the children stand in a node that is longer than they need; in a grid each row by itself. */
  declare align: 'start' | 'center' | 'end';
  private busy = false;

  override onLoad(): void {
    this.listen('size', this.apply);
    this.listen('anchor', this.apply);
    this.listen('childadded', this.adopt);
    this.listen('childremoved', this.leave);
    for (const child of this.node.children) this.watch(child);
    this.apply();
  }

  changed(): void {
    this.apply();
  }

  /** Only needed after the order of the children changed. */
  apply(): void {
    if (this.busy || this.type === 'none') return;
    this.busy = true;
    const children = this.node.children.filter((child) => child.active);
    if (this.type === 'horizontal') this.placeRow(children);
    else if (this.type === 'vertical') this.placeColumn(children);
    else this.placeGrid(children);
    this.busy = false;
  }

  private placeRow(children: readonly Node[]): void {
    const { node, padLeft, padRight, spacingX } = this;
    const length = lengthOf(children, 'width', spacingX);
    if (this.resize === 'container') node.width = padLeft + length + padRight;
    const free = node.width - padLeft - length - padRight;
    let x = -node.anchorX * node.width + padLeft + free * FREE[this.align];
    for (const child of children) {
      child.x = x + child.anchorX * child.width;
      x += child.width + spacingX;
    }
  }

  private placeColumn(children: readonly Node[]): void {
    const { node, padTop, padBottom, spacingY } = this;
    const length = lengthOf(children, 'height', spacingY);
    if (this.resize === 'container') node.height = padTop + length + padBottom;
    const free = node.height - padTop - length - padBottom;
    let y = (1 - node.anchorY) * node.height - padTop - free * FREE[this.align];
    for (const child of children) {
      child.y = y - (1 - child.anchorY) * child.height;
      y -= child.height + spacingY;
    }
  }

  private placeGrid(children: readonly Node[]): void {
    const { node, padLeft, padRight, padTop, padBottom, spacingX, spacingY } = this;
    const room = node.width - padLeft - padRight;
    const rows: Node[][] = [];
    for (const child of children) {
      const row = rows[rows.length - 1];
      if (row && lengthOf([...row, child], 'width', spacingX) <= room + 0.01) row.push(child);
      else rows.push([child]);
    }
    const heights = rows.map((row) => Math.max(...row.map((child) => child.height)));
    const length = heights.reduce((sum, height) => sum + height, 0) + spacingY * Math.max(0, rows.length - 1);
    if (this.resize === 'container') node.height = padTop + length + padBottom;
    let top = (1 - node.anchorY) * node.height - padTop;
    rows.forEach((row, i) => {
      const free = room - lengthOf(row, 'width', spacingX);
      let x = -node.anchorX * node.width + padLeft + free * FREE[this.align];
      for (const child of row) {
        child.setPosition(
          x + child.anchorX * child.width,
          top - heights[i]! / 2 + (child.anchorY - 0.5) * child.height,
        );
        x += child.width + spacingX;
      }
      top -= heights[i]! + spacingY;
    });
  }

  private adopt(child: Node): void {
    this.watch(child);
    this.apply();
  }

  private leave(child: Node): void {
    for (const type of ['size', 'anchor', 'active']) child.off(type, this.apply, this);
    this.apply();
  }

  private watch(child: Node): void {
    for (const type of ['size', 'anchor', 'active']) this.listen(type, this.apply, child);
  }
}

fields(Layout, {
  type: 'horizontal',
  spacingX: 0,
  spacingY: 0,
  padLeft: 0,
  padRight: 0,
  padTop: 0,
  padBottom: 0,
  resize: 'none',
  align: 'start',
});

function lengthOf(children: readonly Node[], side: 'width' | 'height', spacing: number): number {
  return children.reduce((sum, child) => sum + child[side] + spacing, children.length > 0 ? -spacing : 0);
}
