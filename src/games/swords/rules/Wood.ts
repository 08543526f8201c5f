import { hit, type Vec2 } from '@/engine';
import type { Box } from './outline';
import { SIZES } from './sizes';

/** How the cells lie: in columns, or every second row half a cell further right. */
export enum CellType {
  Rule = 1,
  Error,
}

export enum CellKind {
  /** Never filled. */
  Bare = 1,
  /** An emptied cell grows a new tree. */
  Regrows,
  /** Emptied once and for all. */
  Once,
}

export enum CellStatus {
  Ready,
  Emptied,
  Growing,
}

/** An outline in the wood with a kind of its own for the cells in it. */
export interface Area {
  tag: number;
  points: Vec2[];
}

export interface TreeInfo extends Vec2 {
  readonly cell: CellInfo;
  hitCnt: number;
  /** 0 to 1 for one that grows again. */
  size: number;
}

export interface Pickup extends Vec2 {
  readonly cell: CellInfo;
  /** Swords in it. */
  readonly count: number;
}

export interface CellInfo {
  readonly pos: Vec2;
  readonly type: CellKind;
  /** Where in the cell its content stands, from `pos`. */
  readonly treePos: Vec2;
  status: CellStatus;
  /** Seconds in this status; only where trees grow again. */
  time: number;
  tree: TreeInfo | null;
  sword: Pickup | null;
}

export interface WoodView {
  treeAdded?(tree: TreeInfo): void;
  /** `isHeard`: it still stands. */
  treeStruck?(tree: TreeInfo, isHeard: boolean): void;
  /** A felled tree gives its wood, which flies to where the child was. */
  woodCut?(from: Vec2, to: Vec2, count: number): void;
  /** Out of sight, or felled. */
  treeGone?(tree: TreeInfo, isFelled: boolean): void;
  swordAdded?(sword: Pickup): void;
  swordGone?(sword: Pickup): void;
}

/** Seconds that a felled tree's place rests, and that the new one takes to grow. */
const REST = 10;
const GROWTH = 1;
const TREE_SHARE = 0.95;
/** Trees and swords that may appear in one step. */
const MOST_NEW = 10;

const isNear = (one: Vec2, other: Vec2, radius: number): boolean =>
  (one.x - other.x) ** 2 + (one.y - other.y) ** 2 <= radius * radius;

/** An endless wood. Each cell keeps what became of it; trees and lost swords stand only around the child. */
export class Wood {
  view: WoodView = {};
  /** Every cell that was ever seen, by row and column. */
  readonly mapInfo = new Map<string, CellInfo>();
  readonly trees = new Set<TreeInfo>();
  readonly swords = new Set<Pickup>();
  private window = new Set<CellInfo>();
  private regrowing = new Set<CellInfo>();
  private place = '';

  constructor(
    private readonly viewSize: { width: number; height: number },
    private readonly areas: readonly Area[],
    private readonly random: () => number,
    private readonly layout = CellType.Error,
  ) {}

  onPosToGrid({ x, y }: Vec2): { row: number; col: number } {
    const row = Math.floor(y / SIZES.cell);
    return { row, col: Math.floor((x - this.shift(row)) / SIZES.cell) };
  }

  private shift(row: number): number {
    return this.layout === CellType.Error && row % 2 !== 0 ? SIZES.cell / 2 : 0;
  }

  private onInfo(row: number, col: number): CellInfo {
    const key = `${row}#${col}`;
    let cell = this.mapInfo.get(key);
    if (!cell) {
      const pos = { x: col * SIZES.cell + this.shift(row), y: row * SIZES.cell };
      const area = this.areas.find(({ tag, points }) => (tag === 1 || tag === 2) && hit.pointPolygon(pos, points));
      const offset = (): number => (this.random() - 0.5) * (SIZES.cell - SIZES.tree.node);
      const treePos = { x: offset(), y: offset() };
      cell = { pos, type: area?.tag ?? CellKind.Once, treePos, status: 0, time: 0, tree: null, sword: null };
      this.mapInfo.set(key, cell);
    }
    return cell;
  }

