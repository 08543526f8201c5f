import type { Node, Vec2 } from '@/engine';
import { emGearSkewState, emGridBornState, emMoveType, VentrelGridData } from '../VentrelGameStu';
import type { VentrelGearCtrlData } from './VentrelGearCtrlData';
import { VentrelMapGrids } from './VentrelMapGrids';

const ROWS = 3;
const COLUMNS = 6;
const CELL = 106;
const ROWS_DOWN = -1;

const opposite = (state: emGearSkewState): emGearSkewState =>
  state === emGearSkewState.None ? emGearSkewState.Skew : emGearSkewState.None;

/**
 * The cells of the running battle and who is linked with whom: gears side by side are, and links go on through all gears.
 * Cells are counted from 0.
 */
export class VentrelGridMgr {
  /** None between battles. */
  gridMap: VentrelMapGrids | null = null;
  pointerGearIndexs: number[] = [];
  videoGearIndexs: number[] = [];
  /** Where a cell's soldiers enter the belt, in the space of the troop layer. */
  gridTroopRootPos: Vec2[] = [];
  /** Kept until a gear comes or goes: the board asks for them all the time. */
  private gears: readonly VentrelGearCtrlData[] | null = null;
  private driven: readonly number[] | null = null;

  init(): void {
    this.changed();
    this.pointerGearIndexs = [];
    this.videoGearIndexs = [];
    this.gridMap = new VentrelMapGrids(ROWS, COLUMNS, CELL, CELL, ROWS_DOWN);
    for (let i = 0; i < ROWS * COLUMNS; i++) {
      this.gridMap.setGridDataByIndex(new VentrelGridData(i + 1, this.gridMap.getPosByIndex(i)), i);
    }
  }

  getGridMapSize(): { width: number; height: number } {
    return { width: this.gridMap?.mapWidth ?? 0, height: this.gridMap?.mapHeight ?? 0 };
  }

  initTroopRootPos(troopLayer: Node, gridRoot: Node): void {
    const cells = this.gridMap?.getAllDatas() ?? [];
    this.gridTroopRootPos = cells.map(({ pos }) => troopLayer.toLocal(gridRoot.toWorld(pos)));
  }

  getTroopPos(cell: number): Vec2 | undefined {
    return this.gridTroopRootPos[cell];
  }

  getGear(cell: number): VentrelGearCtrlData | null {
    return this.gridMap?.getGridDataByIndex(cell)?.gear ?? null;
  }

  /** All gears, cell by cell. */
  getGears(): readonly VentrelGearCtrlData[] {
    this.gears ??= (this.gridMap?.getAllDatas() ?? []).flatMap(({ gear }) => gear ?? []);
    return this.gears;
  }

  /** The battle is over. */
  clear(): void {
    this.gridMap = null;
    this.changed();
  }

  private changed(): void {
    this.gears = this.driven = null;
  }

  findEmptyGrids(): number[] {
    return (this.gridMap?.getAllDatas() ?? []).flatMap(({ gear, index }) => (gear ? [] : index - 1));
  }

  /** Free cells on which a gear would turn, without the one on `held`. */
  findDrivenGrids(held = -1): number[] {
    const linked = this.findPointerLinks([held]);
    return this.findEmptyGrids().filter((cell) => this.neighbours(cell).some((next) => linked.includes(next)));
  }

  /**
   * The free cell with the best company: pointers first, then gears that they drive. A strength gear has its place beside
   * those gears, and leaves the pointers to the others.
   */
  findBestGrid(gear?: VentrelGearCtrlData): number | undefined {
    const linked = this.findPointerLinks([]);
    const isHelper =
      gear?.isStrength && this.getGears().some((one) => one.isProducer && linked.includes(one.gridIndex));
    const pointer = isHelper ? -0.1 : 10;
    const worth = (cell: number) =>
      this.neighbours(cell).reduce((sum, next) => {
        if (!linked.includes(next)) return sum;
        return sum + (this.getGear(next)!.isPointer ? pointer : 1);
      }, 0);
    return this.findEmptyGrids().reduce<number | undefined>(
      (best, cell) => (best === undefined || worth(cell) > worth(best) ? cell : best),
      undefined,
    );
  }

