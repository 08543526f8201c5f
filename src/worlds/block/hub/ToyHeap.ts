import { type Node, Sprite, type SpriteFrame, tween } from '@/engine';
import { Sentinels } from '../../shared/hub/Sentinels';
import { blockProfile } from '../blockProfile';

const BREATH = { share: 0.018, seconds: 2.6 };
const HOP = { height: 46, seconds: 0.14, apart: 0.035 };

/** The toys on the start button: they breathe, and hop when a battle begins. Soldiers wait behind them. */
export class ToyHeap extends Sentinels {
  /** From the ground up. Each stands on its lower edge. */
  toys: Node[] = [];
  /** How they look while they hop, and otherwise. */
  shouting: SpriteFrame[] = [];
  awake: SpriteFrame[] = [];
  protected readonly world = blockProfile;
  private time = 0;

  override onLoad(): void {
    super.onLoad();
    this.addEvent(this.world.events.GameStart, this.hop);
  }

  /** The hub comes back, and everybody is calm again. */
  override onEnable(): void {
    this.look(this.awake);
  }

  override update(dt: number): void {
    this.time += dt;
    this.toys.forEach((toy, i) => {
      const breath = BREATH.share * Math.sin((this.time / BREATH.seconds + 0.19 * i) * 2 * Math.PI);
      toy.setScale(1 - breath / 2, 1 + breath);
    });
  }

  private hop(): void {
    this.look(this.shouting);
    const { height, seconds, apart } = HOP;
    this.toys.forEach((toy, i) => {
      const { y } = toy;
      tween(toy)
        .delay(apart * i)
        .to(seconds, { y: y + height * (1 + i / 3) }, { easing: 'quadOut' })
        .to(seconds, { y }, { easing: 'quadIn' })
        .start();
    });
  }

  private look(frames: readonly SpriteFrame[]): void {
    this.toys.forEach((toy, i) => {
      toy.getComponent(Sprite)!.frame = frames[i]!;
    });
  }
}
