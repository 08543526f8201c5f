import { type Node, stopTweens, type Tween, tween, type Vec2 } from '@/engine';

const DEGREES = 180 / Math.PI;
/** From a gear's middle to where it meets its neighbour. */
const PITCH = 53;
const SHAKE = 6;

/** What flares up on a gear for a moment. */
export class GearEffects {
  private swell: Tween | null = null;

  constructor(
    private readonly gear: Node,
    private readonly ui: Node,
  ) {}

  /** Light behind the badge of a full gear. */
  burst(): void {
    this.flare('burst', { scale: 0.7 }, (node) =>
      tween(node).to(0.12, { scale: 1.15 }, { easing: 'backOut' }).to(0.2, { opacity: 0 }),
    );
    this.pop(1.12);
  }

  /** At the tooth that a pointer strikes. */
  sparks({ x, y }: Vec2): void {
    const start = { x: x * PITCH, y: y * PITCH, angle: Math.atan2(y, x) * DEGREES, scale: 0.6 };
    this.flare('sparks', start, (node) => tween(node).to(0.08, { scale: 1.1 }).to(0.1, { opacity: 0 }));
  }

  /** Two gears have become one. */
  merge(angle: number): void {
    this.flare('flash', { angle, scale: 1 }, (node) => tween(node).to(0.35, { opacity: 0, scale: 1.5 }));
    this.flare('burst', { scale: 0.8 }, (node) =>
      tween(node).to(0.2, { scale: 2.4 }, { easing: 'quadOut' }).to(0.25, { opacity: 0, scale: 2.8 }),
    );
    this.flare('sparks', { x: 0, y: PITCH, angle: 90, scale: 0.8 }, (node) =>
      tween(node)
        .to(0.25, { y: 1.7 * PITCH, scale: 1.5 })
        .to(0.15, { opacity: 0 }),
    );
    this.pop(1.4);
  }

  /** Says no. */
  shake(): void {
    const { ui } = this;
    const once = tween().to(0.03, { x: SHAKE }).to(0.03, { x: -SHAKE });
    stopTweens(ui);
    tween(ui).repeat(3, once).set({ x: 0 }).start();
  }

  pop(scale: number): void {
    this.swell?.stop();
    this.gear.scale = 1;
    this.swell = tween(this.gear).to(0.07, { scale }).to(0.14, { scale: 1 }, { easing: 'backOut' }).start();
  }

  private flare(name: string, start: Partial<Node>, glow: (node: Node) => Tween): void {
    const node = this.ui.getChildByName(name)!;
    stopTweens(node);
    Object.assign(node, { active: true, opacity: 255, ...start });
    glow(node).set({ active: false }).start();
  }
}