  /** The cell of a gear that this one merges with. */
  findPartner(gear: VentrelGearCtrlData): number | undefined {
    return this.getGears().find((other) => gear.mergesWith(other))?.gridIndex;
  }

  // ---------------------------------------------------------------------------------------------- who stands where

  /** Puts a gear on a free cell; it leaves the one where it stood. */
  place(gear: VentrelGearCtrlData, cell: number): void {
    this.remove(gear);
    const data = this.gridMap?.getGridDataByIndex(cell);
    if (!data) return;
    data.gear = gear;
    this.changed();
    gear.gridIndex = cell;
    if (gear.isPointer) this.pointerGearIndexs.push(cell);
    if (gear.bornState === emGridBornState.Video) this.videoGearIndexs.push(cell);
    this.calculateNewGridAngle(cell);
    const turning = this.neighbours(cell).find((other) => !this.getGear(other)!.isPointer);
    gear.joinStep(turning === undefined ? null : this.getGear(turning));
  }

  /** Takes a gear off the board. */
  remove(gear: VentrelGearCtrlData): void {
    const cell = gear.gridIndex;
    const data = this.gridMap?.getGridDataByIndex(cell);
    if (data?.gear !== gear) return;
    data.gear = null;
    this.changed();
    gear.gridIndex = -1;
    this.pointerGearIndexs = this.pointerGearIndexs.filter((index) => index !== cell);
    this.removeVideoGearIndex(cell);
  }

  removeVideoGearIndex(cell: number): void {
    this.videoGearIndexs = this.videoGearIndexs.filter((index) => index !== cell);
  }

  getVideoGearIndexs(): readonly number[] {
    return this.videoGearIndexs;
  }

  getVideoGears(): readonly number[] {
    return this.videoGearIndexs;
  }

  /**
   * What dropping a gear on a cell does. `required` is the only free cell that takes it, -1 for any; merging is free. With
   * `onlyOffers` the gears of the board keep their cells.
   */
  getMoveType(gear: VentrelGearCtrlData, cell: number, required = -1, onlyOffers = false): emMoveType {
    const data = this.gridMap?.getGridDataByIndex(cell);
    if (!data) return emMoveType.BackToOrigin;
    if (data.gear) return gear.mergesWith(data.gear) ? emMoveType.Merge : emMoveType.BackToOrigin;
    const isAllowed = (required < 0 || required === cell) && (!onlyOffers || gear.shopItemId > 0);
    return isAllowed ? emMoveType.MoveToNewPos : emMoveType.BackToOrigin;
  }

  // ---------------------------------------------------------------------------------------------- links

  /** Adds every cell that can be reached from `cell` through gears, none of them on an excluded cell. */
  findLinks(cell: number, found: number[], excluded: readonly number[] = []): void {
    for (const next of this.neighbours(cell)) {
      if (found.includes(next) || excluded.includes(next)) continue;
      found.push(next);
      this.findLinks(next, found, excluded);
    }
  }

  isLinkToPointer(cell: number): boolean {
    this.driven ??= this.findPointerLinks([]);
    return this.driven.includes(cell);
  }

  /** Every cell that is linked to a pointer, as if the excluded cells were empty; pointers are linked to themselves. */
  findPointerLinks(excluded: readonly number[]): number[] {
    const linked: number[] = [];
    for (const pointer of this.pointerGearIndexs) {
      if (linked.includes(pointer) || excluded.includes(pointer)) continue;
      linked.push(pointer);
      this.findLinks(pointer, linked, excluded);
    }
    return linked;
  }

