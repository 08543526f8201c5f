/*
 * Lays tiles out in a plus of five around a given tile and reuses their nodes. A tile is in
 * `tilePool`, in `activeTiles`, or for a short while in neither, held only by the timer that will
 * put it away. `updateTiles` first activates what is needed and then retires the rest, so the old
 * and the new group briefly exist side by side.
 */
import { engine, instantiate, type Node, type Prefab } from '@/engine';
import { BaseCtrl, LogMgr } from '@/framework';
import { TileCtrl } from './TileCtrl';

/** Seconds until a tile that was left can be used again. */
const LATER = 0.1;

/** Keeps a tile under the player and one at each side of it. */
export class TileManager extends BaseCtrl {
  mapPrefab!: Prefab;
  mapRoot!: Node;
  treePrefab!: Prefab;
  baseWidth = 0;
  baseHeight = 0;
  maxTileCount = 13;
  tilePool: Node[] = [];
  /** By their places, the oldest first. */
  activeTiles = new Map<string, Node>();
  readonly directions = [
    [0, 0],
    [1, 0],
    [-1, 0],
    [0, 1],
    [0, -1],
  ] as const;

  private readonly log = LogMgr.getInstance();

  override onLoad(): void {
    this.baseWidth = Math.floor(engine.view.width);
    this.baseHeight = Math.floor(engine.view.height);
    for (let i = 0; i < this.maxTileCount; i++) {
      const tile = this.makeTile();
      tile.name = `Tile_${i}`;
      this.tilePool.push(tile);
    }
    this.log.info(` TilePool 初始化完成, 总数: ${this.maxTileCount}`);
  }

  private makeTile(): Node {
    const tile = instantiate(this.mapPrefab);
    tile.active = false;
    tile.setSize(this.baseWidth, this.baseHeight);
    // Set here because a tile plants its trees from this prefab as soon as `resetTileAsync` has
    // run.
    tile.getComponent(TileCtrl)!.treePrefab = this.treePrefab;
    return tile;
  }

  /**
   * Falls back from the pool to the oldest active tile, and only then to a new one. A Map iterates
   * in order of insertion, so the first entry is the oldest, and the loop returns in its first
   * pass.
   */
  private getTile(): Node {
    const idle = this.tilePool.pop();
    if (idle) return idle;
    for (const [key, tile] of this.activeTiles) {
      engine.log.warn(`回收最旧Tile: ${key}`);
      this.activeTiles.delete(key);
      return tile;
    }
    this.log.error(' 没有可用的 Tile，创建新的（耗性能）');
    return this.makeTile();
  }

  /** Around this tile. */
  updateTiles(x: number, y: number): void {
    const kept = this.directions.map(([dx, dy]) => [x + dx, y + dy] as const);
    // Places that are already active keep their tile and its trees. Going from 0_0 to 1_0 keeps
    // 0_0 and 1_0, activates 2_0, 1_1 and 1_-1, and retires -1_0, 0_1 and 0_-1.
    for (const [tileX, tileY] of kept) this.activateTile(tileX, tileY);
    this.recycle(new Set(kept.map(([tileX, tileY]) => `${tileX}_${tileY}`)));
  }

  activateTile(x: number, y: number): void {
    const key = `${x}_${y}`;
    if (this.activeTiles.has(key)) return;
    const tile = this.getTile();
    tile.name = `Tile_${key}`;
    tile.setPosition(x * this.baseWidth, y * this.baseHeight);
    this.mapRoot.addChild(tile);
    tile.active = true;
    tile.getComponent(TileCtrl)!.resetTileAsync(x, y);
    this.activeTiles.set(key, tile);
    this.log.info(`激活Tile: ${key}`);
  }

  private recycle(kept: ReadonlySet<string>): void {
    for (const [key, tile] of this.activeTiles) {
      if (kept.has(key)) continue;
      // The place is free at once, while the tile follows after the delay. If the place is needed
      // again before that, it gets a different tile.
      this.activeTiles.delete(key);
      this.scheduleOnce(() => {
        this.putAway(tile);
        this.log.info(`延迟回收Tile: ${key}`);
      }, LATER);
    }
    this.log.info(`当前活跃Tiles: ${this.activeTiles.size}, Pool剩余: ${this.tilePool.length}`);
  }

  private putAway(tile: Node): void {
    tile.active = false;
    tile.removeFromParent();
    this.tilePool.push(tile);
  }

  getNearTiles(): Node[] {
    return [...this.activeTiles.values()];
  }

  clearAllTiles(): void {
    for (const tile of this.activeTiles.values()) this.putAway(tile);
    // Tiles that wait for their timer have already left the map, so this does not put them into
    // the pool a second time.
    this.activeTiles.clear();
    this.log.info('清除全部Tile');
  }
}
