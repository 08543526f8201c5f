import type { Node } from '@/engine';
import type { Drop } from './rules/BlockBoard';

/** Where a block would wake up, and where it would sleep. */
const GOLD = 0xffe066;
const PALE = 0xa99cf0;

/** Light under the block in the player's hand: the cells or the slot that it would take. */
export class CellLights {
  private readonly lit = new Set<Node>();

  constructor(
    private readonly tiles: readonly Node[],
    private readonly slots: readonly Node[],
  ) {}

  /** `isLinked`: the block would hang on a chain there. */
  show(drop: Drop, isLinked: boolean): void {
    const places: Node[] = [];
    if (drop.to === 'board' || drop.to === 'twin') places.push(...drop.cells.map((cell) => this.tiles[cell]));
    if (drop.to === 'slot') places.push(this.slots[drop.slot - 1]);
    for (const place of this.lit) if (!places.includes(place)) this.switch(place, false);
    for (const place of places) {
      this.switch(place, true);
      place.getChildByName('light')!.tint = isLinked || drop.to === 'twin' ? GOLD : PALE;
    }
  }

  clear(): void {
    for (const place of this.lit) this.switch(place, false);
  }

  private switch(place: Node, on: boolean): void {
    place.getChildByName('light')!.active = on;
    // It is larger than its place.
    place.zIndex = on ? 1 : 0;
    if (on) this.lit.add(place);
    else this.lit.delete(place);
  }
}