  /** Lays out the cells that are filled from now on: those around a place. */
  updatePlayerTile(place: Vec2): void {
    const { row, col } = this.onPosToGrid(place);
    const key = `${row}#${col}`;
    if (key === this.place) return;
    this.place = key;
    const h = Math.floor(Math.ceil(this.viewSize.height / SIZES.cell) / 2);
    const w = Math.floor(Math.ceil(this.viewSize.width / SIZES.cell) / 2);
    this.window = new Set();
    for (let r = row - h - 2; r <= row + h + 1; r++)
      for (let c = col - w - 2; c <= col + w + 1; c++) this.window.add(this.onInfo(r, c));
  }

  /** The window has another height. */
  resize(height: number, middle: Vec2): void {
    this.viewSize.height = height;
    this.place = '';
    this.updatePlayerTile(middle);
  }

  /** `keeps`: what is out of sight stays. `count`: swords of a new find. */
  step(dt: number, keeps: boolean, count: number): void {
    for (const cell of this.regrowing) this.grow(cell, dt);
    if (!keeps) this.clear();
    let made = 0;
    for (const cell of this.window) {
      if (made === MOST_NEW) return;
      if (cell.type !== CellKind.Bare && this.fill(cell, count)) made++;
    }
  }

  private grow(cell: CellInfo, dt: number): void {
    cell.time += dt;
    if (cell.tree) cell.tree.size = Math.min(cell.time / GROWTH, 1);
    if (cell.time < (cell.status === CellStatus.Emptied ? REST : GROWTH)) return;
    cell.time = 0;
    if (cell.status === CellStatus.Emptied) cell.status = CellStatus.Growing;
    else {
      cell.status = CellStatus.Ready;
      this.regrowing.delete(cell);
    }
  }

  /** Takes away what the window has left behind. */
  private clear(): void {
    for (const tree of this.trees) if (!this.window.has(tree.cell)) this.dropTree(tree, false);
    for (const sword of this.swords) if (!this.window.has(sword.cell)) this.dropSword(sword);
  }

  /** True when something new stands there. */
  private fill(cell: CellInfo, count: number): boolean {
    const { pos, treePos, status } = cell;
    if (cell.tree || cell.sword || status === CellStatus.Emptied) return false;
    const place = { x: pos.x + treePos.x, y: pos.y + treePos.y };
    if (status === CellStatus.Growing || this.random() < TREE_SHARE) {
      cell.tree = { ...place, cell, hitCnt: 0, size: status === CellStatus.Growing ? 0 : 1 };
      this.trees.add(cell.tree);
      this.view.treeAdded?.(cell.tree);
    } else {
      cell.sword = { x: place.x - 12, y: place.y, cell, count };
      this.swords.add(cell.sword);
      this.view.swordAdded?.(cell.sword);
    }
    return true;
  }

  getTreesNearPlayer(place: Vec2, radius: number): TreeInfo[] {
    return [...this.trees].filter((tree) => isNear(tree, place, radius));
  }

  /** Takes all swords within the radius; how many they were. */
  getSwordNearPlayer(place: Vec2, radius: number): number {
    let count = 0;
    for (const sword of this.swords) {
      if (!isNear(sword, place, radius)) continue;
      count += sword.count;
      this.empty(sword.cell);
      this.dropSword(sword);
    }
    return count;
  }

  treeDown(tree: TreeInfo): void {
    if (!this.trees.has(tree)) return;
    this.empty(tree.cell);
    this.dropTree(tree, true);
  }

  static boxOf({ x, y, size }: TreeInfo): Box {
    const half = (SIZES.tree.box / 2) * size;
    return { x, y, halfX: half, halfY: half };
  }

  private empty(cell: CellInfo): void {
    cell.status = CellStatus.Emptied;
    cell.time = 0;
    if (cell.type === CellKind.Regrows) this.regrowing.add(cell);
  }

  private dropTree(tree: TreeInfo, isFelled: boolean): void {
    tree.cell.tree = null;
    this.trees.delete(tree);
    this.view.treeGone?.(tree, isFelled);
  }

  private dropSword(sword: Pickup): void {
    sword.cell.sword = null;
    this.swords.delete(sword);
    this.view.swordGone?.(sword);
  }
}
