import { type Node, stopTweens, tween } from '@/engine';
import type { Drop } from './rules/BlockBoard';

/** Where a block would wake up, and where it would sleep. */
const GOLD = 0xfff27a;
const PALE = 0xd6cdff;
/** It springs up, so that the eye goes there and not to the block. */
const SPRING = { from: 1.3, seconds: 0.16 };

/** Light around the block in the player's hand: the cells or the slot that it would take. */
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
    const light = place.getChildByName('light')!;
    light.active = on;
    stopTweens(light);
    if (on) tween(light).set({ scale: SPRING.from }).to(SPRING.seconds, { scale: 1 }, { easing: 'quadOut' }).start();
    // It is larger than its place.
    place.zIndex = on ? 1 : 0;
    if (on) this.lit.add(place);
    else this.lit.delete(place);
  }
}
