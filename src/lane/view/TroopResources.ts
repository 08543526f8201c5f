import { instantiate, type Node, type Prefab, Skeleton, SkeletonData } from '@/engine';
import { BaseCtrl, ResCacheMgr, ResourceMgr } from '@/framework';
import type { Troop } from '../rules/Troop';
import type { BossStats } from '../types';

/** Where the art of a unit lies. */
export interface TroopArt {
  readonly bundle: string;
  readonly prefab: string;
  readonly figure: readonly [bundle: string, path: string];
}

/**
 * Nodes and figures for units. A prefab is loaded once and then copied; nodes whose unit has left are used again. The
 * figures are those of the present art cycle: the pages of another one are let go when a battle begins.
 */
export abstract class TroopResources extends BaseCtrl {
  private readonly prefabs = new Map<string, Prefab>();
  private readonly figures = new Map<string, SkeletonData>();
  private readonly idle = new Map<string, Node[]>();
  /** Prefabs whose units were seen since the battle began. */
  private readonly shown = new Set<string>();
  private cycle = '';

  protected abstract troopArt(id: number): TroopArt | null;
  protected abstract bossArt(stats: BossStats): TroopArt | null;
  /** Name of the present art cycle. */
  protected abstract artCycle(): string;

  /** At the start of a battle. */
  checkCycle(): void {
    this.dropForgotten();
    this.turnCycle();
  }

  /** Before a battle: fetches what these units need. */
  prepare(ids: Iterable<number>): void {
    this.turnCycle();
    for (const id of ids) this.getTroop(id);
  }

  private turnCycle(): void {
    const cycle = this.artCycle();
    if (cycle === this.cycle) return;
    this.figures.clear();
    ResCacheMgr.getInstance().releaseAssetsFromMap(this.saveKey);
    this.cycle = cycle;
  }

  /** Units of former ages don't come back: those that the last battle had no use for are let go. */
  private dropForgotten(): void {
    for (const [prefab, nodes] of this.idle) {
      if (this.shown.has(prefab)) continue;
      for (const node of nodes) node.destroy();
      this.idle.delete(prefab);
    }
    this.shown.clear();
  }

  private get saveKey(): string {
    return `figures ${this.cycle}`;
  }

  /** A new node for a soldier or an enemy; without a callback only what it needs is fetched. */
  getTroop(id: number, use?: (node: Node) => void): void {
    this.copy(this.troopArt(id), use);
  }

  protected copy(art: TroopArt | null, use?: (node: Node) => void): void {
    if (!art) return;
    this.fetch(art, (prefab, figure) => {
      if (!use) return;
      const node = instantiate(prefab);
      node.getComponentInChildren(Skeleton)!.data = figure;
      use(node);
    });
  }

  /** Calls back at once when everything is in memory. A figure that can't be loaded is missing, its unit isn't. */
  getNode(troop: Troop, use: (node: Node, figure: SkeletonData | null) => void): void {
    const { cfg } = troop;
    const art = 'prefab' in cfg ? this.bossArt(cfg as BossStats) : this.troopArt(cfg.id);
    if (!art) return;
    this.shown.add(art.prefab);
    this.fetch(art, (prefab, figure) => {
      const node = this.idle.get(art.prefab)?.pop() ?? instantiate(prefab);
      node.data.pool = art.prefab;
      use(node, figure);
    });
  }

  freeNode(node: Node): void {
    const name = String(node.data.pool);
    node.removeFromParent();
    const idle = this.idle.get(name);
    if (idle) idle.push(node);
    else this.idle.set(name, [node]);
  }

  override onDestroy(): void {
    super.onDestroy();
    for (const nodes of this.idle.values()) for (const node of nodes) node.destroy();
    ResCacheMgr.getInstance().releaseAssetsFromMap(this.saveKey);
  }

  private fetch(art: TroopArt, use: (prefab: Prefab, figure: SkeletonData | null) => void): void {
    const { bundle, prefab: path } = art;
    const prefab = this.prefabs.get(path);
    if (prefab) {
      this.fetchFigure(art, (figure) => use(prefab, figure));
      return;
    }
    this.loadPrefab(bundle, path, (loaded) => {
      this.prefabs.set(path, loaded);
      this.fetchFigure(art, (figure) => use(loaded, figure));
    });
  }

  private fetchFigure({ figure: [bundle, path] }: TroopArt, use: (figure: SkeletonData | null) => void): void {
    const known = this.figures.get(path);
    if (known) {
      use(known);
      return;
    }
    const { cycle, saveKey } = this;
    const done = (figure: SkeletonData): void => {
      if (cycle === this.cycle) this.figures.set(path, figure);
      if (this.isValid) use(figure);
    };
    const fail = (): void => {
      if (this.isValid) use(null);
    };
    ResourceMgr.getInstance().loadRes(bundle, path, SkeletonData, { done, fail }, false, undefined, saveKey);
  }
}
