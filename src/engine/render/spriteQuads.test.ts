/*
 * Checks the geometry of sprite pieces on a picture of 100 by 50 with numbers worked out by hand.
 * Each piece is eight numbers, four for the node with y up and four for the picture with y down,
 * so slices by eights pick out single pieces.
 */
import { describe, expect, it } from 'vitest';
import { cut, fillEnds, type PictureBox, sector, stretched, tiled } from './spriteQuads';

/**
 * Untrimmed unless `over` says otherwise; `size` is spread last so that its sides win over the
 * defaults.
 */
const box = (over: Partial<PictureBox> = {}): PictureBox => {
  const size = { width: 100, height: 50, ...over };
  return { left: 0, top: 0, right: size.width, bottom: size.height, ...size };
};
/**
 * Signed: counter-clockwise outlines count as positive, so the radial cases check the direction
 * too.
 */
const area = (points: number[]): number => {
  let sum = 0;
  for (let i = 0; i < points.length; i += 2) {
    const j = (i + 2) % points.length;
    sum += points[i]! * points[j + 1]! - points[j]! * points[i + 1]!;
  }
  return sum / 2;
};

describe('pictures in their node', () => {
  it('keeps a trimmed picture where the whole one would show it', () => {
    const trimmed = box({ left: 10, top: 5, right: 90, bottom: 30 });
    // Twice as wide: 10 and 90 become 20 and 180. The height stays, but y is turned over: 50 - 30
    // = 20 and 50 - 5 = 45.
    expect(stretched(trimmed, 200, 50, false)).toEqual([20, 20, 180, 45, 10, 30, 90, 5]);
  });

  it('stretches only the middle of a sliced picture', () => {
    const quads = stretched(box({ slice: [20, 10, 30, 15] }), 300, 100, true);
    expect(quads).toHaveLength(9 * 8);
    expect(quads.slice(0, 8)).toEqual([0, 90, 20, 100, 0, 10, 20, 0]);
    expect(quads.slice(4 * 8, 5 * 8)).toEqual([20, 15, 270, 90, 20, 35, 70, 10]);
    expect(quads.slice(-8)).toEqual([270, 0, 300, 15, 70, 50, 100, 35]);
  });

  it('cuts a sliced picture only where it is stretched', () => {
    const quads = stretched(box({ slice: [20, 10, 30, 15] }), 300, 50, true);
    expect(quads).toHaveLength(3 * 8);
    expect(quads.slice(8, 16)).toEqual([20, 0, 270, 50, 20, 50, 70, 0]);
  });

  it('shrinks the borders of a sliced picture that is too small for them', () => {
    const quads = stretched(box({ slice: [20, 0, 30, 0] }), 25, 50, true);
    // Index 2 of each piece is its right side. Borders of 20 and 30 in a width of 25 are halved to
    // 10 and 15.
    const right = Math.max(...quads.filter((_, i) => i % 8 === 2));
    expect([quads[2], right]).toEqual([10, 25]);
  });

  it('repeats a tiled picture and cuts the last ones', () => {
    const quads = tiled(box(), 250, 50);
    expect(quads).toHaveLength(3 * 8);
    // The third tile would reach from 200 to 300; cut at 250, it shows the picture only up to 50.
    expect(quads.slice(-8)).toEqual([200, 0, 250, 50, 0, 50, 50, 0]);
  });

  it.each([
    [0, 0.25, [0, 0.25]],
    [1, -0.25, [0.75, 1]],
    [0.5, 2, [0.5, 1]],
    [0, -1, [0, 0]],
  ])('fills from %f by %f', (start, range, ends) => {
    expect(fillEnds(start, range)).toEqual(ends);
  });

  it('cuts the picture with the rectangle', () => {
    expect(cut([0, 0, 100, 50, 0, 50, 100, 0], 0, 0, 25, 50)).toEqual([0, 0, 25, 50, 0, 50, 25, 0]);
    expect(cut([0, 0, 100, 50, 0, 50, 100, 0], 100, 0, 120, 50)).toEqual([]);
  });

  it.each([
    [0, 0.25, 0.25],
    [0.25, -0.25, 0.25],
    [0.1, 0.5, 0.5],
    [0.9, 1, 1],
    [0.3, -1, 1],
  ])('a radial fill from %f by %f covers %f of a square', (start, range, part) => {
    expect(area(sector([0, 0, 10, 10], 5, 5, start, range))).toBeCloseTo(part * 100);
  });
});
