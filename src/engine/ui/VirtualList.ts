import type { Node } from '../Node';
import type { TouchEvent } from '../TouchEvent';
import { fields } from './fields';
import { type ItemRect, ListDirection, ListGrid } from './ListGrid';
import { ScrollView } from './ScrollView';

/** The content is anchored where the list begins. */
const ANCHORS: Record<ListDirection, [number, number]> = {
  [ListDirection.LeftToRight]: [0, 0.5],
  [ListDirection.RightToLeft]: [1, 0.5],
  [ListDirection.TopToBottom]: [0.5, 1],
  [ListDirection.BottomToTop]: [0.5, 0],
};

/**
 * A list of equal items of which only the visible ones exist. They are copies of `template` and are used again for
 * other indices: `renderItem` has to set everything that differs.
 */
export class VirtualList extends ScrollView {
  static override readonly props: readonly string[] = ['made'];
  declare template: Node;
  /** Items side by side across the direction of scrolling. */
  declare columns: number;
  declare gapX: number;
  declare gapY: number;
  declare padTop: number;
  declare padBottom: number;
  declare padLeft: number;
  declare padRight: number;
  declare alignCalcType: ListDirection;

  private render: ((item: Node, index: number) => void) | null = null;
  /** Called when another item is chosen, by a tap or by code. */
  selectItem: ((item: Node, index: number, previous: number) => void) | null = null;

  private count = 0;
  private selected = -1;
  private grid: ListGrid | null = null;
  private readonly items = new Map<number, Node>();
  /** All items there are; a copy of the list goes on with copies of them. */
  private made: Node[] = [];

  /** Setting it draws all visible items, also when the number stays the same. */
  get numItems(): number {
    return this.count;
  }
  set numItems(count: number) {
    const known = [...this.items];
    const wasEmpty = this.count === 0;
    this.count = Math.max(0, Math.floor(count) || 0);
    this.changed();
    if (wasEmpty) this.scrollToIndex(0);
    for (const [index, item] of known) if (this.items.get(index) === item) this.render?.(item, index);
  }

  get renderItem(): ((item: Node, index: number) => void) | null {
    return this.render;
  }
  set renderItem(render: ((item: Node, index: number) => void) | null) {
    this.render = render;
    this.updateAll();
  }

  get selectedId(): number {
    return this.selected;
  }
  set selectedId(index: number) {
    const previous = this.selected;
    if (index === previous) return;
    this.selected = index;
    if (!this.items.has(index)) this.scrollToIndex(index);
    const item = this.items.get(index);
    if (item) this.selectItem?.(item, index, previous);
  }

  /** Works out all places anew; items keep what they show. */
  override changed(): void {
    if (!this.content || !this.template) return;
    const { content, view, template, alignCalcType: direction } = this;
    template.active = false;
    this.grid = new ListGrid({
      count: this.count,
      columns: this.columns,
      itemWidth: template.width,
      itemHeight: template.height,
      gapX: this.gapX,
      gapY: this.gapY,
      padTop: this.padTop,
      padBottom: this.padBottom,
      padLeft: this.padLeft,
      padRight: this.padRight,
      direction,
      viewWidth: view.width,
      viewHeight: view.height,
    });
    const { horizontal, length } = this.grid;
    this.horizontal = horizontal;
    this.vertical = !horizontal;
    content.setAnchor(...ANCHORS[direction]);
    content.setSize(horizontal ? length : view.width, horizontal ? view.height : length);
    super.changed();
    this.fill();
  }

  /** Draws the visible items anew. */
  updateAll(): void {
    for (const [index, item] of [...this.items]) this.render?.(item, index);
  }

  updateItem(index: number): void {
    const item = this.items.get(index);
    if (item) this.render?.(item, index);
  }

  scrollToIndex(index: number, seconds = 0): void {
    if (!this.grid || this.count === 0) return;
    const offset = this.grid.offsetOf(Math.min(Math.max(0, index), this.count - 1));
    this.scrollToOffset(this.grid.horizontal ? { x: offset } : { y: offset }, seconds);
  }

  /** Edges of the item in the content's space; `null` if there is no such item. */
  getItemPos(index: number): ItemRect | null {
    return this.grid && index >= 0 && index < this.count ? this.grid.rect(index) : null;
  }

  /** The node that shows this index now. */
  getItemByListId(index: number): Node | null {
    return this.items.get(index) ?? null;
  }

  protected override onScrolled(): void {
    this.fill();
  }

  protected override onTouchEnded(event: TouchEvent): void {
    super.onTouchEnded(event);
    if (event.captor) return;
    for (const [index, item] of this.items) {
      if (item.hits(event.x, event.y) && item.hits(event.startX, event.startY)) {
        this.selectedId = index;
        return;
      }
    }
  }

  /** Gives every visible index an item; those that went out of sight serve again. */
  private fill(): void {
    const { grid, items, offset } = this;
    if (!grid) return;
    const [first, last] = grid.visible(grid.horizontal ? offset.x : offset.y);
    for (const index of items.keys()) if (index < first || index >= last) items.delete(index);
    const shown = new Set(items.values());
    const spare = this.made.filter((item) => !shown.has(item));
    for (let index = first; index < last; index++) {
      const known = items.get(index);
      const item = known ?? spare.pop() ?? this.makeItem();
      const { left, bottom } = grid.rect(index);
      item.setPosition(left + item.anchorX * item.width, bottom + item.anchorY * item.height);
      if (known) continue;
      items.set(index, item);
      item.active = true;
      this.render?.(item, index);
    }
    for (const item of spare) item.active = false;
  }

  private makeItem(): Node {
    const item = this.content.addChild(this.template.clone());
    this.made.push(item);
    return item;
  }
}

fields(VirtualList, {
  columns: 1,
  gapX: 0,
  gapY: 0,
  padTop: 0,
  padBottom: 0,
  padLeft: 0,
  padRight: 0,
  alignCalcType: ListDirection.TopToBottom,
  template: undefined,
});
