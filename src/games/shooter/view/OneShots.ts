import type { Node, Skeleton } from '@/engine';

/** Short animations that play once, on copies of one template; their nodes are used again. */
export class OneShots {
  private readonly idle: Skeleton[] = [];
  private playing = 0;

  constructor(
    private readonly template: Skeleton,
    private readonly layer: Node,
    /** More are not shown at once. */
    private readonly most = 20,
  ) {}

  play(x: number, y: number, animation = 'animation'): void {
    if (this.playing >= this.most) return;
    const shown = this.idle.pop() ?? this.copy();
    this.playing++;
    shown.node.setPosition(x, y);
    shown.node.active = true;
    shown.setAnimation(0, animation);
  }

  private copy(): Skeleton {
    const node = this.layer.addChild(this.template.node.clone());
    const shown = node.getComponent(this.template.constructor as typeof Skeleton)!;
    shown.onComplete(() => {
      node.active = false;
      this.playing--;
      this.idle.push(shown);
    });
    return shown;
  }
}
