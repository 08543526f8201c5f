/*
 * Puts Shelves through 2000 random takes and returns, comparing each new slot with all that are
 * still out, and then empties the page.
 */
import { describe, expect, it } from 'vitest';
import { Shelves, type Slot } from './Shelves';

const overlap = (one: Slot, other: Slot) =>
  one.x < other.x + other.width &&
  other.x < one.x + one.width &&
  one.y < other.y + other.height &&
  other.y < one.y + one.height;

describe('Shelves', () => {
  it('never hands out the same place twice and fills again what came back', () => {
    const shelves = new Shelves(256, 256);
    // A fixed seed gives the same sequence in each run, so a failure can be repeated. The products
    // stay below 2 ** 53 and are therefore exact.
    let seed = 7;
    const random = (n: number) => {
      seed = (seed * 48271) % 2147483647;
      return seed % n;
    };
    const slots: Slot[] = [];
    let refused = 0;
    for (let i = 0; i < 2000; i++) {
      if (slots.length && random(2)) shelves.giveBack(slots.splice(random(slots.length), 1)[0]!);
      const slot = shelves.take(5 + random(60), 8 + random(30));
      if (!slot) {
        refused++;
        continue;
      }
      expect(slots.find((other) => overlap(slot, other))).toBeUndefined();
      expect(slot.x + slot.width <= 256 && slot.y + slot.height <= 256).toBe(true);
      slots.push(slot);
    }
    expect(refused).toBeLessThan(1000);
    for (const slot of slots) shelves.giveBack(slot);
    // The last return clears all shelves; otherwise their old heights would leave no row of 256.
    expect(shelves.take(256, 256)).toEqual({ x: 0, y: 0, width: 256, height: 256 });
    expect(shelves.take(1, 1)).toBeNull();
  });
});
