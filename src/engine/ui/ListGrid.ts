/** Where a list begins and which way it grows. */
export enum ListDirection {
  LeftToRight = 1,
  RightToLeft = 2,
  TopToBottom = 3,
  BottomToTop = 4,
}

export interface ListGridOptions {
  count: number;
  /** Items side by side across the direction of scrolling. */
  columns: number;
  itemWidth: number;
  itemHeight: number;
  gapX: number;
  gapY: number;
  padTop: number;
  padBottom: number;
  padLeft: number;
  padRight: number;
  direction: ListDirection;
  viewWidth: number;
  viewHeight: number;
}

export interface ItemRect {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

/** The places of a virtual list's items, in the space of a content node anchored at the middle of its starting edge. */
export class ListGrid {
  readonly horizontal: boolean;
  /** Of the content along the direction of scrolling, no less than the view's. */
  readonly length: number;
  private readonly reversed: boolean;
  private readonly itemLength: number;
  private readonly step: number;
  private readonly padStart: number;
  private readonly viewLength: number;
  private readonly columns: number;

  constructor(private readonly options: ListGridOptions) {
    const o = options;
    this.columns = Math.max(1, Math.floor(o.columns));
    this.horizontal = o.direction === ListDirection.LeftToRight || o.direction === ListDirection.RightToLeft;
    this.reversed = o.direction === ListDirection.RightToLeft || o.direction === ListDirection.BottomToTop;
    this.itemLength = this.horizontal ? o.itemWidth : o.itemHeight;
    const gap = this.horizontal ? o.gapX : o.gapY;
    const pads = this.horizontal ? [o.padLeft, o.padRight] : [o.padTop, o.padBottom];
    const [padStart, padEnd] = this.reversed ? pads.reverse() : pads;
    this.step = Math.max(1, this.itemLength + gap);
    this.padStart = padStart!;
    this.viewLength = this.horizontal ? o.viewWidth : o.viewHeight;
    const lines = Math.ceil(o.count / this.columns);
    this.length = Math.max(this.viewLength, padStart! + padEnd! + lines * this.step - (lines > 0 ? gap : 0));
  }

  rect(index: number): ItemRect {
    const { itemWidth: w, itemHeight: h } = this.options;
    const start = this.padStart + Math.floor(index / this.columns) * this.step;
    const across = this.across(index % this.columns);
    if (this.horizontal) {
      const left = this.reversed ? -start - w : start;
      return { left, right: left + w, top: -across, bottom: -across - h };
    }
    const top = this.reversed ? start + h : -start;
    return { top, bottom: top - h, left: across, right: across + w };
  }

  /** Scroll offset, counted from the left or upper edge, that brings the item to the start of the view. */
  offsetOf(index: number): number {
    return this.mirror(Math.floor(index / this.columns) * this.step);
  }

  /** First item and the one after the last that the view shows, half an item more on both sides. */
  visible(offset: number): [number, number] {
    const start = this.mirror(offset) - this.padStart;
    const margin = this.itemLength / 2;
    const first = Math.floor((start - margin - this.itemLength) / this.step) + 1;
    const last = Math.ceil((start + this.viewLength + margin) / this.step);
    const clamp = (line: number): number => Math.min(this.options.count, Math.max(0, line * this.columns));
    return [clamp(first), clamp(last)];
  }

  /** A list that grows left or up is scrolled to its end when it shows its first items. */
  private mirror(offset: number): number {
    return this.reversed ? this.length - this.viewLength - offset : offset;
  }

  /** Distance from the content's middle line; the columns stand in the middle of the room between the edge gaps. */
  private across(column: number): number {
    const o = this.options;
    const [size, gap, start, end] = this.horizontal
      ? [o.itemHeight, o.gapY, o.padTop, o.padBottom]
      : [o.itemWidth, o.gapX, o.padLeft, o.padRight];
    const total = this.columns * size + (this.columns - 1) * gap;
    return (start - end - total) / 2 + column * (size + gap);
  }
}
