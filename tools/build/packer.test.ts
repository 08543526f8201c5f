/*
 * Checks `packRects` by the rules that its pages must keep, not by exact places, so another way of
 * packing may pass too.
 */
import { expect, test } from 'vitest';
import { packRects, type Size } from './packer';

test('rectangles lie apart, inside small pages, and none is lost', () => {
  // The sizes look random but are the same in each run: 10 to 99 wide and 8 to 127 high.
  const items = Array.from({ length: 400 }, (_, i) => ({ id: i, w: 10 + ((i * 37) % 90), h: 8 + ((i * 53) % 120) }));
  const pages = packRects(items, 512, 2);
  expect(pages.flatMap((page) => page.items.map(({ id }) => id)).sort((a, b) => a - b)).toEqual(
    items.map(({ id }) => id),
  );

  const area = (sizes: Size[]) => sizes.reduce((sum, { w, h }) => sum + w * h, 0);
  // Gaps and margins count as waste here.
  expect(area(items) / area(pages.map(({ width, height }) => ({ w: width, h: height })))).toBeGreaterThan(0.8);
  for (const { width, height, items: placed } of pages) {
    expect(Math.max(width, height)).toBeLessThanOrEqual(512);
    placed.forEach((a, i) => {
      expect(a.x >= 2 && a.y >= 2 && a.x + a.w + 2 <= width && a.y + a.h + 2 <= height).toBe(true);
      for (const b of placed.slice(i + 1)) {
        const apart = a.x + a.w + 2 <= b.x || b.x + b.w + 2 <= a.x || a.y + a.h + 2 <= b.y || b.y + b.h + 2 <= a.y;
        expect(apart).toBe(true);
      }
    });
  }
});

test('what is larger than a page stands alone', () => {
  const pages = packRects(
    [
      { w: 600, h: 20 },
      { w: 20, h: 20 },
    ],
    512,
    2,
  );
  // The large one comes first and has no margin; the small one gets 2 + 20 + 2 = 24.
  expect(pages.map(({ width, height }) => [width, height])).toEqual([
    [600, 20],
    [24, 24],
  ]);
});
