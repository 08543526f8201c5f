import { DIRECTIONS, VentrelMapGrids } from '@/gearboard';
import type { BlockSquareGridData } from './BlockSquareGridData';

/** Geometry of the cells. The origin is the board's upper left corner; cells are counted row by row from 0. */
export class BlockSquareMapGrids extends VentrelMapGrids<BlockSquareGridData> {
  /** Left, down, right, up; -1 stands for the board's edge. */
  override getFourIndex(index: number): number[] {
    return DIRECTIONS.map((direction) => this.getGridByDirectionIndex(index, direction));
  }
}
