import type { Node } from '@/engine';

/** Which open screens stand in which layer, and how high. */
export class ScreenLayers {
  /** The z-order given last in each layer. */
  private readonly orderMap = new Map<number, number>();
  /** In order of opening. */
  private readonly layerNodeMap = new Map<number, Node[]>();
  private readonly onlyShowOne: number[] = [];
  private readonly activityOne: number[] = [];

  /** The layer has room for one screen; with `onlyVisible` hidden ones don't count. */
  limit(layer: number, onlyVisible: boolean): void {
    (onlyVisible ? this.activityOne : this.onlyShowOne).push(layer);
  }

  isFull(layer: number): boolean {
    const nodes = this.nodesOf(layer);
    return (
      (this.onlyShowOne.includes(layer) && nodes.length > 0) ||
      (this.activityOne.includes(layer) && nodes.some((node) => node.active))
    );
  }

  /** Above every open screen of the layer. Equal ones are drawn in the order in which they were added. */
  add(node: Node, layer: number): void {
    const nodes = this.nodesOf(layer);
    const next = nodes.length ? (this.orderMap.get(layer) ?? layer) + 1 : layer;
    node.zIndex = Math.max(next, ...nodes.map((one) => one.zIndex));
    this.orderMap.set(layer, node.zIndex);
    this.layerNodeMap.set(layer, [...nodes, node]);
  }

  remove(node: Node, layer: number): void {
    const nodes = this.layerNodeMap.get(layer);
    if (!nodes?.includes(node)) return;
    this.layerNodeMap.set(
      layer,
      nodes.filter((one) => one !== node),
    );
    this.orderMap.set(layer, Math.max(layer, (this.orderMap.get(layer) ?? layer) - 1));
  }

  /** The screen that was opened last. */
  top(layer: number): Node | undefined {
    return this.nodesOf(layer).at(-1);
  }

  private nodesOf(layer: number): Node[] {
    return (this.layerNodeMap.get(layer) ?? []).filter((node) => node.isValid);
  }
}
