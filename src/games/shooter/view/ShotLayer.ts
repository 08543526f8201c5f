/*
 * Draws the shots in flight with pooled sprite nodes, one for each bullet of a volley. `add` takes
 * nodes from the idle ones or makes new ones, dresses and places them. `sync` copies the shots'
 * present positions, so it belongs after their move. `remove` hides the nodes and keeps them for a
 * later volley.
 */
import { Node, Sprite, type SpriteFrame } from '@/engine';
import type { Shot } from '../rules/Shot';

/** A stronger shot is larger, up to so many times. */
const LARGEST = 1.7;
/**
 * Four times the hero's first power gives 4 ** 0.3, about 1.5; from nearly six times on the limit
 * of 1.7 holds. Weaker shots stay at 1.
 */
const growth = ({ damage, hero }: Shot) => Math.min(LARGEST, Math.max(1, damage / hero.firstPower) ** 0.3);

/** The bullets in the air. A volley that flies as one shows all its bullets. */
export class ShotLayer {
  private readonly shown = new Map<Shot, Node[]>();
  private readonly idle: Node[] = [];

  constructor(
    private readonly layer: Node,
    /** Named after the heroes' ids. */
    private readonly pictures: readonly SpriteFrame[],
    private readonly size: number,
  ) {}

  add(shot: Shot): void {
    const frame = this.pictures.find(({ name }) => name === String(shot.hero.id)) ?? null;
    const scale = this.size * growth(shot);
    const nodes = shot.offsets.map(() => {
      const node = this.idle.pop() ?? this.make();
      node.getComponent(Sprite)!.frame = frame;
      node.scale = scale;
      node.active = true;
      return node;
    });
    this.shown.set(shot, nodes);
    this.place(shot, nodes);
  }

  remove(shot: Shot): void {
    // A shot that isn't shown gives an empty list, so a second removal can't put its nodes into
    // the pool twice.
    const nodes = this.shown.get(shot) ?? [];
    this.shown.delete(shot);
    for (const node of nodes) node.active = false;
    this.idle.push(...nodes);
  }

  sync(): void {
    for (const [shot, nodes] of this.shown) this.place(shot, nodes);
  }

  private place({ x, y, offsets }: Shot, nodes: readonly Node[]): void {
    for (let i = 0; i < nodes.length; i++) nodes[i]!.setPosition(x + (nodes.length > 1 ? offsets[i]! : 0), y);
  }

  private make(): Node {
    const node = this.layer.addChild(new Node('bullet'));
    node.addComponent(Sprite);
    return node;
  }
}
