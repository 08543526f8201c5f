import { JsonAsset } from '@/engine';
import { type Answer, answerDone, answerVia, OVCMSingleBase, ResourceMgr } from '@/framework';
import { emVudUzBundles } from './VudUzEvolutionConfig';
import { VudUzUIDataMgr } from './VudUzUIDataMgr';

/** One thing of the mountain, and where it stands in its container. */
export interface mapNodeData {
  /** Of its prefab, of that prefab's node, and of the pool that the node goes back to. */
  readonly name: string;
  readonly position: { readonly x: number; readonly y: number; readonly z?: number };
  readonly angle: number;
  readonly scale: { readonly x: number; readonly y: number };
  /** The container. */
  readonly parent: string;
}

export type MapData = Readonly<Record<string, readonly mapNodeData[]>>;

/** What the mountain is made of, and which of its containers are filled. */
export class VudUzMapMgr extends OVCMSingleBase {
  data: MapData = {};
  /** Of the containers behind the climb, and of all others. */
  readonly mapPreBundleLoad: readonly string[] = [emVudUzBundles.views, emVudUzBundles.rocks];
  /** Containers that are filled or being filled. */
  mapNodeLoad: string[] = [];
  mountainMapData: number[] = [];

  preload(done: Answer<void>): void {
    const { map } = emVudUzBundles;
    const read = (asset: JsonAsset): void => {
      this.data = asset.json as MapData;
      asset.decRef();
      ResourceMgr.getInstance().releaseBundle(map);
      this.loadPrefabMap(done);
    };
    ResourceMgr.getInstance().loadRes(map, 'mapJson', JsonAsset, answerVia(done, read));
  }

  loadPrefabMap(done: Answer<void>): void {
    const [views, rocks] = this.mapPreBundleLoad as [string, string];
    const resources = ResourceMgr.getInstance();
    resources.loadBundle(
      views,
      answerVia(done, () =>
        resources.loadBundle(
          rocks,
          answerVia(done, () => answerDone(done, undefined)),
        ),
      ),
    );
  }

  getMapSceneData(): MapData {
    return this.data;
  }

  addLoadMapNode(name: string, action: () => void): void {
    if (this.isLoadMapNode(name)) return;
    this.mapNodeLoad.push(name);
    action();
  }

  deleteLoadMapNode(name: string, action: () => void): void {
    if (!this.isLoadMapNode(name)) return;
    this.mapNodeLoad.splice(this.mapNodeLoad.indexOf(name), 1);
    action();
  }

  isLoadMapNode(name: string): boolean {
    return this.mapNodeLoad.includes(name);
  }

  resetMapData(): void {
    this.mapNodeLoad = [];
  }

  initUnloadMap(): void {}

  initMapDataLen(): void {
    if (this.mountainMapData.length > 0) return;
    this.mountainMapData = VudUzUIDataMgr.getInstance()
      .getMountainMapCfg()
      .map((_, i) => i);
  }
}
