import { Node, Sprite, type SpriteFrame } from '@/engine';

/** How a short-lived picture behaves. Lengths in pixels, times in seconds. */
export interface PopStyle {
  readonly life: number;
  /** Distance that it rises and drifts in its life. */
  readonly rise?: number;
  readonly drift?: number;
  /** Scale at the start, at its largest and at the end. */
  readonly scale: readonly [number, number, number];
  /** Share of the life in which it grows to its largest. */
  readonly grows?: number;
  readonly spin?: number;
}

interface Pop {
  readonly node: Node;
  style: PopStyle;
  age: number;
  x: number;
  y: number;
}

/** Hit stars, dust, ghosts, numbers: pictures that pop up, rise and fade. Their nodes are used again and again. */
export class Pops {
  private readonly live: Pop[] = [];
  private readonly idle: Pop[] = [];

  constructor(
    private readonly layer: Node,
    private readonly make: () => Node,
    /** More are not shown at once. */
    readonly most: number,
  ) {}

  get count(): number {
    return this.live.length;
  }

  /** Null when too many are in the air. */
  show(x: number, y: number, style: PopStyle): Node | null {
    if (this.live.length >= this.most) return null;
    const pop = this.idle.pop() ?? { node: this.layer.addChild(this.make()), style, age: 0, x, y };
    this.live.push(pop);
    Object.assign(pop, { style, age: 0, x, y });
    pop.node.active = true;
    this.place(pop);
    return pop.node;
  }

  update(dt: number): void {
    const { live } = this;
    for (let i = 0; i < live.length; i++) {
      const pop = live[i];
      pop.age += dt;
      if (pop.age < pop.style.life) this.place(pop);
      else {
        pop.node.active = false;
        this.idle.push(pop);
        live.splice(i--, 1);
      }
    }
  }

  private place({ node, style, age, x, y }: Pop): void {
    const { life, rise = 0, drift = 0, scale, grows = 0.2, spin } = style;
    const t = age / life;
    const [start, top, end] = scale;
    const size = t < grows ? start + (top - start) * (t / grows) : top + (end - top) * ((t - grows) / (1 - grows));
    const way = 1 - (1 - t) * (1 - t);
    node.setPosition(x + drift * way, y + rise * way);
    node.setScale(size, size);
    node.opacity = t < 0.6 ? 255 : 255 * (1 - (t - 0.6) / 0.4);
    if (spin) node.angle = spin * t;
  }
}

export const pictureNode = (name: string, frame: SpriteFrame | null) => (): Node => {
  const node = new Node(name);
  node.addComponent(Sprite).frame = frame;
  return node;
};
