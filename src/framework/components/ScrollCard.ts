import { Component, type Node } from '@/engine';
import { OVCMMath } from '../ovcm/OVCMMath';

export enum ScrollDirection {
  Horizontal = 0,
  Vertical = 1,
}

/** An endless row of cards: whoever leaves at one end comes back at the other. Those in the middle are the largest. */
export class ScrollCard extends Component {
  Direction = ScrollDirection.Horizontal;
  /** Gap between two cards. */
  itemOffset = 0;
  /** Units per second at which an automatic scroll begins. */
  speed = 0;
  /** Share of its speed that an automatic scroll loses each second. */
  rub = 0;
  scaleMin = 1;
  scaleMax = 1;
  item: Node[] = [];
  /** Length of a card; 0 for each card's own. */
  itemSize = 0;
  /** Holds the cards, if they are not listed one by one. */
  itemNode: Node | null = null;
  private itemList: Node[] = [];
  private scrollTime = 0;
  private velocity = 0;

  override onLoad(): void {
    this.itemList = [...(this.item.length ? this.item : (this.itemNode?.children ?? []))];
    this.updatePos();
  }

  override update(dt: number): void {
    if (this.scrollTime <= 0) return;
    this.scrollTime -= dt;
    this.scrollOffset(this.velocity * dt);
    this.velocity *= Math.max(0, 1 - this.rub * dt);
  }

  /** Scrolls by itself for `time` seconds; the sign of `offset` says where to. */
  changleScrollSpeed(time: number, offset: number): void {
    this.scrollTime = time;
    this.velocity = this.speed * Math.sign(offset);
  }

  stopAutoScroll(): void {
    this.scrollTime = 0;
    this.unscheduleAll();
  }

  scrollOffset(distance: number): void {
    const { axis } = this;
    for (const item of this.itemList) item[axis] += distance;
    this.updatePos();
  }

  updatePos(): void {
    const { itemList, axis, ahead, view } = this;
    const first = itemList[0];
    const last = itemList.at(-1);
    if (!first || !last) return;
    if (first[axis] * ahead > view / 2) {
      itemList.push(itemList.shift()!);
      first[axis] = last[axis] - ahead * this.stepFrom(last);
    } else if (last[axis] * ahead < -view / 2) {
      itemList.unshift(itemList.pop()!);
      last[axis] = first[axis] + ahead * this.stepFrom(first);
    }
    for (const item of itemList) item.scale = this.scaleAt(item[axis]);
  }

  private scaleAt(place: number): number {
    const far = OVCMMath.clamp(Math.abs(place) / (this.view / 2), 0, 1);
    return OVCMMath.lerp(this.scaleMax, this.scaleMin, far);
  }

  private stepFrom(item: Node): number {
    return (this.itemSize || (this.axis === 'x' ? item.width : item.height)) + this.itemOffset;
  }

  private get axis(): 'x' | 'y' {
    return this.Direction === ScrollDirection.Horizontal ? 'x' : 'y';
  }

  /** Forward is to the left, or up. */
  private get ahead(): number {
    return this.axis === 'x' ? -1 : 1;
  }

  private get view(): number {
    return this.axis === 'x' ? this.node.width : this.node.height;
  }
}
