import { instantiate, type Node } from '@/engine';
import { BaseCtrl, PoolMgr } from '@/framework';
import { type MapData, type mapNodeData, VudUzMapMgr } from './VudUzMapMgr';

/** Children of the map node that are always there. */
const FIXED = new Set(['NodePlayer', 'jd_cj_gd1', 'jd_cj_gd2', 'jd_cj_gd3', 'NodeGoodsInSide', 'NodeGoodsOutSide']);
const [VIEWS, ROCKS] = [0, 1];
/** Seconds from one container, placed thing or freed thing to the next, so that no frame has to do much. */
const PER_CONTAINER = 0.01;
const PER_RECORD = 0.01;
const PER_CHILD = 0.03;

const isView = (container: string): boolean => container.startsWith('bg');

/** Fills the containers around the climber and empties those that are far. */
export class MountainMap extends BaseCtrl {
  mapNode!: Node;
  /** How far containers with views, and all others, may be. */
  mapWidth = 0;
  sceneWidth = 0;
  curMapData: MapData = {};
  private readonly map = VudUzMapMgr.getInstance();
  /** Containers that wait for their turn to change. */
  private readonly due = new Set<string>();
  /** The running or finished fill of each container; one that was freed meanwhile places nothing more. */
  private readonly fills = new Map<string, object>();
  /** Things whose turn has come. While somebody climbs, only one of them is placed in each frame. */
  private readonly ready: (() => void)[] = [];
  private isClimbed = false;

  override update(): void {
    const turns = this.isClimbed ? this.ready.splice(0, 1) : this.ready.splice(0);
    for (const place of turns) place();
  }

  protected stream(place: { readonly x: number; readonly y: number }): void {
    this.isClimbed = true;
    this.mapNode.children.forEach((container, i) => {
      const { name, x, y } = container;
      if (FIXED.has(name) || this.due.has(name)) return;
      const isNear = Math.hypot(place.x - x, place.y - y) <= (isView(name) ? this.mapWidth : this.sceneWidth);
      if (isNear === this.map.isLoadMapNode(name)) return;
      this.due.add(name);
      this.scheduleOnce(() => {
        this.due.delete(name);
        if (isNear) this.loadMapNode(name, isView(name) ? VIEWS : ROCKS);
        else this.deleteMapNode(name);
      }, PER_CONTAINER * i);
    });
  }

  /** The start of the mountain, then whoever climbs it. */
  initLoadMap(done: () => void): void {
    this.map.resetMapData();
    this.isClimbed = false;
    this.loadMapNode('bgmap1', VIEWS, () => this.loadMapNode('map1', ROCKS, done));
  }

  loadMapNode(name: string, bundle: number, done: () => void = () => {}): void {
    this.map.addLoadMapNode(name, () => this.loadPrefabAndCreateNode(name, this.curMapData[name], bundle, done));
  }

  deleteMapNode(name: string): void {
    this.map.deleteLoadMapNode(name, () => this.deleteMapNodeAndJoinPool(name));
  }

  /** The containers stay; whoever climbs next fills them again. */
  protected deleteAllNode(): void {
    this.map.resetMapData();
    this.fills.clear();
    for (const container of this.mapNode.children) if (!FIXED.has(container.name)) container.destroyAllChildren();
  }

  private loadPrefabAndCreateNode(
    name: string,
    records: readonly mapNodeData[] = [],
    bundle: number,
    done: () => void,
  ): void {
    const fill = {};
    this.fills.set(name, fill);
    let left = records.length;
    records.forEach((record, i) => {
      const place = (node: Node): void => {
        this.place(node, record, i);
        left--;
        if (left === 0) done();
      };
      const isWanted = (): boolean => this.mapNode.isValid && this.fills.get(name) === fill;
      const take = (): void => {
        if (isWanted()) this.getChunk(record.name, bundle, isWanted, place);
      };
      this.scheduleOnce(() => this.ready.push(take), PER_RECORD * i);
    });
  }

  /** A used one, or the first of its kind, of which all others will be copies. */
  private getChunk(name: string, bundle: number, isWanted: () => boolean, use: (node: Node) => void): void {
    const pools = PoolMgr.getInstance();
    const used = pools.getNode(name);
    if (used) {
      use(used);
      return;
    }
    this.loadPrefab(this.map.mapPreBundleLoad[bundle]!, name, (prefab) => {
      if (!isWanted()) return;
      // Another one may have come first.
      let node = pools.getNode(name);
      if (!node) {
        node = instantiate(prefab);
        pools.creatrePool(name, node);
      }
      use(node);
    });
  }

  private place(node: Node, { position, scale, angle, parent }: mapNodeData, order: number): void {
    node.setPosition(position.x, position.y);
    node.scaleX = scale.x;
    node.scaleY = scale.y;
    node.angle = angle;
    this.mapNode.getChildByName(parent)?.addChild(node, order);
  }

  private deleteMapNodeAndJoinPool(name: string): void {
    this.fills.delete(name);
    const container = this.mapNode.isValid ? this.mapNode.getChildByName(name) : null;
    container?.children.forEach((child, i) => {
      this.scheduleOnce(() => PoolMgr.getInstance().freeNode(child.name, child), PER_CHILD * i);
    });
  }
}
