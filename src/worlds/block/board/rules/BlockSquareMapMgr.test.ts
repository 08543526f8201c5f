/*
 * Checks the geometry and the walls through the manager, with cell numbers of a board six cells
 * wide. The instances are reset before each test, so that each adds its walls to a new manager.
 */
import { beforeEach, expect, it } from 'vitest';
import { resetInstances } from '@/framework';
import { BlockSquareMapMgr } from './BlockSquareMapMgr';

let map: BlockSquareMapMgr;
beforeEach(() => {
  resetInstances();
  map = BlockSquareMapMgr.getInstance();
});

it('counts cells from the upper left corner, without a way round the edge', () => {
  const grid = map.getGridMap();
  // Cell 6 begins the second row: its left is the edge, not cell 5 at the end of the row above.
  expect(grid.getFourIndex(6)).toEqual([-1, 12, 7, 0]);
  expect(grid.getPosByIndex(7)).toEqual({ x: 135, y: -135 });
  expect([grid.getIndexByPos({ x: -1, y: -5 }), grid.getIndexByPos({ x: 5, y: 1 })]).toEqual([-1, -1]);
  expect(map.getGridArrCenterPoint([])).toEqual({ x: 0, y: 0 });
});

it.each([
  [[0, 1], [6, 7], { x: 90, y: -90 }, 0, [1, 7], [1, 2]],
  [[0], [1], { x: 90, y: -45 }, 90, [0, 1], [1, 2]],
])('a wall between %j and %j', (side1, side2, linePos, angle, split, whole) => {
  const line = map.addLine(side1, side2);
  expect([line.linePos, line.angle, line.getLineSize()]).toEqual([linePos, angle, side1.length]);
  expect([map.checkBlockIsSegmentation(split), map.checkBlockIsSegmentation(whole)]).toEqual([true, false]);
  expect([map.isSegmentationByLineWall(side1[0], side2[0]), map.isSegmentationByLineWall(0, 12)]).toEqual([
    true,
    false,
  ]);
});

it('a block breaks through a dashed wall where it covers as many cells on both sides', () => {
  const line = map.addLine([0, 1], [6, 7]);
  const copy = line.copy();
  // Two cells on one side against one on the other change nothing; the next call covers one on
  // each side.
  copy.removeBlockGrids([0, 1, 6]);
  expect(copy.grids1).toEqual([0, 1]);
  copy.removeBlockGrids([1, 7]);
  expect([copy.grids1, copy.grids2, line.grids1]).toEqual([
    [0, -1],
    [6, -1],
    [0, 1],
  ]);
});