  /** The groups of gears that remain without the given cells. */
  findUnlinkPointers(linked: readonly number[], excluded: readonly number[]): number[][] {
    const out = [...linked, ...excluded];
    const groups: number[][] = [];
    for (const { gridIndex } of this.getGears()) {
      if (out.includes(gridIndex) || groups.some((group) => group.includes(gridIndex))) continue;
      const group = [gridIndex];
      this.findLinks(gridIndex, group, out);
      groups.push(group);
    }
    return groups;
  }

  /**
   * The bonus of the strength gears that reach this one without passing a pointer. The best two count in full, each
   * further one half as much as the one before.
   */
  findStrongLinksValue(cell: number): number {
    const links: number[] = [];
    this.findLinks(cell, links, [cell, ...this.pointerGearIndexs]);
    const values = links.map((index) => this.getGear(index)!).flatMap((gear) => (gear.isStrength ? gear.strength : []));
    values.sort((a, b) => b - a);
    return values.reduce((sum, value, i) => sum + value / 2 ** Math.max(0, i - 1), 0);
  }

  /** A strength gear is at work when it reaches a gear that puts something out. */
  isAtWork(cell: number): boolean {
    const links: number[] = [];
    this.findLinks(cell, links, [cell, ...this.pointerGearIndexs]);
    return links.some((index) => this.getGear(index)!.isProducer);
  }

  /** The cells side by side with this one on which a gear stands. */
  private neighbours(cell: number): number[] {
    return (this.gridMap?.getFourIndex(cell) ?? []).filter((index) => this.getGear(index));
  }

  // ---------------------------------------------------------------------------------------------- meshing

  /**
   * A gear has just arrived on a cell: it takes the state opposite to its neighbours', and gears that no pointer reaches
   * follow it.
   */
  calculateNewGridAngle(cell: number): void {
    const gear = this.getGear(cell);
    if (!gear) return;
    const linked = this.findPointerLinks([cell]);
    const around = this.neighbours(cell);
    const driven = around.find((index) => linked.includes(index));
    if (gear.isPointer) {
      gear.skewState = emGearSkewState.None;
      this.spread(cell, [cell], linked);
    } else if (driven !== undefined) {
      gear.skewState = this.besides(driven);
      this.spread(cell, [cell], linked);
    } else this.joinLargestGroup(cell, linked, around);
    this.mesh(cell);
  }

  private joinLargestGroup(cell: number, linked: readonly number[], around: readonly number[]): void {
    const groups = this.findUnlinkPointers(linked, [cell]).filter((group) => group.some((i) => around.includes(i)));
    const largest = groups.reduce<number[]>((best, group) => (group.length > best.length ? group : best), []);
    const anchor = around.find((index) => largest.includes(index));
    this.getGear(cell)!.skewState = anchor === undefined ? emGearSkewState.None : this.besides(anchor);
    if (anchor !== undefined) this.spread(cell, [cell, ...largest], linked);
  }

  /** The state of a gear beside the one on this cell. A pointer's arrow has to meet a gap. */
  private besides(cell: number): emGearSkewState {
    const gear = this.getGear(cell)!;
    return gear.isPointer ? emGearSkewState.Skew : opposite(gear.skewState);
  }

  /** All gears from here on take turns, except those on the cells that were visited or are fixed. */
  private spread(cell: number, visited: number[], fixed: readonly number[]): void {
    for (const next of this.neighbours(cell)) {
      if (visited.includes(next) || fixed.includes(next)) continue;
      visited.push(next);
      const gear = this.getGear(next)!;
      if (!gear.isPointer) gear.skewState = this.besides(cell);
      this.spread(next, visited, fixed);
    }
  }

  /** Where a gear joins two trains that don't fit, the second one gives way: an arrow may meet a tooth, teeth may not. */
  private mesh(cell: number): void {
    const { skewState, isPointer } = this.getGear(cell)!;
    if (isPointer) return;
    const clashes = this.neighbours(cell).some((index) => {
      const other = this.getGear(index)!;
      return !other.isPointer && other.skewState === skewState;
    });
    if (clashes) this.spread(cell, [cell], this.pointerGearIndexs);
  }
}
