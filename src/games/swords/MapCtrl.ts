import { engine, instantiate, type Node, type Prefab, tween } from '@/engine';
import { BaseCtrl } from '@/framework';
import { CameraCtrl } from './CameraCtrl';
import { GameSpawnCtrl } from './GameSpawnCtrl';

/** Seconds in which the light changes. */
const DUSK = 1.5;

/** Ground without an end: nine pieces of the window's size, laid anew around whatever the camera sees. */
export class MapCtrl extends BaseCtrl {
  static instance: MapCtrl;

  mapPrefab!: Prefab;
  /** For the trees of tiles; the wood of this game brings its own. */
  treesRoot: Node | null = null;
  MapPool: Node[] = [];
  /** Over the ground, from the first evening to the last. */
  lights: number[] = [];
  private evening = 1;

  override onLoad(): void {
    MapCtrl.instance = this;
    this.MapPool = Array.from({ length: 9 }, () => {
      const tile = this.node.addChild(instantiate(this.mapPrefab));
      tile.tint = this.lights[0]!;
      return tile;
    });
  }

  override lateUpdate(): void {
    const { width, height } = engine.view;
    const { x, y } = CameraCtrl.instance.node;
    const { gameLevel } = GameSpawnCtrl.instance.game;
    if (this.evening !== gameLevel) {
      this.evening = gameLevel;
      for (const tile of this.MapPool)
        tween(tile)
          .to(DUSK, { tint: this.lights[gameLevel - 1]! })
          .start();
    }
    const [col, row] = [Math.round(x / width), Math.round(y / height)];
    this.MapPool.forEach((tile, i) => {
      tile.setScale(width / tile.width, height / tile.height);
      tile.setPosition((col + (i % 3) - 1) * width, (row + Math.floor(i / 3) - 1) * height);
    });
  }
}
